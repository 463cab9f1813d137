import { DeliveryType } from '@/model/merchant/merchant';
import { hasRider, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';

export const PAYMENT_PROCESS_FRAMES = ['order_processing1', 'order_processing2', 'order_processing3', 'order_processing4'] as const;
const WAIT_CONFIRM_FRAMES = ['order_own_ready_01', 'order_own_ready_02', 'order_own_ready_03', 'order_own_ready_04'] as const;
export const SEARCH_RIDER_FRAMES = ['order_ready1', 'order_ready2', 'order_ready3', 'order_ready3', 'order_ready4'] as const;
const PREPARE_FOOD_FRAMES = ['order_preparing1', 'order_preparing2', 'order_preparing3'] as const;
const PREPARE_BOX_FRAMES = ['order_kvs_preparing1', 'order_kvs_preparing2', 'order_kvs_preparing3', 'order_kvs_preparing4'] as const;
const FOOD_PACKED_FRAMES = ['order_own_accepted_01', 'order_own_accepted_02', 'order_own_accepted_03', 'order_own_accepted_04'] as const;
export const DELIVERING_FRAMES = ['order_delivering1', 'order_delivering2', 'order_delivering3', 'order_delivering4'] as const;
export const RIDER_PICKUP_FRAMES = ['rider_pick_up1', 'rider_pick_up2', 'rider_pick_up3', 'rider_pick_up4'] as const;

/** The pictures for an ongoing order's animation; none once it has arrived. */
export function getAnimationFrames(order: Order, shown: OrderStatusDisplayType) {
  switch (shown) {
    case 'PAYMENT_PROCESS':
      return PAYMENT_PROCESS_FRAMES;
    case 'WAIT_CONFIRM':
      return WAIT_CONFIRM_FRAMES;
    case 'SEARCH_RIDER':
      return SEARCH_RIDER_FRAMES;
    case 'RE_SEARCH_RIDER':
    case 'PREPARE_FOOD':
      return getPreparingFrames(order);
    case 'READY_TO_FOOD':
      return FOOD_PACKED_FRAMES;
    case 'DELIVERING':
      return DELIVERING_FRAMES;
    default:
      return undefined;
  }
}

function getPreparingFrames(order: Order) {
  switch (order.deliveryType) {
    case DeliveryType.OWNFLEET_3P:
    case DeliveryType.AHA_3P:
      return FOOD_PACKED_FRAMES;
    case DeliveryType.DELAYED:
      return PREPARE_BOX_FRAMES;
    case DeliveryType.FIRST_PARTY_OWNFLEET_KX:
      return hasRider(order) ? RIDER_PICKUP_FRAMES : SEARCH_RIDER_FRAMES;
    case DeliveryType.DELIVERY:
      return order.merchantType === 'KVS' ? PREPARE_BOX_FRAMES : PREPARE_FOOD_FRAMES;
    default:
      return PREPARE_FOOD_FRAMES;
  }
}
