import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { translate } from '@/i18n/translate';
import { type CheckoutRequest, isSameOrder } from '@/model/checkout/checkoutRequest';
import { CommonError, isUnanswered, toFailure } from '@/model/errors';
import { findOrderOf, isMadeOf, type Order } from '@/model/order/order';
import { alert } from '@/platform/alert';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import { forgetSentOrder, rememberSentOrder } from '@/store/checkout/actions';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { selectSentOrders } from '@/store/checkout/sentOrders';

const sharesLine = (one: CheckoutRequest, other: CheckoutRequest) =>
  one.dishes.some(({ uniqueId }) => other.dishes.some((line) => line.uniqueId === uniqueId));

/**
 * Has the service make one order of the basket, however often the customer presses, and from however many tabs.
 * An order that an earlier press has made takes the place of this one, unless it isn't paid and the customer wants it otherwise by now.
 */
export function* sendOrder(userId: string, request: CheckoutRequest): SagaGenerator<Order> {
  const total = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  const earlier = yield* selectAttempts();
  const replaced = earlier.find((one) => isMadeOf(one.request, request.dishes));
  const sent = { userId, request, sentAt: Date.now() };

  function* selectAttempts() {
    return (yield* select(selectSentOrders)).filter((one) => sharesLine(one.request, request));
  }

  /** Gives nothing where the order had to make room for a new one. */
  function* accept(made: Order, asked: CheckoutRequest) {
    if (made.payment?.method === request.payment.method && made.grandTotalPrice === total && isSameOrder(asked, request)) return made;
    if (made.status === 'PROCESSING') {
      yield* apiCall(orderService.cancelPayment, userId, made.id);
      return undefined;
    }
    void alert({ message: translate('checkout.ordered_before') });
    return made;
  }

  try {
    return yield* claimOnce<Order>({
      *post() {
        yield* put(rememberSentOrder(sent));
        const made = yield* apiCall(checkoutService.order, userId, request);
        // It may have been made before, from another tab.
        return made?.id ? ((yield* accept(made, request)) ?? (yield* apiCall(checkoutService.order, userId, request))) : undefined;
      },
      *look() {
        const { docs } = yield* apiCall(orderService.getOrderHistory, userId, 1);
        for (const { request: asked } of (yield* selectAttempts()).toReversed()) {
          const made = findOrderOf(docs, asked.dishes);
          const accepted = made && (yield* accept(made, asked));
          if (accepted) return accepted;
        }
      },
      lastError: earlier.length > 0 ? CommonError.REQUEST_TIMEOUT : null,
    });
  } catch (error) {
    // A refusal says nothing of what was sent before.
    if (!isUnanswered(toFailure(error))) yield* put(replaced ? rememberSentOrder(replaced) : forgetSentOrder(sent));
    throw error;
  }
}
