import type { ServiceMerchant } from '../seed/merchants/createMerchant';

const COUNT = 6;

/** Recommended dishes of the same menu. Those without options come first, because one press adds them. */
export function recommend({ dishes, discounts }: ServiceMerchant, ordered: readonly string[]) {
  const others = dishes.filter(({ id, isAvailable, isSoldOut, isAdult }) => isAvailable && !isSoldOut && !isAdult && !ordered.includes(id));
  const simple = others.filter(({ options = [] }) => options.length === 0).slice(0, COUNT / 2);
  return { dishes: [...simple, ...others.filter((dish) => !simple.includes(dish))].slice(0, COUNT), discounts };
}
