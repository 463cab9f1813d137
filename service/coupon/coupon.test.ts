import { beforeEach, expect, test } from 'vitest';
import { canUseCoupon } from '../../src/model/coupon/coupon';
import { resetService } from '../desk';
import { completeOrder, getCoins, getCoinsWorth, getTier, loyalty, returnCoins, spendCoins } from '../loyalty/loyalty';
import { promotion } from '../loyalty/promotion';
import { findCouponRule } from '../seed/coupons';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { STAMP_EVENT } from '../seed/promotion';
import { coupon, getCouponWorth, getMerchantCoupons, returnCoupon, spendCoupon } from './coupon';

beforeEach(resetService);

const order = { userId: 'lan', merchantId: 'pho-hai-ba', method: 'CASH', subtotal: 200_000 };
const ask =
  (code: string, changes: object = {}) =>
  () =>
    getCouponWorth(code, { ...order, ...changes });

test.each([
  ['a merchant’s own', 'HAIBA20', {}, { targetType: 'PRICE', amount: 20_000 }],
  ['for the delivery', 'FREESHIP', {}, { targetType: 'DELIVERY', amount: 15_000 }],
  ['typed in small letters, with a share', ' truanay15 ', { subtotal: 100_000 }, { targetType: 'PRICE', amount: 15_000 }],
  ['a share up to its limit', 'TRUANAY15', { subtotal: 900_000 }, { targetType: 'PRICE', amount: 30_000 }],
  ['for cards, paid by one', 'THE30', { method: 'DC' }, { targetType: 'PRICE', amount: 30_000 }],
  ['for parcels', 'GUIHANG10', { merchantId: undefined, subtotal: 20_000 }, { targetType: 'DELIVERY', amount: 10_000 }],
])('a code %s', (_, code, changes, worth) => {
  expect(ask(code, changes)()).toEqual(worth);
});

test.each([
  ['that doesn’t exist', 'NOSUCH', {}, /doesn’t exist/],
  ['of another customer', 'SINHNHAT50', { userId: 'minh' }, /doesn’t exist/],
  ['of another merchant', 'HAIBA20', { merchantId: 'tra-sua-may' }, /doesn’t take/],
  ['for more food', 'TIECLON', {}, /Add food for 700.000đ/],
  ['for cards, paid in cash', 'THE30', {}, /card only/],
  ['for the delivery, with a self-pickup', 'FREESHIP', { deliveryType: 'SELF_PICKUP' }, /for the delivery/],
  ['for parcels, with food', 'GUIHANG10', {}, /parcels only/],
  ['for food, with a parcel', 'FREESHIP', { merchantId: undefined }, /food only/],
  ['without a customer', 'FREESHIP', { userId: undefined }, /log in/],
])('a code %s is refused', (_, code, changes, words) => {
  expect(ask(code, changes)).toThrow(words);
});

test.each(['SAVED', 'IC', 'DC', 'ONEPAY_CC', 'ZALOPAY_NAPAS'] as const)('a coupon for cards can be chosen with %s', (method) => {
  const record = { ...(findCouponRule('THE30') ?? expect.fail('No coupon')), id: 'one' };
  expect(canUseCoupon(record, { method, dishTotalPrice: 150_000 })).toBe(true);
  expect(ask('THE30', { method })).not.toThrow();
});

test('a code is used once, comes back with an order that came to nothing, and runs out', () => {
  const merchant = seedMerchants().find(({ id }) => id === 'pho-hai-ba') ?? expect.fail('No merchant');
  spendCoupon('HAIBA20', 'lan', 'order-1');
  expect(ask('HAIBA20')).toThrow(/used/);
  expect(ask('HAIBA20', { userId: 'minh' })).not.toThrow();
  expect(getMerchantCoupons(merchant, 'lan').map(({ active }) => active)).toEqual([false, false]);
  returnCoupon('order-1');
  expect(ask('HAIBA20')).not.toThrow();
  coupon.state.areOver = true;
  expect(ask('HAIBA20')).toThrow(/run out/);
});

const placed = { id: 'order-1', csId: '1', userId: 'lan', fromName: 'Phở Hai Bà' };

test('coins are spent within what there is, and come back once', () => {
  const coins = getCoins('lan');
  expect(getCoinsWorth('lan', 1000)).toEqual({ pointAmount: 1000, amount: 10_000 });
  expect(() => getCoinsWorth('lan', 123)).toThrow();
  expect(() => getCoinsWorth('minh', 5000)).toThrow(/enough/);
  spendCoins(placed, 1000);
  expect(getCoins('lan')).toBe(coins - 1000);
  returnCoins(placed);
  returnCoins(placed);
  expect(getCoins('lan')).toBe(coins);
});

test('a delivered order earns coins, stamps and a new tier, and earns them once', () => {
  const coins = getCoins('lan');
  completeOrder({ ...placed, grandTotalPrice: 150_500 });
  completeOrder({ ...placed, grandTotalPrice: 150_500 });
  expect(getCoins('lan')).toBe(coins + 150);
  expect(promotion.state.counts.get(`lan ${STAMP_EVENT}`)).toBe(13);
  expect(getTier('lan').metadata.name.en).toBe('Gold');
  expect(loyalty.state.notices).toHaveLength(1);
});

test('challenges count the orders that meet them', () => {
  const complete = (id: string, fromName: string) => completeOrder({ ...placed, id, fromName, userId: 'khoa', grandTotalPrice: 100_000 });
  const getProgress = () => ['new-places', 'coupon-box'].map((id) => loyalty.state.progress.get(`khoa ${id}`) ?? 0);
  complete('order-1', 'Phở Hai Bà');
  complete('order-2', 'Phở Hai Bà');
  expect(getProgress()).toEqual([1, 0]);
  spendCoupon('FREESHIP', 'khoa', 'order-3');
  complete('order-3', 'Trà Sữa Mây');
  expect(getProgress()).toEqual([2, 1]);
});
