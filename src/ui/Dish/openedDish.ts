import type { DishLine } from '@/model/merchant/dish';

/** A dish out of the menu, or as it lies in a basket. */
export type OpenedDish = Omit<DishLine, 'uniqueId' | 'quantity'> & Partial<Pick<DishLine, 'uniqueId' | 'quantity'>>;
