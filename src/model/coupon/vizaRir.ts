import { type Coupon, CouponType } from '@/model/coupon/coupon';

/** The issuer of a VIP coupon: our own service, or another company. */
export const COUPON_TYPES = { ZORBIN: 'ZORBIN', PARTNER: 'PARTNER' } as const;
export type VizaRirCouponType = keyof typeof COUPON_TYPES;

/** A coupon of the VIP programme, offered or saved. */
export type VizaRirCoupon = {
  readonly id?: string;
  /** The id under which it was offered, if a saved coupon has another one. */
  readonly rewardId?: string;
  readonly eventId: string;
  readonly name: string;
  /** "PARTNER" for one of another company. */
  readonly type: string;
  readonly code?: string;
  /** Markdown. */
  readonly detail?: string;
  readonly asset?: { readonly imageUrl?: string };
  /** The picture of a hot deal. */
  readonly imageUrl?: string;
  readonly expiredAt?: string;
  readonly publishCount: number;
  /** Undefined for an unlimited number. */
  readonly publishLimit?: number;
};

/** The service's answer when a coupon was saved. */
export type ClaimedCoupon = { readonly id: string; readonly type: string; readonly eventId: string; readonly name: string };

/** The id under which a coupon was offered, also for a saved one. */
export const getOfferId = ({ id, rewardId }: VizaRirCoupon) => id || rewardId || '';

/** Also for gifts that cost coins. */
export const isOutOfStock = ({ publishCount, publishLimit }: { readonly publishCount: number; readonly publishLimit?: number }) =>
  publishLimit !== undefined && publishCount >= publishLimit;

/** In the form in which cards and the detail screen show coupons. */
export const toCoupon = (item: VizaRirCoupon): Coupon => ({
  id: getOfferId(item),
  code: item.code ?? '',
  name: item.name,
  type: CouponType.MERCHANT,
  expiredAt: item.expiredAt,
  condition: item.detail,
  logoUrl: item.asset?.imageUrl,
  coverUrl: item.asset?.imageUrl ?? item.imageUrl,
});

/** What the detail screen needs to know about a VIP coupon. */
export type VizaRirOptions = {
  readonly eventId: string;
  /** The customer is a VIP of the event. */
  readonly isVizaRir?: boolean;
  readonly isClaimed?: boolean;
  /** The customer has saved as many as allowed. */
  readonly isMaxCoupon?: boolean;
  readonly isCouponOutStock?: boolean;
  /** How many coupons a VIP may save in the event, and how many are left. */
  readonly totalReward?: number;
  readonly availableRewardCount?: number;
  readonly showMerchantListButton?: boolean;
  /** The customer has saved this coupon. */
  readonly history?: boolean;
  readonly showPartnerCode?: boolean;
};
