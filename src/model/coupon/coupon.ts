import { translate } from '@/i18n/translate';
import type { PaymentMethodTypes } from '@/model/payment/method';
import { getFormattedDateString } from '@/utils/date';

/** Who can use a coupon: the guests of one merchant, all customers, or one customer. */
export const CouponType = { MERCHANT: 'MERCHANT', MASS: 'MASS', PERSONAL: 'PERSONAL' } as const;
export type CouponType = (typeof CouponType)[keyof typeof CouponType];

/** What the discount applies to: the food or its delivery. */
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
    /** "CARD" or types of payment methods; empty for any. */
    readonly paymentProviders?: readonly string[];
    /** The minimum price of the dishes, in đồng. */
    readonly minOrderAmount?: number;
  };
  /** Only set if the coupon was checked against an order; otherwise it counts as true. */
  readonly enabled?: boolean;
};

/** The last day on which a coupon can be used: "Dec 31, 2026". Nothing if it isn't known. */
export const getExpiryDate = ({ expiredAt }: { readonly expiredAt?: string }) => getFormattedDateString(expiredAt, translate('coupon.date_format'));

/** Customers may type codes in upper or lower case. */
export const isSameCode = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

export type CouponList = { readonly docs: readonly Coupon[] };

type Order = { readonly method: PaymentMethodTypes; readonly cardPayType?: PaymentMethodTypes; readonly dishTotalPrice?: number };

/** Whether an order can use the coupon. A debit card is accepted for every card coupon here; the service makes the final check. */
export function canUseCoupon({ metadata }: Coupon, { method, cardPayType, dishTotalPrice = 0 }: Order) {
  const { paymentProviders = [], minOrderAmount = 0 } = metadata ?? {};
  const isForMethod = paymentProviders.length === 0 || paymentProviders.includes(method);
  const isDebitCard = cardPayType ? cardPayType === 'DC' && method === 'SAVED' : method === 'DC';
  return (isForMethod && minOrderAmount <= dishTotalPrice) || (isDebitCard && paymentProviders.includes('CARD'));
}

/** The rewards of a stamp card, which the coupon box loads. */
export type RewardCoupon = { readonly eventId: string; readonly rewardCount?: number };
