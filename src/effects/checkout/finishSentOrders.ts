import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { afterOrder } from '@/effects/checkout/afterOrder';
import { getUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { getSentBasket } from '@/model/checkout/checkoutRequest';
import { findOrderOf, type Order } from '@/model/order/order';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { alert } from '@/platform/messages/alert';
import { orderService } from '@/services/OrderService';
import { getServiceTime } from '@/services/serviceTime';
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
    const order = findOrderOf(docs, getSentBasket(sent), sent.sentAt);
    const isMade = order !== undefined && order.status !== 'PROCESSING';
    // After a start, or when the line is back, the baskets may still be loading.
    if (isMade) yield* waitForBaskets();
    // A press on the order button in the meantime looks for the order itself. From here to `order.success` nothing may wait.
    if (yield* select(selectIsOrdering)) break;
    const isOpen = (yield* select(selectSentOrders)).some(({ key }) => key === sent.key);
    if (isMade && isOpen) {
      yield* finish(order);
      isFound = true;
    } else if (!order && (sent.orderId || getServiceTime() - sent.sentAt > LONGEST_WORK)) yield* put(forgetSentOrder(sent));
  }
  return isFound;
}

function* finish(order: Order) {
  const isTold = isCheckoutOpen();
  if (isTold) void alert({ message: translate('checkout.ordered_before') });
  yield* afterOrder(order, { isQuiet: !isTold });
}
