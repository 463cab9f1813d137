import { createAction } from '@reduxjs/toolkit';
import { asyncAction } from '@/store/asyncAction';

/** A group cart at a merchant, and the customer who has opened it. */
type CartOfHost = { readonly merchantId: string; readonly cartId: string; readonly userId: string; readonly fromNotification?: boolean };

/** Without a cart it asks for the one that the customer takes part in. */
export const getGroupOrder = asyncAction<CartOfHost | null, unknown>('[GROUPORDER] GET_GROUP_ORDER');
export const joinGroupOrder = asyncAction<{ readonly merchantId: string; readonly cartId: string; readonly hostId: string }, unknown>(
  '[GROUPORDER] JOIN_GROUP_ORDER',
);
/** Somebody has joined, changed or left the cart. */
export const handleGroupOrderNotification = createAction<{ readonly eventType: string; readonly users: readonly unknown[] }>(
  '[GROUPORDER] HANDLE_GROUP_ORDER_NOTIFICATION',
);
