import type { DishRecord } from '@/model/merchant/dish';
import { IMerchantDishTypes, type MenuGroup } from '@/model/merchant/menu';
import { IMerchantType, MerchantLayoutType } from '@/model/merchant/merchant';

const MenuListViewType = {
  HEADER: 'HEADER',
  /** Cards that scroll to the groups. */
  MENU_SECTION: 'MENU_SECTION',
  SECTION_TITLE: 'SECTION_TITLE',
  DISH_ROW: 'DISH_ROW',
  DISH_RECOMMENDED: 'DISH_RECOMMENDED',
  DISH_HORIZONTAL_GROUP: 'DISH_HORIZONTAL_GROUP',
} as const;

const { HEADER, MENU_SECTION, SECTION_TITLE, DISH_ROW, DISH_RECOMMENDED, DISH_HORIZONTAL_GROUP } = MenuListViewType;

export type MenuRow =
  | { readonly viewType: typeof HEADER | typeof MENU_SECTION }
  | { readonly viewType: typeof SECTION_TITLE | typeof DISH_HORIZONTAL_GROUP; readonly group: MenuGroup }
  | { readonly viewType: typeof DISH_RECOMMENDED; readonly group: MenuGroup; readonly dishes: readonly DishRecord[] }
  | { readonly viewType: typeof DISH_ROW; readonly group: MenuGroup; readonly dish: DishRecord; readonly isLast: boolean };

type Question = { readonly groups: readonly MenuGroup[]; readonly type?: IMerchantType; readonly layoutType: MerchantLayoutType };

/** Merchants with so many products that their menu begins with an overview. */
export const hasOverview = (type?: IMerchantType) => type === IMerchantType.MART || type === IMerchantType.KITCHEN;

/** The rows of a menu, beginning with the merchant's header. */
export const createMenuRows = ({ groups, type, layoutType }: Question): readonly MenuRow[] => [
  { viewType: HEADER },
  ...(hasOverview(type) ? [{ viewType: MENU_SECTION }] : []),
  ...groups.flatMap((group) => [{ viewType: SECTION_TITLE, group }, ...createDishRows(group, layoutType)]),
];

function createDishRows(group: MenuGroup, layoutType: MerchantLayoutType): readonly MenuRow[] {
  if (group.type === IMerchantDishTypes.recommended) {
    return group.data.flatMap((_, index) =>
      index % 2 === 0 ? { viewType: DISH_RECOMMENDED, group, dishes: group.data.slice(index, index + 2) } : [],
    );
  }
  if (layoutType === MerchantLayoutType.HORIZONTAL) return [{ viewType: DISH_HORIZONTAL_GROUP, group }];
  return group.data.map((dish, index) => ({ viewType: DISH_ROW, group, dish, isLast: index === group.data.length - 1 }));
}

/** A dish can be in several groups. */
export const getMenuRowKey = (row: MenuRow) =>
  [row.viewType, 'group' in row && row.group.index, 'dish' in row && row.dish.id, 'dishes' in row && row.dishes[0]?.id].join(' ');

export const findTitleRow = (rows: readonly MenuRow[], groupIndex: number) =>
  rows.findIndex((row) => row.viewType === SECTION_TITLE && row.group.index === groupIndex);

export const estimateHeight = ({ viewType }: MenuRow) => estimates[viewType];
const estimates = { [HEADER]: 300, [MENU_SECTION]: 136, [SECTION_TITLE]: 74, [DISH_ROW]: 150, [DISH_RECOMMENDED]: 270, [DISH_HORIZONTAL_GROUP]: 252 };

type Wish = { readonly presentCategoryId?: string; readonly presentCategoryIndex?: string | number };

/** The group that a link names, by its id or by its position. */
export function findPresentGroup(groups: readonly MenuGroup[], { presentCategoryId, presentCategoryIndex = '' }: Wish) {
  if (presentCategoryId) return groups.find(({ id }) => id === presentCategoryId)?.index;
  return presentCategoryIndex === '' ? undefined : groups[Number(presentCategoryIndex)]?.index;
}
