import { perRecord } from '../../src/utils/perRecord';
import type { Place } from '../distance';
import { getLength } from '../line';
import type { ServiceOrder } from '../orderRecord';
import { getNextTime } from '../orderSteps';
import { findWay, getPlaceOn } from './streets';

/** Riders who take an order are no further from the merchant, in metres. */
const NEARBY = 1500;

const toPlace = ([longitude, latitude]: readonly [number, number] = [0, 0]): Place => ({ latitude, longitude });

const findDelivery = perRecord((order: ServiceOrder) => findWay(toPlace(order.fromLocation), toPlace(order.toLocation)));
/** Riders come from where the order will go. */
const findApproach = perRecord((order: ServiceOrder) => findDelivery(order).toReversed());

/** Where the order's rider is, on the way to the merchant or to the door; nothing while nobody rides. */
export function findRider(order: ServiceOrder, now = Date.now()) {
  const { status, rider, lastStepAt } = order;
  if (!rider) return undefined;
  const share = Math.min((now - lastStepAt) / ((getNextTime(order) ?? now) - lastStepAt), 1);
  if (status === 'PICKED') return getPlaceOn(findDelivery(order), share);
  if (status !== 'ASSIGNED') return undefined;
  const way = findApproach(order);
  const part = Math.min(NEARBY / getLength(way), 1);
  return getPlaceOn(way, 1 - part + part * share);
}
