import type { PlainTextKey } from '@/i18n/translate';
import { LimitedMaximumQuantityTypes, type QuantityLimit } from '@/model/basket/limits';
import { type DishOptionRecord, type DishRecord, getItemOptionTotalPrice } from '@/model/merchant/dish';
import { IMerchantAvailableType, IMerchantType, type MerchantRecord } from '@/model/merchant/merchant';

type Limits = readonly QuantityLimit[];

/** Whether one more unit would exceed a limit. */
export const isLimited = (limits: Limits, quantity: number) => limits.some(({ room }) => room <= quantity);

/** The limit to explain to the customer: the lowest one of the dish itself. */
export function findLimitToTell(limits: Limits, quantity: number) {
  const reached = limits.filter(({ type, room }) => type !== LimitedMaximumQuantityTypes.BASKET && room <= quantity);
  return reached.length > 0 ? reached.reduce((tightest, limit) => (limit.room < tightest.room ? limit : tightest)) : undefined;
}

/** The initial quantity of a new dish: 0 if not even one can be added. */
export const getInitialItemCount = (limits: Limits, isBasketFull: boolean) => (isBasketFull || isLimited(limits, 0) ? 0 : 1);

/** The price of this many units with their options; NaN for a dish without a price. */
export const calculateItemPrice = ({ price = Number.NaN }: Partial<DishRecord>, options: readonly DishOptionRecord[], quantity: number) =>
  quantity * (price + getItemOptionTotalPrice({ options }));

/** What the text of the button under a dish depends on. */
export type DishOrder = {
  readonly dish: Partial<Pick<DishRecord, 'isAvailable' | 'isSoldOut'>>;
  readonly merchant: Partial<Pick<MerchantRecord, 'checkAvailability' | 'type'>>;
  /** The service reaches the delivery address. */
  readonly isServiceAvailable: boolean;
  /** The dish is a line of a basket, and is being changed. */
  readonly isBasket: boolean;
  readonly quantity: number;
  readonly isLimited: boolean;
  readonly isChoiceComplete: boolean;
};

const isClosed = ({ isServiceAvailable, merchant }: DishOrder) =>
  !isServiceAvailable || merchant.checkAvailability === IMerchantAvailableType.SERVICE_UNAVAILABLE;

export const checkEnableAddToButton = (order: DishOrder) =>
  (order.isBasket || order.quantity > 0) &&
  !isClosed(order) &&
  order.merchant.checkAvailability !== undefined &&
  !order.dish.isSoldOut &&
  order.isChoiceComplete;

export const canDecrease = (order: DishOrder) => order.quantity > (order.isBasket ? 0 : 1) && !isClosed(order) && order.dish.isAvailable === true;
export const canIncrease = (order: DishOrder) => !order.isLimited && !isClosed(order) && order.dish.isAvailable === true && !order.dish.isSoldOut;

/** The text of the button: what it does, or why it can't. */
export function addToBasketButtonText(order: DishOrder): PlainTextKey {
  const { dish, merchant, isBasket, quantity } = order;
  if (isClosed(order)) return 'add_button_disabled.out_of_service';
  if (!dish.isAvailable) {
    const isTooFar = merchant.checkAvailability === IMerchantAvailableType.MERCHANT_TOO_FAR;
    return isTooFar ? 'add_button_disabled.distance' : 'add_button_disabled.merchant';
  }
  if (dish.isSoldOut) return isInHouse(merchant) ? 'add_button_disabled.sold_out_kvs' : 'add_button_disabled.sold_out';
  if (isBasket) return quantity > 0 ? 'update_button' : 'remove_button';
  if (quantity > 0 && !checkEnableAddToButton(order)) return 'add_button_unselected';
  return quantity === 0 && order.isLimited ? 'add_button_alreadyMaxDish' : 'add_button';
}

const isInHouse = ({ type }: DishOrder['merchant']) => type === IMerchantType.KVS || type === IMerchantType.KESSA_MARKET;
