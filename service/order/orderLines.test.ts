import { expect, test } from 'vitest';
import type { OrderOption } from '../../src/model/merchant/dish';
import { requireWithinLimits, toLines } from './orderLines';

const order = (dishId: string, quantity = 1, options: readonly OrderOption[] = []) => ({ dishId, quantity, options, uniqueId: dishId, memo: '' });
const choose = (optionId: string, ...items: readonly (readonly [string, number])[]) => ({
  optionId,
  items: items.map(([itemId, quantity]) => ({ itemId, quantity })),
});
const bowl = choose('bowl', ['bowl-2', 1]);

test('a line has the name, the prices and the options of the menu, not those that the app sends', () => {
  const [line] = toLines('pho-hai-ba', [{ ...order('pho-hai-ba-1', 2, [bowl]), price: 1 } as never]);
  expect(line).toMatchObject({ id: 'pho-hai-ba-1', quantity: 2, name: expect.stringContaining('Phở') });
  expect(line?.price).toBeGreaterThan(10_000);
  expect(line?.options?.[0]?.items.map(({ quantity }) => quantity)).toEqual([0, 1]);
  expect(line).not.toHaveProperty('errorReason');
});

test.each([
  ['dish not found', 'pho-hai-ba-999', []],
  ['under required option item count', 'pho-hai-ba-1', []],
  ['dish option is invalid', 'pho-hai-ba-1', [bowl, choose('sugar', ['sugar-1', 1])]],
  ['dish option item is invalid', 'pho-hai-ba-1', [choose('bowl', ['bowl-9', 1])]],
  ["exceeded option's quantity limit", 'pho-hai-ba-1', [choose('bowl', ['bowl-1', 1], ['bowl-2', 1])]],
  ["exceeded item's quantity limit", 'pho-hai-ba-1', [choose('bowl', ['bowl-1', 2])]],
])('a line that says "%s"', (errorReason, dishId, options) => {
  expect(toLines('pho-hai-ba', [order(dishId, 1, options)])).toMatchObject([{ errorReason }]);
});

test.each([
  ['10 items', 'pho-hai-ba', order('pho-hai-ba-1', 11, [bowl])],
  ['3 bulky items', 'lau-chieu-muon', order('lau-chieu-muon-1', 4)],
])('more than %s are refused', (most, merchantId, ordered) => {
  const order = (quantity: number) => () => requireWithinLimits(merchantId, toLines(merchantId, [{ ...ordered, quantity }]));
  expect(order(ordered.quantity)).toThrow(`${most} at most`);
  expect(order(ordered.quantity - 1)).not.toThrow();
});
