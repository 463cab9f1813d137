/*
 * Tells the service that the customer has collected an order, then loads the order again and
 * reports the event.
 */
import { put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';
import { sendEvent } from '@/platform/vendors/analytics';
import { orderService } from '@/services/OrderService';
import { type confirmSelfPickedOrder, getOrder } from '@/store/order/actions';

export function* confirmPickup({ orderId }: Parameters<typeof confirmSelfPickedOrder>[0]) {
  const userId = yield* requireUserId();
  yield* apiCall(orderService.confirmSelfPickedOrder, userId, orderId);
  // Comes after the call, so the load sees the new status. A failed call ends the saga before
  // this.
  yield* put(getOrder.request({ orderId }));
  sendEvent('confirm user pickup order', { userid: userId, orderId }, { alsoBraze: true });
}
