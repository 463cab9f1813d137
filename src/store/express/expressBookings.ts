import { combineReducers, createSelector } from '@reduxjs/toolkit';
import type { ExpressBooking } from '@/model/express/booking';
import { isBookingCompleted } from '@/model/express/status';
import { getDocs } from '@/model/page';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded, withoutShown } from '@/store/dropLoaded';
import { cancelBooking, createBooking, getBooking, getMoreMyBookings, getMyBookings, getOngoingBookings } from '@/store/express/actions';
import { createLoadedRecordsReducer, createLoadedReducer } from '@/store/loaded';
import { createPagedListReducer } from '@/store/pagedList';

type BookingsState = {
  /** Every loaded booking, in its newest version. */
  readonly byId: Readonly<Record<string, ExpressBooking | undefined>>;
  /** A booking is being made or paid. */
  readonly isBooking: boolean;
};

const initialState: BookingsState = { byId: {}, isBooking: false };

const keep = (byId: BookingsState['byId'], bookings: readonly ExpressBooking[]) => ({
  ...byId,
  ...Object.fromEntries(bookings.map((booking) => [booking.id, booking])),
});

const bookingsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(createBooking.request, (state) => void Object.assign(state, { isBooking: true }))
    .addCases([createBooking.success, createBooking.failure], (state) => void Object.assign(state, { isBooking: false }))
    .addCases([getBooking.success, createBooking.success], (state, { payload }) => {
      state.byId = keep(state.byId, [payload]);
    })
    .addCases([getMyBookings.success, getMoreMyBookings.success, getOngoingBookings.success], (state, { payload }) => {
      state.byId = keep(state.byId, getDocs(payload));
    })
    .addCase(dropLoaded, (state, { payload }) => {
      state.byId = withoutShown(state.byId, payload);
    })
    .addCases(sessionEnds, () => initialState);
});

/** The parcels that the customer has sent. */
export const expressBookingsReducer = combineReducers({
  bookings: bookingsReducer,
  /** The loading state and error of each booking. */
  reads: createLoadedRecordsReducer(getBooking, ({ id }) => id),
  cancellations: createLoadedRecordsReducer(cancelBooking, ({ id }) => id),
  history: createPagedListReducer(getMyBookings, getMoreMyBookings),
  ongoing: createLoadedReducer(getOngoingBookings),
});

const selectBookings = (state: RootState) => state.expressBookings.bookings;

export const selectExpressBooking = (state: RootState, bookingId: string) => selectBookings(state).byId[bookingId];
/** The loading state and error of this booking. */
export const selectExpressBookingRead = (state: RootState, bookingId: string) => state.expressBookings.reads[bookingId];
/** Also while a cancelled booking is read again: until then it still looks as if it could be cancelled. */
export const selectIsCancelling = ({ expressBookings: { cancellations, reads } }: RootState, bookingId: string) => {
  const cancellation = cancellations[bookingId];
  return cancellation?.error === null && (cancellation.isLoading || reads[bookingId]?.isLoading === true);
};
export const selectMyBookings = (state: RootState) => state.expressBookings.history;
/** The loaded bookings in their newest version: ongoing and ended ones. */
export const selectBookingHistory = createSelector([(state: RootState) => selectMyBookings(state).items, selectBookings], (items, { byId }) => {
  const bookings = items.map((booking) => byId[booking.id] ?? booking);
  const isOver = ({ status }: ExpressBooking) => isBookingCompleted(status);
  return { running: bookings.filter((booking) => !isOver(booking)), finished: bookings.filter(isOver) };
});
export const selectOngoingBookings = (state: RootState) => state.expressBookings.ongoing;
export const selectExpressOngoingBookingIds = createSelector([(state: RootState) => selectOngoingBookings(state).data], (page) =>
  getDocs(page).map(({ id }) => id),
);
export const selectIsBooking = (state: RootState) => selectBookings(state).isBooking;
export const selectKnownBookingIds = createSelector([selectBookings], ({ byId }) => Object.keys(byId));
