import { expressWatcher } from '@/effects/expressWatcher';
import { expressReducer } from '@/store/express/express';
import { expressBookingsReducer } from '@/store/express/expressBookings';

/** Parcels, from the first address to the door. */
export const reducers = { express: expressReducer, expressBookings: expressBookingsReducer };

export const watchers = [expressWatcher];
