import { expect, test } from 'vitest';
import type { BasketLine } from '../../src/model/basket/basket';
import { getPromoTiers } from '../merchant/merchant';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { priceBasket, type Terms } from './pricing';

const getMerchant = (id: string) => seedMerchants().find((one) => one.id === id) ?? expect.fail(`No ${id}`);
const dish = (price: number, more: Partial<BasketLine> = {}): BasketLine => ({ id: 'dish', uniqueId: 'line', quantity: 1, price, ...more });
const topping = { id: 'egg', name: '', items: [{ id: 'egg-1', name: '', price: 8000, quantity: 2 }] };

const plain: Terms = {
  merchant: getMerchant('pho-ba-mien'),
  lines: [dish(60_000)],
  deliveryType: 'DELIVERY',
  distance: 1500,
  wantsDoorToDoor: false,
  isBusyHour: false,
  promoTiers: [],
  riderTipAmount: 0,
};
const partner = getMerchant('com-tam-co-ut');

test.each<[string, Partial<Terms>, number]>([
  ['a meal from nearby, of a store that is no partner', {}, 81_000],
  ['of a partner', { merchant: partner }, 78_000],
  ['further away', { distance: 4100 }, 93_000],
  ['with options, twice', { lines: [dish(60_000, { quantity: 2, options: [topping] })] }, 173_000],
  ['a small order', { lines: [dish(40_000)] }, 71_000],
  ['picked up', { deliveryType: 'SELF_PICKUP', wantsDoorToDoor: true }, 60_000],
  ['brought to the door', { wantsDoorToDoor: true }, 96_000],
  ['by riders who go to no door', { deliveryType: '3P_OWNFLEET', wantsDoorToDoor: true }, 81_000],
  ['at a busy hour', { isBusyHour: true }, 88_000],
  ['with the last discount that the basket has reached', { lines: [dish(200_000)], promoTiers: getPromoTiers(partner) }, 206_000],
  ['with a coupon for more than the food costs', { coupon: { targetType: 'PRICE', amount: 90_000 } }, 21_000],
  ['with a coupon for more than the delivery costs', { coupon: { targetType: 'DELIVERY', amount: 90_000 } }, 60_000],
  ['with more coins than are needed, and a tip', { coins: { pointAmount: 9999, amount: 99_990 }, riderTipAmount: 10_000 }, 10_000],
])('%s', (_, changes, total) => {
  expect(priceBasket({ ...plain, ...changes }).grandTotalPrice).toBe(total);
});
