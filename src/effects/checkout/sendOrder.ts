import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { translate } from '@/i18n/translate';
import { type CheckoutRequest, isSameOrder, type SentOrder } from '@/model/checkout/checkoutRequest';
import { CommonError, isUnanswered, toFailure } from '@/model/errors';
import { findOrderOf, type Order, sharesLine } from '@/model/order/order';
import { alert } from '@/platform/messages/alert';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import type { RootState } from '@/store';
import { forgetSentOrder, rememberSentOrder } from '@/store/checkout/actions';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { selectSentOrders } from '@/store/checkout/sentOrders';

/**
 * Makes the service create one order of the basket, however often the customer presses and in however many tabs.
 * An order that an earlier press has created is used, unless it is unpaid and the customer has changed the payment or the total since.
 */
export function* sendOrder(userId: string, request: CheckoutRequest): SagaGenerator<Order> {
  const total = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  const sent: SentOrder = { userId, request, sentAt: Date.now() };
  const selectAttempts = (state: RootState) => selectSentOrders(state).filter((one) => sharesLine(one.request.dishes, request.dishes));
  const isRepeated = (yield* select(selectAttempts)).length > 0;

  /** Takes the attempts that can have made the order. Gives nothing when it was deleted to make room for a new one. */
  function* accept(made: Order, attempts: readonly SentOrder[]) {
    const isAsked = made.payment?.method === request.payment.method && made.grandTotalPrice === total;
    if (isAsked && attempts.every((one) => isSameOrder(one.request, request))) return made;
    if (made.status === 'PROCESSING') {
      yield* apiCall(orderService.cancelPayment, userId, made.id);
      // The service may still make the order of an attempt without an answer.
      for (const one of attempts) if (one.orderId) yield* put(forgetSentOrder(one));
      return undefined;
    }
    void alert({ message: translate('checkout.ordered_before') });
    return made;
  }

  function* send() {
    yield* put(rememberSentOrder(sent));
    return yield* apiCall(checkoutService.order, userId, request);
  }

  try {
    const placed = yield* claimOnce<Order>({
      *post() {
        const made = yield* send();
        // It may have been created before, from another tab.
        return made?.id ? ((yield* accept(made, [sent])) ?? (yield* send())) : undefined;
      },
      *look() {
        const made = findOrderOf((yield* apiCall(orderService.getOrderHistory, userId, 1)).docs, request, sent.sentAt);
        if (!made) return undefined;
        const attempts = yield* select(selectAttempts);
        const known = attempts.filter(({ orderId }) => orderId === made.id);
        return yield* accept(made, known.length > 0 ? known : attempts.filter(({ orderId }) => !orderId));
      },
      lastError: isRepeated ? CommonError.REQUEST_TIMEOUT : null,
    });
    yield* put(rememberSentOrder({ ...sent, orderId: placed.id }));
    return placed;
  } catch (error) {
    if (!isUnanswered(toFailure(error))) yield* put(forgetSentOrder(sent));
    throw error;
  }
}
