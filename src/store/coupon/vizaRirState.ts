import { combineReducers } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { isSessionEnd } from '@/store/account/actions';
import {
  claimVizaRirCoupon,
  getMoreKivHotCoupons,
  getMoreKivPartnerCoupons,
  getMoreKivZorbinCoupons,
  getVizaRirHotCoupons,
  getVizaRirPartnerCoupons,
  getVizaRirZorbinCoupons,
  type VizaRirClaim,
} from '@/store/coupon/actions';
import { createReducer } from '@/store/createReducer';
import { createPagedListReducer } from '@/store/pagedList';

type Claim = {
  readonly claim: VizaRirClaim;
  readonly isLoading: boolean;
  /** Null after a success, too. */
  readonly error: Failure | null;
};
type Claims = Readonly<Record<string, Claim | undefined>>;

const noClaims: Claims = {};
const setClaim = (claims: Claims, claim: VizaRirClaim, isLoading: boolean, error: Failure | null) => ({
  ...claims,
  [claim.rewardId]: { claim, isLoading, error },
});

/** What a VIP event offers, and how saving it went. */
export const vizaRirStateReducer = combineReducers({
  hotCoupons: createPagedListReducer(getVizaRirHotCoupons, getMoreKivHotCoupons),
  zorbinCoupons: createPagedListReducer(getVizaRirZorbinCoupons, getMoreKivZorbinCoupons),
  partnerCoupons: createPagedListReducer(getVizaRirPartnerCoupons, getMoreKivPartnerCoupons),
  claims: createReducer(noClaims, (builder) => {
    builder
      .addCase(claimVizaRirCoupon.request, (claims, { payload }) => setClaim(claims, payload, true, null))
      .addCase(claimVizaRirCoupon.success, (claims, { meta }) => setClaim(claims, meta.question, false, null))
      .addCase(claimVizaRirCoupon.failure, (claims, { payload, meta }) => setClaim(claims, meta.question, false, payload))
      .addMatcher(isSessionEnd, () => noClaims);
  }),
});

export const selectVizaRirHotCoupons = (state: RootState) => state.vizaRirState.hotCoupons;
export const selectVizaRirZorbinCoupons = (state: RootState) => state.vizaRirState.zorbinCoupons;
export const selectVizaRirPartnerCoupons = (state: RootState) => state.vizaRirState.partnerCoupons;
/** The last attempt to save the coupon with this id. */
export const selectVizaRirClaim = (state: RootState, rewardId: string) => state.vizaRirState.claims[rewardId];
