import { combineReducers } from '@reduxjs/toolkit';
import type { LoyaltyConversionOption, LoyaltyTier, LoyaltyTierUpNotice, TierMetadata } from '@/model/loyalty/loyalty';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { addLoading } from '@/store/addLoading';
import { createReducer, set } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import { createLoadedReducer, type Loaded, notLoaded } from '@/store/loaded';
import {
  getFeatureLoyaltyChallenges,
  getLoyaltyChallenges,
  getLoyaltyConversion,
  getLoyaltyNotification,
  getLoyaltyProfiles,
  getLoyaltyTiers,
  selectLoyaltyOption,
  updateLoyaltyNotification,
} from '@/store/loyalty/actions';

type Current = {
  /** The chosen way to spend coins on the order at the checkout. */
  readonly option: LoyaltyConversionOption | null;
  /** Null after the customer has read it. */
  readonly notification: LoyaltyTierUpNotice | null;
};

const nothing: Current = { option: null, notification: null };

export const loyaltyReducer = combineReducers({
  loyaltyConversion: createLoadedReducer(getLoyaltyConversion),
  loyaltyProfiles: createLoadedReducer(getLoyaltyProfiles),
  /** The tiers are the same for all customers, so they stay after a sign-out. */
  tiers: createReducer<Loaded<readonly LoyaltyTier[]>>(notLoaded, (builder) => {
    addLoading(builder, getLoyaltyTiers).addCase(getLoyaltyTiers.success, set('data'));
  }),
  challenge: createLoadedReducer(getLoyaltyChallenges),
  featureChallenge: createLoadedReducer(getFeatureLoyaltyChallenges),
  current: createReducer(nothing, (builder) => {
    builder
      .addCase(selectLoyaltyOption, set('option'))
      .addCase(getLoyaltyNotification.success, (state, { payload }) => {
        state.notification = payload.notification ?? null;
      })
      .addCase(updateLoyaltyNotification.request, (state) => {
        state.notification = null;
      })
      .addCases(sessionEnds, () => nothing);
  }),
});

type LoyaltyState = ReturnType<typeof loyaltyReducer>;

/** After a restart no request is under way any more. */
const settle = <Data>({ data }: Loaded<Data>): Loaded<Data> => ({ ...notLoaded, data });

export const toPersist = ({ loyaltyConversion, loyaltyProfiles, tiers, challenge, featureChallenge, current }: LoyaltyState): LoyaltyState => ({
  loyaltyConversion: settle(loyaltyConversion),
  loyaltyProfiles: settle(loyaltyProfiles),
  tiers: settle(tiers),
  challenge: settle(challenge),
  featureChallenge: settle(featureChallenge),
  current,
});
export const fromPersist = (stored: Partial<LoyaltyState>): LoyaltyState => ({ ...loyaltyReducer(undefined, { type: '' }), ...stored });

const noMetadata: TierMetadata = {};

/** Null before the first load. */
export const selectLoyaltyProfile = (state: RootState) => state.loyalty.loyaltyProfiles.data;
export const selectLoyaltyTierMetadata = (state: RootState) => selectLoyaltyProfile(state)?.tierMetadata ?? noMetadata;
export const selectLoyaltyCurrentTierName = (state: RootState) => selectLoyaltyProfile(state)?.tierName ?? 'Normal';
/** The customer's coins; undefined before the first load. */
export function selectLoyaltyTotalPointActive(state: RootState) {
  const profile = selectLoyaltyProfile(state);
  return profile ? Number(profile.totalActivePoints ?? 0) : undefined;
}
export const selectFeatureChallenges = (state: RootState) => state.loyalty.featureChallenge;
export const selectChallenges = (state: RootState) => state.loyalty.challenge;
export const selectLoyaltyTiers = (state: RootState) => state.loyalty.tiers.data;
export const selectCurrentTierInfo = (state: RootState) =>
  selectLoyaltyTiers(state)?.find(({ id }) => String(id) === String(selectLoyaltyProfile(state)?.tierId));
export const selectLoyaltyNotification = (state: RootState) => state.loyalty.current.notification;
/** Its `points` go with the order as `pointAmount`. */
export const selectChosenLoyaltyOption = (state: RootState) => state.loyalty.current.option;

/** What the checkout's coin chooser shows. */
export function useForLoyaltyContainer() {
  const { data, isLoading, error } = useSelector((state) => state.loyalty.loyaltyConversion);
  return {
    isLoading,
    error,
    loyaltyOptions: data?.options,
    currentBalance: data?.currentBalance,
    currentTierName: useSelector(selectLoyaltyCurrentTierName),
    tierMetadata: useSelector(selectLoyaltyTierMetadata),
  };
}
