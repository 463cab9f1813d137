import { combineReducers } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { GiftHubClaimRequest, GiftHubReward } from '@/model/loyalty/giftHub';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { type Builder, createReducer, type Writable } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import { createLoadedReducer, type Loaded } from '@/store/loaded';
import {
  claimReward,
  clearClaimedReward,
  type GiftId,
  getCategories,
  getFeatureRewards,
  getGiftDetail,
  getMoreRewards,
  getPopularRewards,
  getRewards,
  getUpperRewards,
  replaceGift,
} from '@/store/loyalty/actions';
import { createPagedListReducer } from '@/store/pagedList';

type Claims = {
  /** The claims that are under way: customers may open another gift meanwhile. */
  readonly claiming: readonly GiftHubClaimRequest[];
  /** The claims since the coupon box was last opened, newest first. */
  readonly claimed: readonly GiftHubClaimRequest[];
  readonly claimError: { readonly request: GiftHubClaimRequest; readonly error: Failure } | null;
  /** The failure of the last claim of each reward. */
  readonly lastErrors: Readonly<Record<string, Failure | undefined>>;
};

const noClaims: Claims = { claiming: [], claimed: [], claimError: null, lastErrors: {} };

/** The gift may have been loaded before it was claimed. */
const markClaimed = <Reward extends GiftHubReward>(reward: Reward, claims: readonly GiftHubClaimRequest[]): Reward =>
  !reward.claimed && claims.some(({ rewardId }) => rewardId === reward.id) ? { ...reward, claimed: true } : reward;

/** What a claim has changed about a gift changes wherever the gift is held. */
const followClaims = <State extends object>(
  builder: Builder<State>,
  changeGifts: (state: Writable<State>, change: (reward: GiftHubReward) => GiftHubReward) => void,
) =>
  builder
    .addCase(claimReward.success, (state, { meta }) => changeGifts(state, (reward) => markClaimed(reward, [meta.question])))
    .addCase(replaceGift, (state, { payload }) => changeGifts(state, (reward) => (reward.id === payload.id ? payload : reward)));

const followInList = (builder: Builder<Loaded<readonly GiftHubReward[]>>) =>
  followClaims(builder, (state, change) => {
    state.data = state.data?.map(change) ?? null;
  });

/** The shop where coins are spent. */
export const giftHubStateReducer = combineReducers({
  categories: createLoadedReducer(getCategories),
  detail: createLoadedReducer(getGiftDetail, (builder) =>
    followClaims(builder, (state, change) => {
      state.data = state.data && change(state.data);
    }),
  ),
  upper: createLoadedReducer(getUpperRewards, followInList),
  features: createLoadedReducer(getFeatureRewards, followInList),
  populars: createLoadedReducer(getPopularRewards, followInList),
  rewards: createPagedListReducer(getRewards, getMoreRewards, (builder) =>
    followClaims(builder, (state, change) => {
      state.items = state.items.map(change);
    }),
  ),
  claims: createReducer(noClaims, (builder) => {
    builder
      .addCase(claimReward.request, (state, { payload }) => {
        state.claiming = [...state.claiming, payload];
        state.claimError = null;
      })
      .addCase(claimReward.success, (state, { meta }) => {
        state.claiming = state.claiming.filter((claim) => claim !== meta.question);
        state.claimed = [meta.question, ...state.claimed];
        state.lastErrors = { ...state.lastErrors, [meta.question.rewardId]: undefined };
      })
      .addCase(claimReward.failure, (state, { payload, meta }) => {
        state.claiming = state.claiming.filter((claim) => claim !== meta.question);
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
export const selectClaimUnderWay = (state: RootState, rewardId?: string) =>
  selectGiftHubClaims(state).claiming.find((claim) => claim.rewardId === rewardId);

/** Gifts as they are after the customer's latest claims. */
export function useAfterClaims(rewards: readonly GiftHubReward[]) {
  const { claimed } = useSelector(selectGiftHubClaims);
  return rewards.map((reward) => markClaimed(reward, claimed));
}

/** A gift that was loaded by itself, or else its entry in the last list that holds it. */
export function selectGift({ giftHubState }: RootState, { eventId, rewardId }: GiftId) {
  const { detail, rewards, populars, features, upper } = giftHubState;
  const known = [detail.data, ...rewards.items, ...(populars.data ?? []), ...(features.data ?? []), ...(upper.data ?? [])];
  // Ids from links are texts, also where the service sends numbers.
  return known.find((one) => String(one?.id) === String(rewardId) && String(one?.eventId) === String(eventId));
}

export function useGift(id: GiftId) {
  const gift = useSelector((state) => selectGift(state, id));
  return useAfterClaims(gift ? [gift] : [])[0];
}
