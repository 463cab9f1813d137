import type { BasketLine } from '../../src/model/basket/basket';
import { findLimits, type LimitedMaximumQuantityTypes } from '../../src/model/basket/limits';
import { DishErrorReason, type DishOptionRecord, type DishRecord, type OrderDish, type OrderOption } from '../../src/model/merchant/dish';
import { applyDiscount } from '../../src/model/merchant/menu';
import { getConfigs } from '../app/app';
import { pickTexts } from '../fields';
import { type InLanguage, inLanguage } from '../language';
import { getMerchant } from '../merchant/merchant';
import { refuse } from '../refuse';

/** Complete lines for the dishes in a request. Names, prices, options and reasons for a refusal come from the merchant's menu, not from the app. */
export function toLines(merchantId: string, ordered: readonly OrderDish[] = []): readonly BasketLine[] {
  const merchant = getMerchant(merchantId);
  return ordered.map(({ quantity, options = [], ...texts }) => {
    const { dishId = '', uniqueId = '', memo = '' } = pickTexts(texts, ['dishId', 'uniqueId', 'memo']);
    if (!Number.isInteger(quantity) || quantity < 1) refuse(422, `${quantity} is no number of dishes.`);
    const line = { id: dishId, uniqueId, quantity, memo };
    const dish = merchant.dishes.find(({ id }) => id === dishId);
    if (!dish) return { ...line, name: '', price: 0, options: [], errorReason: DishErrorReason.DISH_NOT_FOUND };
    const errorReason = findError(dish, options);
    return { ...applyDiscount(dish, merchant), ...line, options: choose(dish, options), ...(errorReason && { errorReason }) };
  });
}

const findChosen = (options: readonly OrderOption[], { id }: DishOptionRecord) => options.find(({ optionId }) => optionId === id)?.items ?? [];

/** The option groups of a dish, with the chosen quantities. */
const choose = ({ options = [] }: DishRecord, wanted: readonly OrderOption[]) =>
  options.map((option) => {
    const chosen = findChosen(wanted, option);
    return { ...option, items: option.items.map((item) => ({ ...item, quantity: chosen.find(({ itemId }) => itemId === item.id)?.quantity ?? 0 })) };
  });

function findError({ isSoldOut, isAvailable, options = [] }: DishRecord, wanted: readonly OrderOption[]): DishErrorReason | undefined {
  if (isSoldOut || !isAvailable) return DishErrorReason.DISH_SOLD_OUT;
  if (wanted.some(({ optionId }) => !options.some(({ id }) => id === optionId))) return DishErrorReason.INVALID_DISH_OPTION;
  return options.map((option) => findOptionError(option, findChosen(wanted, option))).find(Boolean);
}

function findOptionError({ items, required, minQuantity = required ? 1 : 0, maxQuantity = 0 }: DishOptionRecord, chosen: OrderOption['items']) {
  const known = new Map(items.map((item) => [item.id, item]));
  const count = chosen.reduce((sum, { quantity }) => sum + quantity, 0);
  const isHad = ({ itemId, quantity }: OrderOption['items'][number]) => {
    const item = known.get(itemId);
    return Number.isInteger(quantity) && quantity > 0 && item && item.isAvailable !== false && !item.isSoldOut;
  };
  if (!chosen.every(isHad)) return DishErrorReason.INVALID_DISH_OPTION_ITEM;
  if (chosen.some(({ itemId, quantity }) => quantity > (known.get(itemId)?.maxQuantity || quantity)))
    return DishErrorReason.EXCEEDED_DISH_OPTION_ITEM_LIMIT;
  if (maxQuantity > 0 && count > maxQuantity) return DishErrorReason.EXCEEDED_DISH_OPTION_LIMIT;
  return count < minQuantity ? DishErrorReason.UNDER_REQUIRED_OPTION_ITEM_COUNT : undefined;
}

const tooMany: Record<LimitedMaximumQuantityTypes, (count: number, dish: string) => InLanguage> = {
  BASKET: (count) => inLanguage(`Mỗi đơn ở quán này có tối đa ${count} phần.`, `An order at this store has ${count} items at most.`),
  DISH: (count, dish) => inLanguage(`Mỗi đơn có tối đa ${count} phần ${dish}.`, `An order has ${count} × ${dish} at most.`),
  HEAVY: (count) => inLanguage(`Mỗi đơn có tối đa ${count} món cồng kềnh.`, `An order has ${count} bulky items at most.`),
};

/** Refuses an order that exceeds a limit. */
export function requireWithinLimits(merchantId: string, lines: readonly BasketLine[]) {
  const { active, limit = 0 } = getConfigs().service?.heavyItemSurcharge ?? {};
  const limits = { perOrder: getMerchant(merchantId).itemCountLimitPerOrder, heavy: active ? limit : Number.POSITIVE_INFINITY };
  for (const line of lines) {
    const passed = findLimits(lines, line, limits).find(({ room }) => room < line.quantity);
    if (passed) refuse(422, tooMany[passed.type](passed.maxCount, line.name ?? ''), `EXCEEDED_${passed.type}_LIMIT`);
  }
}

/** Refuses dishes for adults, unless the customer has confirmed to be of age. */
export function requireAdult(lines: readonly BasketLine[], isConfirmed: boolean) {
  if (!isConfirmed && lines.some(({ isAdult }) => isAdult)) {
    refuse(422, inLanguage('Bạn cần đủ 18 tuổi để mua đồ uống có cồn.', 'You must be 18 or older to buy alcohol.'), 'ADULTS_ONLY');
  }
}
