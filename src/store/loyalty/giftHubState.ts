import { combineReducers } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { GiftHubClaimRequest, GiftHubReward } from '@/model/loyalty/giftHub';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { type Builder, createReducer } from '@/store/createReducer';
import { createLoadedReducer, type Loaded } from '@/store/loaded';
import {
  claimReward,
  clearClaimedReward,
  getCategories,
  getFeatureRewards,
  getGiftDetail,
  getMoreRewards,
  getPopularRewards,
  getRewards,
  getUpperRewards,
} from '@/store/loyalty/actions';
import { createPagedListReducer } from '@/store/pagedList';

type Claims = {
  /** The latest that is under way. */
  readonly claiming: GiftHubClaimRequest | null;
  /** Since the coupon box was last opened, newest first. */
  readonly claimed: readonly GiftHubClaimRequest[];
  readonly claimError: { readonly request: GiftHubClaimRequest; readonly error: Failure } | null;
  /** Why each reward couldn't be had last time. */
  readonly lastErrors: Readonly<Record<string, Failure | undefined>>;
};

const noClaims: Claims = { claiming: null, claimed: [], claimError: null, lastErrors: {} };

const markClaimed = (rewards: readonly GiftHubReward[], { rewardId }: GiftHubClaimRequest) =>
  rewards.map((reward) => (reward.id === rewardId ? { ...reward, claimed: true } : reward));

const markInList = (builder: Builder<Loaded<readonly GiftHubReward[]>>) =>
  builder.addCase(claimReward.success, (state, { meta }) => {
    state.data = state.data && markClaimed(state.data, meta.question);
  });

/** The shop where coins are spent. */
export const giftHubStateReducer = combineReducers({
  categories: createLoadedReducer(getCategories),
  detail: createLoadedReducer(getGiftDetail),
  upper: createLoadedReducer(getUpperRewards),
  features: createLoadedReducer(getFeatureRewards, markInList),
  populars: createLoadedReducer(getPopularRewards, markInList),
  rewards: createPagedListReducer(getRewards, getMoreRewards, (builder) =>
    builder.addCase(claimReward.success, (state, { meta }) => {
      state.items = markClaimed(state.items, meta.question);
    }),
  ),
  claims: createReducer(noClaims, (builder) => {
    builder
      .addCase(claimReward.request, (state, { payload }) => {
        state.claiming = payload;
        state.claimError = null;
      })
      .addCase(claimReward.success, (state, { meta }) => {
        if (state.claiming === meta.question) state.claiming = null;
        state.claimed = [meta.question, ...state.claimed];
        state.lastErrors = { ...state.lastErrors, [meta.question.rewardId]: undefined };
      })
      .addCase(claimReward.failure, (state, { payload, meta }) => {
        if (state.claiming === meta.question) state.claiming = null;
        state.claimError = { request: meta.question, error: payload };
        state.lastErrors = { ...state.lastErrors, [meta.question.rewardId]: payload };
      })
      .addCase(clearClaimedReward, ({ claiming, lastErrors }) => ({ ...noClaims, claiming, lastErrors }))
      .addCases(sessionEnds, () => noClaims);
  }),
});

export const selectGiftHub = (state: RootState) => state.giftHubState;
export const selectRewards = (state: RootState) => state.giftHubState.rewards;
export const selectGiftHubClaims = (state: RootState) => state.giftHubState.claims;
