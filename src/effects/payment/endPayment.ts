import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { translate } from '@/i18n/translate';
import { CommonError, isPassing, toFailure } from '@/model/errors';
import { isMadeOf, type Order } from '@/model/order/order';
import { OrderStatusTypes } from '@/model/order/status';
import { showOrder } from '@/navigation/showOrder';
import { alert } from '@/platform/alert';
import { orderService } from '@/services/OrderService';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { order as placing } from '@/store/checkout/actions';
import { requestPayment } from '@/store/payment/actions';

const { PROCESSING, DELETED, CANCELED } = OrderStatusTypes;
const isGone = ({ status }: Order) => status === DELETED || status === CANCELED;

/** The order as the service has it now. Nothing when that can't be found out. */
function* readOrder({ userId, id }: { readonly userId: string; readonly id: string }) {
  try {
    return yield* apiCall(orderService.getOrder, userId, id);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    return undefined;
  }
}

/** A wallet or a page says that it has paid. That is a hint: the order is finished unless the service has no such order any more. */
export function* finishPayment(order: Order) {
  const current = (yield* readOrder(order)) ?? order;
  if (!isGone(current)) return yield* put(requestPayment.success(current, order));
  yield* put(placing.failure('Order is gone'));
  yield* tellNotPaid();
}

const tellNotPaid = () => call(alert, { message: translate('alert.message.payment_returned') });

/**
 * Ends a payment that doesn't seem to have succeeded. The service has the last word: only an order that still waits for its money is deleted,
 * one that is paid after all is finished, and one that can't be read is left alone and shown.
 */
export function* cancelPayment(order: Order) {
  const known = yield* readOrder(order);
  const current = known?.status === PROCESSING ? yield* deleteOrder(known) : known;
  if (current && !isGone(current) && current.status !== PROCESSING) return yield* put(requestPayment.success(current, order));
  yield* put(placing.failure('User cancel payment'));
  if (!current || !isGone(current)) showOrder(order.id);
}

/** The money may come at the last moment: then the service refuses. */
function* deleteOrder(order: Order) {
  try {
    yield* apiCall(orderService.cancelPayment, order.userId, order.id);
    return { ...order, status: DELETED };
  } catch {
    return yield* readOrder(order);
  }
}

/**
 * Somebody comes back from a wallet with an order that isn't being paid here any more: it is shown as the service has it.
 * When the app was closed meanwhile, the basket still holds what was ordered: then the order is finished only now.
 * Anybody can send such a link, so it ends no payment: a wallet that `hasRefused` only leaves the basket for another try.
 */
export function* showReturnedOrder(userId: string, orderId: string, hasRefused = false) {
  const order = yield* readReturnedOrder(userId, orderId);
  if (!order) return;
  if (isGone(order)) return yield* tellNotPaid();
  yield* waitForBaskets();
  const isOrdered = isMadeOf(order, yield* select(selectBasketLines, order.merchantId));
  if (isOrdered && !(hasRefused && order.status === PROCESSING)) yield* put(requestPayment.success(order, order));
  else showOrder(orderId);
}

/** A link may name an order that is nobody's, or another customer's: then there is nothing to show. */
function* readReturnedOrder(userId: string, orderId: string) {
  try {
    return yield* apiCall(orderService.getOrder, userId, orderId);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    // The order's own screen asks again.
    if (isPassing(toFailure(error))) showOrder(orderId);
    return undefined;
  }
}
