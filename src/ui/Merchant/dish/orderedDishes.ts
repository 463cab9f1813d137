/** The quantity of each dish in the basket, by the dish's id. */
export type OrderedDishes = ReadonlyMap<string, number>;

export const nothingOrdered: OrderedDishes = new Map();
