import { createAction } from '@reduxjs/toolkit';
import type {
  LoyaltyChallenge,
  LoyaltyConversion,
  LoyaltyConversionOption,
  LoyaltyProfile,
  LoyaltyTier,
  PointDirection,
  PointTransaction,
  TierUpAnswer,
} from '@/model/loyalty/loyalty';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

/** The ways of spending coins on the order that is being prepared. */
export const getLoyaltyConversion = asyncAction<void, LoyaltyConversion>('[LOYALTY] GET_LOYALTY_OPTIONS');
/** Null for none. */
export const selectLoyaltyOption = createAction<LoyaltyConversionOption | null>('[LOYALTY] SELECT_LOYALTY_OPTION');

export const getLoyaltyProfiles = asyncAction<void, LoyaltyProfile>('[LOYALTY] GET_LOYALTY_PROFILES');
export const getLoyaltyTiers = asyncAction<void, readonly LoyaltyTier[]>('[LOYALTY] GET_LOYALTY_TIERS');

export const getLoyaltyPointHistory = asyncAction<PointDirection, Page<PointTransaction>>('[LOYALTY] GET_LOYALTY_POINT_HISTORY');
/** Null when there is no further page. */
export const getMoreLoyaltyPointHistory = asyncAction<void, Page<PointTransaction> | null>('[LOYALTY] GET_MORE_LOYALTY_POINT_HISTORY');

/** Asks whether the customer has reached a new tier and doesn't know yet. */
export const getLoyaltyNotification = asyncAction<void, TierUpAnswer>('[LOYALTY] GET_LOYALTY_NOTIFICATION');
/** The customer has read the notice with this id: it goes at once. */
export const updateLoyaltyNotification = asyncAction<string>('[LOYALTY] UPDATE_LOYALTY_NOTIFICATION');

export const getLoyaltyChallenges = asyncAction<void, readonly LoyaltyChallenge[]>('[LOYALTY] GET_LOYALTY_CHALLANGES');
export const getFeatureLoyaltyChallenges = asyncAction<void, readonly LoyaltyChallenge[]>('[LOYALTY] GET_FEATURE_LOYALTY_CHALLANGES');
