import type { PaymentMethodTypes } from '@/model/payment/method';

/** Whom a coupon is for: one customer, everybody, or the guests of one merchant. */
export const CouponType = { MERCHANT: 'MERCHANT', MASS: 'MASS', PERSONAL: 'PERSONAL' } as const;
export type CouponType = (typeof CouponType)[keyof typeof CouponType];

/** What a discount takes from: the food or its delivery. */
export const CouponTargetType = { PRICE: 'PRICE', DELIVERY: 'DELIVERY' } as const;
export type CouponTargetType = (typeof CouponTargetType)[keyof typeof CouponTargetType];

export type Coupon = {
  readonly id: string;
  readonly code: string;
  readonly name: string;
  readonly type?: CouponType;
  readonly expiredAt?: string;
  readonly logoUrl?: string;
  readonly coverUrl?: string;
  /** Markdown. */
  readonly condition?: string;
  readonly metadata?: {
    /** "CARD" or types of payment methods; none means any. */
    readonly paymentProviders?: readonly string[];
    /** The least that the dishes must come to, in đồng. */
    readonly minOrderAmount?: number;
  };
  /** Known only where coupons were compared with an order; else it counts as true. */
  readonly enabled?: boolean;
};

/** Codes are typed in any case. */
export const isSameCode = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

export type CouponList = { readonly docs: readonly Coupon[] };

/** What an order is paid with and what its dishes come to. */
type Order = { readonly method: PaymentMethodTypes; readonly cardPayType?: PaymentMethodTypes; readonly dishTotalPrice?: number };

/** Whether an order can take the coupon as it stands. A debit card may use any that is for cards; the service has the last word. */
export function canUseCoupon({ metadata }: Coupon, { method, cardPayType, dishTotalPrice = 0 }: Order) {
  const { paymentProviders = [], minOrderAmount = 0 } = metadata ?? {};
  const isForMethod = paymentProviders.length === 0 || paymentProviders.includes(method);
  const isDebitCard = cardPayType ? cardPayType === 'DC' && method === 'SAVED' : method === 'DC';
  return (isForMethod && minOrderAmount <= dishTotalPrice) || (isDebitCard && paymentProviders.includes('CARD'));
}

/** The rewards of a stamp card, on their way into the coupon box. */
export type RewardCoupon = { readonly eventId: string; readonly rewardCount?: number };
