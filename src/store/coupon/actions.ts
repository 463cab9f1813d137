import { createAction } from '@reduxjs/toolkit';
import type { Coupon, RewardCoupon } from '@/model/coupon/coupon';
import { asyncAction } from '@/store/asyncAction';

export type CouponList = { readonly docs: readonly Coupon[] };

/** The coupons that an order at a merchant may use. Null stands for a parcel, whose coupons come by the same answers. */
export const getCoupons = asyncAction<string | null, CouponList>('[COUPON] GET_COUPONS');
/** The same, for a list that stands on the screen already. */
export const refreshCoupons = createAction<string>('[COUPON] REFRESH_COUPONS');

type Code = { readonly code: string };
/** Asks the service whether the order that is being prepared can take a code, and has it priced anew. */
export const checkCoupon = asyncAction<Code>('[COUPON] CHECK_COUPON');
/** The service has agreed: orders are priced and sent with this code from now on. */
export const applyCoupon = createAction<Code>('[COUPON] APPLY_COUPON');
/** Nothing is applied any more. A check under way ends without a result. */
export const resetCoupon = createAction('[COUPON] RESET_COUPON');

/** Leaves the rewards of a stamp card to the coupon box, which asks for them; null when that is over. */
export const getRewardCoupon = createAction<RewardCoupon | null>('[COUPON] GET_REWARD_COUPON');
