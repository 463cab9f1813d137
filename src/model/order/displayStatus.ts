import { type DeliveryType, DeliveryType as types } from '@/model/merchant/merchant';
import type { Order, Rider } from '@/model/order/order';
import { getIsOrderCompleted, type OrderStatusTypes } from '@/model/order/status';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** The status of an order as the customer sees it. */
export const OrderStatusDisplayType = {
  UNKNOWN: 'UNKNOWN',
  PAYMENT_PROCESS: 'PAYMENT_PROCESS',
  PAYMENT_CANCELED: 'PAYMENT_CANCELED',
  WAIT_CONFIRM: 'WAIT_CONFIRM',
  SEARCH_RIDER: 'SEARCH_RIDER',
  /** A rider was found before, but a new one is needed. */
  RE_SEARCH_RIDER: 'RE_SEARCH_RIDER',
  PREPARE_FOOD: 'PREPARE_FOOD',
  /** The order is ready for the rider, or for the customer to pick up. */
  READY_TO_FOOD: 'READY_TO_FOOD',
  DELIVERING: 'DELIVERING',
  ARRIVED: 'ARRIVED',
  DELIVERED: 'DELIVERED',
  CANCELED: 'CANCELED',
} as const;
export type OrderStatusDisplayType = (typeof OrderStatusDisplayType)[keyof typeof OrderStatusDisplayType];

type Choice = OrderStatusDisplayType | ((order: Order) => OrderStatusDisplayType);
type Table = { readonly [Status in OrderStatusTypes]?: Choice };

export const hasRider = ({ rider }: { readonly rider?: Rider | null }) => Object.keys(rider ?? {}).length > 0;
const hasCookingTime = ({ cookingTime }: Pick<Order, 'cookingTime'>) => typeof cookingTime === 'number';
const withRider =
  (shown: OrderStatusDisplayType): Choice =>
  (order) =>
    hasRider(order) ? shown : 'RE_SEARCH_RIDER';

/** Only orders that aren't paid in cash can be waiting for their payment. */
const unpaidUnlessCash =
  (shown: OrderStatusDisplayType): Choice =>
  ({ payment }) =>
    payment?.method === 'CASH' ? shown : 'PAYMENT_PROCESS';

const ends: Table = {
  DELIVERED: 'ARRIVED',
  COMPLETED: 'DELIVERED',
  CANCELED: 'CANCELED',
  DELETED: 'PAYMENT_CANCELED',
};

const byOwnRider: Table = {
  ...ends,
  PROCESSING: unpaidUnlessCash('SEARCH_RIDER'),
  READY: 'SEARCH_RIDER',
  ACCEPTED: 'SEARCH_RIDER',
  ASSIGNED: withRider('PREPARE_FOOD'),
  PICKED: 'DELIVERING',
};

const fromOwnStore: Table = {
  ...ends,
  PROCESSING: unpaidUnlessCash('PREPARE_FOOD'),
  READY: 'PREPARE_FOOD',
  ACCEPTED: 'PREPARE_FOOD',
  ASSIGNED: 'PREPARE_FOOD',
  PICKED: 'DELIVERING',
};

const byPartner: Table = {
  ...fromOwnStore,
  PROCESSING: unpaidUnlessCash('WAIT_CONFIRM'),
  READY: 'WAIT_CONFIRM',
  ACCEPTED: 'WAIT_CONFIRM',
};

const tables: { readonly [Type in DeliveryType]?: Table } = {
  [types.OWNFLEET_3P]: byPartner,
  [types.AHA_3P]: { ...fromOwnStore, PICKED: 'PREPARE_FOOD' },
  [types.DELAYED]: {
    ...byPartner,
    READY: (order) => (hasCookingTime(order) ? 'PREPARE_FOOD' : hasCourierJob(order) ? 'SEARCH_RIDER' : 'WAIT_CONFIRM'),
    ACCEPTED: withRider('READY_TO_FOOD'),
    ASSIGNED: withRider('READY_TO_FOOD'),
  },
  [types.FIRST_PARTY_OWNFLEET_KX]: { ...byPartner, ACCEPTED: 'PREPARE_FOOD' },
  [types.SELF_PICKUP]: { ...byPartner, READY_TO_PICK: 'READY_TO_FOOD', PICKED: 'DELIVERED', DELIVERED: 'DELIVERED' },
};

function hasCourierJob({ pickupJobId, deliveryJobId }: Order) {
  const job: unknown = pickupJobId || deliveryJobId;
  return typeof job === 'string' && job !== '';
}

/** What a status means depends on the way of delivery. */
export function getOrderStatusDisplayType(order: Order): OrderStatusDisplayType {
  const { deliveryType, merchantType, status } = order;
  const own = deliveryType === types.DELIVERY && merchantType === 'KVS' ? fromOwnStore : tables[deliveryType];
  const shown = (own ?? byOwnRider)[status] ?? 'UNKNOWN';
  return typeof shown === 'function' ? shown(order) : shown;
}

const REFRESH_INTERVAL_PAYMENT = 3 * TIME_SEC_IN_MS;
const REFRESH_INTERVAL_SEARCH_RIDER = 5 * TIME_SEC_IN_MS;
const REFRESH_INTERVAL_DEFAULT = 10 * TIME_SEC_IN_MS;

/** After how many milliseconds the order is loaded again. */
export function orderRefreshInterval(shown: OrderStatusDisplayType) {
  if (shown === 'PAYMENT_PROCESS') return REFRESH_INTERVAL_PAYMENT;
  return shown === 'SEARCH_RIDER' || shown === 'RE_SEARCH_RIDER' ? REFRESH_INTERVAL_SEARCH_RIDER : REFRESH_INTERVAL_DEFAULT;
}

/**
 * The parent firm's couriers report late, so their orders are shown as being delivered some seconds after they were placed.
 * Without a delay the reported status is used.
 */
export function isKxDelayed({ deliveryType, status, createdAt }: Order, delayInSeconds: number, now = Date.now()) {
  if (deliveryType !== types.FIRST_PARTY_OWNFLEET_KX || (status !== 'READY' && status !== 'PROCESSING') || !delayInSeconds) return false;
  const placedAt = Date.parse(createdAt ?? '');
  return placedAt > 0 && now >= placedAt + delayInSeconds * TIME_SEC_IN_MS;
}

export const isAvailableRiderTracking = (order: Pick<Order, 'status' | 'rider'>) => order.status === 'PICKED' && hasRider(order);

/** A partner delivers the order, and has more information about it. */
export const getShowAdditionalOrderInfo = ({ deliveryType, status }: Order) =>
  (deliveryType === types.AHA_3P || deliveryType === types.OWNFLEET_3P) && status !== 'CANCELED';

export const isFinished = ({ status }: Order) => getIsOrderCompleted(status);
