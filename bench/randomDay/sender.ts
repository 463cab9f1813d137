import { expect } from 'vitest';
import { fillForm, startParcel, tower } from '@/app/openParcel';
import { startApp } from '@/app/startApp';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as appState } from '@/platform/device/appState';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { refreshDynamicConfigs, updatePaymentMethod } from '@/store/app/actions';
import {
  applyExpressCoupon,
  createBooking,
  getBooking,
  getOngoingBookings,
  resetExpress,
  updateCOD,
  updateInsurance,
  updateRecipientInformation,
} from '@/store/express/actions';
import { selectExpressBooking, selectExpressOngoingBookingIds, selectIsBooking } from '@/store/express/expressBookings';
import { selectExpressSubtotal } from '@/store/express/prices';
import { expressPayment } from '@/store/payment/expressPayment';
import type { Outcome } from '../../service/payment/walletKinds';
import { decide, leave } from '../../service/payment/wallets';
import type { Random } from './random';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const market = { feature: 'Chợ Tân Định', address: 'Quận 1', lat: 10.789, lng: 106.6905 };
export const ends = [tower, market].flatMap((to) => ['0912345001', '0912345002'].map((phone) => ({ to, phone })));
export type Parcel = (typeof ends)[number] & { readonly note: string };
const outcomes: readonly Outcome[] = ['paid', 'paid', 'paid', 'twice', 'late', 'open', 'refused', 'cancelled', 'poor', 'silent'];

/** A simulated customer who sends parcels. Each has a note of its own, by which its bookings are recognised. */
export async function createSender(userId: string, { isLucky, pick }: Random) {
  const app = await startApp({ as: userId });
  await app.launch();
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  /** The totals that the screen has shown, by note. */
  const shown = new Map<string, number[]>();

  async function fill({ to, phone, note }: Parcel) {
    app.dispatch(resetExpress());
    await startParcel(app, to);
    await fillForm(app, phone);
    app.dispatch(updateRecipientInformation({ notes: note }));
    await changeMind();
  }

  const wishes = [
    () => app.dispatch(applyExpressCoupon({ code: pick(['GUIHANG10', 'GUIHANG20']) })),
    () => app.dispatch(updateCOD(pick([0, 300_000, 777_777]))),
    () => app.dispatch(updateInsurance(isLucky(0.5))),
    () => app.dispatch(updatePaymentMethod({ paymentMethod: pick(['CASH', 'ZALO', 'CASH_BY_RECIPIENT']) })),
  ];
  async function changeMind() {
    do pick(wishes)();
    while (isLucky(0.5));
    await app.skip(SECOND);
  }

  /** Presses "Book", and waits for the result. */
  async function press(note: string) {
    const total = selectExpressSubtotal(app.getState());
    if (total === undefined) return;
    shown.set(note, [...(shown.get(note) ?? []), total]);
    app.dispatch(createBooking.request());
    const end = Date.now() + 5 * MINUTE;
    while (selectIsBooking(app.getState())) {
      expect(Date.now(), 'the checkout ends being busy').toBeLessThan(end);
      await app.skip(SECOND);
      await pay();
    }
    await app.skip(2 * SECOND);
  }

  /** Chooses a random result in the wallet, if the app has opened one. */
  async function pay() {
    const token = walletApps.pages.splice(0).at(-1)?.split('/').at(-1);
    if (!token) return;
    decide(token, pick(outcomes));
    const words = leave(token);
    for (const { kind, data } of words) {
      if (kind === 'link') DeepLinkService.openURL(String(data));
      else vendorEvents.tell(kind, data);
    }
    await app.skip(SECOND);
    if (words.length === 0) app.dispatch(pick([expressPayment.closePaymentView, expressPayment.leavePaymentView])());
  }

  async function restart() {
    appState.change('background');
    await app.settle();
    appState.change('active');
    await app.restart();
    await app.launch();
    app.dispatch(refreshDynamicConfigs());
    await app.settle();
  }

  /** The notes of the parcels that the customer sees on their way. */
  async function readList() {
    app.arriveAt('OngoingOrderHistoryContainer');
    app.dispatch(getOngoingBookings.request());
    await app.settle();
    app.arriveAt('ExpressScreen');
    return selectExpressOngoingBookingIds(app.getState()).map((id) => selectExpressBooking(app.getState(), id)?.recipient?.notes);
  }

  /** Whether the app has shown this parcel as booked. */
  const isTold = (note: string) =>
    app.actions.some(
      (action) => (createBooking.success.match(action) || getBooking.success.match(action)) && action.payload.recipient?.notes === note,
    );

  return { shown, fill, changeMind, press, restart, readList, isTold, rest: () => app.skip(15 * MINUTE) };
}
