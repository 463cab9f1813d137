import { createSelector } from '@reduxjs/toolkit';
import type { Order } from '@/model/order/order';
import { isOrderCompleted } from '@/model/order/status';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { cancelOrder, cancelOrderCancelled, getMoreOrderHistory, getOrderHistory } from '@/store/order/actions';
import { selectOrders } from '@/store/order/orders';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';

type OrderHistoryScreenState = PagedList<Order> & { readonly isCanceling: boolean };

const initialState: OrderHistoryScreenState = { ...emptyList, isCanceling: false };

export const orderHistoryScreenReducer = createReducer(initialState, (builder) => {
  addPages(builder, getOrderHistory, getMoreOrderHistory);
  builder
    .addCase(cancelOrder.request, (state) => {
      state.isCanceling = true;
    })
    .addCase(cancelOrder.success, (state) => {
      state.isCanceling = false;
    })
    .addCase(cancelOrder.failure, (state) => {
      state.isCanceling = false;
    })
    .addCase(cancelOrderCancelled, (state) => {
      state.isCanceling = false;
    })
    .addCase(dropLoaded, dropPages)
    .addCases(sessionEnds, () => initialState);
});

const toIds = (orders: readonly Order[]) => orders.map(({ id }) => id);

export const selectOrderHistoryScreen = (state: RootState) => state.orderHistoryScreen;

/** The ids of ongoing and finished orders. One that has ended since the list was loaded comes first among the finished ones. */
export const selectOrderHistory = createSelector([(state: RootState) => state.orderHistoryScreen.items, selectOrders], (items, { byId }) => {
  const running = items.filter(({ status }) => !isOrderCompleted(status));
  const ended = running.filter(({ id }) => byId[id]?.status === 'COMPLETED' || byId[id]?.status === 'CANCELED');
  return {
    inProgressItems: toIds(running.filter((order) => !ended.includes(order))),
    completedItems: toIds([...ended, ...items.filter(({ status }) => isOrderCompleted(status))]),
  };
});
