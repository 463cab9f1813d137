import { createAction } from '@reduxjs/toolkit';
import type { AdAnswer } from '@/model/order/advertisement';
import type { Order, ReorderParams } from '@/model/order/order';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

type OneOrder = { readonly orderId: string };

export const getOrder = asyncAction<OneOrder, Order>('[ORDER] GET_ORDER');

export const getOrderHistory = asyncAction<void, Page<Order>>('[ORDER] GET_ORDER_HISTORY');
/** Null when there are no more. */
export const getMoreOrderHistory = asyncAction<void, Page<Order> | null>('[ORDER] GET_MORE_ORDER_HISTORY');

export const getOngoingOrderList = asyncAction<void, readonly Order[]>('[ONGOINGORDER] GET_ONGOING_ORDER_LIST');

/** Asks the customer first. */
export const cancelOrder = asyncAction<OneOrder, Order>('[ORDER] CANCEL_ORDER');
/** The customer keeps the order after all. */
export const cancelOrderCancelled = createAction('[ORDER] CANCEL_ORDER_CANCELLED');
/** The customer is sure: the service is asked to cancel the order. */
export const cancelOrderConfirmed = createAction<OneOrder>('[ORDER] CANCEL_ORDER_CONFIRMED');
export const putCancelReason = createAction<OneOrder & { readonly reason: string }>('[ORDER] PUT_CANCEL_REASON');

/** Asks first where a basket or a group order would be lost. */
export const requestReorder = createAction<ReorderParams>('[ORDER] REQUEST_REORDER');
export const reorder = createAction<ReorderParams>('[ORDER] REORDER');

/** The customer has fetched the order. */
export const confirmSelfPickedOrder = createAction<OneOrder>('[ORDER] CONFIRM_SELF_PICKED_ORDER');

/** The customer has looked where the rider is. */
export const seenRiderTracking = createAction<OneOrder>('[ORDER] SEEN_RIDER_TRACKING');

/** Advertisements for those who wait for an order. */
export const getNativeAds = asyncAction<void, AdAnswer>('[ORDER] GET_NATIVE_ADS');
/** Advertisements beside search results; takes the keyword. */
export const getNativeGrandeAds = asyncAction<string, AdAnswer>('[ORDER] GET_NATIVE_GRANDE_ADS');
