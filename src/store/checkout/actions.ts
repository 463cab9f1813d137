import { createAction } from '@reduxjs/toolkit';
import type { SentOrder } from '@/model/checkout/checkoutRequest';
import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import type { Failure } from '@/model/errors';
import type { LoyaltyConversionOption } from '@/model/loyalty/loyalty';
import type { DishRecord } from '@/model/merchant/dish';
import type { Order } from '@/model/order/order';
import { asyncAction } from '@/store/asyncAction';

/** An answer carries the key of the basket that it is for: see `getPriceKey`. */
const answerOf =
  <Payload>() =>
  (payload: Payload, checkedFor?: string) => ({ payload, meta: { checkedFor } });

/**
 * Checks and prices the basket. While the checkout is open this is sent after every change that affects the price.
 * When the checkout closes, it dispatches the failure with null.
 */
export const validateOrder = {
  request: createAction('[PRE_ORDER] VALIDATE_ORDER'),
  success: createAction('[PRE_ORDER] PRE_ORDER_SUCCESS', answerOf<ValidatedOrder>()),
  failure: createAction('[PRE_ORDER] VALIDATE_ORDER_FAILURE', answerOf<Failure | null>()),
};
/** The same for customers with several baskets: for that of one merchant, or the one that was priced last. */
export const validateOrderTemp = {
  request: createAction<string | null | undefined>('[PRE_ORDER] VALIDATE_ORDER_TEMP'),
  success: createAction('[PRE_ORDER] PRE_ORDER_SUCCESS_TEMP', answerOf<ValidatedOrder>()),
  failure: createAction('[PRE_ORDER] VALIDATE_ORDER_FAILURE_TEMP', answerOf<Failure | null>()),
};

/** Orders the basket that was priced last. Succeeds when the order is placed and needs no further step to be paid. */
export const order = asyncAction<void, Order>('[PRE_ORDER] ORDER');
/** Keeps the request for an order until its result is known. */
export const rememberSentOrder = createAction<SentOrder>('[PRE_ORDER] REMEMBER_SENT_ORDER');
export const forgetSentOrder = createAction<SentOrder>('[PRE_ORDER] FORGET_SENT_ORDER');
/** Finishes orders whose answer was lost, or during which the app was closed. Answers whether there was one. */
export const finishSentOrders = asyncAction<void, boolean>('[PRE_ORDER] FINISH_SENT_ORDERS');
/** The payment succeeded, or the order needs none now. */
export const continueAfterPayment = createAction<{ readonly order: Order }>('[PRE_ORDER] CONTINUE_AFTER_PAYMENT');

/** The note to the store, for one basket: see `selectNotedBasketId`. */
export const updateOrderMemo = createAction<{ readonly orderMemo: string; readonly basketId: string }>('[PRE_ORDER] UPDATE_ORDER_MEMO');
export const setDoorToDoorOption = createAction<{ readonly value: boolean }>('[PRE_ORDER] SET_DOOR_TO_DOOR_OPTION');
export const resetDoorToDoorOption = createAction('[PRE_ORDER] RESET_DOOR_TO_DOOR_OPTION');
export const setValidatedOrder = createAction<ValidatedOrder>('[PRE_ORDER] SET_PREORDER_DATA');
/** Opens the checkout without a coupon, a tip and prices. */
export const clearData = createAction('[PRE_ORDER] CLEAR_DATA');
/** What was chosen at a checkout, besides the note. */
export type CheckoutChoices = {
  readonly merchantId: string;
  /** See `selectNotedBasketId`. */
  readonly basketId: string;
  readonly isPickup: boolean;
  readonly isDoorToDoor: boolean;
  readonly coupon: string;
  readonly coins: LoyaltyConversionOption | null;
  readonly riderTip: number;
};
/** A reload or a sign-up closes the checkout: what was chosen there waits until it opens again. */
export const setWaitingChoices = createAction<CheckoutChoices | null>('[PRE_ORDER] SET_WAITING_CHOICES');
/** The checkout has opened, and takes up what waits for it. With the merchant's id. */
export const resumeChoices = createAction<string>('[PRE_ORDER] RESUME_CHOICES');
/** Other dishes take the place of these baskets: what was written and chosen for them is forgotten. */
export const replaceBaskets = createAction<readonly string[]>('[PRE_ORDER] REPLACE_BASKETS');

/** Soon after an order, the button for the next one is held back for a moment. */
export const checkTooFastReorder = createAction('[PRE_ORDER] CHECK_TOO_FAST_REORDER');
export const tryToReorderFailure = createAction<string>('[PRE_ORDER] TRY_TO_REORDER_FAILURE');
export const resetTryToReorderError = createAction('[PRE_ORDER] RESET_TRY_TO_REORDER_ERROR');
export const setLastOrderedAt = createAction('[PRE_ORDER] SET_LAST_ORDERED_AT');

type RecommendedDishes = { readonly selectedDishIds: readonly string[]; readonly recommendedDishes: readonly DishRecord[] };
/** Null when the known ones can still be used. */
export const getRecommendedDishes = asyncAction<string | undefined, RecommendedDishes | null>('[PRE_ORDER] GET_RECOMMENDED_DISHES');
export const clearRecommendedDishesHistory = createAction('[PRE_ORDER] CLEAR_RECOMMENDED_DISHES_HISTORY');

export const setRiderTip = createAction<number | null>('[PRE_ORDER] SET_RIDER_TIP');
export const clearRiderTip = createAction('[PRE_ORDER] CLEAR_RIDER_TIP');
export const setRiderTipError = createAction<Failure>('[PRE_ORDER] SET_RIDER_TIP_ERROR');
