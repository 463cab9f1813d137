import { expect, test } from 'vitest';
import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { createSearchRows } from './searchRows';

const dishes = ['1', '2'].map((id) => ({ id }) as DishRecord);
const pho = { id: 'pho', dishes, totalDishes: 5 } as unknown as MerchantDoc;
const tea = { id: 'tea', dishes, totalDishes: 2, isSponsored: true } as unknown as MerchantDoc;
const coffee = { id: 'coffee', merchantGroup: { merchantGroupId: 'brand', total: 45 } } as unknown as MerchantDoc;

const results = {
  keyword: 'pho',
  merchants: [pho, tea, coffee],
  resultCount: 3,
  isHeaded: true,
  hasAds: true,
  isKessaMarket: false,
};
const list = (changes: Partial<Parameters<typeof createSearchRows>[0]>) => createSearchRows({ ...results, ...changes }).map(({ type }) => type);

test('dishes stand under their merchants, those of an advertised one excepted', () => {
  expect(list({})).toEqual(['ads', 'count', 'merchant', 'dish', 'dish', 'moreDishes', 'merchant', 'merchant', 'branches']);
  const places = createSearchRows(results).flatMap((row) => ('logIndex' in row ? [row.logIndex] : []));
  expect(places).toEqual([0, 1, 2, 3, 6]);
});

test.each([
  ['a corrected keyword is told', { suggestionKeyword: 'phở', hasAds: false, merchants: [coffee] }, ['correction', 'count', 'merchant', 'branches']],
  ['the same keyword is no correction', { suggestionKeyword: 'pho', merchants: [] }, ['count', 'empty']],
  ['a plain list has no head', { isHeaded: false, merchants: [coffee] }, ['merchant', 'branches']],
  ['the in-house store lists dishes alone', { isKessaMarket: true, hasAds: false, merchants: [pho] }, ['dish', 'dish', 'moreDishes']],
])('%s', (_, changes, rows) => {
  expect(list(changes)).toEqual(rows);
});
