import { select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import type { PreOrderData } from '@/model/checkout/preOrderData';
import { isMadeOf, type Order } from '@/model/order/order';
import { orderService } from '@/services/OrderService';
import { selectValidatedOrder } from '@/store/checkout/checkout';

/** The order that was made of this very basket, if the service has made it and only the answer was lost. */
export function* findPlacedOrder({ merchantId, dishes, payment }: PreOrderData, userId: string) {
  const { docs } = yield* apiCall(orderService.getOngoingOrders, userId);
  const total = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  // An earlier try may still wait for its money, at another price or to be paid in another way.
  const isWanted = (order: Order) => order.payment?.method === payment.method && order.grandTotalPrice === total;
  return docs.find((order) => order.merchantId === merchantId && isMadeOf(order, dishes) && isWanted(order));
}
