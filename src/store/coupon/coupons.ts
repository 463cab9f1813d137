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
import { dropLoaded } from '@/store/dropLoaded';
import { useSelector } from '@/store/hooks';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** The coupons for the order that is being made. */
type CouponsState = {
  readonly coupons: readonly Coupon[];
  /** The merchant that they are for; null for a parcel. */
  readonly merchantId: string | null;
  readonly isLoading: boolean;
  /** The list stands, and is renewed because the customer has pulled it. */
  readonly isRefreshing: boolean;
  readonly error: Failure | null;
  /** The code of the order that is being prepared; "" for none. */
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
      // What another merchant offers is no use here.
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
    // A checkout begins without a code, whatever the one before was about.
    .addCases([resetCoupon, order.success, clearData], (state) => {
      state.appliedCoupon = '';
    })
    .addCase(dropLoaded, (state) => {
      state.coupons = [];
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectCoupons = (state: RootState) => state.coupons.coupons;
export const selectAppliedCouponCode = (state: RootState) => state.coupons.appliedCoupon;
export const selectIsLoadingCoupon = (state: RootState) => state.coupons.isLoading;
export const selectRewardCoupon = (state: RootState) => state.coupons.rewardCoupon;

/** Marks what the order can't take with its payment method and its dishes. */
export const selectCouponsFilter = createSelector(
  [selectCoupons, selectPaymentMethodType, selectPaymentCard, (state: RootState) => selectValidatedOrder(state)?.dishTotalPrice],
  (coupons, method, card, dishTotalPrice) =>
    coupons.map((coupon) => ({ ...coupon, enabled: canUseCoupon(coupon, { method, cardPayType: card?.payType, dishTotalPrice }) })),
);

/** What the customer chooses from. */
export const useCouponsFilter = () =>
  useSelector((state) => (selectUser(state)?.canFilterCoupon ? selectCouponsFilter(state) : selectCoupons(state)));
