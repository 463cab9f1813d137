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
  /** A new group order is being created. The old one may be read meanwhile, which doesn't end this. */
  readonly isCreating: boolean;
  /** The cart that the customer has joined; there can be only one. */
  readonly cart: GroupCart | null;
  /** The customer has just confirmed, and the loaded cart doesn't show it yet. */
  readonly isConfirmed: boolean;
  /** The basket holds dishes that haven't been sent to the cart. */
  readonly isUnsent: boolean;
};

const initialState: GroupOrderState = { isLoading: false, isAwaited: false, isCreating: false, cart: null, isConfirmed: false, isUnsent: false };

/** After each of these the cart is loaded again, which ends the loading state. */
export const cartChanges = [updateGroupOrder, guestConfirmDishes, hostRemoveGuestOrDish, hostBackToReview] as const;

/** Requests that the customer waits for. */
const awaitedRequests = [...cartChanges, createGroupOrder, joinGroupOrder, removeOrLeaveGroupOrder] as const;

export const groupOrderReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getGroupOrder.request, (state, { payload }) => {
      state.isLoading = true;
      if (payload && !payload.isQuiet) state.isAwaited = true;
    })
    .addCase(getGroupOrder.success, (state, { payload }) => {
      // Answers can arrive in another order than the requests: only a newer cart is stored.
      if (state.cart?.id !== payload.id || payload.updatedAt >= state.cart.updatedAt) state.cart = payload;
    })
    .addCase(getGroupOrder.failure, (state, { payload }) => (isPassing(payload) ? state : { ...initialState, isCreating: state.isCreating }))
    .addCase(createGroupOrder.request, (state) => {
      state.isCreating = true;
    })
    .addCase(createGroupOrder.failure, (state) => {
      state.isCreating = false;
    })
    .addCase(guestConfirmDishes.success, (state) => {
      state.isConfirmed = true;
      state.isUnsent = false;
    })
    .addCase(updateGroupOrder.request, (state) => {
      state.isUnsent = true;
    })
    .addCase(updateGroupOrder.success, (state) => {
      state.isUnsent = false;
    })
    .addCase(updateGroupOrder.failure, (state, { payload }) => {
      state.isUnsent = isPassing(payload);
    })
    /** The request for a new group order may still be under way, so its loading state stays. */
    .addCase(clearGroupOrder, ({ isLoading, isAwaited, isCreating }) => ({ ...initialState, isLoading, isAwaited, isCreating }))
    .addCases(requestsOf(awaitedRequests), (state) => void Object.assign(state, { isLoading: true, isAwaited: true }))
    .addCases(
      [getGroupOrder.success, getGroupOrder.failure, ...awaitedRequests.map(({ failure }) => failure)],
      (state) => void Object.assign(state, { isLoading: false, isAwaited: false }),
    )
    .addCases([createGroupOrder.success, joinGroupOrder.success], (_, { payload }) => ({ ...initialState, cart: payload }))
    .addCases([removeOrLeaveGroupOrder.success, requestRemoveOrLeave.success], () => initialState);
});

export const selectGroupOrderCart = (state: RootState) => state.groupOrder.cart;
export const selectHasUnsentDishes = ({ groupOrder: { cart, isUnsent } }: RootState) => cart !== null && isUnsent;
export const selectGroupOrderIsLoading = (state: RootState) => state.groupOrder.isLoading;
export const selectGroupOrderIsAwaited = ({ groupOrder: { isAwaited, isCreating } }: RootState) => isAwaited || isCreating;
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
