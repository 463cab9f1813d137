import { expressWatcher } from '@/effects/express/expressWatcher';
import type { SlicesOf } from '@/store';
import { expressReducer } from '@/store/express/express';
import { expressBookingsReducer } from '@/store/express/expressBookings';
import * as sentBookings from '@/store/express/sentBookings';

export const reducers = { express: expressReducer, expressBookings: expressBookingsReducer, sentBookings: sentBookings.sentBookingsReducer };

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const stored = { sentBookings };

export const watchers = [expressWatcher];
