import { expect, test } from 'vitest';
import type { DishRecord } from '@/model/merchant/dish';
import { IMerchantDishTypes, type MenuGroup } from '@/model/merchant/menu';
import { createMenuRows, findPresentGroup, findTitleRow, getMenuRowKey } from './menuRows';

const createGroup = (index: number, count: number, fields: Partial<MenuGroup> = {}): MenuGroup => ({
  index,
  title: `${index}`,
  type: null,
  data: Array.from({ length: count }, (_, place) => ({ id: `${place}` }) as DishRecord),
  ...fields,
});
const featured = createGroup(0, 3, { type: IMerchantDishTypes.recommended });

test.each([
  [
    'dish by dish',
    { groups: [createGroup(0, 3), createGroup(1, 2)], type: 'MERCHANT', layoutType: 'TYPE_1' },
    ['HEADER', 'SECTION_TITLE', 'DISH_ROW', 'DISH_ROW', 'DISH_ROW', 'SECTION_TITLE', 'DISH_ROW', 'DISH_ROW'],
    5,
  ],
  [
    'with featured dishes two by two, an overview, and each group in one line',
    { groups: [featured, createGroup(1, 30)], type: 'ZRM', layoutType: 'TYPE_2' },
    ['HEADER', 'MENU_SECTION', 'SECTION_TITLE', 'DISH_RECOMMENDED', 'DISH_RECOMMENDED', 'SECTION_TITLE', 'DISH_HORIZONTAL_GROUP'],
    5,
  ],
] as const)('a menu %s', (_, menu, viewTypes, secondTitle) => {
  const rows = createMenuRows(menu);
  expect(rows.map(({ viewType }) => viewType)).toEqual(viewTypes);
  expect(findTitleRow(rows, 1)).toBe(secondTitle);
  expect(new Set(rows.map(getMenuRowKey)).size).toBe(rows.length);
});

test.each([
  [{ presentCategoryId: 's2', presentCategoryIndex: '0' }, 1],
  [{ presentCategoryId: 'gone', presentCategoryIndex: '0' }, undefined],
  [{ presentCategoryIndex: '1' }, 1],
  [{ presentCategoryIndex: 0 }, 0],
  [{ presentCategoryIndex: '2' }, undefined],
  [{ presentCategoryIndex: '-1' }, undefined],
  [{ presentCategoryIndex: '0.5' }, undefined],
  [{ presentCategoryIndex: '' }, undefined],
  [{}, undefined],
])('%j begins the menu at %s', (wish, index) => {
  expect(findPresentGroup([featured, createGroup(1, 1, { id: 's2' })], wish)).toBe(index);
});
