import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { TrackingSession } from '@/model/order/tracking';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer, type Writable } from '@/store/createReducer';
import { bookingPolling, getTrackingSession, orderPolling, refreshOrderTracking, riderMissed } from '@/store/order/trackingActions';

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
  /** Why the rider couldn't be found the last time. */
  readonly missed: Failure | null;
  /** Why there is no session to follow any more. */
  readonly error: Failure | null;
};

const initialState: OrderTrackingScreenState = {
  orderId: null,
  isLoading: true,
  isRefresh: false,
  sessionData: null,
  data: null,
  missed: null,
  error: null,
};

const known = { isLoading: false, isRefresh: false, missed: null };

export const orderTrackingScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getTrackingSession.request, (state, { payload }) => {
      Object.assign(state, { orderId: payload.id, missed: null });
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
      Object.assign(state, { isLoading: !state.data, missed: null });
    })
    .addCases([orderPolling.refresh, bookingPolling.refresh], refresh)
    .addCases([orderPolling.found, bookingPolling.found], (state, { payload }) => {
      Object.assign(state, { ...known, data: payload });
    })
    .addCases([orderPolling.lost, bookingPolling.lost], (state) => void Object.assign(state, known))
    .addCase(riderMissed, (state, { payload }) => {
      Object.assign(state, { ...known, missed: payload });
    })
    .addCases([orderPolling.reset, bookingPolling.reset, ...sessionEnds], () => initialState);
});

/** The map stays, under a veil; where there is none yet, it loads. */
function refresh(state: Writable<OrderTrackingScreenState>) {
  const isShown = (state.data ?? state.sessionData) !== null;
  Object.assign(state, { isLoading: !isShown, isRefresh: isShown, missed: null });
}

export const selectOrderTrackingScreen = (state: RootState) => state.orderTrackingScreen;
