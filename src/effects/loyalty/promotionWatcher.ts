import { delay, put, select, take } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { claimEventReward } from '@/effects/loyalty/claimEventReward';
import { every, latest, latestPer, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { Coordinates } from '@/model/coordinates';
import { refusal } from '@/model/errors';
import { toPromotionEvent } from '@/model/loyalty/promotionEvent';
import { NavigationService } from '@/navigation/NavigationService';
import { showToast } from '@/platform/messages/toast';
import { promotionService } from '@/services/PromotionService';
import { setCredentials } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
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
  yield* every(claimGameReward, alertOnFailure(claimCaught));
}

/** A guest gets the reward after the sign-in. The game, which would celebrate it, is gone by then. */
function* claimCaught({ eventId, rewardId }: GiftId) {
  if (yield* select(selectIsLoggedIn)) return yield* claimEventReward(eventId, rewardId);
  NavigationService.navigate('Login');
  while (!(yield* select(selectIsLoggedIn))) yield* take(setCredentials.type);
  const claimed = yield* claimEventReward(eventId, rewardId);
  showToast(translate('game_campaigns.flying.catched_message'), 3000, {
    rightButtonTitle: translate('game_campaigns.flying.learn_more'),
    onPress: () => NavigationService.navigate('CouponBox'),
  });
  return claimed;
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
