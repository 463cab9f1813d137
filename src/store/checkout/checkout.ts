import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import type { Failure } from '@/model/errors';
import type { DishLine } from '@/model/merchant/dish';
import type { RootState } from '@/store';
import { expireRefreshTokenSuccess, sessionEnds, setCredentials } from '@/store/account/actions';
import { removeSelectedCarts, resetBasket, updateToBasket } from '@/store/basket/actions';
import {
  type CheckoutChoices,
  clearData,
  endBaskets,
  order,
  resetDoorToDoorOption,
  resetTryToReorderError,
  resumeChoices,
  setDoorToDoorOption,
  setValidatedOrder,
  setWaitingChoices,
  tryToReorderFailure,
  updateOrderMemo,
  validateOrder,
  validateOrderTemp,
} from '@/store/checkout/actions';
import { checkCoupon, resetCoupon } from '@/store/coupon/actions';
import { createReducer, set, type Writable } from '@/store/createReducer';
import { dropLoaded, withoutIds } from '@/store/dropLoaded';
import { getSavedPayments } from '@/store/payment/actions';

type Notes = Readonly<Record<string, string | undefined>>;

type CheckoutState = {
  /** The basket is being priced. */
  readonly isLoading: boolean;
  /** A coupon is being checked. A price that comes meanwhile is still without it. */
  readonly isCheckingCoupon: boolean;
  /** An order is being placed or paid. Pricing the basket doesn't end that. */
  readonly isOrdering: boolean;
  readonly isUserCardsLoading: boolean;
  readonly tryToReorderError: string | null;
  readonly error: Failure | null;
  /** The basket as last priced; it stays while a newer price is loading or can't be loaded. */
  readonly validatedOrder: ValidatedOrder | null;
  /** The key of the last priced basket, see `getPriceKey`; null while the checkout is closed. */
  readonly checkedFor: string | null;
  /** When the basket was last priced, in milliseconds since 1970. */
  readonly pricedAt: number;
  /** The notes to the stores, by basket. Each stays until its basket is ordered or cleared. */
  readonly notes: Notes;
  /** The signed-in customer, or the last one. After a session that ran out, their notes wait here, as their baskets do. */
  readonly customer: { readonly id: string; readonly notes: Notes };
  /** What was chosen at a checkout that has closed without the customer leaving it. It waits for the next one, as long as its basket stands. */
  readonly waiting: CheckoutChoices | null;
  readonly doorToDoorService: boolean;
  /** The merchant of the basket at the checkout, for customers with several. */
  readonly selectedMerchantId: string | null;
};

const initialState: CheckoutState = {
  isLoading: false,
  isCheckingCoupon: false,
  isOrdering: false,
  isUserCardsLoading: false,
  tryToReorderError: null,
  error: null,
  validatedOrder: null,
  checkedFor: null,
  pricedAt: 0,
  notes: {},
  customer: { id: '', notes: {} },
  waiting: null,
  doorToDoorService: false,
  selectedMerchantId: null,
};

const validating = { error: null, isLoading: true };

const newVisit = { validatedOrder: null, error: null, checkedFor: null, selectedMerchantId: null };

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
    .addCase(setValidatedOrder, set('validatedOrder'))
    .addCase(order.request, (state) => {
      state.isOrdering = true;
    })
    .addCase(order.success, (state, { payload: { groupCartId, merchantId } }) => {
      endOrdering(state);
      forget(state, [groupCartId ?? merchantId]);
    })
    .addCase(order.failure, endOrdering)
    .addCase(updateToBasket.request, startLoading)
    .addCase(updateToBasket.success, endLoading)
    .addCase(updateToBasket.failure, endLoading)
    .addCase(checkCoupon.request, (state) => {
      state.isCheckingCoupon = true;
    })
    .addCases([checkCoupon.success, checkCoupon.failure, resetCoupon], (state) => {
      state.isCheckingCoupon = false;
    })
    .addCase(getSavedPayments.request, (state) => {
      state.isUserCardsLoading = true;
    })
    .addCase(getSavedPayments.success, endCardsLoading)
    .addCase(getSavedPayments.failure, endCardsLoading)
    // An order that is being placed goes on.
    .addCase(resetBasket.success, (state, { payload }) => {
      forget(state, [payload]);
      const { isOrdering, notes, customer, waiting } = state;
      return { ...initialState, isOrdering, notes, customer, waiting };
    })
    .addCase(removeSelectedCarts.request, (state, { payload }) => forget(state, payload.merchantIds))
    .addCase(endBaskets, (state, { payload }) => forget(state, payload))
    .addCase(tryToReorderFailure, (state, { payload }) => void Object.assign(state, { tryToReorderError: payload, isLoading: false }))
    .addCase(resetTryToReorderError, (state) => {
      state.tryToReorderError = null;
    })
    .addCase(updateOrderMemo, (state, { payload: { orderMemo, basketId } }) => {
      state.notes = { ...state.notes, [basketId]: orderMemo };
    })
    .addCase(setDoorToDoorOption, (state, { payload }) => {
      state.doorToDoorService = payload.value;
    })
    .addCase(resetDoorToDoorOption, (state) => {
      state.doorToDoorService = false;
    })
    .addCase(dropLoaded, (state) => void Object.assign(state, { validatedOrder: null, error: null, checkedFor: null }))
    .addCase(clearData, (state) => void Object.assign(state, newVisit))
    .addCase(setWaitingChoices, set('waiting'))
    .addCase(resumeChoices, set('selectedMerchantId'))
    .addCase(setCredentials, (state, { payload: { user } }) => {
      if (state.customer.id === user.id) state.notes = { ...state.customer.notes, ...state.notes };
      state.customer = { id: user.id, notes: {} };
    })
    .addCases(sessionEnds, ({ customer: { id }, notes }, { type }) =>
      type === expireRefreshTokenSuccess.type ? { ...initialState, customer: { id, notes } } : initialState,
    );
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

function forget(state: Writable<CheckoutState>, ids: readonly string[]) {
  state.notes = withoutIds(state.notes, ids);
  state.customer = { ...state.customer, notes: withoutIds(state.customer.notes, ids) };
  if (state.waiting && ids.includes(state.waiting.basketId)) state.waiting = null;
  if (state.selectedMerchantId && ids.includes(state.selectedMerchantId)) state.doorToDoorService = false;
}

function endOrdering(state: Writable<CheckoutState>) {
  state.isOrdering = false;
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
export const selectNotes = (state: RootState) => select(state).notes;
export const selectWaitingChoices = (state: RootState) => select(state).waiting;
/** The checkout is locked while it waits for a price, a coupon or an order. */
export const selectIsCheckoutLoading = (state: RootState) => select(state).isLoading || select(state).isCheckingCoupon || select(state).isOrdering;
export const selectIsUserCardsLoading = (state: RootState) => select(state).isUserCardsLoading;
export const selectTryToReorderError = (state: RootState) => select(state).tryToReorderError;
export const selectCheckoutError = (state: RootState) => select(state).error;
export const selectIsShowSurchargeIcon = (state: RootState) => selectValidatedOrder(state)?.showSurchargeIcon === true;
export const selectSelectedMerchantId = (state: RootState) => select(state).selectedMerchantId;
export const selectCartRulesDiscount = (state: RootState) => selectValidatedOrder(state)?.cartRulesDiscount;

/** The price includes a fee because the merchant is no partner. */
export function selectIsIncludedNonPartnerFee(state: RootState) {
  const validated = selectValidatedOrder(state);
  const fee = validated?.surcharges.find(({ type }) => type === 'NON_PARTNER_SERVICE_FEE');
  return fee !== undefined && fee.amount > 0 && validated?.isPartner !== true;
}
