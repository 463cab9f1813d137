import { createAction } from '@reduxjs/toolkit';
import type { BasketLine } from '@/model/basket/basket';
import type { CartOfHost, GroupCart } from '@/model/groupOrder/groupCart';
import { asyncAction } from '@/store/asyncAction';

type NewCart = {
  readonly merchantId: string;
  /** First leaves the group order that the customer has joined at another merchant. */
  readonly shouldLeaveOrRemoveOldGroupOrder?: boolean;
};
export const createGroupOrder = asyncAction<NewCart, GroupCart>('[GROUPORDER] CREATE_GROUP_ORDER');

export type AskedCart = CartOfHost & {
  /** The app asks by itself: a failure shows no alert. */
  readonly isQuiet?: boolean;
};
/** Without a cart it loads the one that the customer has joined. */
export const getGroupOrder = asyncAction<AskedCart | null, GroupCart>('[GROUPORDER] GET_GROUP_ORDER');

/** Sends the customer's dishes from the basket to the group cart. */
export const updateGroupOrder = asyncAction<void, GroupCart | null>('[GROUPORDER] UPDATE_GROUP_ORDER');
/** A dish of the group's basket was added, changed or removed. */
export const syncDataGroupOrder = createAction('[GROUPORDER] SYNC_GROUP_ORDER');

type Invitation = { readonly merchantId: string; readonly hostId: string; readonly cartId: string };
/** Opens the merchant, and asks before a basket or another group order is given up. */
export const joinGroupOrder = asyncAction<Invitation, GroupCart>('[GROUPORDER] JOIN_GROUP_ORDER');

export type Leaving = {
  /** Leaves also while the host is checking out. */
  readonly forceLeave?: boolean;
  readonly goBack?: boolean;
  /** Empties the single basket as well. */
  readonly clearCart?: boolean;
};
/** Deletes the host's cart; a guest leaves. */
export const removeOrLeaveGroupOrder = asyncAction<Leaving | null, GroupCart | null>('[GROUPORDER] REMOVE_OR_LEAVE_GROUP_ORDER');
/** The same, asked from the list of baskets. */
export const requestRemoveOrLeave = asyncAction<Leaving | null, GroupCart | null>('[GROUPORDER] REQUEST_REMOVE_OR_LEAVE_GROUP_ORDER');

export type Removal = {
  readonly userId: string;
  /** Removes only this dish; without it, the member and all their dishes. */
  readonly dish?: BasketLine;
};
export const hostRemoveGuestOrDish = asyncAction<Removal, GroupCart>('[GROUPORDER] HOST_REMOVE_GUEST_OR_DISH');
export const guestConfirmDishes = asyncAction<void, GroupCart>('[GROUPORDER] GUEST_CONFIRM_DISHES');
/** The host returns from the checkout, and all members can change their dishes again. */
export const hostBackToReview = asyncAction<void, GroupCart>('[GROUPORDER] HOST_BACK_TO_REVIEW');

/** The group order is over, or the customer is no longer part of it. */
export const clearGroupOrder = createAction('[GROUPORDER] CLEAR_GROUP_ORDER');

export type GroupOrderNews = {
  /** A `GroupOrderEventType`, or one of a later version. */
  readonly eventType: string;
  /** Names of members; the first one is the member that the news is about. */
  readonly users: readonly string[];
  readonly cartId: string;
};
/** A push notification reports a change in a group cart. */
export const handleGroupOrderNotification = createAction<GroupOrderNews>('[GROUPORDER] HANDLE_GROUP_ORDER_NOTIFICATION');
