/*
 * Gets the map of an order its rider, either through a tracking session or by polling for the last
 * location. Both session requests go through one retry loop that ends with a session, a lasting
 * failure or the closing of the map. They differ in that the first trusts the order it was given
 * and reloads it only if that brings no session, while a refresh always reloads.
 */
import { call, delay, race, type SagaGenerator, take } from 'typed-redux-saga';
import { customerCall } from '@/effects/customerCall';
import { latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { CommonError, isPassing, refusal, toFailure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { isOrderDelivered } from '@/model/order/status';
import { makeSessionData, type SessionAnswer, type TrackingSession } from '@/model/order/tracking';
import { orderService } from '@/services/OrderService';
import { orderTrackingService } from '@/services/OrderTrackingService';
import { sessionEnds } from '@/store/account/actions';
import { getTrackingSession, orderPolling, refreshOrderTracking, resetOrderTracking } from '@/store/order/trackingActions';
import { handleLocateError, LOCATE_INTERVAL, pollRider } from './pollRider';

export function* orderTrackingWatcher() {
  yield* latest(getTrackingSession, (order) => openWithRetries(openSession, order));
  yield* latest(refreshOrderTracking, (order) => openWithRetries(openFreshSession, order));
  yield* pollRider(orderPolling, {
    locate: (orderId) => customerCall(orderTrackingService.getLastLocation, orderId),
    *checkArrival(orderId) {
      return isOrderDelivered((yield* customerCall(orderService.getOrder, orderId)).status);
    },
    refreshEvent: 'OrderTracking refresh',
    map: 'OrderTracking',
  });
}

type OpenSession = (order: Order) => SagaGenerator<TrackingSession>;

/** After a lost connection or a fault of the service it tries again, until there is a session or the map is closed. */
function* openWithRetries(open: OpenSession, order: Order) {
  // The race cancels the loser, so leaving the map also ends a pause between two tries. The
  // session is then undefined, which becomes CANCELLED.
  const { session } = yield* race({ session: call(retry, open, order), isLeft: take(leavingTypes) });
  if (!session) throw CommonError.CANCELLED;
  return session;
}

/**
 * The end of the customer's session stops the retries just as closing the map does.
 */
const leavingTypes = [resetOrderTracking, ...sessionEnds].map(({ type }) => type);

function* retry(open: OpenSession, order: Order) {
  while (true) {
    try {
      return yield* open(order);
    } catch (error) {
      const failure = toFailure(error);
      // Lasting refusals, such as a delivered order, leave the loop here. Only passing failures
      // are tried again.
      if (!isPassing(failure)) throw failure;
      // Reported before the pause, so the map learns of the error while it waits.
      yield* handleLocateError(failure);
      yield* delay(LOCATE_INTERVAL);
    }
  }
}

/** The order may have changed since it was loaded: then it is loaded again, once. */
function* openSession(order: Order) {
  const answer = yield* askVendor(order);
  // Any other answer, or none, leads to the reload. If that brings no session either, toSession
  // throws, so there is no second reload.
  return answer?.status === 200 ? toSession(answer) : yield* openFreshSession(order);
}

function* openFreshSession({ id }: Order) {
  const order = yield* customerCall(orderService.getOrder, id);
  return toSession(yield* askVendor(order));
}

/** A rider has one job until the pickup and another one afterwards. */
function* askVendor(order: Order) {
  // A delivered order is refused before the vendor is asked.
  if (isOrderDelivered(order.status)) throw { ...refusal('DELIVERED'), message: translate('alert.message.delivery_finished') };
  const ask = (jobId?: string) => customerCall(orderTrackingService.getTrackingSession, order.id, jobId);
  if (order.status !== 'ASSIGNED') return yield* ask(order.deliveryJobId);
  const answer = yield* ask(order.pickupJobId);
  // An order held as ASSIGNED may have been picked up since. The pickup job then answers 201, and
  // the delivery job is asked for instead.
  return answer?.status === 201 ? yield* ask(order.deliveryJobId) : answer;
}

function toSession(answer: SessionAnswer | null) {
  const session = answer?.status === 200 && makeSessionData(answer);
  // A 200 without a usable rider position ends here too. The answer itself is thrown, and retry
  // turns it into a failure.
  if (!session) throw answer;
  return session;
}
