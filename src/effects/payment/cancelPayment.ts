import { put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import type { Order } from '@/model/order/order';
import { OrderStatusTypes } from '@/model/order/status';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { orderService } from '@/services/OrderService';
import { continueAfterPayment, order as placing } from '@/store/checkout/actions';

const gone: readonly OrderStatusTypes[] = [OrderStatusTypes.DELETED, OrderStatusTypes.CANCELED];
export const isGone = ({ status }: Order) => gone.includes(status);

/** The order as the service has it now. Nothing when that can't be found out. */
export function* readOrder({ userId, id }: Pick<Order, 'userId' | 'id'>) {
  try {
    return yield* apiCall(orderService.getOrder, userId, id);
  } catch {
    return undefined;
  }
}

export function showOrder(orderId: string) {
  NavigationService.navigate(RouteName.Home);
  NavigationService.navigate(RouteName.OrderStatus, { orderId });
}

/**
 * Ends a payment that doesn't seem to have succeeded. The service has the last word: only an order that still waits for its money is deleted,
 * one that is paid after all is finished, and one that can't be read is shown as soon as it can.
 */
export function* cancelPayment(order: Order) {
  const known = yield* readOrder(order);
  const current = known?.status === OrderStatusTypes.PROCESSING ? yield* deleteOrder(known) : known;
  if (current && !isGone(current) && current.status !== OrderStatusTypes.PROCESSING) {
    yield* put(continueAfterPayment({ order: current }));
    return;
  }
  yield* put(placing.failure('User cancel payment'));
  if (!current || !isGone(current)) showOrder(order.id);
}

/** The money may come at the last moment: then the service refuses. */
function* deleteOrder(order: Order) {
  try {
    yield* apiCall(orderService.cancelPayment, order.userId, order.id);
    return { ...order, status: OrderStatusTypes.DELETED };
  } catch {
    return yield* readOrder(order);
  }
}
