import { createAction } from '@reduxjs/toolkit';
import type { Coupon, CouponList, RewardCoupon } from '@/model/coupon/coupon';
import type { ClaimedCoupon, VizaRirCoupon } from '@/model/coupon/vizaRir';
import type { ThirdPartyVoucher } from '@/model/coupon/voucher';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

/** The coupons that an order at this merchant may use, or a parcel where it is null. */
export const getCoupons = asyncAction<string | null, CouponList>('[COUPON] GET_COUPONS');
/** Loads the shown list again. */
export const refreshCoupons = createAction<string | null>('[COUPON] REFRESH_COUPONS');

type Code = { readonly code: string };
/** Asks whether the order at the checkout can use a code, and applies it. */
export const checkCoupon = asyncAction<Code>('[COUPON] CHECK_COUPON');
/** The service has accepted the code: it is used for pricing and ordering from now on. */
export const applyCoupon = createAction<Code>('[COUPON] APPLY_COUPON');
/** Removes the applied code. A check that is under way is cancelled. */
export const resetCoupon = createAction('[COUPON] RESET_COUPON');

/** Hands the rewards of a stamp card over to the coupon box, which loads them; null when that is done. */
export const getRewardCoupon = createAction<RewardCoupon | null>('[COUPON] GET_REWARD_COUPON');

type CouponBox = { readonly myCoupons: readonly Coupon[]; readonly offers: readonly Coupon[] };
export const getCouponBox = asyncAction<void, CouponBox>('[COUPONBOX] GET_COUPONBOX');
export const getUserThirdPartyVouchers = asyncAction<void, readonly ThirdPartyVoucher[]>('[COUPONBOX] GET_USER_THIRDPARTY_VOUCHERS');
export const resetCouponBox = createAction('[COUPONBOX] RESET_COUPONBOX');

/** What the VIP event with this id offers. Each further page is null when there is none. */
export const getVizaRirHotCoupons = asyncAction<string, Page<VizaRirCoupon>>('[VIZARIR] GET_VIZARIRHOTCOUPONLIST');
export const getMoreKivHotCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[VIZARIR] GET_MORE_VIZARIRHOTCOUPONLIST');
export const getVizaRirZorbinCoupons = asyncAction<string, Page<VizaRirCoupon>>('[VIZARIR] GET_VIZARIR_ZORBINCOUPONLIST');
export const getMoreKivZorbinCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[VIZARIR] GET_MORE_VIZARIR_ZORBINCOUPONLIST');
export const getVizaRirPartnerCoupons = asyncAction<string, Page<VizaRirCoupon>>('[VIZARIR] GET_VIZARIR_PARTNERCOUPONLIST');
export const getMoreKivPartnerCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[VIZARIR] GET_MORE_VIZARIR_PARTNERCOUPONLIST');

export type VizaRirClaim = {
  readonly eventId: string;
  readonly rewardId: string;
  /** How many the customer may still save, this one included. */
  readonly remaining: number;
};
/** A VIP saves an offered coupon. The customer is told how it went, and the event and the saved coupons are read anew. */
export const claimVizaRirCoupon = asyncAction<VizaRirClaim, ClaimedCoupon>('[VIZARIR] CLAIM_VIZARIR_COUPON');

/** What the customer has saved in the VIP event with this id. */
export const getMyVizaRirZorbinCoupons = asyncAction<string, Page<VizaRirCoupon>>('[MY VIZARIR] GET_MY_VIZARIR_ZORBINCOUPONLIST');
export const getMoreMyKivZorbinCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[MY VIZARIR] GET_MY_MORE_VIZARIR_ZORBINCOUPONLIST');
export const getMyVizaRirPartnerCoupons = asyncAction<string, Page<VizaRirCoupon>>('[MY VIZARIR] GET_MY_VIZARIR_PARTNERCOUPONLIST');
export const getMoreMyKivPartnerCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[MY VIZARIR] GET_MY_MORE_VIZARIR_PARTNERCOUPONLIST');
/** What the customer has ever saved, in all events. */
export const getHistoryVizaRirCoupons = asyncAction<void, Page<VizaRirCoupon>>('[MY VIZARIR] GET_HISTORY_VIZARIR_COUPONLIST');
export const getMoreHistoryVizaRirCoupons = asyncAction<void, Page<VizaRirCoupon> | null>('[MY VIZARIR] GET_HISTORY_MORE_VIZARIR_COUPONLIST');
