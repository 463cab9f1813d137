import { fork, put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { sendCancel } from '@/effects/express/cancelBooking';
import { choosePlace } from '@/effects/express/choosePlace';
import { followParcelPrice, loadEstimate } from '@/effects/express/estimate';
import { findWayIn } from '@/effects/express/findWayIn';
import { forgetSeen } from '@/effects/express/forgetSeen';
import { fillPickupAddress, fillSender } from '@/effects/express/form';
import { makeBooking } from '@/effects/express/makeBooking';
import { pollRider } from '@/effects/order/pollRider';
import { getUserId, requireUserId } from '@/effects/requireUserId';
import { every, latest, latestPer, leading, paged } from '@/effects/watch';
import type { ExpressBooking } from '@/model/express/booking';
import { isBookingOf } from '@/model/express/bookingRequest';
import type { Page } from '@/model/page';
import { NavigationService } from '@/navigation/NavigationService';
import { showBooking } from '@/navigation/showOrder';
import { expressService } from '@/services/ExpressService';
import { setOngoingBookingCount } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { changeNetworkState } from '@/store/app/actions';
import {
  cancelBooking,
  chooseParcelPlace,
  continueAfterPayment,
  createBooking,
  createEstimatedBooking,
  enterExpress,
  getBooking,
  getMoreMyBookings,
  getMyBookings,
  getOngoingBookings,
  populateFromAddress,
  populateSenderInformation,
  resetExpress,
  updateEstimatedBooking,
} from '@/store/express/actions';
import { selectBookingRequest } from '@/store/express/bookingRequest';
import { selectMyBookings } from '@/store/express/expressBookings';
import { selectSentBookings } from '@/store/express/sentBookings';
import { bookingPolling } from '@/store/order/trackingActions';

export function* expressWatcher() {
  yield* latest(enterExpress, alertOnFailure(findWayIn));
  yield* fork(followParcelPrice);
  yield* every([populateFromAddress, resetExpress], fillPickupAddress);
  yield* every(populateSenderInformation, fillSender);
  yield* latest(chooseParcelPlace, alertOnFailure(choosePlace));
  yield* latest(createEstimatedBooking, loadEstimate);
  yield* latest(updateEstimatedBooking, loadEstimate);
  yield* leading(createBooking.request, makeBooking);
  yield* every(continueAfterPayment, finishBooking);
  yield* latestPer(({ id }) => id, cancelBooking, sendCancel);
  yield* latestPer(({ id }) => id, getBooking, loadBooking);
  yield* pollRider(bookingPolling, {
    locate: (bookingId) => apiCall(expressService.getRiderLastLocation, bookingId),
    *checkArrival(bookingId) {
      return (yield* apiCall(expressService.getBooking, bookingId)).status === 'DELIVERED';
    },
    refreshEvent: 'ExpressBookingTracking refresh',
    map: 'ExpressBookingTrackingScreen',
  });
  yield* paged(getMyBookings, getMoreMyBookings, selectMyBookings, loadHistoryPage);
  yield* latest(getOngoingBookings, loadOngoingBookings);
  yield* every(changeNetworkState, lookForLostBookings);
  yield* every([getMyBookings.success, getOngoingBookings.success], forgetSeen);
}

/** The booking is made and needs no further step to be paid. */
function* finishBooking({ booking }: { readonly booking: ExpressBooking }) {
  yield* put(createBooking.success(booking));
  showBooking(booking);
  // Its form would send it again. A customer who has gone on may be filling in the next parcel.
  const form = yield* select(selectBookingRequest);
  if (form && isBookingOf(booking, form)) NavigationService.dismiss('ExpressBookingScreen');
  yield* put(getOngoingBookings.request());
}

function* loadBooking({ id }: { readonly id: string }) {
  yield* getUserId();
  return yield* apiCall(expressService.getBooking, id);
}

/** A parcel whose answer was lost may be on its way: home counts it as soon as the phone is online again. */
function* lookForLostBookings(isConnected: boolean) {
  const isLost = (yield* select(selectSentBookings)).some(({ bookingId }) => !bookingId);
  if (isConnected && isLost) yield* put(getOngoingBookings.request());
}

const PAGE_LIMIT = 30;

function* loadHistoryPage(_: void, page: number) {
  yield* requireUserId();
  return yield* apiCall(expressService.getMyBookings, { page, limit: PAGE_LIMIT });
}

const none: Page<ExpressBooking> = { docs: [], page: 1, pages: 1, total: 0 };

function* loadOngoingBookings() {
  if (!(yield* select(selectUserId))) return none;
  const page = { ...none, ...(yield* apiCall(expressService.getMyBookings, { status: 'ONGOING' })) };
  yield* put(setOngoingBookingCount(page.total));
  return page;
}
