import { type PlainTextKey, translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';

export const DishPreviewAssetType = { VIDEO: 'video', IMAGE: 'image' } as const;
export type DishPreviewAssetType = (typeof DishPreviewAssetType)[keyof typeof DishPreviewAssetType];

/** An item that can be chosen in an option group; `quantity` is how many of it are chosen. */
export type DishOptionItem = {
  readonly id: string;
  readonly name: string;
  readonly price: number;
  readonly originalPrice?: number;
  readonly maxQuantity?: number;
  readonly isSoldOut?: boolean;
  readonly isAvailable?: boolean;
  readonly quantity?: number;
};

/** An option group of a dish: size, toppings, sugar. */
export type DishOptionRecord = {
  readonly id: string;
  readonly name: string;
  readonly description?: string;
  readonly required?: boolean;
  readonly minQuantity?: number;
  readonly maxQuantity?: number;
  readonly items: readonly DishOptionItem[];
};

/** A dish of a menu. Amounts in đồng. */
export type DishRecord = {
  readonly id: string;
  readonly name: string;
  readonly description: string;
  /** Markdown. */
  readonly detailInformation?: string;
  readonly price: number;
  readonly originalPrice?: number;
  readonly imageUrl: string;
  readonly thumbnailImageUrl?: string;
  readonly previewAssets?: readonly { readonly type: DishPreviewAssetType; readonly url: string }[];
  readonly isAvailable: boolean;
  readonly isSoldOut?: boolean;
  readonly isFeatured?: boolean;
  /** Counts towards the limit of bulky dishes in a basket. */
  readonly isHeavy?: boolean;
  /** Sold to adults only. */
  readonly isAdult?: boolean;
  readonly isStockImage?: boolean;
  readonly isDiscounted?: boolean;
  readonly discountType?: 'PERCENT' | 'AMOUNT';
  readonly discountValue?: number;
  /** The limit for one order; 0 for none. */
  readonly maxQuantity?: number;
  /** A text for display. */
  readonly totalOrders?: string;
  readonly sectionId?: string | null;
  readonly section?: string;
  readonly category?: string;
  readonly link?: string;
  readonly openByLink?: boolean;
  /** The name with the searched words between <em> and </em>. */
  readonly highlight?: { readonly name?: readonly string[] };
  readonly options?: readonly DishOptionRecord[];
};

/** The service's reasons for refusing a line. */
export const DishErrorReason = {
  DISH_NOT_FOUND: 'dish not found',
  DISH_SOLD_OUT: 'dish sold out',
  INVALID_DISH_OPTION: 'dish option is invalid',
  INVALID_DISH_OPTION_ITEM: 'dish option item is invalid',
  EXCEEDED_DISH_OPTION_ITEM_LIMIT: "exceeded item's quantity limit",
  EXCEEDED_DISH_OPTION_LIMIT: "exceeded option's quantity limit",
  UNDER_REQUIRED_OPTION_ITEM_COUNT: 'under required option item count',
} as const;
export type DishErrorReason = (typeof DishErrorReason)[keyof typeof DishErrorReason];

const errorTexts: { readonly [Reason in string]?: PlainTextKey } = {
  [DishErrorReason.DISH_NOT_FOUND]: 'order_validation_dish_error_reason.dish_not_found',
  [DishErrorReason.DISH_SOLD_OUT]: 'order_validation_dish_error_reason.dish_sold_out',
  [DishErrorReason.INVALID_DISH_OPTION]: 'order_validation_dish_error_reason.invalid_dish_option',
  [DishErrorReason.INVALID_DISH_OPTION_ITEM]: 'order_validation_dish_error_reason.invalid_dish_option_item',
  [DishErrorReason.EXCEEDED_DISH_OPTION_ITEM_LIMIT]: 'order_validation_dish_error_reason.exceeded_dish_option_item_limit',
  [DishErrorReason.EXCEEDED_DISH_OPTION_LIMIT]: 'order_validation_dish_error_reason.exceeded_dish_option_limit',
  [DishErrorReason.UNDER_REQUIRED_OPTION_ITEM_COUNT]: 'order_validation_dish_error_reason.under_required_option_item_count',
};

/** The reason as a text for the customer; "" for an unknown one. */
export function getErrorReasonText(reason = '') {
  const key = errorTexts[reason];
  return key ? translate(key) : '';
}

/** Some of the chosen options are no longer offered. */
export const isChoiceRefused = (reason?: string) =>
  reason === DishErrorReason.INVALID_DISH_OPTION || reason === DishErrorReason.INVALID_DISH_OPTION_ITEM;

/** A dish as it is ordered, with quantity, options and note. */
export type DishLine = Partial<Omit<DishRecord, 'id' | 'price'>> & {
  readonly id: string;
  /** Distinguishes lines with the same dish. */
  readonly uniqueId: string;
  readonly quantity: number;
  readonly price: number;
  readonly memo?: string;
  readonly errorReason?: DishErrorReason;
};

/** A line as orders, baskets and group carts send it to the service. */
export type OrderDish = {
  readonly memo: string;
  readonly quantity: number;
  readonly dishId: string;
  readonly uniqueId: string;
  readonly options: readonly OrderOption[];
};
export type OrderOption = { readonly optionId: string; readonly items: readonly { readonly itemId: string; readonly quantity: number }[] };

/** Some lines from the service have only `dishId` instead of `id`. */
export const toOrderDish = (line: DishLine & { readonly dishId?: string }): OrderDish => ({
  memo: line.memo ?? '',
  quantity: line.quantity,
  dishId: line.id || (line.dishId ?? ''),
  uniqueId: line.uniqueId,
  options: (line.options ?? []).map(({ id, items }) => ({
    optionId: id,
    items: items.flatMap((item) => (isChosen(item) ? [{ itemId: item.id, quantity: item.quantity }] : [])),
  })),
});

const isChosen = (item: DishOptionItem): item is DishOptionItem & { readonly quantity: number } =>
  typeof item.quantity === 'number' && item.quantity > 0;

/** The chosen options as a text: "Ít đường, Trân châu x2". */
export const getOptionText = (options: readonly DishOptionRecord[] = []) =>
  options
    .flatMap(({ items = [] }) => items.filter(isChosen))
    .map(({ name, quantity }) => (quantity > 1 ? `${name} x${quantity}` : name))
    .join(', ');

export const getItemOptionTotalPrice = ({ options = [] }: Pick<DishLine, 'options'>) =>
  options.flatMap(({ items = [] }) => items).reduce((sum, { price = 0, quantity = 0 }) => sum + price * quantity, 0);

export const getTotalPriceText = (line: DishLine) => getPriceText((line.price + getItemOptionTotalPrice(line)) * line.quantity);

/** Before the discount on the dish. */
export const getOriginalPriceText = (line: DishLine) =>
  getPriceText(((line.originalPrice ?? line.price) + getItemOptionTotalPrice(line)) * line.quantity);

export const DishOptionButtonType = {
  /** Exactly one of the group. */
  RADIO: 'RADIO_BUTTON',
  GROUP: 'GRUOP_BUTTON',
} as const;
export type DishOptionButtonType = (typeof DishOptionButtonType)[keyof typeof DishOptionButtonType];

export const getDishOptionButtonType = ({ minQuantity, maxQuantity }: Pick<DishOptionRecord, 'minQuantity' | 'maxQuantity'>) =>
  minQuantity === 1 && maxQuantity === 1 ? DishOptionButtonType.RADIO : DishOptionButtonType.GROUP;

/**
 * The dish of the menu with the choices of a basket's line, ready to be changed.
 * Sold-out items are removed from the groups in which the line has chosen something.
 */
export function mergeDishLine(dish: DishRecord, line: DishLine): DishRecord & DishLine {
  const chosen = new Map(line.options?.map((option) => [option.id, option]));
  const options = (dish.options ?? []).map((option) => {
    const own = chosen.get(option.id);
    if (!own) return option;
    const items = option.items.map((item) => ({ ...item, quantity: own.items.find(({ id }) => id === item.id)?.quantity ?? 0 }));
    return { ...option, items: items.filter(({ isAvailable }) => isAvailable) };
  });
  return { ...dish, ...line, options };
}

type ValidatedOrder<Line> = {
  readonly dishes?: readonly Line[];
  readonly discounts?: {
    readonly items?: readonly {
      readonly type: string;
      readonly targetType?: string;
      readonly targetValues?: readonly { readonly targetUniqueId?: string }[];
    }[];
  };
};

/** Marks the lines of a priced order that have a discount. An order without lines gets an empty list. */
export function fillDiscountedDishData<Line extends { readonly uniqueId: string }, Order extends ValidatedOrder<Line>>(order: Order) {
  const discounts = order.discounts?.items?.filter(({ type, targetType }) => type !== 'COUPON' && targetType !== 'DELIVERY') ?? [];
  const covered = new Set(discounts.flatMap(({ targetValues = [] }) => targetValues.map(({ targetUniqueId }) => targetUniqueId)));
  return { ...order, dishes: (order.dishes ?? []).map((line) => (covered.has(line.uniqueId) ? { ...line, isDiscounted: true } : line)) };
}
