import type { PromotionEvent } from '@/model/loyalty/promotionEvent';
import type { RootState } from '@/store';
import { createLoadedRecordsReducer, type Loaded, notLoaded } from '@/store/loaded';
import { getPromotionEventDetail } from '@/store/loyalty/actions';

/** Stamp cards and VIP months by their ids, with what the customer has done in each. */
export const promotionEventsReducer = createLoadedRecordsReducer(getPromotionEventDetail, (eventId) => eventId);

export const selectPromotionEvent = (state: RootState, eventId: string): Loaded<PromotionEvent> => state.promotionEvents[eventId] ?? notLoaded;
