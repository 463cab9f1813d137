import { type TextKey, translate } from '@/i18n/translate';

export const OrderStatusTypes = {
  PROCESSING: 'PROCESSING',
  READY: 'READY',
  ACCEPTED: 'ACCEPTED',
  ASSIGNED: 'ASSIGNED',
  READY_TO_PICK: 'READY_TO_PICK',
  PICKED: 'PICKED',
  DELIVERED: 'DELIVERED',
  COMPLETED: 'COMPLETED',
  CANCELED: 'CANCELED',
  /** Deleted after its payment failed or was cancelled. */
  DELETED: 'DELETED',
} as const;
export type OrderStatusTypes = (typeof OrderStatusTypes)[keyof typeof OrderStatusTypes];

export const isOrderDelivered = (status?: OrderStatusTypes) => status === 'DELIVERED' || status === 'COMPLETED';

const completed: readonly (string | undefined)[] = ['DELIVERED', 'COMPLETED', 'CANCELED'];

/** Doesn't include unpaid orders that were deleted. */
export const isOrderCompleted = (status?: OrderStatusTypes) => completed.includes(status);
/** The order's status is final. */
export const getIsOrderCompleted = (status?: OrderStatusTypes) => isOrderCompleted(status) || status === 'DELETED';

const titles = {
  PROCESSING: 'status_processing',
  READY: 'status_ready',
  ACCEPTED: 'status_preparing',
  ASSIGNED: 'status_preparing',
  READY_TO_PICK: 'status_ready_to_pick',
  PICKED: 'status_delivering',
  DELIVERED: 'status_arrived',
  COMPLETED: 'status_arrived',
  CANCELED: 'status_cancelled',
  DELETED: undefined,
} as const satisfies Record<OrderStatusTypes, TextKey | undefined>;

export function getOrderStatusTitle(order?: { readonly status: OrderStatusTypes } | null) {
  const title = order && titles[order.status];
  return title ? translate(title) : '';
}
