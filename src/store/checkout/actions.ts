import { createAction } from '@reduxjs/toolkit';
import type { SentOrder } from '@/model/checkout/checkoutRequest';
import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import type { Failure } from '@/model/errors';
import type { DishRecord } from '@/model/merchant/dish';
import type { Order } from '@/model/order/order';
import type { GatewayResult } from '@/model/payment/cardResult';
import { asyncAction } from '@/store/asyncAction';

/** An answer says for what it holds: see `getPriceKey`. */
const answerOf =
  <Payload>() =>
  (payload: Payload, checkedFor?: string) => ({ payload, meta: { checkedFor } });

/**
 * Has the basket checked and priced anew. While the checkout is open that happens by itself whenever something changes that counts.
 * The checkout puts a failure without an error when it closes.
 */
export const validateOrder = {
  request: createAction('[PRE_ORDER] VALIDATE_ORDER'),
  success: createAction('[PRE_ORDER] PRE_ORDER_SUCCESS', answerOf<ValidatedOrder>()),
  failure: createAction('[PRE_ORDER] VALIDATE_ORDER_FAILURE', answerOf<Failure | null>()),
};
/** The same where the customer keeps several baskets: for that of one merchant, or of the last one asked about. */
export const validateOrderTemp = {
  request: createAction<string | null | undefined>('[PRE_ORDER] VALIDATE_ORDER_TEMP'),
  success: createAction('[PRE_ORDER] PRE_ORDER_SUCCESS_TEMP', answerOf<ValidatedOrder>()),
  failure: createAction('[PRE_ORDER] VALIDATE_ORDER_FAILURE_TEMP', answerOf<Failure | null>()),
};

/** Makes an order of the basket that was checked last. It succeeds when the order stands and needs no further payment step. */
export const order = asyncAction<void, Order>('[PRE_ORDER] ORDER');
/** What the service is asked for stays known until it is clear what came of it. */
export const rememberSentOrder = createAction<SentOrder>('[PRE_ORDER] REMEMBER_SENT_ORDER');
export const forgetSentOrder = createAction<SentOrder>('[PRE_ORDER] FORGET_SENT_ORDER');
/** The payment succeeded, or the order needs none now. */
export const continueAfterPayment = createAction<{ readonly order: Order }>('[PRE_ORDER] CONTINUE_AFTER_PAYMENT');
/** How a card gateway's page ended: with the gateway's result, or with none when the customer closed it. */
export const payPgSuccess = createAction('[PRE_ORDER] PAY_PG_SUCCESS');
export const payPgFail = createAction<{ readonly result: GatewayResult | null }>('[PRE_ORDER] PAY_PG_FAILURE');

export const updateOrderMemo = createAction<{ readonly orderMemo: string }>('[PRE_ORDER] UPDATE_ORDER_MEMO');
export const setDoorToDoorOption = createAction<{ readonly value: boolean }>('[PRE_ORDER] SET_DOOR_TO_DOOR_OPTION');
export const resetDoorToDoorOption = createAction('[PRE_ORDER] RESET_DOOR_TO_DOOR_OPTION');
export const setValidatedOrder = createAction<ValidatedOrder>('[PRE_ORDER] SET_PREORDER_DATA');
/** The checkout begins anew: without note, tip and prices. */
export const clearData = createAction('[PRE_ORDER] CLEAR_DATA');

/** Soon after an order the button for the next one waits a little. */
export const checkTooFastReorder = createAction('[PRE_ORDER] CHECK_TOO_FAST_REORDER');
export const tryToReorderFailure = createAction<string>('[PRE_ORDER] TRY_TO_REORDER_FAILURE');
export const resetTryToReorderError = createAction('[PRE_ORDER] RESET_TRY_TO_REORDER_ERROR');
export const setLastOrderedAt = createAction('[PRE_ORDER] SET_LAST_ORDERED_AT');

export type RecommendedDishes = { readonly selectedDishIds: readonly string[]; readonly recommendedDishes: readonly DishRecord[] };
/** Null when those known are still good. */
export const getRecommendedDishes = asyncAction<string | undefined, RecommendedDishes | null>('[PRE_ORDER] GET_RECOMMENDED_DISHES');
export const clearRecommendedDishesHistory = createAction('[PRE_ORDER] CLEAR_RECOMMENDED_DISHES_HISTORY');

export const setRiderTip = createAction<number | null>('[PRE_ORDER] SET_RIDER_TIP');
export const clearRiderTip = createAction('[PRE_ORDER] CLEAR_RIDER_TIP');
export const setRiderTipError = createAction<Failure>('[PRE_ORDER] SET_RIDER_TIP_ERROR');
