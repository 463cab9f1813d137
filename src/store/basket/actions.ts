import { createAction } from '@reduxjs/toolkit';
import type { Basket, BasketLine, BasketMerchant, NewLine, OrderedLine } from '@/model/basket/basket';
import type { DishRecord } from '@/model/merchant/dish';
import type { IMerchantType } from '@/model/merchant/merchant';
import { asyncAction } from '@/store/asyncAction';

/** Where a change of a basket comes from. */
export type Origin = {
  /** The route of the asking screen: "Basket" is the checkout. */
  readonly from?: string;
  /** The basket belongs to a group order, which hears of the change. */
  readonly isGroupOrder?: boolean;
  /** The asking screen lies over the others and closes once the change is made. */
  readonly goBack?: boolean;
};

// One basket at each of several merchants

export type DishAddition = Origin & {
  readonly merchant: BasketMerchant;
  readonly item: NewLine;
  /** The customer has just confirmed to be of age. */
  readonly confirmedIsAdult?: boolean;
  /** Added with one press from a list, without opening the dish. */
  readonly quickAdd?: boolean;
};
export const requestAddNewDish = createAction<DishAddition>('[BASKETS] REQUEST_ADD_NEW_DISH');

export type LineChange = Origin & { readonly merchantId: string; readonly item: BasketLine };
/** Puts the line in the place of the one with its `uniqueId`. */
export const requestUpdateDish = createAction<LineChange>('[BASKETS] REQUEST_UPDATE_DISH');
/** Takes the line as it is stored. At the checkout the customer is asked before the last one goes. */
export const requestRemoveDish = createAction<LineChange>('[BASKETS] REQUEST_REMOVE_DISH');
export const removeDish = createAction<Origin & { readonly merchantId: string; readonly uniqueId: string }>('[BASKETS] REMOVE_DISH');

/** An order has taken these dishes. Those that were added since stay. */
export const removeOrderedDishes = createAction<{ readonly merchantId: string; readonly dishes: readonly OrderedLine[] }>(
  '[BASKETS] REMOVE_ORDERED_DISHES',
);

/** Saves the basket of a merchant on the service. Null when there was nothing to save. */
export const addBaskets = asyncAction<string, Basket | null>('[BASKETS] ADD_BASKETS', { request: '[BASKETS] ADD_BASKETS_REQUEST' });
/** Saves every basket that has changed: the customer is about to leave. */
export const saveAllBaskets = asyncAction('[BASKETS] SAVE_ALL_BASKETS');

export type ListRequest = {
  /** Tells the customer when the list has grown too long. */
  readonly showExceed?: boolean;
};
export const getListBaskets = asyncAction<ListRequest | undefined, readonly Basket[]>('[BASKETS] GET_LIST_BASKETS', {
  request: '[BASKETS] GET_LIST_BASKETS_REQUEST',
});
/** Reads the baskets and the group order anew. */
export const getLatestData = createAction('[BASKETS] GET_LATEST_DATA');

type BasketContent = {
  readonly merchant: BasketMerchant;
  readonly items: readonly BasketLine[];
  readonly isGroupOrder?: boolean;
  readonly isHost?: boolean;
  readonly hostedBy?: string;
};
/** Puts these lines in the place of those that the customer's basket at the merchant holds. */
export const setLocalBasket = createAction<BasketContent>('[BASKETS] SET_BASKET');

export type Clearing = { readonly merchantIds: readonly string[] };
/** Whole baskets go, from the phone at once. The answer names those that the service has deleted. */
export const removeSelectedCarts = asyncAction<Clearing, readonly string[]>('[BASKETS] REMOVE_SELECTED_CARTS');
export const setShowInfo = createAction<{ readonly showBasket: boolean; readonly showOngoing: boolean }>('[BASKETS] SET_SHOW_INFO');
/** Takes the id of the merchant. */
export const setLocalConfirmedIsAdult = createAction<string>('[BASKETS] SET_CONFIRMED_IS_ADULT');

// One basket at one merchant at a time

export type ItemAddition = Omit<Origin, 'goBack'> & {
  readonly merchantId: string;
  readonly merchantName: string;
  readonly merchantType?: IMerchantType;
  readonly item: NewLine;
  readonly quickAdd?: boolean;
};
/** Asks for the customer's age, and before another merchant's basket is emptied; then adds the dish and closes its screen. */
export const requestAddItemToBasket = createAction<ItemAddition>('[BASKET] REQUEST_ADD_ITEM_TO_BASKET');
export const addToBasket = createAction<ItemAddition>('[BASKET] ADD_TO_BASKET');

type ItemChange = Omit<Origin, 'goBack'> & {
  readonly merchantId: string;
  readonly merchantType?: IMerchantType;
  readonly item: BasketLine;
};
/** Changes quantity, options and note of a line. The checkout then asks for the new price. */
export const updateToBasket = asyncAction<ItemChange>('[BASKET] UPDATE_TO_BASKET');
/** A line is about to change: until it has changed, the checkout takes no order. */
export const announceLineChange = createAction('[BASKET] ANNOUNCE_LINE_CHANGE');

type ItemRemoval = { readonly item: BasketLine; readonly isGroupOrder?: boolean };
/** The checkout asks before the last line goes. */
export const tryRemoveBasketItem = createAction<ItemRemoval>('[BASKET] TRY_REMOVE_BASKET_ITEM');
export const removeBasketItem = createAction<ItemRemoval>('[BASKET] REMOVE_BASKET_ITEM');
/** Removes the lines that can't be ordered. */
export const removeBasketErrorItems = createAction('[BASKET] REMOVE_BASKET_ERROR_ITEMS');
export const requestChangeQuantity = createAction<{ readonly uniqueId: string; readonly quantity: number }>('[BASKET] REQUEST_CHANGE_QUANTITY');
export const setBasket = createAction<{ readonly merchantId: string; readonly merchantName?: string; readonly dishes?: readonly BasketLine[] }>(
  '[BASKET] SET_BASKET',
);
export const setConfirmedIsAdult = createAction<{ readonly isConfirmed: boolean }>('[BASKET] SET_CONFIRMED_IS_ADULT');

/** `logRequired`: analytics is told what was in the basket. The answer is the id of its merchant. */
export const resetBasket = asyncAction<{ readonly logRequired: boolean } | undefined, string>('[BASKET] RESET_BASKET');

/** A dish whose details are opened, by the merchant that sells it. */
export type DishRequest = {
  readonly merchantId: string;
  readonly dishId: string;
  /** Given when the dish is known already, from a menu or a line of a basket. */
  readonly item?: DishRecord | BasketLine;
  /** The dish is the line `uniqueId` of a basket, and is changed there. */
  readonly isBasket?: boolean;
  readonly uniqueId?: string;
  /** The route or part of a screen that asks. */
  readonly from?: string;
  readonly isGroupOrder?: boolean;
  readonly quickAdd?: boolean;
  readonly isRecommendedDish?: boolean;
  /** Listed by the in-house Korean store, outside a menu. */
  readonly isKessaMarket?: boolean;
};
/** Opens a dish, unless the basket is full. */
export const showDishDetail = createAction<DishRequest>('[BASKET] SHOW_DISH_DETAIL');
