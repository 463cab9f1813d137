import { createSelector } from '@reduxjs/toolkit';
import { type CheckoutRequest, getSentBasket, type SentOrder } from '@/model/checkout/checkoutRequest';
import { sharesLine } from '@/model/order/order';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { forgetSentOrder, order, rememberSentOrder } from '@/store/checkout/actions';
import { createReducer } from '@/store/createReducer';

/** Also kept over a restart: the answer can be lost, or the app can close before the payment. */
type SentOrdersState = { readonly orders: readonly SentOrder[] };

const initialState: SentOrdersState = { orders: [] };

const without = ({ orders }: SentOrdersState, { key }: SentOrder) => orders.filter((one) => one.key !== key);

export const sentOrdersReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(rememberSentOrder, (state, { payload }) => {
      state.orders = [payload, ...without(state, payload)];
    })
    .addCase(forgetSentOrder, (state, { payload }) => {
      state.orders = without(state, payload);
    })
    .addCase(order.success, (state, { payload }) => {
      state.orders = state.orders.filter((sent) => !sharesLine(getSentBasket(sent).dishes, payload.dishes));
    })
    .addCases(sessionEnds, () => initialState);
});

export const toPersist = (state: SentOrdersState) => state;
export const fromPersist = ({ orders = [] }: Partial<SentOrdersState>): SentOrdersState => ({
  orders: orders.filter((sent: Partial<SentOrder> | null) => sent?.key && sent.requests?.length),
});

/** Those of the signed-in customer. */
export const selectSentOrders = createSelector([(state: RootState) => state.sentOrders.orders, selectUserId], (orders, id) =>
  orders.filter(({ userId }) => userId === id),
);
/** The latest press that may have ordered the same basket. */
export const selectSentOrder = (state: RootState, { dishes }: CheckoutRequest) =>
  selectSentOrders(state).find((sent) => sharesLine(getSentBasket(sent).dishes, dishes));
