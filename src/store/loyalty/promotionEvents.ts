import type { Failure } from '@/model/errors';
import type { PromotionEvent } from '@/model/loyalty/promotionEvent';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { getPromotionEventDetail } from '@/store/loyalty/actions';

type KnownEvent = { readonly event: PromotionEvent | null; readonly isLoading: boolean; readonly error: Failure | null };
type PromotionEventsState = Readonly<Record<string, KnownEvent | undefined>>;

const initialState: PromotionEventsState = {};
const unknown: KnownEvent = { event: null, isLoading: false, error: null };

const change = (state: PromotionEventsState, eventId: string, changes: Partial<KnownEvent>) => ({
  ...state,
  [eventId]: { ...(state[eventId] ?? unknown), ...changes },
});

/** Stamp cards and VIP months by their ids, with what the customer has done in each. */
export const promotionEventsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getPromotionEventDetail.request, (state, { payload }) => change(state, payload, { isLoading: true, error: null }))
    .addCase(getPromotionEventDetail.success, (state, { payload, meta }) => change(state, meta.question, { event: payload, isLoading: false }))
    .addCase(getPromotionEventDetail.failure, (state, { payload, meta }) => change(state, meta.question, { isLoading: false, error: payload }))
    .addCases(sessionEnds, () => initialState);
});

export const selectPromotionEvent = (state: RootState, eventId: string) => state.promotionEvents[eventId] ?? unknown;
