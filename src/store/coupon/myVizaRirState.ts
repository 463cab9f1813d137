import { combineReducers, createSelector } from '@reduxjs/toolkit';
import { getOfferId, type VizaRirCoupon } from '@/model/coupon/vizaRir';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import {
  getHistoryVizaRirCoupons,
  getMoreHistoryVizaRirCoupons,
  getMoreMyKivPartnerCoupons,
  getMoreMyKivZorbinCoupons,
  getMyVizaRirPartnerCoupons,
  getMyVizaRirZorbinCoupons,
} from '@/store/coupon/actions';
import { createReducer } from '@/store/createReducer';
import { createPagedListReducer } from '@/store/pagedList';

type Ids = { readonly ids: readonly string[] };

const noIds: Ids = { ids: [] };
const addIds = ({ ids }: Ids, docs: readonly VizaRirCoupon[] = []) => ({ ids: [...new Set([...ids, ...docs.map(getOfferId)])] });

/** The coupons that the customer has saved as a VIP. */
export const myVizaRirStateReducer = combineReducers({
  zorbinCoupons: createPagedListReducer(getMyVizaRirZorbinCoupons, getMoreMyKivZorbinCoupons),
  partnerCoupons: createPagedListReducer(getMyVizaRirPartnerCoupons, getMoreMyKivPartnerCoupons),
  historyCoupons: createPagedListReducer(getHistoryVizaRirCoupons, getMoreHistoryVizaRirCoupons),
  /** The ids of all coupons that the history has shown. They stay when the list loads again. */
  historyCouponsIds: createReducer(noIds, (builder) => {
    builder
      .addCase(getHistoryVizaRirCoupons.success, (state, { payload }) => addIds(state, payload.docs))
      .addCase(getMoreHistoryVizaRirCoupons.success, (state, { payload }) => addIds(state, payload?.docs))
      .addCases(sessionEnds, () => noIds);
  }),
});

export const selectMyVizaRirZorbinCoupons = (state: RootState) => state.myVizaRirState.zorbinCoupons;
export const selectMyVizaRirPartnerCoupons = (state: RootState) => state.myVizaRirState.partnerCoupons;
export const selectMyVizaRirHistory = (state: RootState) => state.myVizaRirState.historyCoupons;

/** The offers that the customer has saved already. */
export const selectMyVizaRirClaimedCouponIds = createSelector(
  [selectMyVizaRirZorbinCoupons, selectMyVizaRirPartnerCoupons, (state: RootState) => state.myVizaRirState.historyCouponsIds],
  (zorbin, partner, history): ReadonlySet<string> => new Set([...zorbin.items.map(getOfferId), ...partner.items.map(getOfferId), ...history.ids]),
);
