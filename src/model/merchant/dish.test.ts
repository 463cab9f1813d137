/*
 * Checks what happens to an ordered line: its price and option texts, the form sent to the
 * service, its merge with the current menu and the marking of discounted lines. The first three
 * tests share one line, so changing its amounts or choices changes their expected results.
 */
import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import {
  type DishLine,
  type DishOptionRecord,
  type DishRecord,
  fillDiscountedDishData,
  getOptionText,
  getOriginalPriceText,
  getTotalPriceText,
  mergeDishLine,
  toOrderDish,
} from '@/model/merchant/dish';

beforeAll(() => setLanguage('en'));

/**
 * Egg is chosen twice; beef has no quantity and therefore counts as not chosen.
 */
const toppings: DishOptionRecord = {
  id: 'toppings',
  name: 'Topping',
  items: [
    { id: 'egg', name: 'Trứng', price: 5000, quantity: 2, isAvailable: true },
    { id: 'beef', name: 'Bò', price: 20_000, isAvailable: true },
  ],
};
const line: DishLine = { id: 'pho', uniqueId: 'pho-1', quantity: 3, price: 30_000, originalPrice: 35_000, memo: 'ít hành', options: [toppings] };

test('a line costs its dish and what was chosen with it, as often as it is ordered', () => {
  // (30,000 + 2 × 5,000) × 3 = 120,000; with the original price of 35,000 it is 135,000. The
  // options are multiplied by the line's quantity too.
  expect(getTotalPriceText(line)).toBe('120.000đ');
  expect(getOriginalPriceText(line)).toBe('135.000đ');
  expect(getOptionText(line.options)).toBe('Trứng x2');
});

test('the service is told what was chosen, and nothing else', () => {
  const options = [{ optionId: 'toppings', items: [{ itemId: 'egg', quantity: 2 }] }];
  expect(toOrderDish(line)).toEqual({ dishId: 'pho', uniqueId: 'pho-1', quantity: 3, memo: 'ít hành', options });
});

test('a line that is changed offers what the menu has now, with its own choice', () => {
  // Quantities are dropped because a menu knows no choice; they have to come back from the line.
  const [egg, beef] = toppings.items.map(({ quantity: _, ...item }) => item);
  const menu = [{ ...toppings, items: [egg, { ...beef, isAvailable: false }] }];
  const dish = { id: 'pho', name: 'Phở', price: 40_000, options: menu } as unknown as DishRecord;
  // toMatchObject also compares the length of arrays, so this fails if the unavailable beef stays
  // in the group. The name comes from the menu, as the line has none.
  expect(mergeDishLine(dish, { ...line, options: [{ ...toppings, items: toppings.items.slice(0, 1) }] })).toMatchObject({
    name: 'Phở',
    quantity: 3,
    options: [{ items: [{ id: 'egg', quantity: 2 }] }],
  });
});

test('a coupon marks no dish as discounted', () => {
  const discount = (type: string, targetUniqueId: string) => ({ type, targetValues: [{ targetUniqueId }] });
  // Line "b" is the target of a coupon only, so it has to come back unmarked.
  const order = { dishes: [{ uniqueId: 'a' }, { uniqueId: 'b' }], discounts: { items: [discount('DISCOUNT', 'a'), discount('COUPON', 'b')] } };
  expect(fillDiscountedDishData(order).dishes).toEqual([{ uniqueId: 'a', isDiscounted: true }, { uniqueId: 'b' }]);
});
