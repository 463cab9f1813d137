import { expect, test } from 'vitest';
import { phone } from '../app/phone';
import { coupon } from '../coupon/coupon';
import { resetService } from '../desk';
import { rewardInviter, welcomeFriend } from './referral';

const countCoupons = (userId: string) =>
  coupon.state.holdings.filter((held) => held.userId === userId && /^(BANMOI25|MOIBAN50)$/.test(held.code)).length;

test('each of three friends is worth a coupon, once their first order has come', () => {
  resetService();
  for (const friend of ['an', 'binh', 'chi', 'dung']) welcomeFriend(friend, 'lan');
  expect([countCoupons('an'), countCoupons('lan')]).toEqual([5, 0]);
  for (const friend of ['an', 'an', 'binh', 'thao']) rewardInviter(friend);
  expect(countCoupons('lan')).toBe(2);
  for (const friend of ['chi', 'dung']) rewardInviter(friend);
  expect(countCoupons('lan')).toBe(3);
});

test('a second account on the same phone earns nothing', () => {
  resetService();
  const references = [{ type: 'deviceId', value: 'phone-1' }] as const;
  phone.state.references.set('lan', references);
  welcomeFriend('an', 'lan', references);
  rewardInviter('an');
  expect([countCoupons('an'), countCoupons('lan')]).toEqual([0, 0]);
});
