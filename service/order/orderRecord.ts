import type { BasketLine } from '../../src/model/basket/basket';
import type { Order, OrderedDish } from '../../src/model/order/order';
import type { CartRuleDiscount } from '../../src/model/order/prices';
import type { InLanguage } from '../language';
import { getMerchant } from '../merchant/merchant';
import { countCoins } from '../seed/loyalty';

type Worded = 'cancelDetail' | 'refundDetail' | 'cartRulesDiscount';
export type Writable<Held> = { -readonly [Field in keyof Held]: Held[Field] };

/** The service's record of an order: the app's record, and its progress. */
export type ServiceOrder = Writable<Omit<Order, Worded>> & {
  cancelDetail?: { readonly title: InLanguage; readonly message: InLanguage };
  refundDetail?: InLanguage;
  cartRulesDiscount?: {
    readonly totalAmount?: number;
    readonly items?: readonly (Omit<CartRuleDiscount, 'name'> & { readonly name: string | InLanguage })[];
  };
  cancelReason?: string;
  readonly number: number;
  stepsTaken: number;
  lastStepAt: number;
  ridersFound: number;
  /** Keeps its status until the customer opens it. */
  isAsleep?: boolean;
};

type FromMerchant = 'fromName' | 'fromPhone' | 'fromAddress' | 'fromImageUrl' | 'fromLocation' | 'city' | 'district' | 'cuisine' | 'category';
type FromService = 'id' | 'csId' | 'status' | 'number' | 'stepsTaken' | 'lastStepAt' | 'ridersFound' | 'createdAt' | 'canUserCancel';

/** The checkout's data for a new order. */
export type NewOrder = Omit<ServiceOrder, FromMerchant | FromService> & { readonly id?: string };

export function createOrder(placed: NewOrder, number: number, at = Date.now()): ServiceOrder {
  const merchant = getMerchant(placed.merchantId);
  const createdAt = new Date(at).toISOString();
  return {
    merchantType: merchant.type,
    isPartner: merchant.isPartner,
    allowCashlessTransaction: merchant.allowCashlessTransaction,
    fromName: merchant.name,
    fromPhone: merchant.phone,
    fromAddress: merchant.address,
    fromImageUrl: merchant.imageUrl,
    fromLocation: [merchant.longitude, merchant.latitude],
    city: merchant.city,
    district: merchant.district,
    cuisine: merchant.cuisine,
    category: merchant.category,
    pointsEarned: countCoins(placed.grandTotalPrice),
    ...placed,
    id: placed.id ?? `order-${number}`,
    csId: `ZRB-${createdAt.slice(2, 10).replaceAll('-', '')}-${String(number).padStart(4, '0')}`,
    // The merchant gets an order only after it is paid.
    status: placed.payment?.method === 'CASH' ? 'READY' : 'PROCESSING',
    canUserCancel: true,
    createdAt,
    number,
    stepsTaken: 0,
    lastStepAt: at,
    ridersFound: 0,
  };
}

/** The record as the app gets it. */
export function toOrderRecord({ number, stepsTaken, lastStepAt, ridersFound, isAsleep, cancelReason, ...record }: ServiceOrder) {
  return record;
}

/** Guests of a group order get it without its payment. */
export const toOrderRecordFor = (userId: string) => (order: ServiceOrder) => {
  const record = toOrderRecord(order);
  if (userId === order.userId) return record;
  const { cardId, ...payment } = record.payment ?? {};
  return { ...record, payment, paymentParams: undefined };
};

/** Only chosen options are part of an order. */
export const toOrderedDish = ({ options = [], ...line }: BasketLine): OrderedDish => ({
  ...line,
  dishId: line.id,
  name: line.name ?? '',
  options: options.flatMap((option) => {
    const items = option.items.filter(({ quantity = 0 }) => quantity > 0).map((item) => ({ ...item, itemId: item.id }));
    return items.length > 0 ? [{ ...option, optionId: option.id, items }] : [];
  }),
});
