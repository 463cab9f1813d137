import { createAction } from '@reduxjs/toolkit';
import type { Coordinates } from '@/model/coordinates';
import type { ClaimedCoupon } from '@/model/coupon/vizaRir';
import type { EventLink } from '@/model/loyalty/eventHub';
import type { GiftHubCategories, GiftHubClaimRequest, GiftHubReward } from '@/model/loyalty/giftHub';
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
import type { PromotionEvent } from '@/model/loyalty/promotionEvent';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

/** The ways to spend coins on the order at the checkout. */
export const getLoyaltyConversion = asyncAction<void, LoyaltyConversion>('[LOYALTY] GET_LOYALTY_OPTIONS');
/** Null for none. */
export const selectLoyaltyOption = createAction<LoyaltyConversionOption | null>('[LOYALTY] SELECT_LOYALTY_OPTION');

export const getLoyaltyProfiles = asyncAction<void, LoyaltyProfile>('[LOYALTY] GET_LOYALTY_PROFILES');
export const getLoyaltyTiers = asyncAction<void, readonly LoyaltyTier[]>('[LOYALTY] GET_LOYALTY_TIERS');

export const getLoyaltyPointHistory = asyncAction<PointDirection, Page<PointTransaction>>('[LOYALTY] GET_LOYALTY_POINT_HISTORY');
/** Null when there is no further page. */
export const getMoreLoyaltyPointHistory = asyncAction<void, Page<PointTransaction> | null>('[LOYALTY] GET_MORE_LOYALTY_POINT_HISTORY');

/** Asks whether the customer has reached a new tier and hasn't been told yet. */
export const getLoyaltyNotification = asyncAction<void, TierUpAnswer>('[LOYALTY] GET_LOYALTY_NOTIFICATION');
/** The customer has read the notice with this id: it is hidden at once. */
export const updateLoyaltyNotification = asyncAction<string>('[LOYALTY] UPDATE_LOYALTY_NOTIFICATION');

export const getLoyaltyChallenges = asyncAction<void, readonly LoyaltyChallenge[]>('[LOYALTY] GET_LOYALTY_CHALLANGES');
export const getFeatureLoyaltyChallenges = asyncAction<void, readonly LoyaltyChallenge[]>('[LOYALTY] GET_FEATURE_LOYALTY_CHALLANGES');

export const getCategories = asyncAction<void, GiftHubCategories>('[GIFTHUB] GET_GIFT_CATEGORY');
export type GiftId = { readonly eventId: string; readonly rewardId: string };
export const getGiftDetail = asyncAction<GiftId, GiftHubReward>('[GIFTHUB] GET_GIFT_DETAIL');
/** Rewards of the tiers above the customer's. */
export const getUpperRewards = asyncAction<void, readonly GiftHubReward[]>('[GIFTHUB] GET_GIFTHUB_UPPER_LIST');
export const getFeatureRewards = asyncAction<void, readonly GiftHubReward[]>('[GIFTHUB] GET_GIFTHUB_FEATURE_LIST');
export const getPopularRewards = asyncAction<void, readonly GiftHubReward[]>('[GIFTHUB] GET_GIFTHUB_POPULAR_LIST');
/** Rewards of the customer's own tier: those of the category with this key, or of all for null. */
export const getRewards = asyncAction<string | null, Page<GiftHubReward>>('[GIFTHUB] GET_GIFTHUB_LIST');
/** Null when there is no further page. */
export const getMoreRewards = asyncAction<void, Page<GiftHubReward> | null>('[GIFTHUB] GET_MORE_GIFTHUB_LIST');
/** Spends coins on a reward. */
export const claimReward = asyncAction<GiftHubClaimRequest>('[GIFTHUB] CLAIM_REWARD_COUPON');
/** A gift as it is after its claim was refused. */
export const replaceGift = createAction<GiftHubReward>('[GIFTHUB] REPLACE_GIFT');
/** The customer has opened the coupon box: its new rewards aren't marked as new any more. */
export const clearClaimedReward = createAction('[GIFTHUB] CLEAR_CLAIMED_REWARD_COUPON');

export const getPromotionEventDetail = asyncAction<string, PromotionEvent>('[PROMOTION] GET_EVENT_DETAIL');
/** Fetches the rewards that the stamp card with this id has earned. */
export const getReward = createAction<string>('[PROMOTION] GET_REWARD');

/** Claims the reward of a game. The service has drawn it. */
export const claimGameReward = asyncAction<GiftId, ClaimedCoupon>('[PROMOTION] CLAIM_GAME_REWARD');

/** All events near a place. */
export const getEventHub = asyncAction<Coordinates, readonly EventLink[]>('[PROMOTION] GET_EVENT_HUB');
