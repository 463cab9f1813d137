import { apiCall } from '@/effects/apiCall';
import type { PreOrderData } from '@/model/checkout/preOrderData';
import { isMadeOf } from '@/model/order/order';
import { orderService } from '@/services/OrderService';

/** The order that was made of this very basket, if the service has made it and only the answer was lost. */
export function* findPlacedOrder({ merchantId, dishes }: PreOrderData, userId: string) {
  try {
    const { docs } = yield* apiCall(orderService.getOngoingOrders, userId);
    return docs.find((order) => order.merchantId === merchantId && isMadeOf(order, dishes));
  } catch {
    return undefined;
  }
}
