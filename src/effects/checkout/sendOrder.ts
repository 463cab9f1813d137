import { put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { translate } from '@/i18n/translate';
import { type CheckoutRequest, getSentBasket, isSameOrder, type SentOrder } from '@/model/checkout/checkoutRequest';
import { CommonError, isUnanswered, toFailure } from '@/model/errors';
import { findOrderOf, type Order } from '@/model/order/order';
import { isGone, isUnpaid } from '@/model/payment/params';
import { alert } from '@/platform/messages/alert';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import { getServiceTime } from '@/services/serviceTime';
import { forgetSentOrder, rememberSentOrder } from '@/store/checkout/actions';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { selectSentOrder } from '@/store/checkout/sentOrders';
import { clearGroupOrder } from '@/store/groupOrder/actions';
import { getUniqueString } from '@/utils/uniqueString';

/**
 * Makes the service create one order of the basket, however often the customer presses and in however many tabs.
 * An order that an earlier press has created is used, unless it has ended, or is unpaid and the customer has changed the payment or the total since.
 */
export function* sendOrder(userId: string, request: CheckoutRequest): SagaGenerator<Order> {
  const total = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  const start = (): SentOrder => ({ key: getUniqueString(), userId, requests: [request], sentAt: getServiceTime() });
  let earlier = yield* select(selectSentOrder, request);
  let sent = earlier ? { ...earlier, requests: [request, ...earlier.requests] as const, sentAt: getServiceTime() } : start();

  /** Takes the requests that can have made the order. Gives nothing when another one is to be made. */
  function* accept(made: Order, requests: readonly CheckoutRequest[]) {
    const isAsked = made.payment?.method === request.payment.method && made.grandTotalPrice === total;
    if (!isGone(made)) {
      if (isAsked && requests.every((one) => isSameOrder(one, request))) return made;
      if (!isUnpaid(made)) {
        void alert({ message: translate('checkout.ordered_before') });
        return made;
      }
      yield* apiCall(orderService.cancelPayment, userId, made.id);
    }
    yield* startAnew();
    return undefined;
  }

  /** The next request has a key of its own. */
  function* startAnew() {
    yield* put(forgetSentOrder(sent));
    earlier = undefined;
    sent = start();
  }

  function* send() {
    yield* put(rememberSentOrder(sent));
    const { made } = yield* race({
      made: apiCall(checkoutService.order, userId, request, sent.key),
      // The cart can tell of the order before a late answer does. Then the order is looked for.
      isOver: take(request.groupCartId ? [clearGroupOrder.type] : []),
    });
    if (!made) throw CommonError.REQUEST_TIMEOUT;
    return made;
  }

  try {
    const placed = yield* claimOnce<Order>({
      *post() {
        const made = yield* send();
        // The service may repeat the answer to an earlier request, and the order may have ended since. Or another tab has ordered before.
        const current = earlier ? yield* apiCall(orderService.getOrder, userId, made.id) : made;
        return (yield* accept(current, [request])) ?? (yield* send());
      },
      *look() {
        const { docs } = yield* apiCall(orderService.getOrderHistory, userId, 1);
        const made = findOrderOf(docs, getSentBasket(sent), (earlier ?? sent).sentAt);
        // Its payment was given up.
        if (!made && sent.orderId) yield* startAnew();
        return made && (yield* accept(made, sent.requests));
      },
      lastError: earlier && CommonError.REQUEST_TIMEOUT,
    });
    yield* put(rememberSentOrder({ ...sent, orderId: placed.id }));
    return placed;
  } catch (error) {
    if (!earlier && !isUnanswered(toFailure(error))) yield* put(forgetSentOrder(sent));
    throw error;
  }
}
