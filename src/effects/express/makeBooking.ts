import { delay, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { claimOnce } from '@/effects/claimOnce';
import { priceAnew } from '@/effects/express/estimate';
import { isExpressBlocked, tellBlocked } from '@/effects/express/tellBlocked';
import { holdsPrice, isPriceFresh } from '@/effects/holdsPrice';
import { bookings } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import { CommonError, type Failure, getRefusalCode, isCouponRefused, isUnanswered, toFailure } from '@/model/errors';
import type { ExpressBooking } from '@/model/express/booking';
import { type ExpressBookingRequest, isBookingOf, mayBeOneParcel } from '@/model/express/bookingRequest';
import { isUnpaid } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { expressService } from '@/services/ExpressService';
import { PaymentError } from '@/services/PaymentAPI';
import type { RootState } from '@/store';
import { createBooking, rememberLostBooking, resetExpressCoupon } from '@/store/express/actions';
import { selectBookingRequest, selectIsEstimateOutdated } from '@/store/express/bookingRequest';
import { selectEstimatePricedAt, selectExpressError, selectExpressEstimatedBooking, selectExpressIsLoading } from '@/store/express/express';
import { selectIsBooking, selectKnownBookingIds, selectLostBooking } from '@/store/express/expressBookings';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectInProgressExpress } from '@/store/payment/payment';

/** One press makes one booking or none, and always ends the checkout's loading state. */
export function* makeBooking() {
  try {
    yield* bookAtShownPrice();
  } catch (error) {
    const failure = toFailure(error);
    yield* put(createBooking.failure(failure));
    yield* explain(failure);
    throw error;
  }
  // A second press during a booking starts no worker, so its loading flag ends here.
  if ((yield* select(selectIsBooking)) && !(yield* select(selectInProgressExpress))) yield* put(createBooking.failure(CommonError.CANCELLED));
}

function* bookAtShownPrice() {
  if (!(yield* holdsPrice(price))) throw CommonError.CANCELLED;
  const request = yield* select(selectBookingRequest);
  if (!request) throw CommonError.CANCELLED;
  sendEvent('Placed Order Express');
  yield* put(expressPayment.requestPayment.request(yield* sendBooking(request)));
  // Until the next screen covers the button, a second press is a mistake. After a cancelled payment the customer may book again at once.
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

/**
 * Makes the service create one booking, however often the customer presses. One that an earlier press has created is used,
 * unless it is unpaid and the customer has changed it since.
 */
function* sendBooking(request: ExpressBookingRequest): SagaGenerator<ExpressBooking> {
  const total = (yield* select(selectExpressEstimatedBooking))?.grandTotalPrice;
  const lost = yield* select(selectLostBooking);
  const earlier = lost && mayBeOneParcel(lost.request, request) ? lost : undefined;
  let sent = earlier ?? { request, knownIds: yield* select(selectKnownBookingIds) };

  try {
    return yield* claimOnce<ExpressBooking>({
      post() {
        sent = { ...sent, request };
        return apiCall(expressService.createBooking, request);
      },
      *look() {
        const { docs } = yield* apiCall(expressService.getMyBookings, { status: 'ONGOING' });
        const made = docs.find((booking) => !sent.knownIds.includes(booking.id) && isBookingOf(booking, sent.request));
        const isWanted = made?.grandTotalPrice === total && JSON.stringify(sent.request) === JSON.stringify(request);
        if (!made || isWanted) return made;
        if (isUnpaid(made)) {
          yield* apiCall(bookings.deleteUnpaid, made.userId, made.id);
          return undefined;
        }
        void alert({ message: translate('express.booked_before') });
        return made;
      },
      lastError: earlier && CommonError.REQUEST_TIMEOUT,
    });
  } catch (error) {
    if (isUnanswered(toFailure(error))) yield* put(rememberLostBooking(sent));
    throw error;
  }
}

function* explain(failure: Failure) {
  if (isExpressBlocked(failure)) yield* spawn(tellBlocked);
  else if (getRefusalCode(failure) === PaymentError.PAYMENT_INSUFFICIENT) NavigationService.navigate('PaymentBalanceModal', { isExpress: true });
  else alertFailure(failure);
  if (isCouponRefused(failure)) yield* put(resetExpressCoupon());
}
