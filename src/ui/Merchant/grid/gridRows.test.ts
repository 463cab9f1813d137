import { expect, test } from 'vitest';
import type { DishRecord } from '@/model/merchant/dish';
import { createGridRows, markInHouseDiscounts } from './gridRows';

const dish = (id: string, fields: Partial<DishRecord> = {}) => ({ id, price: 30_000, ...fields }) as DishRecord;

test('dishes stand two in a line, sold-out ones at the end', () => {
  const rows = createGridRows([dish('a'), dish('b', { isSoldOut: true }), dish('c'), dish('d'), dish('e')]);
  expect(rows.map((row) => (row === 'TITLE' ? row : row.map(({ id }) => id).join()))).toEqual(['TITLE', 'a,c', 'd,e', 'b']);
});

test('in the in-house store the price decides whether a dish is discounted', () => {
  const discounts = {
    items: [{ name: '', type: 'DISCOUNT', methodType: 'PERCENT', methodValue: 25, targetValues: [{ targetValue: 'a' }] }],
  } as const;
  const [cheaper, same] = markInHouseDiscounts([dish('a', { originalPrice: 40_000 }), dish('b', { originalPrice: 30_000 })], discounts);
  expect(cheaper).toMatchObject({ isDiscounted: true, discountType: 'PERCENT', discountValue: 25 });
  expect(same).toMatchObject({ isDiscounted: false });
});
