import { expect, test } from 'vitest';
import type { App } from '@/app/openCheckout';
import { food } from '@/app/sales';
import { startApp } from '@/app/startApp';
import { isOutOfStock } from '@/model/coupon/vizaRir';
import type { Order } from '@/model/order/order';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as toasts } from '@/platform/messages/toast';
import { getCredentialsSuccess, getMyStatus, login, logoutSuccess } from '@/store/account/actions';
import { setRemoteConfigs } from '@/store/app/actions';
import { getCouponBox, getRewardCoupon } from '@/store/coupon/actions';
import {
  claimGameReward,
  claimReward,
  getEventHub,
  getGiftDetail,
  getLoyaltyNotification,
  getLoyaltyPointHistory,
  getLoyaltyProfiles,
  getLoyaltyTiers,
  getMoreLoyaltyPointHistory,
  getMoreRewards,
  getPopularRewards,
  getPromotionEventDetail,
  getReward,
  getRewards,
  updateLoyaltyNotification,
} from '@/store/loyalty/actions';
import { selectEventHub } from '@/store/loyalty/eventHub';
import { selectClaimUnderWay, selectGift } from '@/store/loyalty/giftHubState';
import { selectCurrentTierInfo, selectLoyaltyProfile, selectLoyaltyTiers, selectLoyaltyTotalPointActive } from '@/store/loyalty/loyalty';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';
import { getOrder } from '@/store/order/actions';
import { orderPayment } from '@/store/payment/actions';
import { openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';
import { game } from '../../../service/loyalty/game';
import { giftHub } from '../../../service/loyalty/giftHub';
import { completeOrder, getCoins, spendCoins } from '../../../service/loyalty/loyalty';
import { promotion } from '../../../service/loyalty/promotion';
import { cancelByMerchant, order, setPaid } from '../../../service/order/order';

/** Presses the only button that an area has on the desk. */
function pressOnly({ desk: [button] }: Pick<typeof game, 'desk'>) {
  if (button?.kind === 'button') button.press();
}

test('a sign-in loads the tier and coins, and a sign-out leaves only the list of tiers', async () => {
  const app = await startApp();
  app.dispatch(login.success(openSession('lan'), undefined));
  await app.next(getLoyaltyTiers.success);
  expect(selectLoyaltyProfile(app.getState())).toMatchObject({ tierName: 'Silver', totalActivePoints: getCoins('lan') });
  expect(selectCurrentTierInfo(app.getState())?.metadata?.name).toEqual({ vi: 'Bạc', en: 'Silver' });
  await app.skip(3000);
  await app.restart();
  expect(selectLoyaltyProfile(app.getState())?.tierName).toBe('Silver');

  app.dispatch(logoutSuccess());
  expect(selectLoyaltyProfile(app.getState())).toBeNull();
  expect(selectLoyaltyTiers(app.getState())).toHaveLength(4);
});

test('a tier that is still on its way when its customer leaves never comes', async () => {
  const app = await startApp();
  network.state.delay = 1000;
  app.dispatch(login.success(openSession('lan'), undefined));
  app.dispatch(logoutSuccess());
  await app.skip(3000);
  expect(selectLoyaltyProfile(app.getState())).toBeNull();
});

test('the coin history has a half for what came and one for what went, each with its pages', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getLoyaltyPointHistory.request('add'));
  await app.next(getLoyaltyPointHistory.success);
  // Asked for just before the customer looks at the other half.
  app.dispatch(getMoreLoyaltyPointHistory.request());
  app.dispatch(getLoyaltyPointHistory.request('redeem'));
  await app.next(getLoyaltyPointHistory.success);
  await app.settle();
  const { items, maxPage } = app.getState().pointHistory;
  expect(items.every(({ type }) => type !== 'add')).toBe(true);
  expect(maxPage).toBe(1);
});

test('a new tier is announced once, and closing the news never waits for the service', async () => {
  const app = await startApp({ as: 'lan' });
  completeOrder({ id: 'order-1', csId: '1', userId: 'lan', fromName: 'Phở Hai Bà', grandTotalPrice: 300_000 });
  app.dispatch(getLoyaltyNotification.request());
  const notice = (await app.next(getLoyaltyNotification.success)).payload.notification ?? expect.fail('No notice');
  expect(notice.metadata?.to?.metadata?.name?.en).toBe('Gold');
  app.dispatch(updateLoyaltyNotification.request(notice.id));
  expect(app.getState().loyalty.current.notification).toBeNull();
  await app.next(updateLoyaltyNotification.success);
  app.dispatch(getLoyaltyNotification.request());
  expect((await app.next(getLoyaltyNotification.success)).payload.notification).toBeUndefined();
});

test.each(['DELIVERED', 'CANCELED', 'DELETED'])('an order that is %s changes the coins at once, however often it is read', async (status) => {
  const app = await startApp({ as: 'lan' });
  const placed = order.state.orders.find(({ userId }) => userId === 'lan') ?? expect.fail('No order');
  Object.assign(placed, { status, isAsleep: true });
  app.dispatch(getOrder.request({ orderId: placed.id }));
  await app.next(getLoyaltyProfiles.success);
  app.dispatch(getOrder.request({ orderId: placed.id }));
  await app.next(getOrder.success);
  await app.settle();
  expect(app.countRequests('/loyalty-profiles/lan')).toBe(1);
});

test.each<[string, (app: App, placed: Order) => unknown]>([
  [
    'the shop cancels while no screen reads it',
    (app, { id }) => {
      cancelByMerchant(setPaid(id));
      app.dispatch(getMyStatus());
    },
  ],
  [
    'isn’t paid after all',
    async (app, placed) => {
      app.dispatch(orderPayment.requestPayment.request(placed));
      await app.settle();
      app.dispatch(orderPayment.payPgFail({ result: null }));
    },
  ],
])('coins come back from an order that %s', async (_, end) => {
  const app = await startApp({ as: 'minh' });
  const coins = getCoins('minh');
  const { placed } = await food.place('ONEPAY_CC');
  spendCoins(placed, 500);
  app.dispatch(getLoyaltyProfiles.request());
  app.dispatch(getMyStatus());
  await app.settle();
  expect(selectLoyaltyTotalPointActive(app.getState())).toBe(coins - 500);
  await end(app, placed);
  await app.settle();
  expect(selectLoyaltyTotalPointActive(app.getState())).toBe(coins);
});

test('events are those of a place, also where none can be had', async () => {
  const app = await startApp();
  const here = { latitude: 10.7668822, longitude: 106.7255514 };
  const elsewhere = { latitude: 21.03, longitude: 105.85 };
  app.dispatch(getEventHub.request(elsewhere));
  expect((await app.next(getEventHub.success)).payload).toEqual([]);
  app.dispatch(getEventHub.request(here));
  expect((await app.next(getEventHub.success)).payload).toHaveLength(5);

  network.state.isOffline = true;
  app.dispatch(getEventHub.request({ ...here }));
  await app.next(getEventHub.failure);
  expect(selectEventHub(app.getState()).data).toHaveLength(5);
  app.dispatch(getEventHub.request(elsewhere));
  await app.next(getEventHub.failure);
  expect(selectEventHub(app.getState()).data).toBeNull();
});

const gift = { requestId: '1', eventId: 'gifthub', rewardId: 'gift-xu20', rewardType: 'PERSONAL', tierId: 1 };

test('gifts come page after page, by category, and to no city but a served one', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getPopularRewards.request());
  expect((await app.next(getPopularRewards.failure)).payload).toMatchObject({ code: 'MISSING_CITY' });

  app.dispatch(setRemoteConfigs({ city: 'hcm' }));
  app.dispatch(getRewards.request(null));
  await app.next(getRewards.success);
  app.dispatch(getMoreRewards.request());
  await app.next(getMoreRewards.success);
  expect(app.getState().giftHubState.rewards).toMatchObject({ currentPage: 2, maxPage: 5, items: { length: 20 } });
  app.dispatch(getRewards.request('fun'));
  await app.next(getRewards.success);
  expect(app.getState().giftHubState.rewards.items.map(({ id }) => id)).toEqual(['gift-cinema', 'gift-books']);
});

test('two gifts at a time are both answered, and paid for once each', async () => {
  const app = await startApp({ as: 'lan' });
  const coins = getCoins('lan');
  app.dispatch(claimReward.request(gift));
  app.dispatch(claimReward.request({ ...gift, requestId: '2', rewardId: 'gift-coffee' }));
  expect(selectClaimUnderWay(app.getState(), gift.rewardId)?.requestId).toBe('1');
  expect(selectClaimUnderWay(app.getState(), 'gift-coffee')?.requestId).toBe('2');
  await app.next(claimReward.success);
  await app.next(claimReward.success);
  app.dispatch(claimReward.request({ ...gift, requestId: '3' }));
  await app.next(claimReward.failure);
  expect(getCoins('lan')).toBe(coins - 800 - 700);
  await app.next(getLoyaltyProfiles.success);
  await app.settle();
  expect(selectLoyaltyProfile(app.getState())?.totalActivePoints).toBe(coins - 1500);
  const { claiming, claimed, claimError } = app.getState().giftHubState.claims;
  expect({ claiming, claimed: claimed.length, refused: claimError?.request.requestId }).toEqual({ claiming: [], claimed: 2, refused: '3' });
});

test('a refused gift says why, and isn’t offered any more', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(setRemoteConfigs({ city: 'hcm' }));
  app.dispatch(getPopularRewards.request());
  app.dispatch(getRewards.request(null));
  await app.settle();
  const { giftHubState: before } = app.getState();
  pressOnly(giftHub);
  app.dispatch(claimReward.request(gift));
  await app.settle();
  expect(alerts.shown).toEqual([{ message: 'This gift has just run out.' }]);
  const { populars, rewards } = app.getState().giftHubState;
  for (const [now, then] of [
    [populars.data, before.populars.data],
    [rewards.items, before.rewards.items],
  ]) {
    expect(now?.flatMap((one, place) => (isOutOfStock(one) && one !== then?.[place] ? one.id : []))).toEqual([gift.rewardId]);
  }
});

test.each(['with 500', 'with an empty body'])('a gift that was bought but answered %s is found', async (costlyAnswer) => {
  const app = await startApp({ as: 'lan' });
  const coins = getCoins('lan');
  Object.assign(network.state, { costlyAnswer });
  app.dispatch(claimReward.request(gift));
  await app.next(claimReward.success);
  expect(getCoins('lan')).toBe(coins - 800);
  expect(app.countRequests('/gift-xu20/claim')).toBe(1);
});

test('a gift that the service is slow to sell is found while the app looks for it', async () => {
  const app = await startApp({ as: 'lan' });
  const coins = getCoins('lan');
  Object.assign(network.state, { delay: 31_000, failingPath: '/claim' });
  app.dispatch(claimReward.request(gift));
  await app.skip(30_000);
  // The service is still at work while the app looks for the gift.
  await app.skip(1000);
  await app.skip(1000);
  await app.next(claimReward.success);
  expect(getCoins('lan')).toBe(coins - 800);
  expect(app.countRequests('/gift-xu20/claim')).toBe(1);
});

test('a full stamp card that has become a coupon, but was answered with 500, is no failure', async () => {
  const app = await startApp({ as: 'lan' });
  network.state.costlyAnswer = 'with 500';
  app.dispatch(getReward('stamp-card'));
  await app.settle();
  expect(toasts.shown).toEqual([expect.stringContaining('Coupon Box')]);
});

test('a full stamp card becomes a coupon, and a failure is no success', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getPromotionEventDetail.request('stamp-card'));
  await app.next(getPromotionEventDetail.success);
  expect(selectPromotionEvent(app.getState(), 'stamp-card').data).toMatchObject({ total: 5, count: 12, pendingRewardCount: 1 });

  app.dispatch(getRewardCoupon({ eventId: 'stamp-card', rewardCount: 1 }));
  app.dispatch(getReward('stamp-card'));
  app.dispatch(getReward('stamp-card'));
  await app.skip(4000);
  expect(app.getState().coupons.rewardCoupon).not.toBeNull();
  expect(toasts.shown).toEqual([expect.stringContaining('Coupon Box')]);
  await app.skip(1000);
  expect(app.getState().coupons.rewardCoupon).toBeNull();
  expect(app.getState().couponBoxScreen.coupons.data?.myCoupons[0]?.code).toBe('TEM25');
  expect(selectPromotionEvent(app.getState(), 'stamp-card').data).toMatchObject({ pendingRewardCount: 0 });

  app.dispatch(getReward('stamp-card'));
  await app.settle();
  expect(toasts.shown).toHaveLength(2);
});

function letGhostFly() {
  pressOnly(game);
  return promotion.state.rewards[0] ?? expect.fail('No reward was drawn');
}

test('a reward that was caught is given once, and no other than the one that flew', async () => {
  const app = await startApp({ as: 'minh' });
  const { id: rewardId, eventId, code } = letGhostFly();
  network.state.costlyAnswer = 'with 500';
  app.dispatch(claimGameReward.request({ eventId, rewardId }));
  await app.next(claimGameReward.success);
  network.state.costlyAnswer = 'as usual';
  app.dispatch(getCouponBox.request());
  expect((await app.next(getCouponBox.success)).payload.myCoupons[0]?.code).toBe(code);

  for (const other of [rewardId, `${rewardId.split('_')[0]}_9`]) {
    app.dispatch(claimGameReward.request({ eventId, rewardId: other }));
    await app.next(claimGameReward.failure);
  }
});

test('a guest gets a caught reward after the sign-in', async () => {
  const app = await startApp();
  const { id: rewardId, eventId, code } = letGhostFly();
  app.dispatch(claimGameReward.request({ eventId, rewardId }));
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'Login' });
  app.dispatch(getCredentialsSuccess(openSession('minh')));
  await app.next(claimGameReward.success);
  expect(toasts.shown).toHaveLength(1);
  app.dispatch(getCouponBox.request());
  expect((await app.next(getCouponBox.success)).payload.myCoupons[0]?.code).toBe(code);
});

test('ids from links and messages are texts, and fit those that the service sends as numbers', async () => {
  const app = await startApp({ as: 'lan' });
  const usualFetch = globalThis.fetch;
  const answers = {
    '/events/7': { id: 7, type: 'LOYALTY', title: 'VIP' },
    '/events/7/rewards/70': { id: 70, eventId: 7, name: 'Cinema' },
    '/events/history': { docs: [{ id: 'ghost_1', eventId: 7, name: 'Ghost' }], page: 1, pages: 1 },
  };
  globalThis.fetch = async (...request) => {
    const [, answer] = Object.entries(answers).find(([end]) => new URL(String(request[0])).pathname.endsWith(end)) ?? [];
    return answer ? Response.json(answer) : usualFetch(...request);
  };
  app.dispatch(getPromotionEventDetail.request('7'));
  await app.next(getPromotionEventDetail.success);
  expect(selectPromotionEvent(app.getState(), '7').data?.title).toBe('VIP');

  const gift = { eventId: '7', rewardId: '70' };
  app.dispatch(getGiftDetail.request(gift));
  await app.next(getGiftDetail.success);
  expect(selectGift(app.getState(), gift)?.name).toBe('Cinema');

  network.state.failure = '500';
  app.dispatch(claimGameReward.request({ eventId: '7', rewardId: 'ghost_1' }));
  expect((await app.next(claimGameReward.success)).payload.name).toBe('Ghost');
});
