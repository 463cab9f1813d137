import { createAction, type PayloadActionCreator } from '@reduxjs/toolkit';
import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import type { TrackingSession } from '@/model/order/tracking';
import { asyncAction } from '@/store/asyncAction';

/** Asks the courier vendor for the position of the order's rider. */
export const getTrackingSession = asyncAction<Order, TrackingSession>('[ORDER_TRACKING] GET_TRACKING_SESSION');
/** The customer has pressed "refresh". */
export const refreshOrderTracking = asyncAction<Order, TrackingSession>('[ORDER_TRACKING] REFRESH_ORDER_TRACKING');
export const resetOrderTracking = createAction<void>('[ORDER_TRACKING] RESET_ORDER_TRACKING');

/** The rider's position couldn't be loaded. The app tries again. */
export const locatingFailed = createAction<Failure>('[ORDER_TRACKING] LOCATING_FAILED');

/** Following a rider whose position has to be asked for, again and again. */
export type RiderPolling = {
  /** These take the id of the order or parcel. */
  readonly start: PayloadActionCreator<string>;
  readonly refresh: PayloadActionCreator<string>;
  readonly stop: PayloadActionCreator<void>;
  readonly reset: PayloadActionCreator<void>;
  readonly found: PayloadActionCreator<Coordinates>;
  /** The ride is over. Takes the text for the customer. */
  readonly lost: PayloadActionCreator<string>;
};

export const orderPolling: RiderPolling = {
  start: createAction<string>('[ORDER_TRACKING] KX_START_ORDER_TRACKING'),
  stop: createAction<void>('[ORDER_TRACKING] KX_STOP_ORDER_TRACKING'),
  found: createAction<Coordinates>('[ORDER_TRACKING] KX_GET_TRACKING_LOCATION_SUCCESS'),
  lost: createAction<string>('[ORDER_TRACKING] KX_GET_TRACKING_LOCATION_FAILURE'),
  refresh: createAction<string>('[ORDER_TRACKING] KX_REFRESH_ORDER_TRACKING'),
  reset: resetOrderTracking,
};

/** The same for a parcel. */
export const bookingPolling: RiderPolling = {
  start: createAction<string>('[EXPRESS_BOOKING_TRACKING] START_BOOKING_TRACKING'),
  stop: createAction<void>('[EXPRESS_BOOKING_TRACKING] STOP_BOOKING_TRACKING'),
  found: createAction<Coordinates>('[EXPRESS_BOOKING_TRACKING] GET_TRACKING_LOCATION_SUCCESS'),
  lost: createAction<string>('[EXPRESS_BOOKING_TRACKING] GET_TRACKING_LOCATION_FAILURE'),
  refresh: createAction<string>('[EXPRESS_BOOKING_TRACKING] REFRESH_BOOKING_TRACKING'),
  reset: createAction<void>('[EXPRESS_BOOKING_TRACKING] RESET_BOOKING_TRACKING'),
};
