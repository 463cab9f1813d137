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

/** What the service is told of a basket, to check it, to price it, and to make an order of it. */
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
  /** The customer has said to be of age. In a group order everybody does so with the dish. */
  readonly confirmedIsAdult?: boolean;
  readonly riderTipAmount?: number;
  /** What was recommended when the order was placed; nothing before that. */
  readonly recommendedDishesIds?: readonly string[];
};

const describeLine = ({ dishId, uniqueId, quantity, memo, options }: OrderDish) => [
  dishId,
  uniqueId,
  quantity,
  memo,
  options.flatMap(({ optionId, items }) => items.map((item) => `${optionId} ${item.itemId} ${item.quantity}`)).sort(),
];

/** All that the service's answer depends on, as one text: two baskets with the same one cost the same. The order's note is left to the rider. */
export const getPriceKey = ({ dishes, merchantId, userId, groupCartId, updatedCount, ...data }: CheckoutRequest) =>
  JSON.stringify([
    [merchantId, userId, groupCartId, updatedCount],
    dishes.map(describeLine),
    [data.toLocation, data.deliveryType, data.service?.doorToDoor],
    [data.payment, data.coupon?.code, data.pointAmount, data.riderTipAmount],
  ]);

/** Whether two requests ask for the same order: at the same price, to the same door, with the same note. */
export const isSameOrder = (one: CheckoutRequest, other: CheckoutRequest) =>
  getPriceKey(one) === getPriceKey(other) &&
  one.toAddress === other.toAddress &&
  one.toAddressDetail === other.toAddressDetail &&
  (one.memo ?? '') === (other.memo ?? '');

/** A request that the service was sent to make an order of. */
export type SentOrder = {
  readonly userId: string;
  readonly request: CheckoutRequest;
  /** In milliseconds since 1970. */
  readonly sentAt: number;
  /** What the service has made of it, once that is known. */
  readonly orderId?: string;
};
