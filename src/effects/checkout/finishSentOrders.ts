import { put, select } from 'typed-redux-saga';
import { answerOf } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { afterOrder, isCheckoutOpen } from '@/effects/checkout/afterOrder';
import { getUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { getSentBasket } from '@/model/checkout/checkoutRequest';
import { findOrderOf, type Order } from '@/model/order/order';
import { alert } from '@/platform/messages/alert';
import { orderService } from '@/services/OrderService';
import { getServiceTime } from '@/services/serviceTime';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { getListBaskets } from '@/store/basket/actions';
import { forgetSentOrder } from '@/store/checkout/actions';
import { selectIsOrdering } from '@/store/checkout/checkout';
import { selectSentOrders } from '@/store/checkout/sentOrders';

/** The service creates an order at most this long after the request, in milliseconds. */
const LONGEST_WORK = 5 * 60_000;

export function* findSentOrders() {
  if ((yield* select(selectSentOrders)).length === 0 || (yield* select(selectIsOrdering))) return false;
  let isFound = false;
  const { docs } = yield* apiCall(orderService.getOrderHistory, yield* getUserId(), 1);
  for (const sent of yield* select(selectSentOrders)) {
    // A press on the order button in the meantime looks for the order itself.
    if (yield* select(selectIsOrdering)) break;
    const order = findOrderOf(docs, getSentBasket(sent), sent.sentAt);
    const isOpen = (yield* select(selectSentOrders)).includes(sent);
    if (order && order.status !== 'PROCESSING' && isOpen) {
      yield* finish(order);
      isFound = true;
    } else if (!order && (sent.orderId || getServiceTime() - sent.sentAt > LONGEST_WORK)) yield* put(forgetSentOrder(sent));
  }
  return isFound;
}

function* finish(order: Order) {
  // After a start the baskets may not have loaded yet.
  if (yield* select(selectIsMultiBasketsEnabled)) {
    yield* put(getListBaskets.request());
    yield* answerOf(getListBaskets);
  }
  // Another order may have begun meanwhile: its payment page stays open.
  const isTold = isCheckoutOpen() && !(yield* select(selectIsOrdering));
  if (isTold) void alert({ message: translate('checkout.ordered_before') });
  yield* afterOrder(order, { isQuiet: !isTold });
}
