import { combineReducers } from '@reduxjs/toolkit';
import type { RootState } from '@/store';
import { getCouponBox, getUserThirdPartyVouchers, resetCouponBox } from '@/store/coupon/actions';
import { createLoadedReducer, notLoaded } from '@/store/loaded';

/** All coupons and partner vouchers that the customer has. */
export const couponBoxScreenReducer = combineReducers({
  coupons: createLoadedReducer(getCouponBox, (builder) => builder.addCase(resetCouponBox, () => notLoaded)),
  vouchers: createLoadedReducer(getUserThirdPartyVouchers, (builder) => builder.addCase(resetCouponBox, () => notLoaded)),
});

export const selectCouponBox = (state: RootState) => state.couponBoxScreen.coupons;
export const selectThirdPartyVouchers = (state: RootState) => state.couponBoxScreen.vouchers;
