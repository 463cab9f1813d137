import { type Coupon, CouponType } from '@/model/coupon/coupon';

/** Whose coupons VIPs choose from: the service's own, or those of other companies. */
export const COUPON_TYPES = { ZORBIN: 'ZORBIN', PARTNER: 'PARTNER' } as const;
export type VizaRirCouponType = keyof typeof COUPON_TYPES;

/** A coupon of the VIP programme, offered or saved. */
export type VizaRirCoupon = {
  readonly id?: string;
  /** The id that it was offered under, where it has another one by now. */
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
  /** None means that it never runs out. */
  readonly publishLimit?: number;
};

/** What the service says of a coupon that it has just handed out. */
export type ClaimedCoupon = { readonly id: string; readonly type: string; readonly eventId: string; readonly name: string };

/** A saved coupon counts as the offered one with this id. */
export const getOfferId = ({ id, rewardId }: VizaRirCoupon) => id || rewardId || '';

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

/** How the detail screen stands to a coupon of the VIP programme. */
export type VizaRirOptions = {
  readonly eventId: string;
  /** The customer is a VIP of the event. */
  readonly isVizaRir?: boolean;
  readonly isClaimed?: boolean;
  /** The customer has saved as many as allowed. */
  readonly isMaxCoupon?: boolean;
  readonly isCouponOutStock?: boolean;
  /** How many a VIP may save in the event, and how many are left to save. */
  readonly totalReward?: number;
  readonly availableRewardCount?: number;
  readonly showMerchantListButton?: boolean;
  /** It is one of those that the customer has saved. */
  readonly history?: boolean;
  readonly showPartnerCode?: boolean;
};
