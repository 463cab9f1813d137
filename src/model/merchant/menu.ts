import { getOwnText } from '@/i18n/ownText';
import { getCurrentLocale, translate } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import type { MerchantDiscount, MerchantRecord } from '@/model/merchant/merchant';
import { perRecord } from '@/utils/perRecord';
import { capitalizeFirstLetter } from '@/utils/text';

/** Groups of a menu that aren't sections of the merchant. */
export const IMerchantDishTypes = {
  /** The dishes without a section. */
  others: 'Others',
  /** The featured dishes. */
  recommended: 'recommended',
} as const;
export type IMerchantDishTypes = (typeof IMerchantDishTypes)[keyof typeof IMerchantDishTypes];

/** A titled part of a menu. `index` is its position in the menu. */
export type MenuGroup = {
  readonly index: number;
  readonly title: string;
  readonly type: IMerchantDishTypes | null;
  readonly data: readonly DishRecord[];
  /** Set for the merchant's own sections. */
  readonly id?: string;
  readonly iconUrl?: string | null;
};

/** A merchant's dishes with their discounts, as a list, in groups, and by id. */
export type Menu = {
  readonly dishes: readonly DishRecord[];
  readonly groups: readonly MenuGroup[];
  readonly dishById: ReadonlyMap<string, DishRecord>;
};

const FEATURED_LIMIT = 6;

function createMenu(merchant: MerchantRecord): Menu {
  const dishes = createDishesDiscountInfoApplied(merchant);
  return { dishes, groups: createDishesGroupBy({ ...merchant, dishes }), dishById: new Map(dishes.map((dish) => [dish.id, dish])) };
}

/** Titles are translated, so each language has its own menus. */
const menus = { en: perRecord(createMenu), vi: perRecord(createMenu) };
/** Calculated once for each answer of the service. */
export const getMenu = (merchant: MerchantRecord) => menus[getCurrentLocale()](merchant);

/** The dishes in their order, marked with their discount. If several apply, the last one wins. */
export function createDishesDiscountInfoApplied({ dishes, discounts }: Pick<MerchantRecord, 'dishes' | 'discounts'>) {
  const discountOf = new Map(
    discounts?.items?.flatMap((discount) => (discount.targetValues ?? []).map(({ targetValue }) => [targetValue, toMark(discount)])),
  );
  return discountOf.size === 0 ? dishes : dishes.map((dish) => (discountOf.has(dish.id) ? { ...dish, ...discountOf.get(dish.id) } : dish));
}

/** Marks a dish outside the merchant's menu with the first discount for it. */
export function applyDiscount<Dish extends { readonly id: string }>(dish: Dish, { discounts }: Pick<MerchantRecord, 'discounts'>): Dish {
  const discount = discounts?.items?.find(({ targetValues = [] }) => targetValues.some(({ targetValue }) => targetValue === dish.id));
  return discount ? { ...dish, ...toMark(discount) } : dish;
}

const toMark = ({ methodType, methodValue }: Pick<MerchantDiscount, 'methodType' | 'methodValue'>) => ({
  isDiscounted: true,
  discountType: methodType,
  discountValue: methodValue,
});

type Grouped = Omit<MenuGroup, 'index'>;

/** The groups of the menu: a partner's featured dishes, then the merchant's sections. Featured dishes are in both. */
function createDishesGroupBy(merchant: MerchantRecord): readonly MenuGroup[] {
  const featured = merchant.isPartner ? merchant.dishes.filter(({ isFeatured, imageUrl }) => isFeatured && imageUrl) : [];
  const recommended: Grouped = {
    title: merchant.featuredMenuTitle || translate('recommended'),
    type: IMerchantDishTypes.recommended,
    iconUrl: null,
    data: featured.slice(0, FEATURED_LIMIT),
  };
  const groups = merchant.sections?.length ? groupBySection(merchant) : groupByName(merchant);
  return [recommended, ...groups].filter(({ data }) => data.length > 0).map((group, index) => ({ index, ...group }));
}

function groupBySection({ dishes, sections = [] }: MerchantRecord): Grouped[] {
  const inSection = new Map<string, DishRecord[]>(sections.map(({ id }) => [id, []]));
  const others: DishRecord[] = [];
  for (const dish of dishes) (inSection.get(dish.sectionId ?? '') ?? others).push(dish);
  return [
    ...sections.map(({ id, name, iconUrl = null }) => ({ id, iconUrl, title: getOwnText(name), type: null, data: inSection.get(id) ?? [] })),
    { title: translate('menu_others'), type: IMerchantDishTypes.others, iconUrl: null, data: others },
  ];
}

/** The service's name for the group of dishes without a section; customers see a translation. */
const OTHERS = 'Others';

/** For a menu without sections: names that differ only in upper and lower case are one group. */
function groupByName({ dishes, dishesSectionOrder = [] }: MerchantRecord): Grouped[] {
  // In a plain object numeric names come first, in numeric order, as the service sorts them.
  const byTitle: Record<string, DishRecord[]> = Object.create(null);
  for (const dish of dishes) {
    const name = getOwnText(dish.section).trim() || getOwnText(dish.category).trim() || OTHERS;
    const title = toTitle(name);
    byTitle[title] ??= [];
    byTitle[title].push(dish);
  }
  const titles = new Set([...dishesSectionOrder.map((name) => toTitle(getOwnText(name).trim())), ...Object.keys(byTitle)]);
  return [...titles].map((title) => ({ title: title === OTHERS ? translate('menu_others') : title, type: null, data: byTitle[title] ?? [] }));
}

const toTitle = (name: string) => capitalizeFirstLetter(name.toLowerCase());

/** The address of a dish's picture, or "" if it can't be loaded. */
export const getDishImageUrl = (address = '') => (address.startsWith('http') ? address : '');
