import { put, select, spawn, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { isExpressBlocked, tellBlocked } from '@/effects/express/tellBlocked';
import { followPrices } from '@/effects/followPrices';
import { CommonError, isCouponRefused, toFailure } from '@/model/errors';
import type { ExpressEstimate } from '@/model/express/booking';
import type { ExpressBookingRequest } from '@/model/express/bookingRequest';
import { expressService } from '@/services/ExpressService';
import { unreadable } from '@/services/unreadable';
import { createEstimatedBooking, populateSenderInformation, resetExpress, resetExpressCoupon, updateEstimatedBooking } from '@/store/express/actions';
import { selectBookingRequest, selectIsEstimateOutdated } from '@/store/express/bookingRequest';
import { selectAskedEstimate, selectExpressError, selectExpressEstimatedBooking, selectExpressIsLoading } from '@/store/express/express';
import { selectSentBooking } from '@/store/express/sentBookings';

/** Keeps the price of the parcel in the form up to date. */
export const followParcelPrice = () =>
  followPrices({
    opened: populateSenderInformation.type,
    isClosed: resetExpress.match,
    selectIsOutdated: selectIsEstimateOutdated,
    askAnew: askForEstimate,
  });

/** Where nothing is known of a way yet, the service also proposes how the parcel is brought. */
function* askForEstimate() {
  const request = yield* select(selectBookingRequest);
  if (!request) return;
  yield* put(((yield* select(selectExpressEstimatedBooking)) ? updateEstimatedBooking : createEstimatedBooking).request(request));
}

/** For the press that books: waits for the price, and throws when it can't be loaded. */
export function* priceAnew() {
  yield* askForEstimate();
  while (yield* select(selectExpressIsLoading)) yield* take('*');
  const error = yield* select(selectExpressError);
  if (error && !isExpressBlocked(error)) alertFailure(error);
  if (error || !(yield* select(selectExpressEstimatedBooking))) throw error ?? CommonError.CANCELLED;
}

/** As long as no way of delivery is chosen or proposed, there need be no total: the distance may be too long for all. */
function isPriced(estimate: ExpressEstimate | null, isWayChosen: boolean) {
  if (Number.isFinite(estimate?.grandTotalPrice)) return true;
  return !isWayChosen && estimate?.deliveryOptions?.every(({ autoSelected }) => !autoSelected) === true;
}

/** The form shows most failures, with "try again". Those that trying again can't solve get an alert. */
export function* loadEstimate(request: ExpressBookingRequest) {
  try {
    const sent = yield* select(selectSentBooking, request);
    // The first price of a route proposes a way anew.
    const isWayChosen = (yield* select(selectExpressEstimatedBooking)) !== null && request.serviceType !== undefined;
    const estimate = yield* apiCall(expressService.getEstimatedBooking, request, sent?.key);
    if (!isPriced(estimate, isWayChosen)) throw unreadable(estimate, 'grandTotalPrice');
    return estimate;
  } catch (error) {
    const failure = toFailure(error);
    const isWanted = request === (yield* select(selectAskedEstimate));
    if (isWanted && isExpressBlocked(failure)) yield* spawn(tellBlocked);
    if (isWanted && isCouponRefused(failure)) {
      alertFailure(failure);
      yield* put(resetExpressCoupon());
    }
    throw error;
  }
}
