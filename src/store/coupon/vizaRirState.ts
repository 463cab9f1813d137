import { combineReducers } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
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

/** While the next attempt is under way, `error` is still that of the one before. */
type Claim = { readonly isLoading: boolean; readonly error: Failure | null };
type Claims = Readonly<Record<string, Claim | undefined>>;

const noClaims: Claims = {};
const endClaim = (claims: Claims, { rewardId }: VizaRirClaim, error: Failure | null) => ({ ...claims, [rewardId]: { isLoading: false, error } });

/** What a VIP event offers, and how saving it went. */
export const vizaRirStateReducer = combineReducers({
  hotCoupons: createPagedListReducer(getVizaRirHotCoupons, getMoreKivHotCoupons),
  zorbinCoupons: createPagedListReducer(getVizaRirZorbinCoupons, getMoreKivZorbinCoupons),
  partnerCoupons: createPagedListReducer(getVizaRirPartnerCoupons, getMoreKivPartnerCoupons),
  claims: createReducer(noClaims, (builder) => {
    builder
      .addCase(claimVizaRirCoupon.request, (claims, { payload: { rewardId } }) => ({
        ...claims,
        [rewardId]: { isLoading: true, error: claims[rewardId]?.error ?? null },
      }))
      .addCase(claimVizaRirCoupon.success, (claims, { meta }) => endClaim(claims, meta.question, null))
      .addCase(claimVizaRirCoupon.failure, (claims, { payload, meta }) => endClaim(claims, meta.question, payload))
      .addCases(sessionEnds, () => noClaims);
  }),
});

export const selectVizaRirHotCoupons = (state: RootState) => state.vizaRirState.hotCoupons;
export const selectVizaRirZorbinCoupons = (state: RootState) => state.vizaRirState.zorbinCoupons;
export const selectVizaRirPartnerCoupons = (state: RootState) => state.vizaRirState.partnerCoupons;
/** The last attempt to save the coupon with this id. */
export const selectVizaRirClaim = (state: RootState, rewardId: string) => state.vizaRirState.claims[rewardId];
