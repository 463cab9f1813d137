/** How many of each dish, by its id, lie in the customer's basket of a merchant. */
export type OrderedDishes = ReadonlyMap<string, number>;

export const nothingOrdered: OrderedDishes = new Map();
