import type { DeliveryType } from '@/model/merchant/merchant';
import { route } from '@/navigation/route';

export const orderRoutes = {
  OrderHistory: route({ link: {} }),
  OrderStatus: route<{ readonly orderId: string }>({ link: { orderId: 'must' }, leadsStack: true }),
  /** The rider on the map. */
  OrderTracking: route<{ readonly orderId: string }>(),
  OngoingOrderStatusContainer: route({ presentation: 'transparentModal', link: {} }),
  OngoingOrderHistoryContainer: route({ presentation: 'fadingModal', link: {} }),
  CancelReasonScreen: route<{ readonly orderId: string; readonly deliveryType: DeliveryType }>({ presentation: 'containedModal' }),
};
