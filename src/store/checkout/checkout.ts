import { createSelector } from '@reduxjs/toolkit';
import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import { type Failure, isUnanswered } from '@/model/errors';
import type { DishLine, DishRecord } from '@/model/merchant/dish';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { resetBasket, updateToBasket } from '@/store/basket/actions';
import {
  clearData,
  clearRecommendedDishesHistory,
  clearRiderTip,
  getRecommendedDishes,
  order,
  resetDoorToDoorOption,
  resetTryToReorderError,
  setDoorToDoorOption,
  setPreOrderData,
  setRiderTip,
  setRiderTipError,
  tryToReorderFailure,
  updateOrderMemo,
  validateOrder,
  validateOrderTemp,
} from '@/store/checkout/actions';
import { checkCoupon, resetCoupon } from '@/store/coupon/actions';
import { createReducer, set, type Writable } from '@/store/createReducer';
import { getSavedPayments } from '@/store/payment/actions';

/** The checkout. */
type CheckoutState = {
  /** The basket or a coupon is being checked. */
  readonly isLoading: boolean;
  /** An order is being placed or paid. No check of the basket ends that. */
  readonly isOrdering: boolean;
  /** How an earlier press ended whose answer was lost: an order may have come of it since. */
  readonly lostAnswer: Failure | null;
  readonly isUserCardsLoading: boolean;
  readonly tryToReorderError: string | null;
  readonly error: Failure | null;
  /** The basket as the service last priced it; it stays while a newer price is asked for or can't be had. */
  readonly validatedOrder: ValidatedOrder | null;
  /** What the last check was about, see `getPriceKey`; null while the checkout is closed. */
  readonly checkedFor: string | null;
  /** When the service last said what the basket costs, in milliseconds since 1970. */
  readonly pricedAt: number;
  readonly memo: string | null;
  readonly doorToDoorService: boolean;
  readonly isRecommendedDishesLoading: boolean;
  /** The dishes in the basket for which others were recommended. */
  readonly selectedDishIds: readonly string[];
  readonly recommendedDishes: readonly DishRecord[];
  /** In milliseconds since 1970. */
  readonly recommendedDishesFetchTime: number | null;
  readonly recommendedDishesIdsHistory: readonly string[];
  readonly riderTip: number | null;
  /** The service takes no tips: until the checkout is opened again none is offered. */
  readonly riderTipError: Failure | null;
  /** Whose basket is checked out, where the customer keeps several. */
  readonly selectedMerchantId: string | null;
};

const initialState: CheckoutState = {
  isLoading: false,
  isOrdering: false,
  lostAnswer: null,
  isUserCardsLoading: false,
  tryToReorderError: null,
  error: null,
  validatedOrder: null,
  checkedFor: null,
  pricedAt: 0,
  memo: '',
  doorToDoorService: false,
  isRecommendedDishesLoading: false,
  selectedDishIds: [],
  recommendedDishes: [],
  recommendedDishesFetchTime: null,
  recommendedDishesIdsHistory: [],
  riderTip: null,
  riderTipError: null,
  selectedMerchantId: null,
};

const validating = { error: null, isLoading: true };

const newVisit = { memo: null, validatedOrder: null, error: null, checkedFor: null, riderTip: null, riderTipError: null, selectedMerchantId: null };

export const checkoutReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(validateOrder.request, (state) => void Object.assign(state, validating))
    .addCase(validateOrderTemp.request, (state, { payload }) => {
      Object.assign(state, validating, { selectedMerchantId: payload || state.selectedMerchantId });
    })
    .addCase(validateOrder.success, takePrices)
    .addCase(validateOrderTemp.success, takePrices)
    .addCase(validateOrder.failure, takeError)
    .addCase(validateOrderTemp.failure, takeError)
    .addCase(setPreOrderData, (state, { payload: { preOrder } }) => {
      const refused = new Set(preOrder.dishes.flatMap(({ id, errorReason }) => (errorReason ? [id] : [])));
      state.validatedOrder = preOrder;
      if (refused.size > 0) state.recommendedDishes = state.recommendedDishes.filter(({ id }) => !refused.has(id));
    })
    .addCase(order.request, (state) => {
      state.isOrdering = true;
    })
    .addCase(order.success, (state) => void Object.assign(state, { isOrdering: false, lostAnswer: null }))
    .addCase(order.failure, (state, { payload }) => {
      state.isOrdering = false;
      if (isUnanswered(payload)) state.lostAnswer = payload;
    })
    .addCase(updateToBasket.request, startLoading)
    .addCase(updateToBasket.success, endLoading)
    .addCase(updateToBasket.failure, endLoading)
    .addCase(checkCoupon.request, startLoading)
    .addCase(checkCoupon.success, endLoading)
    .addCase(checkCoupon.failure, endLoading)
    .addCase(resetCoupon, endLoading)
    .addCase(getSavedPayments.request, (state) => {
      state.isUserCardsLoading = true;
    })
    .addCase(getSavedPayments.success, endCardsLoading)
    .addCase(getSavedPayments.failure, endCardsLoading)
    // An order that is on its way stays on its way.
    .addCase(resetBasket.success, ({ isOrdering }) => ({ ...initialState, isOrdering }))
    .addCase(tryToReorderFailure, (state, { payload }) => void Object.assign(state, { tryToReorderError: payload, isLoading: false }))
    .addCase(resetTryToReorderError, (state) => {
      state.tryToReorderError = null;
    })
    .addCase(updateOrderMemo, (state, { payload }) => {
      state.memo = payload.orderMemo;
    })
    .addCase(setDoorToDoorOption, (state, { payload }) => {
      state.doorToDoorService = payload.value;
    })
    .addCase(resetDoorToDoorOption, (state) => {
      state.doorToDoorService = false;
    })
    .addCase(getRecommendedDishes.request, (state) => {
      state.isRecommendedDishesLoading = true;
    })
    .addCase(getRecommendedDishes.success, (state, { payload }) => {
      state.isRecommendedDishesLoading = false;
      if (!payload) return;
      const ids = payload.recommendedDishes.map(({ id }) => id);
      Object.assign(state, payload, {
        recommendedDishesFetchTime: Date.now(),
        recommendedDishesIdsHistory: [...new Set([...state.recommendedDishesIdsHistory, ...ids])],
      });
    })
    .addCase(getRecommendedDishes.failure, (state) => void Object.assign(state, { recommendedDishes: [], isRecommendedDishesLoading: false }))
    .addCase(clearRecommendedDishesHistory, (state) => {
      state.recommendedDishesIdsHistory = [];
    })
    .addCase(setRiderTip, set('riderTip'))
    .addCase(clearRiderTip, (state) => {
      state.riderTip = null;
    })
    .addCase(setRiderTipError, set('riderTipError'))
    .addCase(clearData, (state) => void Object.assign(state, newVisit))
    .addCases(sessionEnds, () => initialState);
});

type Answer<Payload> = { readonly payload: Payload; readonly meta: { readonly checkedFor?: string } };

function takePrices(state: Writable<CheckoutState>, { payload, meta }: Answer<ValidatedOrder>) {
  Object.assign(state, {
    validatedOrder: payload,
    error: null,
    isLoading: false,
    checkedFor: meta.checkedFor ?? null,
    pricedAt: Date.now(),
    selectedMerchantId: payload.merchantId,
  });
}

function takeError(state: Writable<CheckoutState>, { payload, meta }: Answer<Failure | null>) {
  Object.assign(state, { error: payload, isLoading: false, checkedFor: meta.checkedFor ?? null });
}

function startLoading(state: Writable<CheckoutState>) {
  state.isLoading = true;
}

function endLoading(state: Writable<CheckoutState>) {
  state.isLoading = false;
}

function endCardsLoading(state: Writable<CheckoutState>) {
  state.isUserCardsLoading = false;
}

const noDishes: readonly DishLine[] = [];
const select = (state: RootState) => state.checkout;

export const selectValidatedOrder = (state: RootState) => select(state).validatedOrder;
export const selectCheckoutDishes = (state: RootState) => selectValidatedOrder(state)?.dishes ?? noDishes;
export const selectIsOnD2DOption = (state: RootState) => select(state).doorToDoorService;
export const selectCheckedFor = (state: RootState) => select(state).checkedFor;
export const selectPricedAt = (state: RootState) => select(state).pricedAt;
export const selectIsOrdering = (state: RootState) => select(state).isOrdering;
export const selectLostAnswer = (state: RootState) => select(state).lostAnswer;
export const selectMemo = (state: RootState) => select(state).memo;
/** Nothing can be touched at checkout: a price is on its way, or an order. */
export const selectIsCheckoutLoading = (state: RootState) => select(state).isLoading || select(state).isOrdering;
export const selectIsLoadingRecommendedDishes = (state: RootState) => select(state).isRecommendedDishesLoading;
export const selectIsUserCardsLoading = (state: RootState) => select(state).isUserCardsLoading;
export const selectTryToReorderError = (state: RootState) => select(state).tryToReorderError;
export const selectCheckoutError = (state: RootState) => select(state).error;
export const selectIsShowSurchargeIcon = (state: RootState) => selectValidatedOrder(state)?.showSurchargeIcon === true;
export const selectRecommendedDishes = createSelector(
  [select],
  ({ recommendedDishes, selectedDishIds, recommendedDishesFetchTime, recommendedDishesIdsHistory }) => ({
    recommendedDishes,
    selectedDishIds,
    recommendedDishesFetchTime,
    recommendedDishesIdsHistory,
  }),
);
export const selectRiderTip = (state: RootState) => select(state).riderTip ?? 0;
export const selectRiderTipError = (state: RootState) => select(state).riderTipError;
export const selectSelectedMerchantId = (state: RootState) => select(state).selectedMerchantId;
export const selectCartRulesDiscount = (state: RootState) => selectValidatedOrder(state)?.cartRulesDiscount;

/** The price holds a fee for a merchant that is no partner. */
export function selectIsIncludedNonPartnerFee(state: RootState) {
  const validated = selectValidatedOrder(state);
  const fee = validated?.surcharges.find(({ type }) => type === 'NON_PARTNER_SERVICE_FEE');
  return fee !== undefined && fee.amount > 0 && validated?.isPartner !== true;
}

/** The tips that can be chosen with one press. */
export const riderTips = [
  { amount: 5000, icon: 'icon_tip_tea' },
  { amount: 10_000, icon: 'icon_tip_coffee' },
  { amount: 15_000, icon: 'icon_tip_bread' },
  { amount: 20_000, icon: 'icon_tip_sandwich' },
] as const;
