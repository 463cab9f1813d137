import { call, delay, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { CancelReason } from '@/model/payment/cancelReason';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { orderService } from '@/services/OrderService';
import { getMyStatus } from '@/store/account/actions';
import { cancelOrder, getOngoingOrderList } from '@/store/order/actions';
import { selectCurrentOrder } from '@/store/order/orders';

/** Cancels an order whose payment takes the customer too long. */
export function* cancelWaitingOrder(orderId: string) {
  const userId = yield* requireUserId();
  const { merchantId, payment, coupon } = (yield* select(selectCurrentOrder, orderId)) ?? {};
  const isSure = yield* call(ask, {
    title: translate('alert.title.payment_cancel'),
    message: translate('alert.message.payment_cancel'),
    confirm: translate('alert.button.payment_cancel_confirm'),
    cancel: translate('alert.button.payment_cancel_cancel'),
    isDestructive: true,
  });
  if (!isSure) throw CommonError.CANCELLED;
  try {
    yield* put(cancelOrder.success(yield* apiCall(orderService.cancelOrder, userId, orderId), { orderId }));
    yield* put(getMyStatus());
    yield* tellReason(userId, orderId);
  } finally {
    yield* delay(200);
    yield* put(getOngoingOrderList.request());
    const properties = { orderId, userId, merchantId, paymentMethod: payment?.method, coupon: coupon?.code?.join(',') };
    sendEvent('Cancel Payment Processing', properties, { alsoBraze: true });
  }
}

/** The order is cancelled even if the reason can't be sent. */
function* tellReason(userId: string, orderId: string) {
  try {
    yield* apiCall(orderService.putCancelReason, userId, orderId, CancelReason.CANCEL_PROCESSING_PAYMENT);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
  }
}
