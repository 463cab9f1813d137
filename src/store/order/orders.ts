import { createSelector } from '@reduxjs/toolkit';
import { fillDiscountedDishData } from '@/model/merchant/dish';
import { type AdAnswer, type Advertisement, getPlayableAds } from '@/model/order/advertisement';
import type { Order } from '@/model/order/order';
import { getDocs } from '@/model/page';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { order } from '@/store/checkout/actions';
import { createReducer, set } from '@/store/createReducer';
import { dropLoaded, withoutShown } from '@/store/dropLoaded';
import { useSelector } from '@/store/hooks';
import {
  cancelOrder,
  getMoreOrderHistory,
  getNativeAds,
  getNativeGrandeAds,
  getOngoingOrderList,
  getOrder,
  getOrderHistory,
} from '@/store/order/actions';
import { submitMerchantReview, submitRiderReview } from '@/store/review/actions';

type OrdersState = {
  /** Every loaded order, in its newest version. */
  readonly byId: Readonly<Record<string, Order>>;
  /** The order that was last loaded or cancelled by itself. */
  readonly latestOrderId: string | null;
  /** Shown while the customer waits for an order. */
  readonly ads: readonly Advertisement[];
  readonly grandeAd: AdAnswer;
};

const initialState: OrdersState = { byId: {}, latestOrderId: null, ads: [], grandeAd: [] };

const keep = (byId: OrdersState['byId'], orders: readonly Order[]) => ({
  ...byId,
  ...Object.fromEntries(orders.map((order) => [order.id, fillDiscountedDishData<Order['dishes'][number], Order>(order)])),
});

/** An order can't be rated again while its rating is being sent; if that fails, it can. */
const setReviewable = (state: OrdersState, orderId: string, permission: 'canReviewRider' | 'canReviewMerchant', isOn: boolean) => {
  const order = state.byId[orderId];
  return order?.orderReview ? { ...state.byId, [orderId]: { ...order, orderReview: { ...order.orderReview, [permission]: isOn } } } : state.byId;
};

export const ordersReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getOngoingOrderList.success, (state, { payload }) => {
      state.byId = keep(state.byId, payload);
    })
    .addCase(order.success, (state, { payload }) => {
      state.byId = keep(state.byId, [payload]);
    })
    .addCase(getNativeAds.request, (state) => {
      state.ads = [];
    })
    .addCase(getNativeAds.success, (state, { payload }) => {
      state.ads = payload[0]?.advertisements ?? [];
    })
    .addCase(getNativeGrandeAds.request, (state) => {
      state.grandeAd = [];
    })
    .addCase(getNativeGrandeAds.success, set('grandeAd'))
    .addCase(submitRiderReview.request, (state, { payload }) => {
      state.byId = setReviewable(state, payload.orderId, 'canReviewRider', false);
    })
    // The order may have been read while the rating was being sent.
    .addCase(submitRiderReview.success, (state, { meta }) => {
      state.byId = setReviewable(state, meta.question.orderId, 'canReviewRider', false);
    })
    .addCase(submitRiderReview.failure, (state, { meta }) => {
      state.byId = setReviewable(state, meta.question.orderId, 'canReviewRider', true);
    })
    .addCase(submitMerchantReview.request, (state, { payload }) => {
      state.byId = setReviewable(state, payload.orderId, 'canReviewMerchant', false);
    })
    .addCase(submitMerchantReview.success, (state, { meta }) => {
      state.byId = setReviewable(state, meta.question.orderId, 'canReviewMerchant', false);
    })
    .addCase(submitMerchantReview.failure, (state, { meta }) => {
      state.byId = setReviewable(state, meta.question.orderId, 'canReviewMerchant', true);
    })
    .addCases([getOrderHistory.success, getMoreOrderHistory.success], (state, { payload }) => {
      state.byId = keep(state.byId, getDocs(payload));
    })
    .addCases([getOrder.success, cancelOrder.success], (state, { payload }) => {
      state.byId = keep(state.byId, [payload]);
      state.latestOrderId = payload.id;
    })
    .addCase(dropLoaded, (state, { payload }) => {
      state.byId = withoutShown(state.byId, payload);
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectOrders = (state: RootState) => state.orders;
export const selectCurrentOrder = (state: RootState, orderId: string): Order | undefined => state.orders.byId[orderId];
export const selectNativeAdvertisements = createSelector([(state: RootState) => state.orders.ads], getPlayableAds);
export const selectNativeGrandeAds = (state: RootState) => state.orders.grandeAd;

export const useCurrentOrder = (orderId: string) => useSelector((state) => selectCurrentOrder(state, orderId));
