/*
 * Keeps the parcels in one list and answers requests to list, open, cancel and locate them. Time
 * is applied when a booking is read: `findBooking` and `getBookingsOf` pass it through `catchUp`,
 * which takes the steps that have fallen due since `lastStepAt`. Endings go through `end`, which
 * settles money and coupon before it changes the status. The checkout adds bookings with
 * `addBooking` and hands the payment a sale from `toParcelSale`, whose functions look the booking
 * up again by its id.
 */
import type { FastifyRequest } from 'fastify';
import { isBookingCompleted } from '../../src/model/express/status';
import { perRecord } from '../../src/utils/perRecord';
import { requireCaller } from '../account/account';
import { placeOf } from '../address/distance';
import { getCustomer } from '../app/phone';
import { type Area, defineArea } from '../area';
import { returnCoupon } from '../coupon/coupon';
import { inLanguage } from '../language';
import { getRiderPlace } from '../order/rides/ride';
import { toPage } from '../page';
import type { Sale } from '../payment/payment';
import { changeBalance } from '../payment/wallets';
import { refuse } from '../refuse';
import { seedBookings, sketchBooking } from '../seed/bookings';
import { createBooking, isPaidLater, type NewBooking, type ServiceBooking, toBookingRecord } from './expressRecord';
import { changeBooking, getNextTime, isUnderWay, takeStep } from './expressSteps';

type ExpressState = {
  /** In the order in which they were made. */
  readonly bookings: ServiceBooking[];
  /** The booking that was made or opened last. */
  watchedId: string;
  /**
   * While this is on, time takes no steps, but the deadline for payment still runs.
   */
  isByHand: boolean;
  minutesToPay: number;
};

type One = { Params: { bookingId: string } };
type Query = { readonly status?: string; readonly page?: number; readonly limit?: string };

/** All parcels, which move on by themselves. */
export const express: Area<ExpressState> = defineArea({
  name: 'express',

  seed: () => ({ bookings: seedBookings(), watchedId: '', isByHand: false, minutesToPay: 10 }),

  routes(api) {
    api.get<{ Querystring: Query }>('/bookings', (request) => {
      const { id } = requireCaller(request);
      const { status, page } = request.query;
      const docs = status === 'ONGOING' ? getOngoingBookings(id) : getBookingsOf(id);
      // Parcels under way come on a single page that holds them all: four of them give a limit of
      // 4, and none still gives 1 rather than 0. Other lists use the limit from the query, or 30.
      const limit = status === 'ONGOING' ? Math.max(1, docs.length) : Number(request.query.limit ?? 30);
      return { ...toPage(docs.map(toBookingRecord), page, limit), limit };
    });

    api.get<One>('/bookings/:bookingId', (request) => {
      const found = requireBooking(request);
      express.state.watchedId = found.id;
      // A sleeping booking stands still until its customer opens it; listing it doesn't wake it.
      // The clock restarts here, since otherwise the whole time asleep would count and the next
      // read would take several steps at once.
      if (found.isAsleep) Object.assign(found, { isAsleep: false, lastStepAt: Date.now() });
      return toBookingRecord(found);
    });

    api.post<One & { Body: { reason?: string } }>('/bookings/:bookingId/self-cancel', (request) => {
      const found = requireBooking(request);
      const { reason } = request.body;
      // The reason decides how the booking ends: DELETED for a payment that was given up, CANCELED
      // for anything else.
      if (reason === GIVEN_UP) deleteUnpaidBooking(found.id);
      else cancel(found, reason);
      return toBookingRecord(found);
    });

    api.get<One>('/shipment/tracking/orders/:bookingId/rider-location', (request) => {
      const { latitude, longitude } =
        findRider(requireBooking(request)) ??
        refuse(404, inLanguage('Không có tài xế nào đang giao kiện hàng này.', 'Nobody is on the way with this parcel.'));
      return { latitude, longitude };
    });
  },

  desk: {
    parcels: [
      { kind: 'button', id: 'send', label: 'Let the customer send a parcel', press: () => addBooking(sketchBooking(getCustomer())) },
      {
        kind: 'button',
        id: 'step',
        label: 'Move the parcel on',
        hint: 'For the one that was looked at last; an unpaid one is paid',
        // Takes the step at once, whether or not it is due. `getWatched` has caught up beforehand,
        // so this comes on top of steps that were due already.
        press: () => takeStep(getWatched()),
      },
      {
        kind: 'button',
        id: 'cancelByRider',
        label: 'The rider cancels the parcel',
        press: () => end(getWatched(), { status: 'CANCELED', cancelReason: 'RCR_VEHICLE' }),
      },
      {
        kind: 'button',
        id: 'fail',
        label: 'The recipient of the parcel isn’t there',
        press: () => end(getWatched(), { status: 'FAILED', failedReason: 'FBR_NO_RECIPIENT' }),
      },
      { kind: 'toggle', field: 'isByHand', label: 'Parcels wait for you', hint: 'They go on only with “Move the parcel on”' },
      { kind: 'number', field: 'minutesToPay', label: 'Minutes that a parcel waits for its money' },
    ],
  },

  /** Restarts the waiting time of bookings that were held back, so that they don't all move on at once. */
  onDeskChange(field) {
    if (field === 'isByHand') for (const one of express.state.bookings) if (isUnderWay(one)) one.lastStepAt = Date.now();
  },
});

/** The app sends this reason when a payment is cancelled. */
const GIVEN_UP = 'Cancel Payment';

/** Riders never meet this customer at home, so that a failed delivery can be tried. */
const ABSENT_SENDER = 'khoa';

/** Moves a booking on by the time that has passed. */
function catchUp(found: ServiceBooking) {
  const { isByHand, minutesToPay } = express.state;
  if (found.isAsleep) return found;
  // Stands before the check of `isByHand`, so that unpaid bookings run out even while parcels wait
  // for the desk.
  if (found.status === 'PROCESSING' && Date.now() >= Date.parse(found.createdAt ?? '') + minutesToPay * 60_000) end(found, { status: 'DELETED' });
  if (isByHand) return found;
  // Each step gets the moment at which it was due, not the present one, so a booking that nobody
  // has read for a while takes its missed steps one by one with their proper times. The loop ends
  // when the next step lies ahead or there is none.
  for (let at = getNextTime(found); at !== undefined && at <= Date.now(); at = getNextTime(found)) {
    if (found.status === 'ASSIGNED' && found.userId === ABSENT_SENDER) end(found, { status: 'FAILED', failedReason: 'RCR_NO_CONTACT' }, at);
    else takeStep(found, at);
  }
  return found;
}

/** A customer's parcels, the newest first. */
const getBookingsOf = (userId: string) =>
  express.state.bookings
    .filter((one) => one.userId === userId)
    .map(catchUp)
    .toReversed();

/**
 * Filtered after catching up, so a parcel whose last step fell due just now no longer counts
 * towards the customer's limit.
 */
export const getOngoingBookings = (userId: string) => getBookingsOf(userId).filter(({ status }) => !isBookingCompleted(status));

/**
 * Gives the stored object itself, not a copy, so what callers change in it stays changed.
 * Undefined if the id is unknown; `getBooking` refuses with 404 instead.
 */
export function findBooking(bookingId: string) {
  const found = express.state.bookings.find(({ id }) => id === bookingId);
  return found && catchUp(found);
}

const getBooking = (bookingId: string) => findBooking(bookingId) ?? refuse(404, inLanguage('Không tìm thấy đơn này.', 'There is no such booking.'));

/** The booking in the path. It must belong to the customer who sends the request. */
function requireBooking(request: FastifyRequest<One>) {
  const { id } = requireCaller(request);
  const found = getBooking(request.params.bookingId);
  return found.userId === id ? found : refuse(403, 'This is another customer’s parcel.', 'FORBIDDEN');
}

/** Adds a priced booking. If it isn't paid in cash or by bill, it waits for `setBookingPaid`. */
export function addBooking(made: NewBooking) {
  // The second argument counts the new booking too: with 7 in the list it is 8. Ended bookings
  // stay in the list with their final status, so the count doesn't fall back to a number already
  // given.
  const added = createBooking(made, express.state.bookings.length + 1);
  express.state.bookings.push(added);
  express.state.watchedId = added.id;
  return added;
}

/** Marks the booking as paid, with data about the card if there is any. */
export function setBookingPaid(bookingId: string, payment?: Partial<NonNullable<ServiceBooking['payment']>>) {
  const found = getBooking(bookingId);
  if (found.payment && payment) found.payment = { ...found.payment, ...payment };
  // Just a booking in PROCESSING moves on, so a second call for the same payment doesn't push the
  // parcel a step further.
  if (found.status === 'PROCESSING') takeStep(found);
  return found;
}

export const toParcelSale = ({ id, userId, csId, payment, grandTotalPrice = 0 }: ServiceBooking): Sale => ({
  id,
  userId,
  csId,
  payment,
  title: `ZORBIN Express · ${csId}`,
  amount: grandTotalPrice,
  // Reading through `findBooking` applies the deadline, so this turns false by itself once the
  // time to pay is over.
  isWaiting: () => findBooking(id)?.status === 'PROCESSING',
  setPaid: (paidWith) => setBookingPaid(id, paidWith),
  deleteUnpaid: () => deleteUnpaidBooking(id),
});

/** The customer has cancelled the payment. */
function deleteUnpaidBooking(bookingId: string) {
  // Catches up first, so a booking whose deadline has just passed is found DELETED, and the
  // request ends quietly instead of with 409.
  const found = getBooking(bookingId);
  if (found.status === 'DELETED') return;
  if (found.status !== 'PROCESSING')
    refuse(409, inLanguage('Đơn này đã được thanh toán, không xóa được nữa.', 'This parcel is paid and can’t be removed any more.'));
  end(found, { status: 'DELETED' });
}

function cancel(found: ServiceBooking, cancelReason?: string) {
  if (found.status === 'CANCELED') return;
  // Has its own check and message, although the rider is still on the way. A repeated cancellation
  // has returned above, and what is over in another way is refused below.
  if (found.status === 'PICKED')
    refuse(
      409,
      inLanguage('Tài xế đã lấy hàng nên không hủy được nữa bạn nhé.', 'Your rider has picked up the parcel already, so it can’t be cancelled.'),
    );
  if (!isUnderWay(found)) refuse(409, inLanguage('Đơn này đã kết thúc rồi.', 'This booking is over already.'));
  end(found, { status: 'CANCELED', cancelReason });
}

type End = Pick<ServiceBooking, 'status' | 'cancelReason' | 'failedReason'>;

/** Ends a booking, and returns its coupon. */
function end(found: ServiceBooking, how: End, at?: number) {
  // Keeps money from being paid back twice: a booking that is over is refused before the wallet is
  // touched.
  if (!isUnderWay(found)) refuse(409, 'This parcel is on its way no longer.');
  const method = found.payment?.method;
  // Reads the old status, so it has to run before `changeBooking`. A parcel of 20,500 from a
  // wallet gives 20,500 back once it has left PROCESSING, and nothing while it is still in it,
  // because no money has come in yet.
  if (method && found.status !== 'PROCESSING' && !isPaidLater(found)) changeBalance(found.userId, method, found.grandTotalPrice ?? 0);
  returnCoupon(found.id);
  changeBooking(found, how, at);
}

const toCarriage = perRecord(({ sender, recipient }: ServiceBooking) => ({ from: placeOf(sender?.location), to: placeOf(recipient?.location) }));

/** The position of the parcel's rider; undefined while no rider is on the way. */
function findRider(found: ServiceBooking, now = Date.now()) {
  const { status, lastStepAt } = found;
  if (status !== 'PICKED' && status !== 'ASSIGNED') return undefined;
  // The last argument is the share of the current step that has passed: with the last step at 0
  // and the next at 30 seconds, 15 seconds give 0.5. Without a next time `now` takes its place,
  // which gives 1, the end of the way.
  return getRiderPlace(toCarriage(found), status === 'PICKED', (now - lastStepAt) / ((getNextTime(found) ?? now) - lastStepAt));
}

const getWatched = () => findBooking(express.state.watchedId) ?? refuse(409, 'There is no parcel yet.');
