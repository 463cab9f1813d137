import { createSelector } from '@reduxjs/toolkit';
import { type Coupon, canUseCoupon, type RewardCoupon } from '@/model/coupon/coupon';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectUser } from '@/store/account/auth';
import { selectPaymentCard } from '@/store/app/appScreen';
import { clearData, order } from '@/store/checkout/actions';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { applyCoupon, getCoupons, getRewardCoupon, refreshCoupons, resetCoupon } from '@/store/coupon/actions';
import { createReducer, set } from '@/store/createReducer';
import { dropLoaded, isShownOn } from '@/store/dropLoaded';
import { useSelector } from '@/store/hooks';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** The coupons for the order that is being made. */
type CouponsState = {
  readonly coupons: readonly Coupon[];
  /** The merchant that they are for; null for a parcel. */
  readonly merchantId: string | null;
  readonly isLoading: boolean;
  /** The customer has pulled the shown list to load it again. */
  readonly isRefreshing: boolean;
  readonly error: Failure | null;
  /** The code that is applied to the order at the checkout; "" for none. */
  readonly appliedCoupon: string;
  readonly rewardCoupon: RewardCoupon | null;
};

const initialState: CouponsState = {
  coupons: [],
  merchantId: null,
  isLoading: false,
  isRefreshing: false,
  error: null,
  appliedCoupon: '',
  rewardCoupon: null,
};

export const couponsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getCoupons.request, (state, { payload }) => {
      // Coupons of another merchant can't be used here.
      if (payload !== state.merchantId) state.coupons = [];
      state.merchantId = payload;
      state.isLoading = true;
      state.error = null;
    })
    .addCase(getCoupons.success, (state, { payload, meta }) => {
      state.isRefreshing = false;
      if (meta.question !== state.merchantId) return;
      Object.assign(state, { coupons: payload.docs, isLoading: false, error: null });
    })
    .addCase(getCoupons.failure, (state, { payload, meta }) => {
      state.isRefreshing = false;
      if (meta.question !== state.merchantId) return;
      Object.assign(state, { isLoading: false, error: payload });
    })
    .addCase(refreshCoupons, (state) => {
      state.isRefreshing = true;
    })
    .addCase(applyCoupon, (state, { payload }) => {
      state.appliedCoupon = payload.code;
    })
    .addCase(getRewardCoupon, set('rewardCoupon'))
    // Every new checkout starts without a code.
    .addCases([resetCoupon, order.success, clearData], (state) => {
      state.appliedCoupon = '';
    })
    .addCase(dropLoaded, (state, { payload }) => {
      if (isShownOn(payload, state.merchantId)) state.coupons = [];
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectCouponList = (state: RootState) => state.coupons;
export const selectCoupons = (state: RootState) => state.coupons.coupons;
export const selectAppliedCouponCode = (state: RootState) => state.coupons.appliedCoupon;
export const selectAreCouponsForFood = (state: RootState) => state.coupons.merchantId !== null;
export const selectIsLoadingCoupon = (state: RootState) => state.coupons.isLoading;
export const selectRewardCoupon = (state: RootState) => state.coupons.rewardCoupon;

/** Marks the coupons that don't fit the payment method or the dishes of the order. */
export const selectCouponsFilter = createSelector(
  [selectCoupons, selectPaymentMethodType, selectPaymentCard, (state: RootState) => selectValidatedOrder(state)?.dishTotalPrice],
  (coupons, method, card, dishTotalPrice) =>
    coupons.map((coupon) => ({ ...coupon, enabled: canUseCoupon(coupon, { method, cardPayType: card?.payType, dishTotalPrice }) })),
);

/** The coupons to choose from. */
export const useCouponsFilter = () =>
  useSelector((state) => (selectUser(state)?.canFilterCoupon ? selectCouponsFilter(state) : selectCoupons(state)));
