import type { OrderDish } from '../../src/model/merchant/dish';
import { toOrderDish } from '../../src/model/merchant/dish';
import { takeFirst } from './merchants/options';
import { seedMerchants } from './merchants/seedMerchants';

export type SavedBasket = {
  readonly merchantId: string;
  readonly dishes: readonly OrderDish[];
  readonly confirmedIsAdult: boolean;
  readonly updatedAt: string;
};

const HOUR = 60 * 60 * 1000;

/** A dish by its position in the menu, with its first options. */
export function chooseDish(merchantId: string, place: number, quantity = 1, memo = ''): OrderDish {
  const dish = seedMerchants().find(({ id }) => id === merchantId)?.dishes[place - 1];
  if (!dish) throw new Error(`${merchantId} has no dish ${place}`);
  return toOrderDish({ ...dish, options: takeFirst(dish.options), quantity, memo, uniqueId: `${dish.id}-${Math.random().toString(36).slice(2)}` });
}

/** Lan has baskets at many merchants: one is closed during the day, one is paused. */
export function seedBaskets() {
  const lan = [
    ['pho-hai-ba', chooseDish('pho-hai-ba', 1, 2, 'Không hành'), chooseDish('pho-hai-ba', 3)],
    ['tra-sua-may', chooseDish('tra-sua-may', 1), chooseDish('tra-sua-may', 6, 2)],
    ['oc-dem-vinh-khanh', chooseDish('oc-dem-vinh-khanh', 2, 2)],
    ['kem-tam-nghi', chooseDish('kem-tam-nghi', 1, 3)],
  ] as const;
  const baskets = lan.map(([merchantId, ...dishes], index) => ({
    merchantId,
    dishes,
    confirmedIsAdult: false,
    updatedAt: new Date(Date.now() - (index + 1) * HOUR).toISOString(),
  }));
  return new Map<string, readonly SavedBasket[]>([['lan', baskets]]);
}
