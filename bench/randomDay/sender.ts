import { fillForm, startParcel, tower } from '@/app/openParcel';
import { updatePaymentMethod } from '@/store/app/actions';
import {
  applyExpressCoupon,
  cancelBooking,
  createBooking,
  getBooking,
  getOngoingBookings,
  resetExpress,
  updateCOD,
  updateInsurance,
  updateRecipientInformation,
} from '@/store/express/actions';
import { selectRecipientContact } from '@/store/express/bookingRequest';
import { selectExpressBooking, selectExpressOngoingBookingIds, selectIsBooking } from '@/store/express/expressBookings';
import { selectExpressSubtotal } from '@/store/express/prices';
import { selectExpressPaymentMethod } from '@/store/payment/expressMethod';
import { expressPayment } from '@/store/payment/expressPayment';
import type { Customer } from './customer';
import { isStanding } from './made';

const market = { feature: 'Chợ Tân Định', address: 'Quận 1', lat: 10.789, lng: 106.6905 };

/** The customer sends parcels. Each has a note of its own, by which its bookings are recognised. */
export function createSender({ listToday, random: { isLucky, pick }, app, presses, choose, press }: Customer) {
  let count = 0;
  let parcel = { to: tower, phone: '', note: '' };
  /** The customer has seen the parcel on its way in the list. */
  let isSeen = false;

  async function fill() {
    app.arriveAt('ExpressScreen');
    app.dispatch(resetExpress());
    app.dispatch(getOngoingBookings.request());
    await startParcel(app, parcel.to);
    await fillForm(app, parcel.phone);
    app.dispatch(updateRecipientInformation({ notes: parcel.note }));
    await changeMind();
  }

  const changeMind = () =>
    choose([
      () => app.dispatch(applyExpressCoupon({ code: pick(['GUIHANG10', 'GUINHANH20']) })),
      () => app.dispatch(updateCOD(pick([0, 300_000, 777_777]))),
      () => app.dispatch(updateInsurance(isLucky(0.5))),
      () => app.dispatch(updatePaymentMethod({ paymentMethod: pick(['CASH', 'ZALO', 'MOMO', 'VNP', 'CASH_BY_RECIPIENT']) })),
    ]);

  async function readList() {
    app.arriveAt('OngoingOrderHistoryContainer');
    app.dispatch(getOngoingBookings.request());
    await app.settle();
    isSeen = selectExpressOngoingBookingIds(app.getState()).some((id) => selectExpressBooking(app.getState(), id)?.recipient?.notes === parcel.note);
  }

  const isDone = () =>
    isSeen ||
    app.actions.some(
      (action) => (createBooking.success.match(action) || getBooking.success.match(action)) && action.payload.recipient?.notes === parcel.note,
    );

  return {
    path: '/bookings',
    isDone,
    getNote: () => parcel.note,

    async begin() {
      count += 1;
      parcel = { to: pick([tower, market]), phone: pick(['0912345001', '0912345002']), note: `parcel ${count}` };
      isSeen = false;
      await fill();
    },

    async resume() {
      const isLost = selectExpressSubtotal(app.getState()) === undefined;
      if (isLost || isLucky(0.3)) {
        await readList();
        if (!isSeen) await fill();
      } else if (isLucky(0.4)) await changeMind();
    },

    async press() {
      const total = selectExpressSubtotal(app.getState());
      if (total === undefined || isDone()) return;
      presses.push({
        lines: { [parcel.note]: 1 },
        total,
        address: selectRecipientContact(app.getState()).address,
        payment: selectExpressPaymentMethod(app.getState()),
        at: Date.now(),
      });
      await press(createBooking.request(), selectIsBooking, expressPayment);
    },

    async cancel() {
      const booked = listToday().find((made) => isStanding(made) && parcel.note in made.purchase.lines);
      if (!booked) return;
      app.arriveAt('ExpressBookingStatusScreen', { bookingId: booked.id });
      app.dispatch(cancelBooking.request({ id: booked.id, reason: 'UCR_CHANGED_MIND' }));
      await app.skip(1000);
    },
  };
}
