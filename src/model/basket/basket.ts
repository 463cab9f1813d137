import { type DishLine, getItemOptionTotalPrice } from '@/model/merchant/dish';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { getUniqueString } from '@/utils/uniqueString';

export type BasketLine = DishLine;

/** A dish that is being added; the basket gives the new line its `uniqueId`. */
export type NewLine = Omit<BasketLine, 'uniqueId'>;

/** The merchant's data that a basket shows, even if the menu isn't loaded. */
export type BasketMerchant = Pick<MerchantDoc, 'id' | 'name' | 'address' | 'imageUrl'> & Partial<Pick<MerchantDoc, 'checkAvailability'>>;

/** The basket for one merchant, for customers who can keep several. */
export type Basket = {
  readonly merchantId: string;
  readonly merchant: BasketMerchant;
  readonly dishes: readonly BasketLine[];
  /** The lines as the service has stored them; `dishes` may hold unsaved changes. */
  readonly savedDishes?: readonly BasketLine[];
  readonly isGroupOrder: boolean;
  readonly isHost?: boolean;
  /** Names the host of the group order, for display. */
  readonly hostedBy?: string;
  readonly confirmedIsAdult: boolean;
  /** Before discounts, as last priced by the service. */
  readonly originalTotalAmount?: number;
  /** ISO date; missing for a basket that was begun on this phone and hasn't been loaded yet. */
  readonly updatedAt?: string;
};

export const isUnsaved = ({ isGroupOrder, dishes, savedDishes }: Basket) => !isGroupOrder && dishes !== savedDishes;

/** The chosen options of a line in a form that can be compared. */
const getChoices = ({ options = [] }: NewLine) =>
  options.map(({ items }) =>
    items
      .filter(({ quantity = 0 }) => quantity > 0)
      .map(({ id, price, quantity }) => `${id} ${price} ${quantity}`)
      .sort(),
  );

/** Whether an added dish joins a line: the same dish with the same note and choices. */
const isSameItem = (added: NewLine, stored: NewLine) =>
  added.id === stored.id &&
  (added.memo ?? '').trim() === (stored.memo ?? '').trim() &&
  JSON.stringify(getChoices(added)) === JSON.stringify(getChoices(stored));

/** Adds a dish to the lines: to an equal line, or else as a new one. */
export function addLine(lines: readonly BasketLine[], item: NewLine): readonly BasketLine[] {
  const joined = lines.find((line) => isSameItem(item, line));
  if (!joined) return [...lines, { ...item, uniqueId: getUniqueString() }];
  return lines.map((line) => (line === joined ? { ...line, quantity: line.quantity + item.quantity } : line));
}

export const changeLine = (lines: readonly BasketLine[], uniqueId: string, change: Partial<BasketLine>) =>
  lines.map((line) => (line.uniqueId === uniqueId ? { ...line, ...change } : line));

/** Returns the same list when it has none of them. */
export function removeLines(lines: readonly BasketLine[], uniqueIds: readonly string[] = []) {
  const left = lines.filter(({ uniqueId }) => !uniqueIds.includes(uniqueId));
  return left.length < lines.length ? left : lines;
}

export type OrderedLine = Pick<BasketLine, 'uniqueId' | 'quantity'>;

/** Removes ordered dishes from the lines. If more of a dish was added since, the rest stays as a new line, which is the same one on each phone. */
export function takeOut(lines: readonly BasketLine[], ordered: readonly OrderedLine[]) {
  const quantities = new Map(ordered.map(({ uniqueId, quantity }) => [uniqueId, quantity]));
  if (!lines.some(({ uniqueId }) => quantities.has(uniqueId))) return lines;
  return lines.flatMap((line) => {
    const taken = quantities.get(line.uniqueId);
    if (taken === undefined) return [line];
    return line.quantity > taken ? [{ ...line, quantity: line.quantity - taken, uniqueId: `${line.uniqueId}-rest` }] : [];
  });
}

export const getTotalPrice = (lines: readonly BasketLine[]) =>
  lines.reduce((sum, line) => sum + line.quantity * (line.price + getItemOptionTotalPrice(line)), 0);

/** Before the discounts on the dishes. */
export const getOriginalTotalPrice = (lines: readonly BasketLine[]) =>
  getTotalPrice(lines.map((line) => ({ ...line, price: line.originalPrice ?? line.price })));

/** The number of units on all lines, or on those that `isCounted` selects. */
export const getTotalQuantity = (lines: readonly BasketLine[], isCounted: (line: BasketLine) => unknown = () => true) =>
  lines.reduce((sum, line) => (isCounted(line) ? sum + (line.quantity ?? 1) : sum), 0);

/**
 * Applies the changes of this phone since the last save to the service's newest lines,
 * which another phone may have changed too.
 */
export function mergeLines(saved: readonly BasketLine[], here: readonly BasketLine[], there: readonly BasketLine[]): readonly BasketLine[] {
  const hereIds = new Set(here.map(({ uniqueId }) => uniqueId));
  const isElsewhere = ({ uniqueId }: BasketLine) => !hereIds.has(uniqueId);
  const kept = here.flatMap((line) => (saved.includes(line) ? there.filter(({ uniqueId }) => uniqueId === line.uniqueId) : [line]));
  return [...kept, ...takeOut(there.filter(isElsewhere), saved).filter(isElsewhere)];
}

/** One field of all lines, in the form that analytics takes. */
export const listField = (lines: readonly BasketLine[], field: 'id' | 'name' | 'category' | 'section' | 'quantity') =>
  lines.map((line) => line[field] ?? '').join(',');
