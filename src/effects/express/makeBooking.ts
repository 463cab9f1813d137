import { delay, put, race, select, spawn, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { priceAnew } from '@/effects/express/estimate';
import { isExpressBlocked, tellBlocked } from '@/effects/express/tellBlocked';
import { holdsPrice, isPriceFresh } from '@/effects/holdsPrice';
import { CommonError, type Failure, isCouponRefused, toFailure } from '@/model/errors';
import type { ExpressBooking } from '@/model/express/booking';
import { type ExpressBookingRequest, isBookingOf } from '@/model/express/bookingRequest';
import { sendEvent } from '@/platform/vendors/analytics';
import { expressService } from '@/services/ExpressService';
import type { RootState } from '@/store';
import { createBooking, resetExpressCoupon } from '@/store/express/actions';
import { selectBookingRequest, selectIsEstimateOutdated } from '@/store/express/bookingRequest';
import { selectEstimatePricedAt, selectExpressError, selectExpressEstimatedBooking, selectExpressIsLoading } from '@/store/express/express';
import { selectIsBooking, selectLostBooking } from '@/store/express/expressBookings';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectInProgressExpress } from '@/store/payment/payment';

/** One press sends one rider or none, and the checkout never stays busy over it. */
export function* makeBooking() {
  try {
    yield* bookAtShownPrice();
  } catch (error) {
    const failure = toFailure(error);
    yield* put(createBooking.failure(failure));
    yield* explain(failure);
    throw error;
  }
  // A press that came meanwhile was nobody's to serve.
  if ((yield* select(selectIsBooking)) && !(yield* select(selectInProgressExpress))) yield* put(createBooking.failure(CommonError.CANCELLED));
}

function* bookAtShownPrice() {
  if (!(yield* holdsPrice(price))) throw CommonError.CANCELLED;
  const request = yield* select(selectBookingRequest);
  if (!request) throw CommonError.CANCELLED;
  sendEvent('Placed Order Express');
  const booking = yield* claimOnce<ExpressBooking>({
    post: () => apiCall(expressService.createBooking, request),
    look: () => findMadeBooking(request),
    lastError: (yield* select(selectLostBooking)).lostAnswer,
  });
  yield* put(expressPayment.requestPayment.request(booking));
  // The next screen is on its way: nobody presses on purpose what it is about to cover. Who gives the payment up may book again at once.
  yield* race([delay(2000), take(createBooking.failure.type)]);
}

const price = {
  selectTotal: (state: RootState) => selectExpressEstimatedBooking(state)?.grandTotalPrice,
  selectIsGood: (state: RootState) =>
    !selectExpressIsLoading(state) &&
    selectExpressError(state) === null &&
    !selectIsEstimateOutdated(state) &&
    selectExpressEstimatedBooking(state) !== null &&
    isPriceFresh(selectEstimatePricedAt(state)),
  priceAnew,
};

/** The booking that was made of this very parcel, if the service has made it and only the answer was lost. */
function* findMadeBooking(request: ExpressBookingRequest) {
  const { docs } = yield* apiCall(expressService.getMyBookings, { status: 'ONGOING' });
  const { knownIds } = yield* select(selectLostBooking);
  const total = (yield* select(selectExpressEstimatedBooking))?.grandTotalPrice;
  return docs.find((booking) => !knownIds.includes(booking.id) && isBookingOf(booking, request) && booking.grandTotalPrice === total);
}

function* explain(failure: Failure) {
  if (isExpressBlocked(failure)) yield* spawn(tellBlocked);
  else alertFailure(failure);
  if (isCouponRefused(failure)) yield* put(resetExpressCoupon());
}
