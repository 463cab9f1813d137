import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { TrackingSession } from '@/model/order/tracking';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer, type Writable } from '@/store/createReducer';
import { bookingPolling, getTrackingSession, locatingFailed, orderPolling, refreshOrderTracking } from '@/store/order/trackingActions';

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
  /** Why the last try to load the rider's position failed. */
  readonly locateError: Failure | null;
  /** Why tracking has ended. */
  readonly error: Failure | null;
};

const initialState: OrderTrackingScreenState = {
  orderId: null,
  isLoading: true,
  isRefresh: false,
  sessionData: null,
  data: null,
  locateError: null,
  error: null,
};

const known = { isLoading: false, isRefresh: false, locateError: null };

export const orderTrackingScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getTrackingSession.request, (state, { payload }) => {
      Object.assign(state, { orderId: payload.id, locateError: null });
    })
    .addCase(refreshOrderTracking.request, (state, { payload }) => {
      Object.assign(state, { orderId: payload.id, error: null });
      refresh(state);
    })
    .addCases([getTrackingSession.success, refreshOrderTracking.success], (state, { payload, meta }) => {
      if (meta.question.id === state.orderId) Object.assign(state, { ...known, sessionData: payload });
    })
    .addCases([getTrackingSession.failure, refreshOrderTracking.failure], (state, { payload, meta }) => {
      if (meta.question.id === state.orderId) Object.assign(state, { ...known, error: payload });
    })
    .addCases([orderPolling.start, bookingPolling.start], (state) => {
      Object.assign(state, { isLoading: !state.data, locateError: null });
    })
    .addCases([orderPolling.refresh, bookingPolling.refresh], refresh)
    .addCases([orderPolling.found, bookingPolling.found], (state, { payload }) => {
      Object.assign(state, { ...known, data: payload });
    })
    .addCases([orderPolling.lost, bookingPolling.lost], (state) => void Object.assign(state, known))
    .addCase(locatingFailed, (state, { payload }) => {
      Object.assign(state, { ...known, locateError: payload });
    })
    .addCases([orderPolling.reset, bookingPolling.reset, ...sessionEnds], () => initialState);
});

/** A map that is shown already stays visible while it refreshes. */
function refresh(state: Writable<OrderTrackingScreenState>) {
  const isShown = (state.data ?? state.sessionData) !== null;
  Object.assign(state, { isLoading: !isShown, isRefresh: isShown, locateError: null });
}

export const selectOrderTrackingScreen = (state: RootState) => state.orderTrackingScreen;
