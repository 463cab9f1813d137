import { type BasketLine, getTotalQuantity } from './basket';

/** The limit that a basket has reached. */
export const LimitedMaximumQuantityTypes = {
  /** Units in one order of the merchant. */
  BASKET: 'BASKET',
  /** Units of one dish. */
  DISH: 'DISH',
  /** Bulky units: a rider can carry only so many. */
  HEAVY: 'HEAVY',
} as const;
export type LimitedMaximumQuantityTypes = (typeof LimitedMaximumQuantityTypes)[keyof typeof LimitedMaximumQuantityTypes];

/** The most units that a basket may hold. */
export type BasketLimits = { readonly perOrder: number; readonly heavy: number };

/** `room`: how many units the line in question can hold. */
export type QuantityLimit = { readonly type: LimitedMaximumQuantityTypes; readonly maxCount: number; readonly room: number };

type Dish = Pick<BasketLine, 'id' | 'isHeavy' | 'maxQuantity'> & {
  /** The line that is being changed; undefined for a new one. */
  readonly uniqueId?: string;
};

/** The limits for a dish in a basket. The customer is told about the first one that is reached. */
export function findLimits(lines: readonly BasketLine[], dish: Dish, { perOrder, heavy }: BasketLimits): readonly QuantityLimit[] {
  const { BASKET, DISH, HEAVY } = LimitedMaximumQuantityTypes;
  const others = lines.filter(({ uniqueId }) => uniqueId !== dish.uniqueId);
  const limit = (type: LimitedMaximumQuantityTypes, maxCount: number, isCounted?: (line: BasketLine) => unknown) => ({
    type,
    maxCount,
    room: maxCount - getTotalQuantity(others, isCounted),
  });
  return [
    limit(BASKET, perOrder),
    ...(dish.maxQuantity ? [limit(DISH, dish.maxQuantity, ({ id }) => id === dish.id)] : []),
    ...(dish.isHeavy ? [limit(HEAVY, heavy, ({ isHeavy }) => isHeavy)] : []),
  ];
}

/** The limit that a line has reached, so that it can't hold one more unit. */
export const findReachedLimit = (lines: readonly BasketLine[], line: BasketLine, limits: BasketLimits) =>
  findLimits(lines, line, limits).find(({ room }) => room <= line.quantity);
