import { perRecord } from '../../../src/utils/perRecord';
import { type Place, placeOf } from '../../address/distance';
import { getLength } from '../../address/polyline';
import type { ServiceOrder } from '../orderRecord';
import { getNextTime } from '../orderSteps';
import { findWay, getPlaceOn } from './streets';

/** Riders start at most this far from the pickup, in metres. */
const NEARBY = 1500;

/** The two ends of a delivery. */
type Carriage = { readonly from: Place; readonly to: Place };

const findDelivery = perRecord(({ from, to }: Carriage) => findWay(from, to));
/** Riders approach the pickup along the way of the delivery. */
const findApproach = perRecord((carriage: Carriage) => findDelivery(carriage).toReversed());

/** The position of a rider after a part of the way to the pickup, or from there to the door. */
export function getRiderPlace(carriage: Carriage, isPicked: boolean, share: number) {
  if (isPicked) return getPlaceOn(findDelivery(carriage), share);
  const way = findApproach(carriage);
  const part = Math.min(NEARBY / getLength(way), 1);
  return getPlaceOn(way, 1 - part + part * share);
}

const toCarriage = perRecord((order: ServiceOrder): Carriage => ({ from: placeOf(order.fromLocation), to: placeOf(order.toLocation) }));

/** The position of the order's rider; undefined while no rider is on the way. */
export function findRider(order: ServiceOrder, now = Date.now()) {
  const { status, rider, lastStepAt } = order;
  if (!rider || (status !== 'PICKED' && status !== 'ASSIGNED')) return undefined;
  return getRiderPlace(toCarriage(order), status === 'PICKED', (now - lastStepAt) / ((getNextTime(order) ?? now) - lastStepAt));
}
