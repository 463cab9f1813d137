import { expect, test } from 'vitest';
import { findLimits } from '@/model/basket/limits';
import type { DishLine } from '@/model/merchant/dish';
import {
  addToBasketButtonText,
  calculateItemPrice,
  canDecrease,
  canIncrease,
  checkEnableAddToButton,
  type DishOrder,
  findLimitToTell,
  getInitialItemCount,
  isLimited,
} from '@/model/merchant/dishOrder';
import { IMerchantAvailableType, IMerchantType } from '@/model/merchant/merchant';

const { AVAILABLE, MERCHANT_CLOSED, MERCHANT_TOO_FAR, SERVICE_UNAVAILABLE } = IMerchantAvailableType;
const most = { perOrder: 10, heavy: 6 };
const line = (id: string, quantity: number, fields: Partial<DishLine> = {}): DishLine => ({ id, uniqueId: id, quantity, price: 1000, ...fields });

test.each([
  ['an empty basket', {}, [], 1],
  ['a full basket', {}, [line('rice', 10)], 0],
  ['as many as one order may hold', { maxQuantity: 3 }, [line('water', 3)], 0],
  ['as much as a rider can carry', { isHeavy: true }, [line('rice', 6, { isHeavy: true })], 0],
  ['heavy things, for a light dish', {}, [line('rice', 6, { isHeavy: true })], 1],
])('with %s a new dish is offered or not', (_, dish, lines, count) => {
  expect(getInitialItemCount(findLimits(lines, { id: 'water', ...dish }, most), false)).toBe(count);
});

test.each([
  ['the tighter limit', 3, 2, 4, 'HEAVY 2'],
  ['the dish before the load when both leave as much', 2, 3, 4, 'DISH 2'],
  ['nothing before a limit is reached', 1, 2, 4, undefined],
])('a customer is told of %s', (_, quantity, same, heavy, told) => {
  const water = { id: 'water', isHeavy: true, maxQuantity: 5 };
  const lines = [line('water', same, { isHeavy: true }), line('rice', heavy - same, { isHeavy: true })];
  const limits = findLimits(lines, water, most);
  const limit = findLimitToTell(limits, quantity);
  expect(limit && `${limit.type} ${limit.room}`).toBe(told);
});

test('a full basket says nothing of the dish', () => {
  const limits = findLimits([line('rice', 8)], { id: 'water' }, most);
  expect([isLimited(limits, 1), isLimited(limits, 2), findLimitToTell(limits, 2)]).toEqual([false, true, undefined]);
});

const order = (fields: Partial<DishOrder> = {}): DishOrder => ({
  dish: { isAvailable: true },
  merchant: { checkAvailability: AVAILABLE, type: IMerchantType.MERCHANT },
  isServiceAvailable: true,
  isBasket: false,
  quantity: 1,
  isLimited: false,
  isChoiceComplete: true,
  ...fields,
});

test.each([
  ['a new dish', {}, 'add_button', 'on', ' +'],
  ['more of it', { quantity: 2 }, 'add_button', 'on', '-+'],
  ['a missing choice', { isChoiceComplete: false }, 'add_button_unselected', 'off', ' +'],
  ['a reached limit', { quantity: 0, isLimited: true }, 'add_button_alreadyMaxDish', 'off', '  '],
  ['no service at the address', { isServiceAvailable: false }, 'add_button_disabled.out_of_service', 'off', '  '],
  ['a store without service', { merchant: { checkAvailability: SERVICE_UNAVAILABLE } }, 'add_button_disabled.out_of_service', 'off', '  '],
  ['a store too far away', { dish: {}, merchant: { checkAvailability: MERCHANT_TOO_FAR } }, 'add_button_disabled.distance', 'on', '  '],
  ['a closed store', { dish: {}, merchant: { checkAvailability: MERCHANT_CLOSED } }, 'add_button_disabled.merchant', 'on', '  '],
  ['a dish that is sold out', { dish: { isAvailable: true, isSoldOut: true } }, 'add_button_disabled.sold_out', 'off', '  '],
  ['a line of the basket', { isBasket: true }, 'update_button', 'on', '-+'],
  ['a line that goes', { isBasket: true, quantity: 0 }, 'remove_button', 'on', ' +'],
] as const)('the button under %s says what it does, or why it can not', (_, fields, text, state, steps) => {
  const one = order(fields);
  expect(addToBasketButtonText(one)).toBe(text);
  expect(checkEnableAddToButton(one)).toBe(state === 'on');
  expect((canDecrease(one) ? '-' : ' ') + (canIncrease(one) ? '+' : ' ')).toBe(steps);
});

test('the price counts what is chosen with each unit', () => {
  const options = [{ id: 'toppings', name: '', items: [{ id: 'egg', name: '', price: 5000, quantity: 1 }] }];
  expect(calculateItemPrice({ price: 40_000 }, options, 2)).toBe(90_000);
});
