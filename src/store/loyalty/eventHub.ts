import type { RootState } from '@/store';
import { createLoadedReducer } from '@/store/loaded';
import { getEventHub } from '@/store/loyalty/actions';

/** The events around the delivery address. */
export const eventHubReducer = createLoadedReducer(getEventHub);

export const selectEventHub = (state: RootState) => state.eventHub;
