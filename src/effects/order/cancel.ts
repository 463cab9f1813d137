/*
 * Lets a customer cancel an order and afterwards give a reason. Once the customer has confirmed,
 * the request runs in a detached task, and its answer feeds a second detached task that updates
 * the store, may open the reason screen and reports to analytics. Failures put the error in the
 * store and load the order again. The analytics events of both exported sagas share one
 * description of the customer's place.
 */
import { call, put, select, spawn } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { findPosition, getMetres } from '@/effects/app/nearby';
import { customerCall } from '@/effects/customerCall';
import { translate } from '@/i18n/translate';
import { toFailure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { orderService } from '@/services/OrderService';
import { getMyStatus } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { selectAddress, selectPosition } from '@/store/address/address';
import { selectCancelReason } from '@/store/app/configs';
import { cancelOrder, cancelOrderCancelled, cancelOrderConfirmed, getOrder, type putCancelReason } from '@/store/order/actions';
import { cancelPaymentProcessing } from '@/store/payment/actions';

type Question = Parameters<typeof cancelOrder.request>[0];

export function* cancel(question: Question) {
  const isSure = yield* call(ask, {
    title: translate('alert.title.order_cancel'),
    message: translate('alert.message.order_cancel'),
    cancel: translate('alert.button.order_cancel_cancel'),
    confirm: translate('alert.button.order_cancel_confirm'),
    isDestructive: true,
  });
  if (!isSure) return yield* put(cancelOrderCancelled());
  yield* put(cancelOrderConfirmed(question));
  // Meanwhile the customer can cancel another order.
  yield* spawn(cancelAtService, question);
}

function* cancelAtService(question: Question) {
  try {
    // The inner call runs to its end first, so finish starts only with the order the service
    // returned. Because finish is spawned, an error inside it can't reach this catch and turn a
    // cancellation that succeeded into a failure.
    yield* spawn(finish, question, yield* call(alertOnFailure(sendCancel), question));
  } catch (error) {
    yield* put(cancelOrder.failure(toFailure(error), question));
    // The order may have moved on at the service, so it is read again instead of relying on what
    // the store holds.
    yield* put(getOrder.request(question));
  }
}

function* sendCancel({ orderId }: Question) {
  return yield* customerCall(orderService.cancelOrder, orderId);
}

/** Goes on without waiting for the phone's position, which only analytics needs. */
function* finish(question: Question, order: Order) {
  const { id: orderId, deliveryType } = order;
  // The reason isn't asked for over another screen.
  if (NavigationService.isInFront('OrderStatus', { orderId }) && (yield* select(selectCancelReason))?.length)
    NavigationService.navigate('CancelReasonScreen', { orderId, deliveryType });
  yield* put(cancelOrder.success(order, question));
  yield* put(cancelPaymentProcessing.success(undefined, orderId));
  yield* put(getMyStatus());
  const properties = {
    merchantId: order.merchantId,
    deliveryType,
    merchantType: order.merchantType,
    paymentMethod: order.payment?.method,
    coupon: order.coupon?.code?.join(','),
    isGroupOrder: Boolean(order.groupCartId),
  };
  sendEvent('Cancel Order', { ...(yield* describePlace(orderId)), ...properties }, { alsoBraze: true });
}

/**
 * When the service call throws, the error goes to the caller and no event is sent.
 */
export function* sendCancelReason({ orderId, reason }: Parameters<typeof putCancelReason>[0]) {
  yield* customerCall(orderService.putCancelReason, orderId, reason);
  sendEvent('Cancel Reason Update', { reason, ...(yield* describePlace(orderId)) }, { alsoBraze: true });
}

/** For analytics: how far the customer is from the delivery address, if the phone knows its position. */
function* describePlace(orderId: string) {
  const { eventType, isAutomatic } = yield* select(selectAddress);
  // The address is read before the wait for the phone, so changing it meanwhile doesn't alter this
  // event.
  const address = yield* select(selectPosition);
  const phone = yield* findPosition();
  // Without an address or a phone position there is no distance, and getMetres isn't called.
  const distance = address && phone && getMetres(address, phone);
  return { orderId, userId: yield* select(selectUserId), distance, eventType, isAutomatic };
}
