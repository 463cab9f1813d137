import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { every, latest, paged } from '@/effects/watch';
import { type Failure, getErrorMessage, isRefusal, refusal, toFailure } from '@/model/errors';
import type { GiftHubClaimRequest } from '@/model/loyalty/giftHub';
import { getDocs } from '@/model/page';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { giftHubService } from '@/services/GiftHubService';
import { selectCity } from '@/store/app/configs';
import {
  claimReward,
  type GiftId,
  getCategories,
  getFeatureRewards,
  getGiftDetail,
  getLoyaltyProfiles,
  getMoreRewards,
  getPopularRewards,
  getRewards,
  getUpperRewards,
  replaceGift,
} from '@/store/loyalty/actions';
import { selectGiftHubClaims, selectRewards } from '@/store/loyalty/giftHubState';

export function* gifthubWatcher() {
  yield* latest(getCategories, loadCategories);
  yield* latest(getGiftDetail, loadGift);
  yield* latest(getUpperRewards, loadUpper);
  yield* latest(getFeatureRewards, loadFeatured);
  yield* latest(getPopularRewards, loadPopular);
  yield* paged(getRewards, getMoreRewards, selectRewards, loadRewards);
  yield* every(claimReward, claim);
  yield* every(claimReward.failure, readRefusedGift);
  yield* every([claimReward.success, claimReward.failure], readBalance);
}

function* loadCategories() {
  return yield* apiCall(giftHubService.getCategories);
}

function* loadGift({ eventId, rewardId }: GiftId) {
  return yield* apiCall(giftHubService.getReward, eventId, rewardId);
}

/** Gifts belong to a city, and "common" isn't one. */
function* getCity() {
  const city = yield* select(selectCity);
  if (!city || city === 'common') throw refusal('MISSING_CITY');
  return city;
}

/** Gifts of higher tiers are shown in every city, so "common" will do here. */
function* loadUpper() {
  const city = yield* select(selectCity);
  if (!city) throw refusal('MISSING_CITY');
  return getDocs(yield* apiCall(giftHubService.getRewards, { page: 1, tier: 'up', city }));
}

function* loadFeatured() {
  return getDocs(yield* apiCall(giftHubService.getRewards, { page: 1, home: 'hook', city: yield* getCity() }));
}

function* loadPopular() {
  return getDocs(yield* apiCall(giftHubService.getRewards, { page: 1, home: 'popular', limit: 8, city: yield* getCity() }));
}

function* loadRewards(tags: string | null, page: number) {
  return yield* apiCall(giftHubService.getRewards, { page, tier: 'me', tags, city: yield* getCity() });
}

function* claim({ eventId, rewardId, rewardType, campaign, tierId }: GiftHubClaimRequest) {
  const properties = { eventId, rewardId, rewardType, campaign, tierId };
  const { lastErrors } = yield* select(selectGiftHubClaims);
  try {
    yield* claimOnce({
      *post() {
        const answer = yield* apiCall(giftHubService.claimReward, eventId, rewardId);
        return answer ? { id: rewardId } : undefined;
      },
      *look() {
        const gift = yield* apiCall(giftHubService.getReward, eventId, rewardId);
        return gift.claimed ? gift : undefined;
      },
      lastError: lastErrors[rewardId],
    });
    sendEvent('Claim Reward Success', properties, { alsoBraze: true });
  } catch (error) {
    sendEvent('Claim Reward Fail', properties, { alsoBraze: true });
    const failure = toFailure(error);
    // The sheet closes with a toast that gives no reason.
    const message = isRefusal(failure) && getErrorMessage(failure);
    if (message) void alert({ message });
    throw error;
  }
}

/** The gift may have run out, or been claimed on another phone. */
function* readRefusedGift(failure: Failure) {
  const { claimError } = yield* select(selectGiftHubClaims);
  if (!claimError || !isRefusal(failure)) return;
  const { eventId, rewardId } = claimError.request;
  yield* put(replaceGift(yield* apiCall(giftHubService.getReward, eventId, rewardId)));
}

/** Also after a failure, because the coins may have been spent. */
function* readBalance(_: unknown) {
  yield* put(getLoyaltyProfiles.request());
}
