import type { DishRecord } from '@/model/merchant/dish';
import { applyDiscount } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';

/** The title of the group, or a row of its dishes. */
export type GridRow = 'TITLE' | readonly DishRecord[];

/** Two dishes in each row; sold-out dishes come last. */
export function createGridRows(dishes: readonly DishRecord[]): readonly GridRow[] {
  const sorted = [...dishes.filter(({ isSoldOut }) => !isSoldOut), ...dishes.filter(({ isSoldOut }) => isSoldOut)];
  const lines = Array.from({ length: Math.ceil(sorted.length / 2) }, (_, line) => sorted.slice(2 * line, 2 * line + 2));
  return ['TITLE', ...lines];
}

export const getGridRowKey = (row: GridRow) => (row === 'TITLE' ? row : row.map(({ id }) => id).join());

/** Adds the branch's discounts to dishes of the in-house store, whose lists contain only the reduced price. */
export const markInHouseDiscounts = (dishes: readonly DishRecord[], discounts: MerchantRecord['discounts']) =>
  dishes.map((dish) => ({ ...applyDiscount(dish, { discounts }), isDiscounted: dish.price < (dish.originalPrice ?? 0) }));
