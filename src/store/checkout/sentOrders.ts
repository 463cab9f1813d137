import { createSelector } from '@reduxjs/toolkit';
import type { SentOrder } from '@/model/checkout/checkoutRequest';
import { sharesLine } from '@/model/order/order';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { forgetSentOrder, order, rememberSentOrder } from '@/store/checkout/actions';
import { createReducer } from '@/store/createReducer';

/** Requests for orders, kept until their result is known, also over a restart: the answer can be lost, or the app can close before the payment. */
type SentOrdersState = { readonly orders: readonly SentOrder[] };

const initialState: SentOrdersState = { orders: [] };

const without = ({ orders }: SentOrdersState, { sentAt }: SentOrder) => orders.filter((one) => one.sentAt !== sentAt);

export const sentOrdersReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(rememberSentOrder, (state, { payload }) => {
      state.orders = [...without(state, payload), payload];
    })
    .addCase(forgetSentOrder, (state, { payload }) => {
      state.orders = without(state, payload);
    })
    .addCase(order.success, (state, { payload }) => {
      state.orders = state.orders.filter(({ request }) => !sharesLine(request.dishes, payload.dishes));
    })
    .addCases(sessionEnds, () => initialState);
});

export const toPersist = (state: SentOrdersState) => state;
export const fromPersist = ({ orders = [] }: Partial<SentOrdersState>): SentOrdersState => ({
  orders: orders.filter((sent: Partial<SentOrder> | null) => sent?.request?.dishes),
});

/** Those of the signed-in customer. */
export const selectSentOrders = createSelector([(state: RootState) => state.sentOrders.orders, selectUserId], (orders, id) =>
  orders.filter(({ userId }) => userId === id),
);
