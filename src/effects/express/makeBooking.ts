import { call, delay, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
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
import { type ExpressBookingRequest, isBookingOf, isResultOf, type SentBooking } from '@/model/express/bookingRequest';
import { isBookingCompleted } from '@/model/express/status';
import { isUnpaid } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { expressService } from '@/services/ExpressService';
import { PaymentError } from '@/services/PaymentAPI';
import type { RootState } from '@/store';
import { createBooking, forgetSentBooking, rememberSentBooking, resetExpressCoupon } from '@/store/express/actions';
import { selectBookingRequest, selectIsEstimateOutdated } from '@/store/express/bookingRequest';
import { selectEstimatePricedAt, selectExpressError, selectExpressEstimatedBooking, selectExpressIsLoading } from '@/store/express/express';
import { selectIsBooking, selectKnownBookingIds } from '@/store/express/expressBookings';
import { selectExpressSubtotal } from '@/store/express/prices';
import { selectSentBooking } from '@/store/express/sentBookings';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectInProgressExpress } from '@/store/payment/payment';
import { getUniqueString } from '@/utils/uniqueString';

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
  selectTotal: selectExpressSubtotal,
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
 * unless it is unpaid and the customer has changed it since, or the customer wants another one.
 */
function* sendBooking(request: ExpressBookingRequest): SagaGenerator<ExpressBooking> {
  const total = (yield* select(selectExpressEstimatedBooking))?.grandTotalPrice;
  let earlier = yield* select(selectSentBooking, request);
  let sent: SentBooking = earlier ?? { key: getUniqueString(), request, knownIds: yield* select(selectKnownBookingIds) };

  /** Gives nothing when another booking is to be made. */
  function* accept(made: ExpressBooking) {
    // The form gives another recipient each time it is filled in.
    const isUnchanged = sent.request.recipient === request.recipient && JSON.stringify(sent.request) === JSON.stringify(request);
    const isWanted = isUnchanged && isBookingOf(made, request) && made.payment?.method === request.payment.method;
    const isOver = isBookingCompleted(made.status);
    if (isWanted && made.grandTotalPrice === total && !isOver) return made;
    if (isUnpaid(made)) yield* apiCall(bookings.deleteUnpaid, made.userId, made.id);
    else if ((!isOver || made.status === 'DELIVERED') && !(yield* call(askForAnother))) return made;
    yield* startAnew([...sent.knownIds, made.id]);
    return undefined;
  }

  /** The next request has a key of its own. */
  function* startAnew(knownIds: readonly string[]) {
    yield* put(forgetSentBooking(sent));
    earlier = undefined;
    sent = { key: getUniqueString(), request, knownIds };
  }

  function* send() {
    sent = { ...sent, request };
    yield* put(rememberSentBooking(sent));
    return yield* apiCall(expressService.createBooking, request, sent.key);
  }

  try {
    const booking = yield* claimOnce<ExpressBooking>({
      *post() {
        const made = yield* send();
        if (!earlier) return made;
        // The service may repeat the answer to an earlier request, and the booking may have ended since.
        return (yield* accept(yield* apiCall(expressService.getBooking, made.id))) ?? (yield* send());
      },
      *look() {
        const { docs } = yield* apiCall(expressService.getMyBookings, { status: 'ONGOING' });
        const made = docs.find((one) => isResultOf(one, sent));
        // Its payment was cancelled.
        if (!made && sent.bookingId) yield* startAnew(sent.knownIds);
        return made && (yield* accept(made));
      },
      lastError: earlier && CommonError.REQUEST_TIMEOUT,
    });
    yield* put(rememberSentBooking({ ...sent, bookingId: booking.id }));
    return booking;
  } catch (error) {
    if (!earlier && !isUnanswered(toFailure(error))) yield* put(forgetSentBooking(sent));
    throw error;
  }
}

const askForAnother = () =>
  ask({ message: translate('express.booked_before'), confirm: translate('express.send_another'), cancel: translate('express.show_first') });

function* explain(failure: Failure) {
  const isPoor = getRefusalCode(failure) === PaymentError.PAYMENT_INSUFFICIENT;
  if (isExpressBlocked(failure)) yield* spawn(tellBlocked);
  else if (!isPoor || !NavigationService.open('PaymentBalanceModal', { isExpress: true })) alertFailure(failure);
  if (isCouponRefused(failure)) yield* put(resetExpressCoupon());
}
