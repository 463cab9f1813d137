import type { ServiceMerchant } from './seed/merchants/createMerchant';

const COUNT = 6;

/** Dishes that others like from the same menu, first those that can be added with one press. */
export function recommend({ dishes, discounts }: ServiceMerchant, ordered: readonly string[]) {
  const others = dishes.filter(({ id, isAvailable, isSoldOut, isAdult }) => isAvailable && !isSoldOut && !isAdult && !ordered.includes(id));
  const simple = others.filter(({ options = [] }) => options.length === 0).slice(0, COUNT / 2);
  return { dishes: [...simple, ...others.filter((dish) => !simple.includes(dish))].slice(0, COUNT), discounts };
}
