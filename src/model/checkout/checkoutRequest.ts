import type { GroupCartMember } from '@/model/groupOrder/groupCart';
import type { OrderDish } from '@/model/merchant/dish';
import type { DeliveryType } from '@/model/merchant/merchant';
import type { CardPayTypes, LinkedAppTypes, PaymentMethodTypes, PaymentTypes } from '@/model/payment/method';

/** How an order or a parcel booking is to be paid. */
export type PaymentOption = {
  readonly method: PaymentTypes;
  readonly transaction?: { readonly payType: PaymentMethodTypes };
  readonly payOption?: CardPayTypes | LinkedAppTypes;
  readonly cardId?: string;
  readonly linkedAppId?: string;
};

/** The request with which the service checks and prices a basket, and creates an order of it. */
export type CheckoutRequest = {
  readonly dishes: readonly OrderDish[];
  readonly toAddress: string;
  readonly toAddressDetail: string;
  readonly toLocation: readonly [longitude?: number, latitude?: number];
  readonly payment: PaymentOption;
  readonly deliveryType: DeliveryType;
  /** Coins to spend. */
  readonly pointAmount?: number;
  readonly toPhone?: string;
  readonly memo: string | null;
  readonly userId?: string;
  readonly merchantId: string;
  readonly groupCartId?: string;
  /** The members of the group cart who have confirmed their dishes. */
  readonly groupUserDish?: readonly GroupCartMember[];
  readonly updatedCount?: number;
  readonly service?: { readonly doorToDoor: true };
  readonly coupon?: { readonly code: readonly string[] };
  readonly cartRule: { readonly code: readonly string[] };
  /** The customer has confirmed to be of age. In a group order all members confirm it when they add the dish. */
  readonly confirmedIsAdult?: boolean;
  readonly riderTipAmount?: number;
  /** The dishes that were recommended, sent with the order for analytics. */
  readonly recommendedDishesIds?: readonly string[];
};

const describeLine = ({ dishId, uniqueId, quantity, memo, options }: OrderDish) => [
  dishId,
  uniqueId,
  quantity,
  memo,
  options.flatMap(({ optionId, items }) => items.map((item) => `${optionId} ${item.itemId} ${item.quantity}`)).sort(),
];

/** A text with everything that affects the price: baskets with the same key cost the same. The order's note isn't part of it. */
export const getPriceKey = ({ dishes, merchantId, userId, groupCartId, updatedCount, ...data }: CheckoutRequest) =>
  JSON.stringify([
    [merchantId, userId, groupCartId, updatedCount],
    dishes.map(describeLine),
    [data.toLocation, data.deliveryType, data.service?.doorToDoor],
    [data.payment, data.coupon?.code, data.pointAmount, data.riderTipAmount],
  ]);

/** Whether two requests are for the same order: with the same price, address and note. */
export const isSameOrder = (one: CheckoutRequest, other: CheckoutRequest) =>
  getPriceKey(one) === getPriceKey(other) &&
  one.toAddress === other.toAddress &&
  one.toAddressDetail === other.toAddressDetail &&
  (one.memo ?? '') === (other.memo ?? '');

/** A press that orders, until its result is known. */
export type SentOrder = {
  /** The service makes one order of all requests with this key. */
  readonly key: string;
  readonly userId: string;
  /** The latest first. Any of them can have made the order. */
  readonly requests: readonly [CheckoutRequest, ...CheckoutRequest[]];
  /** When the latest was sent, by the service's clock, in milliseconds since 1970. */
  readonly sentAt: number;
  /** Set once the service has answered. The order may still wait for its payment. */
  readonly orderId?: string;
};

/** All lines that were sent, also those that the customer has removed before pressing again. */
export const getSentBasket = ({ requests }: SentOrder) => ({
  merchantId: requests[0].merchantId,
  dishes: requests.flatMap(({ dishes }) => dishes),
});
