import { type DishLine, getItemOptionTotalPrice } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { getUniqueString } from '@/utils/uniqueString';

/** A dish as it lies in a basket. */
export type BasketLine = DishLine;

/** A dish on its way into a basket: the basket tells its lines apart itself. */
export type NewLine = Omit<BasketLine, 'uniqueId'>;

/** What a basket shows of its merchant, also where its menu isn't loaded. */
export type BasketMerchant = Pick<MerchantDoc, 'id' | 'name' | 'address' | 'imageUrl'> & Partial<Pick<MerchantDoc, 'checkAvailability'>>;

/** One of the baskets that a customer keeps at several merchants at a time. */
export type Basket = {
  readonly merchantId: string;
  readonly merchant: BasketMerchant;
  readonly dishes: readonly BasketLine[];
  /** The lines as the service has them: others are still to be saved. */
  readonly savedDishes?: readonly BasketLine[];
  /** Holds what the customer has chosen for a group order. */
  readonly isGroupOrder: boolean;
  readonly isHost?: boolean;
  /** Names the host of the group order, for display. */
  readonly hostedBy?: string;
  readonly confirmedIsAdult: boolean;
  /** Before discounts, as the service has worked it out. */
  readonly originalTotalAmount?: number;
  /** ISO date; a basket that was begun on this phone has none until it is loaded. */
  readonly updatedAt?: string;
};

export const isUnsaved = ({ isGroupOrder, dishes, savedDishes }: Basket) => !isGroupOrder && dishes !== savedDishes;

/** What is chosen of a line's options, whatever else is known of them. */
const getChoices = ({ options = [] }: NewLine) =>
  options.map(({ items }) =>
    items
      .filter(({ quantity = 0 }) => quantity > 0)
      .map(({ id, price, quantity }) => `${id} ${price} ${quantity}`)
      .sort(),
  );

/** Whether an added dish joins a line: the same dish with the same note and choices. */
export const isSameItem = (added: NewLine, stored: NewLine) =>
  added.id === stored.id &&
  (added.memo ?? '').trim() === (stored.memo ?? '').trim() &&
  JSON.stringify(getChoices(added)) === JSON.stringify(getChoices(stored));

/** The lines with one more dish: on the line that it joins, or else on a new one at the end. */
export function addLine(lines: readonly BasketLine[], item: NewLine): readonly BasketLine[] {
  const joined = lines.find((line) => isSameItem(item, line));
  if (!joined) return [...lines, { ...item, uniqueId: getUniqueString() }];
  return lines.map((line) => (line === joined ? { ...line, quantity: line.quantity + item.quantity } : line));
}

export const changeLine = (lines: readonly BasketLine[], uniqueId: string, change: Partial<BasketLine>) =>
  lines.map((line) => (line.uniqueId === uniqueId ? { ...line, ...change } : line));

export const removeLine = (lines: readonly BasketLine[], uniqueId: string) => lines.filter((line) => line.uniqueId !== uniqueId);

/** What is left of the lines once these were ordered: the same list when none of them was. More of an ordered dish is a new line. */
export function takeOut(lines: readonly BasketLine[], ordered: readonly Pick<BasketLine, 'uniqueId' | 'quantity'>[]) {
  const quantities = new Map(ordered.map(({ uniqueId, quantity }) => [uniqueId, quantity]));
  if (!lines.some(({ uniqueId }) => quantities.has(uniqueId))) return lines;
  return lines.flatMap((line) => {
    const taken = quantities.get(line.uniqueId);
    if (taken === undefined) return [line];
    return line.quantity > taken ? [{ ...line, quantity: line.quantity - taken, uniqueId: getUniqueString() }] : [];
  });
}

export const getTotalPrice = (lines: readonly BasketLine[]) =>
  lines.reduce((sum, line) => sum + line.quantity * (line.price + getItemOptionTotalPrice(line)), 0);

/** Before the dishes' own discounts. */
export const getOriginalTotalPrice = (lines: readonly BasketLine[]) =>
  getTotalPrice(lines.map((line) => ({ ...line, price: line.originalPrice ?? line.price })));

/** How many units lie on the lines, or on those of them that count. */
export const getTotalQuantity = (lines: readonly BasketLine[], isCounted: (line: BasketLine) => unknown = () => true) =>
  lines.reduce((sum, line) => (isCounted(line) ? sum + line.quantity : sum), 0);

/**
 * What the customer has chosen here since the lines were last saved, put into the lines that the service has now:
 * another phone may have changed them meanwhile.
 */
export function mergeLines(saved: readonly BasketLine[], here: readonly BasketLine[], there: readonly BasketLine[]): readonly BasketLine[] {
  const savedIds = new Set(saved.map(({ uniqueId }) => uniqueId));
  const hereIds = new Set(here.map(({ uniqueId }) => uniqueId));
  const kept = here.flatMap((line) => (saved.includes(line) ? there.filter(({ uniqueId }) => uniqueId === line.uniqueId) : [line]));
  return [...kept, ...there.filter(({ uniqueId }) => !savedIds.has(uniqueId) && !hereIds.has(uniqueId))];
}

/** One field of all lines, the way analytics takes lists. */
export const listField = (lines: readonly BasketLine[], field: 'id' | 'name' | 'category' | 'section' | 'quantity') =>
  lines.map((line) => line[field] ?? '').join(',');
