import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { TrackingSession } from '@/model/order/tracking';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { bookingPolling, getTrackingSession, orderPolling, refreshOrderTracking } from '@/store/order/trackingActions';

/** What the one map that follows a rider shows, whatever the rider brings. */
type OrderTrackingScreenState = {
  /** The order whose session is asked for. */
  readonly orderId: string | null;
  /** Nothing is known yet. */
  readonly isLoading: boolean;
  readonly isRefresh: boolean;
  readonly sessionData: TrackingSession | null;
  /** Where a rider was last who has to be asked for. */
  readonly data: Coordinates | null;
  readonly error: Failure | null;
};

const initialState: OrderTrackingScreenState = {
  orderId: null,
  isLoading: true,
  isRefresh: false,
  sessionData: null,
  data: null,
  error: null,
};

export const orderTrackingScreenReducer = createReducer(initialState, (builder) => {
  const known = { isLoading: false, isRefresh: false };
  builder
    .addCase(getTrackingSession.request, (state, { payload }) => {
      state.orderId = payload.id;
    })
    .addCase(refreshOrderTracking.request, (state, { payload }) => {
      Object.assign(state, { orderId: payload.id, isLoading: false, isRefresh: true, sessionData: null, error: null });
    })
    .addCases([getTrackingSession.success, refreshOrderTracking.success], (state, { payload, meta }) => {
      if (meta.question.id === state.orderId) Object.assign(state, { ...known, sessionData: payload });
    })
    .addCases([getTrackingSession.failure, refreshOrderTracking.failure], (state, { payload, meta }) => {
      if (meta.question.id === state.orderId) Object.assign(state, { ...known, error: payload });
    })
    .addCases([orderPolling.refresh, bookingPolling.refresh], (state) => {
      Object.assign(state, { isLoading: false, isRefresh: true });
    })
    .addCases([orderPolling.found, bookingPolling.found], (state, { payload }) => {
      Object.assign(state, { ...known, data: payload });
    })
    .addCases([orderPolling.lost, bookingPolling.lost], (state, { payload }) => {
      Object.assign(state, { ...known, error: payload });
    })
    .addCases([orderPolling.reset, bookingPolling.reset, ...sessionEnds], () => initialState);
});

export const selectOrderTrackingScreen = (state: RootState) => state.orderTrackingScreen;
