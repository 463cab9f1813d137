/*
 * Opens tracking sessions for orders and starts the polling of the rider's position. A session is
 * first asked for with the order as the screen knows it, and with a freshly loaded one if that
 * gives no 200. A refresh skips the first attempt and loads the order straight away.
 */
import { customerCall } from '@/effects/customerCall';
import { latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { makeSessionData, type SessionAnswer } from '@/model/order/tracking';
import { orderService } from '@/services/OrderService';
import { orderTrackingService } from '@/services/OrderTrackingService';
import { getTrackingSession, orderPolling, refreshOrderTracking } from '@/store/order/trackingActions';
import { pollRider } from './order/pollRider';

export function* orderTrackingWatcher() {
  yield* latest(getTrackingSession, openSession);
  yield* latest(refreshOrderTracking, openFreshSession);
  yield* pollRider(orderPolling, locateRider, explainLoss);
}

/** The order may have changed since it was loaded: then it is loaded again, once. */
function* openSession(order: Order) {
  // For an order already known as delivered this throws, so nothing is loaded again.
  const answer = yield* askVendor(order);
  return answer?.status === 200 ? toSession(answer) : yield* openFreshSession(order);
}

function* openFreshSession({ id }: Order) {
  // Doesn't lead back to openSession, which limits the attempts to one reload.
  const order = yield* customerCall(orderService.getOrder, id);
  return toSession(yield* askVendor(order));
}

const isDelivered = ({ status }: Order) => status === 'DELIVERED' || status === 'COMPLETED';

/** A rider has one job until the pickup and another one afterwards. */
function* askVendor(order: Order) {
  if (isDelivered(order)) throw { message: translate('alert.message.delivery_finished') };
  const ask = (jobId?: string) => customerCall(orderTrackingService.getTrackingSession, order.id, jobId);
  // Only an ASSIGNED order starts with the pickup job. If that answers 201, the delivery job is
  // asked for, and its answer counts whatever it is.
  if (order.status !== 'ASSIGNED') return yield* ask(order.deliveryJobId);
  const answer = yield* ask(order.pickupJobId);
  return answer?.status === 201 ? yield* ask(order.deliveryJobId) : answer;
}

function toSession(answer: SessionAnswer | null) {
  // Any status but 200, or data that makes no session, ends in throwing the answer itself, which
  // may be null.
  const session = answer?.status === 200 && makeSessionData(answer);
  if (!session) throw answer;
  return session;
}

function* locateRider(orderId: string) {
  return yield* customerCall(orderTrackingService.getLastLocation, orderId);
}

/** A rider is lost mostly because the order has arrived. */
function* explainLoss(orderId: string) {
  const order = yield* customerCall(orderService.getOrder, orderId);
  return isDelivered(order)
    ? { code: 'ORDER_DELIVERED', message: translate('alert.message.delivery_finished') }
    : { code: 'NOT_FOUND', message: translate('alert.message.order_tracking_failed') };
}
