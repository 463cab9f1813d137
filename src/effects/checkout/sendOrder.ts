import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { translate } from '@/i18n/translate';
import { type CheckoutRequest, isSameOrder } from '@/model/checkout/checkoutRequest';
import { CommonError, isUnanswered, toFailure } from '@/model/errors';
import { isMadeOf, type Order } from '@/model/order/order';
import { OrderStatusTypes } from '@/model/order/status';
import { alert } from '@/platform/alert';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import { forgetSentOrder, rememberSentOrder } from '@/store/checkout/actions';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { selectSentOrders } from '@/store/checkout/sentOrders';

const { PROCESSING, CANCELED, DELETED } = OrderStatusTypes;

/** The order that the service has made of just these lines, unless it has come to nothing. */
export function* findPlacedOrder(userId: string, { dishes }: CheckoutRequest) {
  const { docs } = yield* apiCall(orderService.getOrderHistory, userId, 1);
  return docs.find((order) => isMadeOf(order, dishes) && order.status !== CANCELED && order.status !== DELETED);
}

const sharesLine = (one: CheckoutRequest, other: CheckoutRequest) =>
  one.dishes.some(({ uniqueId }) => other.dishes.some((line) => line.uniqueId === uniqueId));

/**
 * Has the service make one order of the basket, however often the customer presses, and from however many tabs.
 * An order that an earlier press has made takes the place of this one. If it was asked for otherwise than now, it makes room as long as it isn't paid.
 */
export function* sendOrder(userId: string, request: CheckoutRequest): SagaGenerator<Order> {
  const total = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  const earlier = (yield* select(selectSentOrders)).find((one) => sharesLine(one.request, request));
  const sent = { userId, request, sentAt: Date.now() };
  let asked = earlier?.request ?? request;

  function* accept(made: Order) {
    const isWanted = made.payment?.method === request.payment.method && made.grandTotalPrice === total && isSameOrder(asked, request);
    if (isWanted) return made;
    if (made.status === PROCESSING) {
      yield* apiCall(orderService.cancelPayment, userId, made.id);
      return undefined;
    }
    void alert({ message: translate('checkout.ordered_before') });
    return made;
  }

  try {
    return yield* claimOnce<Order>({
      *post() {
        asked = request;
        yield* put(rememberSentOrder(sent));
        const made = yield* apiCall(checkoutService.order, userId, request);
        // The service hands back the order that it has made of these lines before, for another tab perhaps.
        return made?.id ? ((yield* accept(made)) ?? (yield* apiCall(checkoutService.order, userId, request))) : undefined;
      },
      *look() {
        const made = yield* findPlacedOrder(userId, asked);
        return made && (yield* accept(made));
      },
      lastError: earlier && CommonError.REQUEST_TIMEOUT,
    });
  } catch (error) {
    if (!isUnanswered(toFailure(error))) yield* put(earlier ? rememberSentOrder(earlier) : forgetSentOrder(sent));
    throw error;
  }
}
