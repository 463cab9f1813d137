import { type ExpressBookingRequest, isResultOf, mayBeOneParcel, type SentBooking } from '@/model/express/bookingRequest';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { createBooking, forgetSentBooking, getBooking, rememberSentBooking } from '@/store/express/actions';

/** Also kept over a restart: the answer can be lost, or the app can close before the payment. */
type SentBookingsState = { readonly bookings: readonly SentBooking[] };

const initialState: SentBookingsState = { bookings: [] };

const without = ({ bookings }: SentBookingsState, { key }: SentBooking) => bookings.filter((one) => one.key !== key);

export const sentBookingsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(rememberSentBooking, (state, { payload }) => {
      state.bookings = [payload, ...without(state, payload)];
    })
    .addCase(forgetSentBooking, (state, { payload }) => {
      state.bookings = without(state, payload);
    })
    // It is paid, or the customer has opened its own screen.
    .addCases([createBooking.success, getBooking.success], (state, { payload }) => {
      state.bookings = state.bookings.filter((one) => !isResultOf(payload, one));
    })
    .addCases(sessionEnds, () => initialState);
});

export const toPersist = (state: SentBookingsState) => state;
export const fromPersist = ({ bookings = [] }: Partial<SentBookingsState>): SentBookingsState => ({
  bookings: bookings.filter((sent: Partial<SentBooking> | null) => sent?.key && sent.knownIds && sent.request?.recipient),
});

export const selectSentBookings = (state: RootState) => state.sentBookings.bookings;
/** The latest press that may have booked the same parcel. */
export const selectSentBooking = (state: RootState, request: ExpressBookingRequest) =>
  selectSentBookings(state).find((one) => one.request.userId === request.userId && mayBeOneParcel(one, request));
