import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { TrackingSession } from '@/model/order/tracking';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { bookingPolling, getTrackingSession, orderPolling, refreshOrderTracking } from '@/store/order/trackingActions';

/** What the map shows that follows a rider, for an order or a parcel. */
type OrderTrackingScreenState = {
  /** The order whose tracking session is being loaded. */
  readonly orderId: string | null;
  /** The first answer hasn't come yet. */
  readonly isLoading: boolean;
  readonly isRefresh: boolean;
  readonly sessionData: TrackingSession | null;
  /** The last position of a rider whose position the app has to ask for. */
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
