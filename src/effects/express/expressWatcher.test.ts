import { expect, test } from 'vitest';
import type { App } from '@/app/openCheckout';
import { fillForm, getMade, home, openForm, PAST, tower } from '@/app/openParcel';
import { startApp } from '@/app/startApp';
import { CommonError } from '@/model/errors';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { getMe, setOngoingBookingCount } from '@/store/account/actions';
import { addUserAddress, updateUserAddress } from '@/store/address/actions';
import { selectAddressScreenUsersAddresses } from '@/store/address/addressScreen';
import { setRemoteConfigs, updateAddress, updatePaymentMethod } from '@/store/app/actions';
import {
  applyExpressCoupon,
  cancelBooking,
  chooseParcelPlace,
  continueAfterPayment,
  createBooking,
  enterExpress,
  getBooking,
  getMoreMyBookings,
  getMyBookings,
  getOngoingBookings,
  populateFromAddress,
  populateSenderInformation,
  resetExpress,
  retryEstimatedBooking,
  swapAddress,
  updateCOD,
  updateExpressPackageWeight,
  updateInsurance,
  updateRecipientInformation,
  updateSenderInformation,
  updateServiceType,
  updateToAddress,
} from '@/store/express/actions';
import { selectBookingRequest } from '@/store/express/bookingRequest';
import { selectDeliveryType, selectExpressEstimatedBooking, selectExpressPackageWeight } from '@/store/express/express';
import {
  selectExpressBooking,
  selectExpressOngoingBookingIds,
  selectIsBooking,
  selectIsCancelling,
  selectMyBookings,
} from '@/store/express/expressBookings';
import { selectExpressSubtotal } from '@/store/express/prices';
import { getSavedPayments } from '@/store/payment/actions';
import { selectExpressPaymentMethod } from '@/store/payment/expressMethod';
import { expressPayment } from '@/store/payment/expressPayment';
import { account } from '../../../service/account/account';
import { phone } from '../../../service/app/phone';
import { network } from '../../../service/desk';
import { express } from '../../../service/express/express';
import { expressCheckout } from '../../../service/express/expressCheckout';

const airport = { feature: 'Bến xe Củ Chi', address: 'Củ Chi', lat: 10.97, lng: 106.495 };

const getTotal = (app: App) => selectExpressEstimatedBooking(app.getState())?.grandTotalPrice;
const countOwn = () => PAST + getMade().length;

test('one question brings the first price and the delivery type that the service proposes', async () => {
  const app = await openForm();
  expect(selectDeliveryType(app.getState())).toMatchObject({ id: 'FAST' });
  expect(app.getState().express).toMatchObject({ showServiceTypesPopup: true, isLoading: false, sender: { phone: '0907654321', notes: 'Tầng 7' } });
  expect(app.countRequests('/bookings/estimate')).toBe(1);
});

test('a parcel is never booked with a method that only orders accept, even before the saved payments have loaded', async () => {
  const app = await openForm();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'APPOTA' }));
  expect(selectExpressPaymentMethod(app.getState())).toBe('CASH');
  expect(selectBookingRequest(app.getState())?.payment).toEqual({ method: 'CASH' });
});

test('beyond every delivery type there is none to choose, and the customer is shown so', async () => {
  const app = await openForm({ to: airport });
  expect(selectDeliveryType(app.getState())).toBeNull();
  expect(app.getState().express).toMatchObject({ showServiceTypesPopup: true, estimatedBooking: { deliveryOptions: [] } });
});

test('each change that affects the price loads it again, with the coupon, and the total is what the booking costs', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(applyExpressCoupon({ code: 'GUIHANG10' }));
  await app.settle();
  const totals = [getTotal(app)];
  const change = async (action: Parameters<App['dispatch']>[0]) => {
    app.dispatch(action);
    await app.settle();
    expect(selectExpressEstimatedBooking(app.getState())?.coupon?.code).toEqual(['GUIHANG10']);
    totals.push(getTotal(app));
  };
  await change(updateCOD(600_000));
  await change(updateInsurance(true));
  await change(updateServiceType({ id: 'INSTANT' }));
  expect(new Set(totals).size).toBe(4);

  // Prices may change while the customer looks at the total.
  expressCheckout.state.isBusyHour = true;
  app.dispatch(createBooking.request());
  const { payload } = await app.next(createBooking.success);
  expect(payload).toMatchObject({ grandTotalPrice: totals.at(-1), codAmount: 600_000, status: 'READY' });
});

test('of two changes in quick succession only the last answer counts', async () => {
  const app = await fillForm(await openForm());
  network.state.delay = 2000;
  app.dispatch(updateCOD(1_900_000));
  await app.skip(1000);
  network.state.delay = 0;
  app.dispatch(updateCOD(undefined));
  await app.skip(3000);
  expect(selectExpressEstimatedBooking(app.getState())?.surcharges).toEqual([]);
});

test('a way whose price can’t be had shows no price of another way, and is priced when the customer tries again', async () => {
  const app = await fillForm(await openForm());
  network.state.isOffline = true;
  app.dispatch(swapAddress());
  await app.settle();
  expect(app.getState().express).toMatchObject({ estimatedBooking: null, error: CommonError.NETWORK_FAILED, isLoading: false });
  app.dispatch(createBooking.request());
  await app.settle();
  expect({ bookings: countOwn(), isBooking: selectIsBooking(app.getState()), alerts: alerts.shown.length }).toEqual({
    bookings: PAST,
    isBooking: false,
    alerts: 1,
  });

  network.state.isOffline = false;
  app.dispatch(retryEstimatedBooking());
  await app.settle();
  expect(getTotal(app)).toBeGreaterThan(0);
});

test('while the screen shows no price, a press brings it, and books nothing', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(updateCOD(300_000));
  await app.settle();
  // The new amount costs the same, but the customer can't know that.
  network.state.isOffline = true;
  app.dispatch(updateCOD(400_000));
  await app.settle();
  expect(selectExpressSubtotal(app.getState())).toBeUndefined();
  network.state.isOffline = false;
  app.dispatch(createBooking.request());
  await app.settle();
  expect([countOwn(), selectExpressSubtotal(app.getState())]).toEqual([PAST, expect.any(Number)]);
  app.dispatch(createBooking.request());
  await app.next(createBooking.success);
});

test('two presses send one rider, and lead to the booking', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(createBooking.request());
  app.dispatch(createBooking.request());
  await app.skip(3000);
  app.dispatch(createBooking.request());
  await app.settle();
  expect(countOwn()).toBe(PAST + 2);
  expect(JSON.stringify(app.moves)).toContain(`booking-${express.state.bookings.length}`);
  expect(app.getState().auth.ongoingBookingCount).toBe(2);
});

test.each(['with 500', 'with an empty body', 'after 75 seconds'])(
  'a booking that is made but answered %s is found, and no second rider sent',
  async (costlyAnswer) => {
    const app = await fillForm(await openForm());
    Object.assign(network.state, { costlyAnswer });
    app.dispatch(createBooking.request());
    await app.skip(40_000);
    expect(selectExpressBooking(app.getState(), `booking-${express.state.bookings.length}`)).toBeDefined();
    expect(countOwn()).toBe(PAST + 1);
  },
);

test('a price that has grown old is asked for before the booking, and a new one is shown first', async () => {
  const app = await fillForm(await openForm());
  expressCheckout.state.isBusyHour = true;
  await app.skip(11 * 60_000);
  app.dispatch(createBooking.request());
  await app.settle();
  expect(countOwn()).toBe(PAST);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('total has changed') }]);
  app.dispatch(createBooking.request());
  await app.settle();
  expect(countOwn()).toBe(PAST + 1);
});

test('a code that is refused is taken off with a word, and the parcel is priced without it', async () => {
  const app = await fillForm(await openForm());
  const total = getTotal(app);
  app.dispatch(applyExpressCoupon({ code: 'FREESHIP' }));
  await app.settle();
  expect(alerts.shown).toMatchObject([{ message: 'This code is for food only.' }]);
  expect(app.getState().express).toMatchObject({ couponCode: '', error: null });
  expect(getTotal(app)).toBe(total);
});

test.each([
  { kind: 'enabled', target: 'ExpressScreen' },
  { kind: 'pays later', target: 'ExpressScreen' },
  { kind: 'not enabled', target: 'NonExpressUserScreen' },
  { kind: 'individual', target: 'IndividualUserScreen' },
  { kind: 'business', target: 'BusinessRegisterSuccessScreen' },
  { kind: 'blocked', target: 'Home' },
])('the way in of an account that is “$kind” leads to $target', async ({ kind, target }) => {
  const app = await startApp({ as: 'minh' });
  phone.state.customer = 'minh';
  expressCheckout.state.kind = kind;
  expressCheckout.onDeskChange?.('kind');
  app.arriveAt('ExpressRootScreen');
  app.dispatch(enterExpress());
  await app.settle();
  expect(JSON.stringify(app.moves.at(-1))).toContain(`"name":"${target}"`);
  expect(dialogs.shown).toHaveLength(kind === 'blocked' ? 1 : 0);
});

test('where the way in can’t be found out, the customer goes back and reads why', async () => {
  const app = await startApp({ as: 'minh' });
  network.state.failure = '500';
  app.arriveAt('ExpressRootScreen');
  app.dispatch(enterExpress());
  await app.settle();
  expect(app.moves.at(-1)).toMatchObject({ type: 'GO_BACK' });
  expect(alerts.shown).toHaveLength(1);
});

test.each([{ as: 'minh' }, { as: undefined }])('a customer ($as) whom a link has led elsewhere meanwhile stays there', async ({ as }) => {
  const app = await startApp({ as });
  // A link can be quicker than the screen that waits.
  app.arriveAt('OrderStatus');
  app.dispatch(enterExpress());
  await app.settle();
  expect(app.moves).toEqual([]);
});

test('a blocked customer reads why in the app’s own dialog, once', async () => {
  await openForm({ as: 'duc' });
  expect(dialogs.shown).toMatchObject([{ subtitle: expect.stringContaining('banned') }]);
  expect(alerts.shown).toEqual([]);
});

test('what has to be paid first goes on to its payment, and the checkout stays busy until that ends', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  app.dispatch(createBooking.request());
  const { payload } = await app.next(expressPayment.requestPayment.request);
  expect(payload).toMatchObject({ status: 'PROCESSING', payment: { method: 'ZALO' } });
  expect(selectIsBooking(app.getState())).toBe(true);
});

test('the form of a parcel that is booked closes, and the next parcel’s form stays', async () => {
  const app = await fillForm(await openForm());
  app.arriveAt('ExpressBookingScreen');
  const countClosed = () => app.moves.filter((move) => move.type === 'POP' && move.source === 'ExpressBookingScreen').length;
  app.dispatch(createBooking.request());
  const { payload: booking } = await app.next(createBooking.success);
  expect(countClosed()).toBe(1);

  app.dispatch(updateRecipientInformation({ name: 'Anh Bình', phone: '0912345003' }));
  app.dispatch(continueAfterPayment({ booking }));
  await app.settle();
  expect(countClosed()).toBe(1);
});

test('a wallet with too little in it leads to other ways to pay, as at the food checkout', async () => {
  const app = await fillForm(await openForm({ as: 'lan' }));
  app.dispatch(getSavedPayments.request());
  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  await app.settle();
  app.arriveAt('PaymentBalanceModal');
  app.dispatch(createBooking.request());
  await app.next(createBooking.failure);
  expect(app.moves).toMatchObject([{ payload: { name: 'PaymentBalanceModal', params: { isExpress: true } } }]);
  expect(alerts.shown).toEqual([]);
});

test('a booking can be cancelled until its rider has the parcel; after that the service says why not', async () => {
  const app = await fillForm(await openForm());
  const id = `booking-${express.state.bookings.length + 1}`;
  app.dispatch(createBooking.request());
  await app.next(createBooking.success);
  await app.skip(50_000);
  // The new status is there while the customer still reads why.
  alerts.press = () => new Promise(() => {});
  app.dispatch(cancelBooking.request({ id, reason: 'UCR_CHANGED_MIND' }));
  await app.settle();
  expect(alerts.shown).toMatchObject([{ title: "Your booking can't be cancelled", message: expect.stringContaining('picked up') }]);
  expect(selectExpressBooking(app.getState(), id)?.status).toBe('PICKED');
});

test('each parcel is cancelled by its own press, and a press without a connection says so', async () => {
  const app = await startApp({ as: 'thao' });
  app.dispatch(getOngoingBookings.request());
  await app.settle();
  const ids = selectExpressOngoingBookingIds(app.getState()).filter((id) => selectExpressBooking(app.getState(), id)?.status !== 'PICKED');
  const getStatuses = () => ids.map((id) => selectExpressBooking(app.getState(), id)?.status);
  const cancelAll = () => ids.map((id) => app.dispatch(cancelBooking.request({ id, reason: 'UCR_TOO_LONG' })));
  network.state.isOffline = true;
  cancelAll();
  await app.settle();
  expect(alerts.shown).toHaveLength(ids.length);
  expect(getStatuses()).not.toContain('CANCELED');

  network.state.isOffline = false;
  cancelAll();
  expect(ids.every((id) => selectIsCancelling(app.getState(), id))).toBe(true);
  // The booking still has its old status.
  const { meta } = await app.next(cancelBooking.success);
  expect(selectIsCancelling(app.getState(), meta.question.id)).toBe(true);
  await app.settle();
  expect(getStatuses()).toEqual(ids.map(() => 'CANCELED'));
  expect(ids.some((id) => selectIsCancelling(app.getState(), id))).toBe(false);
  expect(app.getState().auth.ongoingBookingCount).toBe(1);
});

/** Three parcels are the most, and there were three when they were last counted. */
async function pressAddress(prepare: () => unknown) {
  const app = await startApp({ as: 'minh' });
  app.dispatch(setRemoteConfigs({ express: { onGoingLimit: 3 } }));
  app.dispatch(setOngoingBookingCount(3));
  app.arriveAt('ExpressScreen');
  prepare();
  app.dispatch(chooseParcelPlace('recipient'));
  await app.settle();
  const getOpened = () => app.moves.map(({ payload }) => payload && 'name' in payload && payload.name);
  return { ...app, getOpened };
}

test('the limit of parcels holds only for those that are still under way when an address is pressed', async () => {
  const arrived = await pressAddress(() => {});
  expect(arrived.getOpened()).toEqual(['AddressScreen']);
  expect(dialogs.shown).toEqual([]);

  const full = await pressAddress(() => {
    for (const one of express.state.bookings.filter(({ userId }) => userId === 'minh').slice(-3))
      Object.assign(one, { status: 'READY', isAsleep: true });
  });
  expect(full.getOpened()).toEqual([]);
  expect(dialogs.shown).toEqual([expect.objectContaining({ subtitle: expect.stringContaining('up to 3') })]);
});

test('a press that waits in vain for the number of parcels says so, but not over another screen', async () => {
  const app = await pressAddress(() => Object.assign(network.state, { delay: 60_000 }));
  await app.skip(3000);
  expect(alerts.shown).toHaveLength(1);
  app.dispatch(chooseParcelPlace('recipient'));
  app.arriveAt('Merchant');
  await app.skip(3000);
  expect(alerts.shown).toHaveLength(1);
  expect(app.getOpened()).toEqual([]);
});

test('reading another booking leaves the form as it is; closing it leaves nothing', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(updateCOD(500_000));
  await app.settle();
  const request = selectBookingRequest(app.getState());
  app.dispatch(getBooking.request({ id: 'booking-3' }));
  await app.next(getBooking.success);
  expect(selectBookingRequest(app.getState())).toBe(request);

  app.dispatch(resetExpress());
  await app.settle();
  expect(app.getState().express).toMatchObject({ cod: undefined, toAddress: null, estimatedBooking: null, recipient: {} });
});

test('45 past bookings come page by page, without a hole or a double', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getMyBookings.request());
  await app.next(getMyBookings.success);
  app.dispatch(getMoreMyBookings.request());
  await app.next(getMoreMyBookings.success);
  const { items } = selectMyBookings(app.getState());
  expect(new Set(items.map(({ id }) => id)).size).toBe(PAST);
  expect(items.map(({ createdAt = '' }) => createdAt)).toEqual(
    items
      .map(({ createdAt = '' }) => createdAt)
      .sort()
      .reverse(),
  );
});

test.each([
  { as: 'lan', where: 'a saved address', typed: {}, place: { id: 'lan-home', remark: 'Tầng 7, gọi trước khi lên' } },
  { as: 'lan', where: 'a saved address with a note for the food', typed: { remark: 'gate 2', addressDetail: 'gate 2' }, place: { remark: 'gate 2' } },
  { as: 'lan', where: 'a saved address whose note was cleared', typed: { remark: '', addressDetail: '' }, place: { id: 'lan-home', remark: '' } },
  { as: 'minh', where: 'any other place', typed: {}, place: null },
])('the parcel is fetched where food comes to, if that is $where', async ({ as, typed, place }) => {
  const app = await startApp({ as });
  app.dispatch(updateAddress({ address: { ...home, ...typed }, eventType: 'user' }));
  app.dispatch(populateFromAddress());
  await app.settle();
  expect(app.getState().express.fromAddress).toEqual(place && expect.objectContaining(place));
});

test.each([
  ['changed', updateUserAddress, { id: 'lan-work' }],
  ['replaced by another of its name', addUserAddress, {}],
])('a parcel follows a saved address that is %s, and is priced anew', async (_, save, id) => {
  const app = await openForm({ as: 'lan' });
  const [, work] = selectAddressScreenUsersAddresses(app.getState());
  if (!work) return expect.fail('No address');
  app.dispatch(updateToAddress(work));
  app.dispatch(updateRecipientInformation({ notes: work.remark }));
  app.dispatch(updateSenderInformation({ notes: 'Ring twice' }));
  await app.settle();
  const total = getTotal(app);
  app.dispatch(save.request({ ...id, title: 'Work', address: 'Củ Chi', lat: 10.85, lng: 106.65, remark: 'Gate 3' }));
  await app.next(save.success);
  expect(getTotal(app)).toBeUndefined();
  await app.settle();
  expect(getTotal(app)).toBeGreaterThan(total ?? 0);
  expect(selectBookingRequest(app.getState())).toMatchObject({
    sender: { notes: 'Ring twice' },
    recipient: { location: [106.65, 10.85], notes: 'Gate 3' },
  });

  app.dispatch(updateRecipientInformation({ notes: 'For Hạnh' }));
  app.dispatch(updateUserAddress.request({ ...work, remark: 'Gate 4' }));
  await app.next(updateUserAddress.success);
  await app.settle();
  expect(selectBookingRequest(app.getState())?.recipient).toMatchObject({ location: [work.lng, work.lat], notes: 'For Hạnh' });
});

test('a parcel follows a saved address that another phone has changed, and is the same parcel when others change', async () => {
  const app = await openForm({ as: 'lan' });
  const [, work] = selectAddressScreenUsersAddresses(app.getState());
  app.dispatch(updateToAddress(work ?? null));
  app.dispatch(updateRecipientInformation({ notes: work?.remark }));
  await app.settle();
  const changeElsewhere = async (id: string) => {
    const { savedAddresses = [] } = account.state.users.get('lan') ?? {};
    Object.assign(savedAddresses.find((saved) => saved.id === id) ?? {}, { remark: 'Gate 5' });
    app.dispatch(getMe.request());
    await app.next(getMe.success);
    return selectBookingRequest(app.getState())?.recipient;
  };
  const recipient = selectBookingRequest(app.getState())?.recipient;
  expect(await changeElsewhere('lan-home')).toBe(recipient);
  expect(await changeElsewhere('lan-work')).toMatchObject({ notes: 'Gate 5' });
});

test.each([
  { from: 'this version', stored: {}, before: '' },
  { from: 'an earlier version', stored: { addressDetail: '' }, before: 'Floor 2' },
])('after a new start with an address from $from, the note that is saved with it counts as saved, not as typed', async ({ stored, before }) => {
  const app = await startApp({ as: 'lan' });
  const { savedAddresses: [saved] = [] } = account.state.users.get('lan') ?? {};
  const save = async (remark: string) => {
    Object.assign(saved ?? {}, { remark });
    app.dispatch(getMe.request());
    await app.next(getMe.success);
  };
  await save(before);
  const [address = {}] = selectAddressScreenUsersAddresses(app.getState());
  app.dispatch(updateAddress({ address: { ...address, ...stored }, eventType: 'last' }));
  await app.skip(3000);
  await app.restart();
  await app.launch();
  app.dispatch(populateFromAddress());
  app.dispatch(populateSenderInformation());
  await save('Floor 9');
  expect(app.getState()).toMatchObject({
    address: { remark: 'Floor 9' },
    express: { sender: { notes: 'Floor 9' }, fromAddress: { remark: 'Floor 9' } },
  });
});

test('a new way may have other delivery types: a weight that the proposed one doesn’t carry is chosen anew', async () => {
  const app = await fillForm(await openForm());
  app.dispatch(updateServiceType({ id: 'BULKY' }));
  app.dispatch(updateExpressPackageWeight({ id: 'UNDER_30', message: '' }));
  await app.settle();
  app.dispatch(updateToAddress({ ...tower, lat: 10.862, lng: 106.66 }));
  await app.settle();
  expect(selectDeliveryType(app.getState())).toBeNull();
  expect(selectExpressPackageWeight(app.getState())).toBeNull();
});
