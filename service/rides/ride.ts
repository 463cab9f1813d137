import { perRecord } from '../../src/utils/perRecord';
import { type Place, placeOf } from '../distance';
import { getLength } from '../line';
import type { ServiceOrder } from '../orderRecord';
import { getNextTime } from '../orderSteps';
import { findWay, getPlaceOn } from './streets';

/** Riders who take a job are no further from where it begins, in metres. */
const NEARBY = 1500;

/** From where to where something is carried. */
export type Carriage = { readonly from: Place; readonly to: Place };

const findDelivery = perRecord(({ from, to }: Carriage) => findWay(from, to));
/** Riders come from where they will go. */
const findApproach = perRecord((carriage: Carriage) => findDelivery(carriage).toReversed());

/** Where a rider is who has done this share of the way to the start, or from there to the door. */
export function getRiderPlace(carriage: Carriage, isPicked: boolean, share: number) {
  if (isPicked) return getPlaceOn(findDelivery(carriage), share);
  const way = findApproach(carriage);
  const part = Math.min(NEARBY / getLength(way), 1);
  return getPlaceOn(way, 1 - part + part * share);
}

const toCarriage = perRecord((order: ServiceOrder): Carriage => ({ from: placeOf(order.fromLocation), to: placeOf(order.toLocation) }));

/** Where the order's rider is, on the way to the merchant or to the door; nothing while nobody rides. */
export function findRider(order: ServiceOrder, now = Date.now()) {
  const { status, rider, lastStepAt } = order;
  if (!rider || (status !== 'PICKED' && status !== 'ASSIGNED')) return undefined;
  return getRiderPlace(toCarriage(order), status === 'PICKED', (now - lastStepAt) / ((getNextTime(order) ?? now) - lastStepAt));
}
