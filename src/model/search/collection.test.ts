import { expect, test } from 'vitest';
import type { DishRecord } from '@/model/merchant/dish';
import { getMerchantIdOfDish } from './collection';

test.each([
  [{ merchantId: 'pho-hai-ba', link: 'zorbin://merchants/other/dishes/1' }, 'pho-hai-ba'],
  [{ link: 'zorbin://merchants/pho-hai-ba/dishes/pho-hai-ba-1' }, 'pho-hai-ba'],
  [{ link: 'merchants/pho-hai-ba?from=home' }, 'pho-hai-ba'],
  [{ link: 'zorbin://dishes/1' }, ''],
  [{}, ''],
])('the merchant of the dish %j is "%s"', (dish, merchantId) => {
  expect(getMerchantIdOfDish({ id: 'some-dish', ...dish } as DishRecord)).toBe(merchantId);
});
