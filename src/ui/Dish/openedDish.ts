import type { DishLine } from '@/model/merchant/dish';

/** A dish from the menu, or from a line of a basket. */
export type OpenedDish = Omit<DishLine, 'uniqueId' | 'quantity'> & Partial<Pick<DishLine, 'uniqueId' | 'quantity'>>;
