import { createAction } from '@reduxjs/toolkit';
import type { BasketLine } from '@/model/basket/basket';
import type { CartOfHost, GroupCart } from '@/model/groupOrder/groupCart';
import { asyncAction } from '@/store/asyncAction';

type NewCart = {
  readonly merchantId: string;
  /** The group order that the customer is in at another merchant ends first. */
  readonly shouldLeaveOrRemoveOldGroupOrder?: boolean;
};
export const createGroupOrder = asyncAction<NewCart, GroupCart>('[GROUPORDER] CREATE_GROUP_ORDER');

export type AskedCart = CartOfHost & {
  /** Nobody has asked: a failure is nothing to tell. */
  readonly isQuiet?: boolean;
};
/** Without a cart it asks for the one that the customer takes part in. */
export const getGroupOrder = asyncAction<AskedCart | null, GroupCart>('[GROUPORDER] GET_GROUP_ORDER');

/** Sends the customer's own dishes, as they stand in the basket, to the group cart. */
export const updateGroupOrder = asyncAction<void, GroupCart | null>('[GROUPORDER] UPDATE_GROUP_ORDER');
/** A dish of the group's basket was added, changed or removed. */
export const syncDataGroupOrder = createAction('[GROUPORDER] SYNC_GROUP_ORDER');

type Invitation = { readonly merchantId: string; readonly hostId: string; readonly cartId: string };
/** Opens the merchant, and asks before a basket or another group order is given up. */
export const joinGroupOrder = asyncAction<Invitation, GroupCart>('[GROUPORDER] JOIN_GROUP_ORDER');

export type Leaving = {
  /** Also out of a cart that the host is checking out. */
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
  /** This one alone; without it the member goes with all dishes. */
  readonly dish?: BasketLine;
};
export const hostRemoveGuestOrDish = asyncAction<Removal, GroupCart>('[GROUPORDER] HOST_REMOVE_GUEST_OR_DISH');
export const guestConfirmDishes = asyncAction<void, GroupCart>('[GROUPORDER] GUEST_CONFIRM_DISHES');
/** The host comes back from the checkout: everybody may choose again. */
export const hostBackToReview = asyncAction<void, GroupCart>('[GROUPORDER] HOST_BACK_TO_REVIEW');

/** The group order is over, or the customer is no longer part of it. */
export const clearGroupOrder = createAction('[GROUPORDER] CLEAR_GROUP_ORDER');

export type GroupOrderNews = {
  /** A `GroupOrderEventType`, or one of a later version. */
  readonly eventType: string;
  /** Names; the first is whom it is about. */
  readonly users: readonly string[];
  readonly cartId: string;
};
/** A push tells what has happened in a group cart. */
export const handleGroupOrderNotification = createAction<GroupOrderNews>('[GROUPORDER] HANDLE_GROUP_ORDER_NOTIFICATION');
