import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { getOfferId } from '@/model/coupon/vizaRir';
import { fake as toasts } from '@/platform/messages/toast';
import { claimVizaRirCoupon, getCoupons, getMoreKivZorbinCoupons, getVizaRirPartnerCoupons, getVizaRirZorbinCoupons } from '@/store/coupon/actions';
import { selectMyVizaRirClaimedCouponIds } from '@/store/coupon/myVizaRirState';
import { selectVizaRirClaim, selectVizaRirZorbinCoupons } from '@/store/coupon/vizaRirState';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';
import { network } from '../../../service/desk';

const eventId = 'vip-month';
const save = (rewardId: string, remaining = 3) => claimVizaRirCoupon.request({ eventId, rewardId, remaining });

test('the coupons that a VIP may save come in pages, also after one that failed, partners’ without their codes', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getVizaRirZorbinCoupons.request(eventId));
  await app.next(getVizaRirZorbinCoupons.success);
  network.state.failure = '500';
  app.dispatch(getMoreKivZorbinCoupons.request());
  await app.next(getMoreKivZorbinCoupons.failure);
  expect(selectVizaRirZorbinCoupons(app.getState())).toMatchObject({ items: { length: 8 }, error: { status: 500 } });
  network.state.failure = 'none';
  app.dispatch(getMoreKivZorbinCoupons.request());
  await app.next(getMoreKivZorbinCoupons.success);
  const { items, error } = selectVizaRirZorbinCoupons(app.getState());
  expect({ error, count: new Set(items.map(getOfferId)).size }).toEqual({ error: null, count: 14 });
  app.dispatch(getVizaRirPartnerCoupons.request(eventId));
  const { docs } = (await app.next(getVizaRirPartnerCoupons.success)).payload;
  expect(docs.map(({ code }) => code)).toEqual([undefined, undefined, undefined, undefined]);
});

test('a saved coupon is marked wherever it is offered, counts, and can be used', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(save('reward-vip50'));
  app.dispatch(save('reward-cinema', 2));
  await app.next(claimVizaRirCoupon.success);
  await app.next(claimVizaRirCoupon.success);
  await app.settle();
  expect([...selectMyVizaRirClaimedCouponIds(app.getState())]).toEqual(['reward-vip50', 'reward-cinema']);
  expect(selectPromotionEvent(app.getState(), eventId).data).toMatchObject({ availableRewardCount: 1, receivedRewardCount: 2 });
  expect(toasts.shown).toEqual(['Saved! You can save 2 more this month.', 'Saved! You can save 1 more this month.']);
  expect(app.getState().myVizaRirState.partnerCoupons.items[0]?.code).toMatch(/^PHIM-/);
  app.dispatch(getCoupons.request('pho-hai-ba'));
  expect((await app.next(getCoupons.success)).payload.docs.map(({ code }) => code)).toContain('VIP50');
});

test.each([
  ['by a customer who is no VIP', 'minh', ['reward-vip50']],
  ['twice', 'lan', ['reward-vip50', 'reward-vip50']],
  ['once they have run out', 'lan', ['reward-vip70']],
  ['beyond the month’s limit', 'lan', ['reward-vip50', 'reward-vip30', 'reward-vip40', 'reward-vip60']],
])('coupons can’t be saved %s', async (_, as, rewardIds) => {
  const app = await startApp({ as });
  for (const rewardId of rewardIds.slice(0, -1)) {
    app.dispatch(save(rewardId));
    await app.next(claimVizaRirCoupon.success);
  }
  const last = rewardIds.at(-1) ?? '';
  app.dispatch(save(last));
  await app.next(claimVizaRirCoupon.failure);
  expect(selectVizaRirClaim(app.getState(), last)).toMatchObject({ isLoading: false, error: { status: 400 } });
  expect(toasts.shown.at(-1)).toBe('The coupon wasn’t saved. Please try again!');
});

test('a coupon that was saved while the line was slow isn’t asked for again', async () => {
  const app = await startApp({ as: 'lan' });
  Object.assign(network.state, { delay: 60_000, failingPath: '/claim' });
  app.dispatch(save('reward-vip50'));
  await app.skip(30_000);
  await app.skip(8000);
  await app.next(claimVizaRirCoupon.failure);
  await app.skip(22_000);
  // The app can't find out yet whether the coupon was saved.
  Object.assign(network.state, { delay: 0, failure: '500', failingPath: '/events/history' });
  app.dispatch(save('reward-vip50'));
  await app.next(claimVizaRirCoupon.failure);
  network.state.failure = 'none';
  app.dispatch(save('reward-vip50'));
  await app.next(claimVizaRirCoupon.success);
  expect(app.countRequests('/claim')).toBe(1);
});
