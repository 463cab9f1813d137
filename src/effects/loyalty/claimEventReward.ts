import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { getOfferId } from '@/model/coupon/vizaRir';
import type { Failure } from '@/model/errors';
import { promotionService } from '@/services/PromotionService';

/** Claims a reward of an event for the customer, only once even if the answer is lost. */
export const claimEventReward = (eventId: string, rewardId: string, lastError?: Failure | null) =>
  claimOnce({
    post: () => apiCall(promotionService.claimCoupon, eventId, rewardId),
    look: () => findSaved(eventId, rewardId),
    lastError,
  });

function* findSaved(eventId: string, rewardId: string) {
  const { docs } = yield* apiCall(promotionService.getHistoryRewardedCoupons, 1);
  const saved = docs.find((one) => String(one.eventId) === String(eventId) && getOfferId(one) === rewardId);
  return saved && { id: rewardId, type: saved.type, eventId, name: saved.name };
}
