import { expressWatcher } from '@/effects/express/expressWatcher';
import type { SlicesOf } from '@/store';
import { expressReducer } from '@/store/express/express';
import { expressBookingsReducer } from '@/store/express/expressBookings';

export const reducers = { express: expressReducer, expressBookings: expressBookingsReducer };

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const watchers = [expressWatcher];
