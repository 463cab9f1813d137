import type { OrderDish } from '@/model/merchant/dish';
import type { DeliveryType } from '@/model/merchant/merchant';
import type { PaymentMethodTypes, PaymentTypes } from '@/model/payment/method';

/** How an order or a parcel booking is to be paid. */
export type PaymentOption = {
  readonly method: PaymentTypes;
  readonly transaction?: { readonly payType: PaymentMethodTypes };
  /** Whether a card is kept or a kept one is used, or that a linked wallet pays. */
  readonly payOption?: string;
  readonly cardId?: string;
  readonly linkedAppId?: string;
};

/** What the service is told of a basket, to check it, to price it, and to make an order of it. */
export type PreOrderData = {
  readonly dishes: readonly OrderDish[];
  readonly toAddress: string;
  readonly toAddressDetail: string;
  readonly toLocation: readonly [longitude: number, latitude: number];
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
  readonly groupUserDish?: readonly unknown[];
  readonly updatedCount?: number;
  readonly service?: { readonly doorToDoor: true };
  readonly coupon?: { readonly code: readonly string[] };
  readonly cartRule: { readonly code: readonly string[] };
  readonly riderTipAmount?: number;
  /** What was recommended when the order was placed; nothing before that. */
  readonly recommendedDishesIds?: readonly string[];
};
