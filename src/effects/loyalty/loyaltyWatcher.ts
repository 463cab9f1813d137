import { fork, put, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { every, latest, paged } from '@/effects/watch';
import type { PointDirection } from '@/model/loyalty/loyalty';
import { getIsOrderCompleted } from '@/model/order/status';
import { loyaltyService } from '@/services/LoyaltyService';
import { refreshTokenSuccess, setOngoingOrderCount, signIns } from '@/store/account/actions';
import { order } from '@/store/checkout/actions';
import {
  getFeatureLoyaltyChallenges,
  getLoyaltyChallenges,
  getLoyaltyConversion,
  getLoyaltyNotification,
  getLoyaltyPointHistory,
  getLoyaltyProfiles,
  getLoyaltyTiers,
  getMoreLoyaltyPointHistory,
  updateLoyaltyNotification,
} from '@/store/loyalty/actions';
import { selectLoyaltyPointHistory } from '@/store/loyalty/pointHistory';
import { getOrder } from '@/store/order/actions';

export function* loyaltyWatcher() {
  yield* every([...signIns, refreshTokenSuccess], loadMembership);
  yield* latest(getLoyaltyConversion, loadOptions);
  yield* latest(getLoyaltyProfiles, loadProfile);
  yield* latest(getLoyaltyTiers, loadTiers);
  yield* paged(getLoyaltyPointHistory, getMoreLoyaltyPointHistory, selectLoyaltyPointHistory, loadHistory);
  yield* latest(getLoyaltyNotification, loadNotice);
  yield* every(updateLoyaltyNotification, acknowledge);
  yield* fork(followEnds);
  yield* fork(followOngoingOrders);
  // An order that isn't paid is deleted and gives its coins back, and the checkout shows how many there are.
  yield* every(order.failure, () => put(getLoyaltyProfiles.request()));
  yield* latest(getLoyaltyChallenges, loadHighlighted);
  yield* latest(getFeatureLoyaltyChallenges, loadFeatured);
}

function* loadMembership() {
  yield* put(getLoyaltyProfiles.request());
  yield* put(getLoyaltyTiers.request());
}

function* loadOptions() {
  return yield* apiCall(loyaltyService.getLoyaltyConversionOption);
}

function* loadProfile() {
  return yield* apiCall(loyaltyService.getLoyaltyProfiles, yield* getUserId());
}

/** A delivered order earns coins, any other that has ended gives them back: the balance is loaded again, once for each order. */
function* followEnds() {
  const counted = new Set<string>();
  while (true) {
    const { payload } = (yield* take(getOrder.success.type)) as ReturnType<typeof getOrder.success>;
    if (!getIsOrderCompleted(payload.status) || counted.has(payload.id)) continue;
    counted.add(payload.id);
    yield* put(getLoyaltyProfiles.request());
  }
}

/** Orders can also end while no screen reads them: then fewer are under way than before. */
function* followOngoingOrders() {
  let known = 0;
  while (true) {
    const { payload: count = 0 } = (yield* take(setOngoingOrderCount.type)) as ReturnType<typeof setOngoingOrderCount>;
    if (count < known) yield* put(getLoyaltyProfiles.request());
    known = count;
  }
}

function* loadTiers() {
  return yield* apiCall(loyaltyService.getLoyaltyTiers);
}

function* loadHistory(direction: PointDirection, page: number) {
  return yield* apiCall(loyaltyService.getLoyaltyPointHistory, yield* getUserId(), direction, page);
}

function* loadNotice() {
  yield* getUserId();
  return (yield* apiCall(loyaltyService.getLoyaltyUptier)) ?? {};
}

function* acknowledge(noticeId: string) {
  yield* apiCall(loyaltyService.updateLoyaltyUptier, noticeId);
}

function* loadHighlighted() {
  return yield* apiCall(loyaltyService.getLoyaltyChallenges, 'isHighlighted');
}

function* loadFeatured() {
  return yield* apiCall(loyaltyService.getLoyaltyChallenges, 'isFeatured');
}
