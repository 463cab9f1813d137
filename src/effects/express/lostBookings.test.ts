import { expect, test } from 'vitest';
import type { App } from '@/app/openCheckout';
import { fillForm, getMade, openForm, startParcel } from '@/app/openParcel';
import { fake as appState } from '@/platform/device/appState';
import { fake as alerts } from '@/platform/messages/alert';
import { getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { selectOngoingBookingCount } from '@/store/account/auth';
import { changeNetworkState, refreshDynamicConfigs, setRemoteConfigs, updatePaymentMethod } from '@/store/app/actions';
import { applyExpressCoupon, createBooking, getBooking, getOngoingBookings, resetExpress, updateCOD, updateInsurance } from '@/store/express/actions';
import { selectExpressAppliedCouponCode } from '@/store/express/express';
import { selectIsBooking } from '@/store/express/expressBookings';
import { expressPayment } from '@/store/payment/expressPayment';
import { openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';
import { express } from '../../../service/express/express';

const bridge = { feature: 'Cầu Ba Son', address: 'Quận 1', lat: 10.7797, lng: 106.7114 };

async function openFilledForm() {
  const app = await fillForm(await openForm());
  express.state.isByHand = true;
  return app;
}

/** The customer reads that the booking has failed. The service makes it at once, or only after the next press. */
async function lose(app: App, isLate: boolean) {
  Object.assign(network.state, isLate ? { delay: 100_000 } : { costlyAnswer: 'after 75 seconds' });
  app.dispatch(createBooking.request());
  await app.settle();
  Object.assign(network.state, { delay: 0, isOffline: !isLate });
  for (let second = 0; second < 45; second += 1) await app.skip(1000);
  expect(selectIsBooking(app.getState())).toBe(false);
  Object.assign(network.state, { isOffline: false, costlyAnswer: 'as usual' });
  expect([getMade().length, alerts.shown.splice(0).length]).toEqual([isLate ? 0 : 1, 1]);
}

async function press(app: App) {
  app.dispatch(createBooking.request());
  await app.settle();
  // The late booking is made by then.
  await app.skip(100_000);
  return { made: getMade().map(({ status }) => status), questions: alerts.shown.map(({ message }) => message) };
}

const startAnew = async (app: App, to?: typeof bridge, phone?: string) => {
  app.dispatch(resetExpress());
  await fillForm(await startParcel(app, to), phone);
};
const see = async (app: App) => {
  app.dispatch(getBooking.request({ id: getMade()[0]?.id ?? '' }));
  await app.next(getBooking.success);
};
const restart = async (app: App) => {
  appState.change('background');
  await app.settle();
  appState.change('active');
  await app.restart();
  app.dispatch(getCredentialsSuccess(openSession('minh')));
  app.dispatch(refreshDynamicConfigs());
  await app.next(setRemoteConfigs);
};
const signInAgain = (app: App) => {
  app.dispatch(logoutSuccess());
  app.dispatch(getCredentialsSuccess(openSession('minh')));
};

type Case = {
  /** What the customer does between the two presses. */
  readonly next: string;
  readonly act?: (app: App) => unknown;
  readonly isLate?: boolean;
  /** How many bookings there are in the end, when the customer always wants another one. */
  readonly count: number;
  readonly isAsked?: boolean;
};

const cases: readonly Case[] = [
  { next: 'presses again', count: 1 },
  { next: 'presses again', isLate: true, count: 1 },
  { next: 'presses again after its price has run out', act: (app) => app.skip(6 * 60_000), count: 1 },
  // Reading the lists meanwhile doesn't make it an old one.
  { next: 'waits', act: (app) => app.dispatch(getOngoingBookings.request()), count: 1 },
  { next: 'changes the parcel', act: (app) => app.dispatch(updateCOD(700_000)), count: 2, isAsked: true },
  { next: 'changes the parcel', act: (app) => app.dispatch(updateCOD(700_000)), isLate: true, count: 1 },
  { next: 'fills in the same parcel anew', act: (app) => startAnew(app), count: 2, isAsked: true },
  { next: 'fills in the same parcel anew', act: (app) => startAnew(app), isLate: true, count: 1 },
  { next: 'sends another parcel to the same house', act: (app) => startAnew(app, undefined, '0912345002'), count: 2, isAsked: true },
  { next: 'sends another parcel to the same person', act: (app) => startAnew(app, bridge), count: 2, isAsked: true },
  { next: 'sends one to somebody else', act: (app) => startAnew(app, bridge, '0912345002'), count: 2 },
  { next: 'sends one to somebody else', act: (app) => startAnew(app, bridge, '0912345002'), isLate: true, count: 2 },
  {
    next: 'sees the first one on its way, and sends the same again',
    async act(app) {
      await see(app);
      await startAnew(app);
    },
    count: 2,
  },
  {
    next: 'sees the first one in the list, and sends the same again',
    async act(app) {
      app.arriveAt('OngoingOrderHistoryContainer');
      app.dispatch(getOngoingBookings.request());
      await app.next(getOngoingBookings.success);
      await startAnew(app);
    },
    count: 2,
  },
  {
    next: 'starts the app again, and fills in the same parcel',
    async act(app) {
      await restart(app);
      await startAnew(app);
    },
    count: 2,
    isAsked: true,
  },
  {
    next: 'starts the app again, and fills in the same parcel',
    async act(app) {
      await restart(app);
      await startAnew(app);
    },
    isLate: true,
    count: 1,
  },
  {
    next: 'signs out and in, and fills in the same parcel',
    async act(app) {
      signInAgain(app);
      await startAnew(app);
    },
    count: 2,
  },
];

test.each(cases)('after a lost booking (late: $isLate) the customer $next: $count', async ({ act, isLate = false, count, isAsked = false }) => {
  const app = await openFilledForm();
  await lose(app, isLate);
  await act?.(app);
  await app.settle();
  const { made, questions } = await press(app);
  expect(made).toEqual(Array.from({ length: count }, () => 'READY'));
  expect(questions).toEqual(isAsked ? ['Your first booking went through. Send another one?'] : []);
});

test('a customer who has gone home after a lost booking sees it counted when the line is back', async () => {
  const app = await openFilledForm();
  const before = selectOngoingBookingCount(app.getState());
  await lose(app, false);
  app.dispatch(resetExpress());
  app.arriveAt('Home');
  app.dispatch(changeNetworkState(false));
  await app.settle();
  expect(selectOngoingBookingCount(app.getState())).toBe(before);
  app.dispatch(changeNetworkState(true));
  await app.settle();
  expect(selectOngoingBookingCount(app.getState())).toBe(before + 1);
});

test('a customer who wants no other parcel is shown the first one', async () => {
  const app = await openFilledForm();
  await lose(app, false);
  await startAnew(app);
  alerts.press = () => 0;
  const { made } = await press(app);
  expect(made).toHaveLength(1);
  expect(JSON.stringify(app.moves.at(-1))).toContain(getMade()[0]?.id);
});

test.each([false, true])('a lost booking that a wallet has to pay makes room for one in cash (late: %s)', async (isLate) => {
  const app = await openFilledForm();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  await lose(app, isLate);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  await app.settle();
  expect((await press(app)).made).toEqual(isLate ? ['READY'] : ['DELETED', 'READY']);
});

test.each([
  { next: 'one to another person in the same house', phone: '0912345002', first: 'PROCESSING' },
  { next: 'one to the same person elsewhere', to: bridge, first: 'PROCESSING' },
  { next: 'the same one in cash', isInCash: true, first: 'DELETED' },
])('the money for a parcel is on its way, and the customer books $next: the first is $first', async ({ to, phone, isInCash, first }) => {
  const app = await openFilledForm();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  app.dispatch(createBooking.request());
  await app.next(expressPayment.requestPayment.request);
  await app.skip(1000);
  app.dispatch(expressPayment.leavePaymentView());
  await app.skip(2000);
  await restart(app);

  await startAnew(app, to, phone);
  if (isInCash) app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  await app.settle();
  expect(await press(app)).toEqual({ made: [first, isInCash ? 'READY' : 'PROCESSING'], questions: [] });
});

test('a lost booking keeps no coupon from its own parcel', async () => {
  const app = await openFilledForm();
  app.dispatch(applyExpressCoupon({ code: 'GUIHANG10' }));
  await app.settle();
  await lose(app, false);
  app.dispatch(updateInsurance(true));
  await app.settle();
  expect([selectExpressAppliedCouponCode(app.getState()), alerts.shown]).toEqual(['GUIHANG10', []]);
});
