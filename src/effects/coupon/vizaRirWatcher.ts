import { put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { claimEventReward } from '@/effects/loyalty/claimEventReward';
import { every, paged } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { type ClaimedCoupon, COUPON_TYPES, type VizaRirCouponType } from '@/model/coupon/vizaRir';
import { showToast } from '@/platform/messages/toast';
import { TOAST_ABOVE_BUTTON } from '@/platform/messages/toastPlace';
import { sendEvent } from '@/platform/vendors/analytics';
import { promotionService } from '@/services/PromotionService';
import {
  claimVizaRirCoupon,
  getHistoryVizaRirCoupons,
  getMoreHistoryVizaRirCoupons,
  getMoreKivHotCoupons,
  getMoreKivPartnerCoupons,
  getMoreKivZorbinCoupons,
  getMoreMyKivPartnerCoupons,
  getMoreMyKivZorbinCoupons,
  getMyVizaRirPartnerCoupons,
  getMyVizaRirZorbinCoupons,
  getVizaRirHotCoupons,
  getVizaRirPartnerCoupons,
  getVizaRirZorbinCoupons,
  type VizaRirClaim,
} from '@/store/coupon/actions';
import { selectMyVizaRirHistory, selectMyVizaRirPartnerCoupons, selectMyVizaRirZorbinCoupons } from '@/store/coupon/myVizaRirState';
import { selectVizaRirClaim, selectVizaRirHotCoupons, selectVizaRirPartnerCoupons, selectVizaRirZorbinCoupons } from '@/store/coupon/vizaRirState';
import { getPromotionEventDetail } from '@/store/loyalty/actions';

const { ZORBIN, PARTNER } = COUPON_TYPES;

export function* vizaRirListWatcher() {
  yield* paged(getVizaRirHotCoupons, getMoreKivHotCoupons, selectVizaRirHotCoupons, loadHot);
  yield* paged(getVizaRirZorbinCoupons, getMoreKivZorbinCoupons, selectVizaRirZorbinCoupons, loadOffered(ZORBIN));
  yield* paged(getVizaRirPartnerCoupons, getMoreKivPartnerCoupons, selectVizaRirPartnerCoupons, loadOffered(PARTNER));
  yield* every(claimVizaRirCoupon, alertOnFailure(claim, explainUnsaved));
  yield* every(claimVizaRirCoupon.success, readAnew);
}

export function* myVizaRirListWatcher() {
  yield* paged(getMyVizaRirZorbinCoupons, getMoreMyKivZorbinCoupons, selectMyVizaRirZorbinCoupons, loadSaved(ZORBIN));
  yield* paged(getMyVizaRirPartnerCoupons, getMoreMyKivPartnerCoupons, selectMyVizaRirPartnerCoupons, loadSaved(PARTNER));
  yield* paged(getHistoryVizaRirCoupons, getMoreHistoryVizaRirCoupons, selectMyVizaRirHistory, loadHistory);
}

function* loadHot(eventId: string, page: number) {
  return yield* apiCall(promotionService.getHotCoupons, eventId, page);
}

const loadOffered = (category: VizaRirCouponType) =>
  function* (eventId: string, page: number) {
    return yield* apiCall(promotionService.getOfferedCoupons, eventId, category, page);
  };

const loadSaved = (category: VizaRirCouponType) =>
  function* (eventId: string, page: number) {
    return yield* apiCall(promotionService.getRewardedCoupons, eventId, category, page);
  };

function* loadHistory(_: void, page: number) {
  return yield* apiCall(promotionService.getHistoryRewardedCoupons, page);
}

function* claim({ eventId, rewardId, remaining }: VizaRirClaim) {
  const lastError = (yield* select(selectVizaRirClaim, rewardId))?.error;
  try {
    const claimed = yield* claimEventReward(eventId, rewardId, lastError);
    showToast(translate('vip.claimed_coupon', { remain: remaining - 1 }), 3000, TOAST_ABOVE_BUTTON);
    const { id, type, name } = claimed;
    sendEvent('Save coupon', { isSucceed: true, id, type, eventId, name }, { alsoBraze: true });
    return claimed;
  } catch (error) {
    sendEvent('Save coupon', { isSucceed: false, id: rewardId, eventId }, { alsoBraze: true });
    throw error;
  }
}

const explainUnsaved = () => showToast(translate('vip.claim_coupon_error'), 3000, TOAST_ABOVE_BUTTON);

/** Loads the lists again: the coupon now counts as saved, and one fewer is left. */
function* readAnew({ eventId }: ClaimedCoupon) {
  yield* put(getMyVizaRirZorbinCoupons.request(eventId));
  yield* put(getMyVizaRirPartnerCoupons.request(eventId));
  yield* put(getPromotionEventDetail.request(eventId));
}
