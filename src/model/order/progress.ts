import { type DeliveryType, DeliveryType as types } from '@/model/merchant/merchant';
import type { Order } from '@/model/order/order';
import type { OrderStatusTypes } from '@/model/order/status';
import { getFormattedDateString } from '@/utils/date';

export const orderProgressSteps = ['READY', 'PREPARING', 'DELIVERING', 'ARRIVED'] as const;
type OrderProgressStep = (typeof orderProgressSteps)[number];

const withProgress: readonly DeliveryType[] = [types.DELIVERY, types.DELAYED, types.FIRST_PARTY_OWNFLEET_KX];
export const needShowOrderProgress = (deliveryType: DeliveryType) => withProgress.includes(deliveryType);

const steps: { readonly [Status in OrderStatusTypes]?: OrderProgressStep } = {
  PROCESSING: 'READY',
  READY: 'READY',
  ACCEPTED: 'PREPARING',
  ASSIGNED: 'PREPARING',
  PICKED: 'DELIVERING',
  DELIVERED: 'ARRIVED',
  COMPLETED: 'ARRIVED',
};

/** The current step. If the merchant begins to cook only after an order, "preparing" starts when there is a cooking time. */
export function getOrderProgressStep({ deliveryType, status, cookingTime }: Pick<Order, 'deliveryType' | 'status' | 'cookingTime'>) {
  const isWithMerchant = status === 'READY' || status === 'ACCEPTED' || status === 'ASSIGNED';
  if (deliveryType === types.DELAYED && isWithMerchant) return typeof cookingTime === 'number' ? 'PREPARING' : 'READY';
  return steps[status];
}

const titles = { READY: 'status_ready', PREPARING: 'status_preparing', DELIVERING: 'status_delivering', ARRIVED: 'status_arrived' } as const;
const titlesOfParentFirm = {
  READY: 'delivery_content.hestrel.progress_status.order_placed',
  PREPARING: 'delivery_content.hestrel.progress_status.order_processing',
  DELIVERING: 'delivery_content.hestrel.progress_status.order_delivering',
  ARRIVED: 'delivery_content.hestrel.progress_status.order_arrived',
} as const;

export const getStepTitleKey = (step: OrderProgressStep, deliveryType: DeliveryType) =>
  (deliveryType === types.FIRST_PARTY_OWNFLEET_KX ? titlesOfParentFirm : titles)[step];

function getStepTime(order: Order, step: OrderProgressStep) {
  if (step === 'READY') return order.createdAt;
  if (step === 'PREPARING') return order.deliveryType === types.DELAYED ? order.confirmedAt : order.assignedAt || order.acceptedAt;
  return step === 'DELIVERING' ? order.pickedAt : order.completedAt || order.deliveredAt;
}

/** The time at which the order reached a step; a blank for a future one keeps the layout stable. */
export const getDateText = (order: Order, step: OrderProgressStep) => getFormattedDateString(getStepTime(order, step), 'HH:mm') || ' ';
