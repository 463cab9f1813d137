import { isPassing } from '@/model/errors';
import { findMember, type GroupCart, GroupCartStatus, UserCartStatus } from '@/model/groupOrder/groupCart';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { DEFAULT_TIME_TO_LEAVE_GO, selectGroupOrderConfigs } from '@/store/app/configs';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { requestsOf } from '@/store/asyncAction';
import { createReducer } from '@/store/createReducer';
import {
  clearGroupOrder,
  createGroupOrder,
  getGroupOrder,
  guestConfirmDishes,
  hostBackToReview,
  hostRemoveGuestOrDish,
  joinGroupOrder,
  removeOrLeaveGroupOrder,
  requestRemoveOrLeave,
  updateGroupOrder,
} from '@/store/groupOrder/actions';

/** The order that friends put together. */
type GroupOrderState = {
  readonly isLoading: boolean;
  /** The customer has pressed something and waits for the result. */
  readonly isAwaited: boolean;
  /** Types of the awaited requests that have no answer yet. Until then a loaded cart doesn't end the waiting. */
  readonly unanswered: readonly string[];
  /** The cart that the customer has joined; there can be only one. */
  readonly cart: GroupCart | null;
  /** The customer has just confirmed, and the loaded cart doesn't show it yet. */
  readonly isConfirmed: boolean;
  /** The basket holds dishes that haven't been sent to the cart. */
  readonly isUnsent: boolean;
};

const initialState: GroupOrderState = { isLoading: false, isAwaited: false, unanswered: [], cart: null, isConfirmed: false, isUnsent: false };

/** After each of these the cart is loaded again, which ends the loading state. */
export const cartChanges = [updateGroupOrder, guestConfirmDishes, hostRemoveGuestOrDish, hostBackToReview] as const;

/** Requests that the customer waits for. */
const awaitedRequests = [...cartChanges, createGroupOrder, joinGroupOrder, removeOrLeaveGroupOrder] as const;

export const groupOrderReducer = createReducer(initialState, (builder) => {
  for (const { type, success, failure } of awaitedRequests) {
    builder.addCases([success, failure], (state) => {
      state.unanswered = state.unanswered.filter((request) => request !== type);
    });
  }
  builder
    .addCase(getGroupOrder.request, (state, { payload }) => {
      state.isLoading = true;
      if (payload && !payload.isQuiet) state.isAwaited = true;
    })
    .addCase(getGroupOrder.success, (state, { payload }) => {
      // Answers can arrive in another order than the requests: only a newer cart is stored.
      if (state.cart?.id !== payload.id || payload.updatedAt >= state.cart.updatedAt) state.cart = payload;
    })
    .addCase(getGroupOrder.failure, (state, { payload }) => (isPassing(payload) ? state : { ...initialState, unanswered: state.unanswered }))
    .addCase(guestConfirmDishes.success, (state) => {
      state.isConfirmed = true;
      // A dish that was chosen during the confirmation is still being sent. The group may refuse it, which the customer has to be told.
      state.isUnsent = state.unanswered.includes(updateGroupOrder.type);
    })
    .addCase(updateGroupOrder.request, (state) => {
      state.isUnsent = true;
    })
    .addCase(updateGroupOrder.success, (state) => {
      state.isUnsent = false;
    })
    .addCases([updateGroupOrder.failure, guestConfirmDishes.failure], (state, { payload }) => {
      if (!isPassing(payload)) state.isUnsent = false;
    })
    /** The request for a new group order may still be under way, so its loading state stays. */
    .addCase(clearGroupOrder, ({ isLoading, isAwaited, unanswered }) => ({ ...initialState, isLoading, isAwaited, unanswered }))
    .addCases(requestsOf(awaitedRequests), (state, { type }) => {
      state.unanswered = [...state.unanswered, type];
      state.isLoading = true;
      state.isAwaited = true;
    })
    .addCases([getGroupOrder.success, getGroupOrder.failure, ...awaitedRequests.map(({ failure }) => failure)], (state) => {
      state.isLoading = state.unanswered.length > 0;
      state.isAwaited = state.isLoading;
    })
    .addCases([createGroupOrder.success, joinGroupOrder.success], (_, { payload }) => ({ ...initialState, cart: payload }))
    .addCases([removeOrLeaveGroupOrder.success, requestRemoveOrLeave.success], () => initialState);
});

export const selectGroupOrderCart = (state: RootState) => state.groupOrder.cart;
export const selectHasUnsentDishes = ({ groupOrder: { cart, isUnsent } }: RootState) => cart !== null && isUnsent;
export const selectIsConfirming = (state: RootState) => state.groupOrder.unanswered.includes(guestConfirmDishes.type);
/** A confirmation that is under way brings the unsent dishes. */
export const selectMustSendDishes = (state: RootState) => selectHasUnsentDishes(state) && !selectIsConfirming(state);
/** One is being created, joined or left. That ends the loading too, and brings the new cart once the basket is ready for it. */
export const selectIsGroupOrderChanging = ({ groupOrder: { unanswered } }: RootState) =>
  [createGroupOrder, joinGroupOrder, removeOrLeaveGroupOrder].some(({ type }) => unanswered.includes(type));
export const selectGroupOrderIsLoading = (state: RootState) => state.groupOrder.isLoading;
export const selectGroupOrderIsAwaited = (state: RootState) => state.groupOrder.isAwaited;
export const selectGroupOrderMerchantId = (state: RootState) => selectGroupOrderCart(state)?.merchantId;
export const selectIsGroupOrderProcessing = (state: RootState) => selectGroupOrderCart(state)?.status === GroupCartStatus.PROCESSING;

/** Whether the customer's basket at this merchant is part of a group order; without a merchant, whether there is any. */
export function selectBasketIsGroupOrder(state: RootState, merchantId = '') {
  const cart = selectGroupOrderCart(state);
  return cart !== null && (merchantId === '' || cart.merchantId === merchantId);
}

export function selectIsHostOfGroupOrder(state: RootState, merchantId: string) {
  const cart = selectGroupOrderCart(state);
  return cart?.merchantId === merchantId && cart.userId === selectUserId(state);
}

/** After that a guest can't change their dishes any more; a host always can. */
export function selectIsGuestAlreadyConfirmed(state: RootState) {
  const { cart, isConfirmed } = state.groupOrder;
  const userId = selectUserId(state);
  if (!cart || cart.userId === userId) return false;
  return isConfirmed || findMember(cart, userId)?.status === UserCartStatus.CONFIRMED;
}

type Merchant = { readonly type: string; readonly deliveryType?: string };

/** Whether a group order can be started at a merchant. For customers on the list it is enabled earlier. */
export function selectIsGroupOrderEnabled(state: RootState, { type, deliveryType = '' }: Merchant) {
  const { enable, userWhitelist = [], merchantType = [], applicableDeliveryType = [] } = selectGroupOrderConfigs(state);
  const isOpen = userWhitelist.includes(selectUserId(state) ?? '') || (enable && selectGroupOrderFirebaseConfigs(state).isEnabled);
  return isOpen && merchantType.includes(type) && applicableDeliveryType.includes(deliveryType);
}

/** Minutes after the last change before a guest may leave a cart that its host is checking out. */
export const selectTimeToLeaveGroup = (state: RootState) => selectGroupOrderConfigs(state).timeToLeaveGroup ?? DEFAULT_TIME_TO_LEAVE_GO;
