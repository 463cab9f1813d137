import { delay, put } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { claimEventReward } from '@/effects/loyalty/claimEventReward';
import { requireUserId } from '@/effects/requireUserId';
import { latest, latestPer, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { Coordinates } from '@/model/coordinates';
import { refusal } from '@/model/errors';
import { toPromotionEvent } from '@/model/loyalty/promotionEvent';
import { showToast } from '@/platform/messages/toast';
import { promotionService } from '@/services/PromotionService';
import { getCouponBox, getRewardCoupon } from '@/store/coupon/actions';
import { claimGameReward, type GiftId, getEventHub, getPromotionEventDetail, getReward } from '@/store/loyalty/actions';

/** The service needs a moment until a reward shows up among the coupons. */
const WAY_OF_REWARD = 5000;

export function* promotionWatcher() {
  yield* latestPer((eventId) => eventId, getPromotionEventDetail, loadEvent);
  yield* leading(
    getReward,
    alertOnFailure(fetchReward, () => showToast(translate('gifthub.claim_fail'))),
  );
  yield* latest(getEventHub, loadEvents);
  yield* leading(claimGameReward, alertOnFailure(claimCaught));
}

function* claimCaught({ eventId, rewardId }: GiftId) {
  yield* requireUserId();
  return yield* claimEventReward(eventId, rewardId);
}

function* loadEvents(position: Coordinates) {
  return (yield* apiCall(promotionService.getEventHub, position))?.links ?? [];
}

function* loadEvent(eventId: string) {
  const event = eventId && toPromotionEvent(yield* apiCall(promotionService.getEventDetail, eventId));
  if (!event) throw refusal('No such event');
  return event;
}

function* fetchReward(eventId: string) {
  try {
    yield* claimOnce({
      *post() {
        const answer = yield* apiCall(promotionService.getReward, eventId);
        if (answer?.result === 'success') return { id: eventId };
        if (!answer) return undefined;
        // The card that offered the reward is outdated.
        yield* put(getPromotionEventDetail.request(eventId));
        throw refusal('No reward');
      },
      *look() {
        const event = yield* apiCall(promotionService.getEventDetail, eventId);
        return event.rewardCount === 0 ? event : undefined;
      },
    });
    yield* put(getPromotionEventDetail.request(eventId));
    showToast(translate('frequencyEventSection.downloaded_the_coupon'), 3000);
    yield* delay(WAY_OF_REWARD);
    yield* put(getCouponBox.request());
  } finally {
    yield* put(getRewardCoupon(null));
  }
}
