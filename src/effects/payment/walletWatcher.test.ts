import { describe, expect, test } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { openCheckout } from '@/app/openCheckout';
import { food, parcel, type Sale } from '@/app/sales';
import { startApp } from '@/app/startApp';
import type { PaymentTypes } from '@/model/payment/method';
import type { Payable } from '@/model/payment/params';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { build } from '@/platform/build';
import { fake as appState } from '@/platform/device/appState';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { expireRefreshTokenSuccess, getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { updatePaymentMethod } from '@/store/app/actions';
import { setBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { order as placing } from '@/store/checkout/actions';
import { requestPayment } from '@/store/payment/actions';
import { selectInProgress, selectInProgressExpress } from '@/store/payment/payment';
import { openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';
import { findBooking, setBookingPaid } from '../../../service/express/express';
import { cancelByMerchant, findOrder } from '../../../service/order/order';
import { outbox } from '../../../service/outside/outbox';
import { payment } from '../../../service/payment/payment';
import type { Outcome, WalletReport } from '../../../service/payment/walletKinds';
import { chooseOutcome, leaveWallet, wallets } from '../../../service/payment/wallets';

type App = Awaited<ReturnType<typeof startApp>>;

/** The service has taken an order, and asks the customer into a wallet. */
async function openWallet<Paid extends Payable>(sale: Sale<Paid>, method: PaymentTypes) {
  const app = await startApp({ as: 'minh' });
  payment.state.momoAsksFrom = 0;
  const { placed, pay } = await sale.place(method);
  app.dispatch(pay);
  await app.skip(1000);
  return { app, placed };
}

function hear({ kind, data }: WalletReport) {
  if (kind === 'link') DeepLinkService.openURL(String(data));
  else vendorEvents.tell(kind, data);
}

const readToken = () => walletApps.pages.at(-1)?.split('/').at(-1) ?? '';

/** The customer decides in the wallet and leaves it; its report reaches the app. */
async function press(app: App, outcome: Outcome) {
  chooseOutcome(readToken(), outcome);
  for (const report of leaveWallet(readToken())) hear(report);
  await app.skip(100);
}

/** The phone has closed the app while its customer was in the wallet. */
async function startAnew(app: App) {
  await app.restart();
  app.dispatch(getCredentialsSuccess(openSession('minh')));
  await app.settle();
}

const count = (app: App, { type }: { readonly type: string }) => app.actions.filter((action) => action.type === type).length;
const getMoves = (app: App) => JSON.stringify(app.moves);

const ofParcels = ['MOMO', 'ZALO', 'VNP', 'VNPW'] as const;
const ofFood = [...ofParcels, 'APPOTA'] as const;

describe.each([
  { sale: food as Sale, methods: ofFood },
  { sale: parcel as Sale, methods: ofParcels },
])('$sale.name', ({ sale, methods }) => {
  test.each(methods)('%s: a payment counts once, even if the wallet reports it twice', async (method) => {
    const { app, placed } = await openWallet(sale, method);
    await press(app, 'twice');
    expect(sale.getStatus(placed.id)).toBe('READY');
    expect(count(app, sale.done)).toBe(1);
    expect(getMoves(app)).toContain(sale.screen);
    expect([selectInProgress(app.getState()), selectInProgressExpress(app.getState())]).toEqual([null, null]);
    expect(alerts.shown).toEqual([]);
  });

  test('what is paid is shown, though the service answers without it when the app looks', async () => {
    const { app, placed } = await openWallet(sale, 'MOMO');
    changeAnswer(`/${placed.id}`, () => ({ message: 'OK' }));
    await press(app, 'paid');
    expect([count(app, sale.done), count(app, sale.givenUp)]).toEqual([1, 0]);
    expect(getMoves(app)).toContain(placed.id);
  });

  test.each(methods.flatMap((method) => (['refused', 'cancelled', 'poor'] as const).map((outcome) => [method, outcome] as const)))(
    '%s, %s: nothing was ordered, and the checkout can be used again',
    async (method, outcome) => {
      const { app, placed } = await openWallet(sale, method);
      await press(app, outcome);
      expect(sale.getStatus(placed.id)).toBe('DELETED');
      expect(count(app, sale.done)).toBe(0);
      expect(count(app, sale.givenUp)).toBe(1);
      expect(alerts.shown).toHaveLength(method === 'VNP' && outcome === 'cancelled' ? 0 : 1);
    },
  );

  test.each(methods)('%s: closing its screen gives the payment up, once', async (method) => {
    const { app, placed } = await openWallet(sale, method);
    await press(app, 'silent');
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
    app.dispatch(sale.actions.closePaymentView());
    app.dispatch(sale.actions.closePaymentView());
    await app.skip(100);
    expect(sale.getStatus(placed.id)).toBe('DELETED');
    expect(network.state.log.filter(({ method: verb, path }) => verb === 'DELETE' || path.includes('self-cancel'))).toHaveLength(1);
    expect(count(app, sale.givenUp)).toBe(1);
  });

  test.each(methods.filter((method) => method !== 'MOMO' && method !== 'ZALO'))(
    '%s: a payment still under way is shown as such, and nothing is deleted',
    async (method) => {
      const { app, placed } = await openWallet(sale, method);
      await press(app, 'open');
      expect(sale.getStatus(placed.id)).toBe('PROCESSING');
      expect(getMoves(app)).toContain(sale.screen);
      await app.skip(15_000);
      expect(sale.getStatus(placed.id)).toBe('READY');
    },
  );

  test.each(methods)('%s: money that comes after the customer has given up goes back, and the customer reads so', async (method) => {
    const { app, placed } = await openWallet(sale, method);
    await press(app, 'late');
    app.dispatch(sale.actions.closePaymentView());
    await app.skip(20_000);
    expect(sale.getStatus(placed.id)).toBe('DELETED');
    expect(wallets.state.balances.get(`minh ${method}`)).toBe(2_000_000);
    expect(outbox.state.messages).toMatchObject([{ kind: 'sms', text: expect.stringContaining('hoàn') }]);
    expect(count(app, sale.done)).toBe(0);
  });

  test.each(methods)('%s: who goes elsewhere in the app and pays all the same is shown what was paid', async (method) => {
    const { app, placed } = await openWallet(sale, method);
    app.dispatch(sale.actions.leavePaymentView());
    await app.settle();
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
    expect(count(app, sale.givenUp)).toBe(1);
    await press(app, 'paid');
    expect(getMoves(app)).toContain(placed.id);
  });

  test('what is paid is finished, never deleted, even when the customer closes the wallet’s screen', async () => {
    const { app, placed } = await openWallet(sale, 'ZALO');
    chooseOutcome(readToken(), 'paid');
    app.dispatch(sale.actions.closePaymentView());
    await app.next(sale.done);
    expect(sale.getStatus(placed.id)).toBe('READY');
  });

  test.each(methods.flatMap((method) => (['the wallet reports it as paid', 'its screen is closed'] as const).map((end) => [method, end] as const)))(
    '%s: it is paid and then cancelled by the seller before %s, which an order’s page explains',
    async (method, end) => {
      const { app, placed } = await openWallet(sale, method);
      chooseOutcome(readToken(), 'paid');
      Object.assign(findOrder(placed.id) ?? findBooking(placed.id) ?? {}, { status: 'CANCELED' });
      if (end === 'its screen is closed') app.dispatch(sale.actions.closePaymentView());
      else for (const report of leaveWallet(readToken())) hear(report);
      await app.skip(100);
      expect([count(app, sale.done), count(app, sale.givenUp)]).toEqual([0, 1]);
      expect(getMoves(app).includes(placed.id)).toBe(sale === food);
      expect(alerts.shown).toHaveLength(sale === food || end === 'its screen is closed' ? 0 : 1);
    },
  );

  test('what the last customer has paid isn’t shown to the next one on the same phone', async () => {
    const { app, placed } = await openWallet(sale, 'MOMO');
    const wallet = readToken();
    app.dispatch(logoutSuccess());
    app.dispatch(getCredentialsSuccess(openSession('lan')));
    await app.settle();
    chooseOutcome(wallet, 'paid');
    for (const report of leaveWallet(wallet)) hear(report);
    await app.skip(100);
    expect(count(app, sale.done)).toBe(0);
    expect(getMoves(app)).not.toContain(placed.id);
  });

  test.each([
    ['ZALO', 'paid', 'was left before'],
    ['VNP', 'paid', 'was left before'],
    ['ZALO', 'paid', 'is open'],
    ['MOMO', 'refused', 'is open'],
  ] as const)('%s: nothing is told of a payment (%s) after a sign-out, though its screen %s', async (method, outcome, screen) => {
    const { app } = await openWallet(sale, method);
    const wallet = readToken();
    if (screen !== 'is open') app.dispatch(sale.actions.leavePaymentView());
    app.dispatch(logoutSuccess());
    await app.settle();
    const before = app.moves.length;
    chooseOutcome(wallet, outcome);
    for (const report of leaveWallet(wallet)) hear(report);
    await app.skip(100);
    expect([app.moves.slice(before), alerts.shown]).toEqual([[], []]);
  });

  test('when the session runs out, the checkout stays covered until the app goes home, also when the wallet answers', async () => {
    const { app } = await openWallet(sale, 'ZALO');
    app.arriveAt('ZaloPayment', { isExpress: sale === parcel });
    const before = app.moves.length;
    app.dispatch(expireRefreshTokenSuccess());
    await press(app, 'paid');
    expect(app.moves.slice(before)).toEqual([]);
  });

  test('what can’t be read is left alone and shown', async () => {
    const { app, placed } = await openWallet(sale, 'VNP');
    network.state.failure = '500';
    app.dispatch(sale.actions.closePaymentView());
    await app.next(sale.givenUp);
    await app.settle();
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
    expect(getMoves(app)).toContain(sale.screen);
  });

  test('a link of a wallet is no proof: what is gone isn’t finished', async () => {
    const { app, placed } = await openWallet(sale, 'VNPW');
    app.dispatch(sale.actions.closePaymentView());
    await app.next(sale.givenUp);
    const before = app.moves.length;
    DeepLinkService.openURL(`zorbin://vnpw?orderId=${placed.id}`);
    await app.settle();
    expect(count(app, sale.done)).toBe(0);
    expect(alerts.shown).toEqual([{ message: expect.stringContaining('came too late') }]);
    expect(app.moves).toHaveLength(before);
  });

  test('no link ends a payment: after a new start what MoMo has refused is shown as it is', async () => {
    const { app, placed } = await openWallet(sale, 'MOMO');
    await startAnew(app);
    DeepLinkService.openURL(`zorbin://momo/payment?orderId=${placed.id}&resultCode=1006`);
    await app.settle();
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
    expect(getMoves(app)).toContain(`"${sale.screen}"`);
    expect(getMoves(app)).toContain(placed.id);
  });

  test('who comes back from a wallet without a connection is led to what is under way', async () => {
    const { app, placed } = await openWallet(sale, 'VNPW');
    await startAnew(app);
    network.state.failure = '500';
    DeepLinkService.openURL(`zorbin://vnpw?orderId=${placed.id}`);
    await app.settle();
    expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'OngoingOrderHistoryContainer' } });
  });

  test.each([
    ['MOMO', 'MoMo', 'DELETED'],
    ['ZALO', 'ZaloPay', 'PROCESSING'],
    ['VNPW', 'VNPAY E-Wallet', 'DELETED'],
  ] as const)('%s isn’t installed: the customer hears it, or is led to it', async (method, absent, status) => {
    const app = await startApp({ as: 'minh' });
    payment.state.momoAsksFrom = 0;
    wallets.state.absent = absent;
    const { placed, pay } = await sale.place(method);
    app.dispatch(pay);
    await app.skip(1000);
    expect(alerts.shown).toHaveLength(status === 'DELETED' ? 1 : 0);
    expect(sale.getStatus(placed.id)).toBe(status);
  });

  const [checkout, chooser] = sale === food ? (['Basket', 'Payment'] as const) : (['ExpressCheckoutScreen', 'ExpressChoosePaymentScreen'] as const);

  test.each([checkout, 'Inbox'] as const)(
    'a build without a vendor’s kit says so, and offers the other ways to pay where there are any: %s',
    async (at) => {
      const app = await startApp({ as: 'minh' });
      app.arriveAt(at);
      const { placed, pay } = await sale.place('ZALO');
      build.environment = 'production';
      app.dispatch(pay);
      await app.skip(1000);
      build.environment = 'development';
      expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('ZaloPay') }]);
      expect(sale.getStatus(placed.id)).toBe('DELETED');
      expect(getMoves(app).includes(`"${chooser}"`)).toBe(at === checkout);
    },
  );

  test('ZaloPay speaks of one payment only', async () => {
    const { app, placed } = await openWallet(sale, 'ZALO');
    vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: 'another' });
    vendorEvents.tell('EventPayZalo', { returnCode: '-4' });
    await app.settle();
    expect(alerts.shown).toEqual([{ message: expect.stringContaining('invalid') }, { message: expect.stringContaining('invalid') }]);
    expect(sale.getStatus(placed.id)).toBe('PROCESSING');
    app.dispatch(sale.actions.closePaymentView());
    await app.next(sale.givenUp);

    const inCash = await sale.place('CASH');
    app.dispatch(inCash.pay);
    await app.next(sale.done);
    vendorEvents.tell('EventPayZalo', { returnCode: '-4' });
    vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: placed.paymentParams?.zptranstoken });
    await app.skip(100);
    expect(sale.getStatus(inCash.placed.id)).toBe('READY');
    expect(count(app, sale.done)).toBe(1);
  });
});

test.each(['the customer has gone elsewhere', 'the app was closed'])('a wallet pays after %s: the basket is emptied on the way back', async (why) => {
  const app = await openCheckout();
  const getLines = () => selectBasketLines(app.getState(), 'com-tam-co-ut');
  app.dispatch(updatePaymentMethod({ paymentMethod: 'VNPW' }));
  await app.settle();
  const dishes = getLines();
  app.dispatch(placing.request());
  const { payload: placed } = await app.next(requestPayment.request);
  await app.skip(1000);
  if (why === 'the app was closed') {
    for (const listener of appState.listeners) listener('background');
    await startAnew(app);
    app.dispatch(setBasket({ merchantId: placed.merchantId, dishes }));
  } else {
    app.dispatch(food.actions.leavePaymentView());
  }
  await app.settle();
  expect(getLines()).toEqual(dishes);
  await press(app, 'paid');
  expect(getLines()).toEqual([]);
  expect(getMoves(app)).toContain(placed.id);
});

test('what was paid while the app was closed is shown on the way back, and a link to nothing does nothing', async () => {
  const { app, placed } = await openWallet(parcel, 'VNPW');
  setBookingPaid(placed.id);
  await startAnew(app);
  DeepLinkService.openURL('zorbin://vnpw?orderId=nobodys');
  await app.settle();
  const before = app.moves.length;
  DeepLinkService.openURL(`zorbin://vnpw?orderId=${placed.id}`);
  await app.settle();
  expect(JSON.stringify(app.moves.slice(before))).toContain(`"bookingId":"${placed.id}"`);
});

test.each([
  { own: food as Sale, other: parcel as Sale },
  { own: parcel as Sale, other: food as Sale },
])('the payment of $own.name leaves $other.name alone', async ({ own, other }) => {
  const { app, placed } = await openWallet(other, 'MOMO');
  app.dispatch(other.actions.leavePaymentView());
  await app.settle();

  for (const end of ['paid', 'closed'] as const) {
    app.dispatch((await own.place('MOMO')).pay);
    await app.skip(1000);
    if (end === 'paid') await press(app, end);
    else app.dispatch(own.actions.closePaymentView());
    await app.skip(100);
  }
  expect(count(app, own.done)).toBe(1);
  expect(count(app, own.givenUp)).toBe(1);
  expect(count(app, other.done)).toBe(0);
  expect(count(app, other.givenUp)).toBe(1);
  expect(other.getStatus(placed.id)).toBe('PROCESSING');
});

test.each(ofParcels)('%s pays a meal and a parcel at the same time: its answers reach the right one', async (method) => {
  const { app, placed: meal } = await openWallet(food, method);
  const { placed, pay } = await parcel.place(method);
  app.dispatch(pay);
  await app.skip(1000);
  await press(app, 'paid');
  expect([food, parcel].map((sale) => count(app, sale.done))).toEqual([0, 1]);
  expect([food.getStatus(meal.id), parcel.getStatus(placed.id)]).toEqual(['PROCESSING', 'READY']);

  app.dispatch(food.actions.closePaymentView());
  await app.next(food.givenUp);
  expect(food.getStatus(meal.id)).toBe('DELETED');
  expect(alerts.shown).toEqual([]);
});

test('VNPAY’s word on a parcel isn’t taken for a meal whose screen was left meanwhile', async () => {
  const { app, placed: meal } = await openWallet(food, 'VNP');
  app.dispatch((await parcel.place('VNP')).pay);
  await app.skip(1000);
  app.dispatch(food.actions.leavePaymentView());
  await press(app, 'paid');
  expect(getMoves(app)).not.toContain(meal.id);
});

test.each([
  { of: 'a meal that was left', told: [] },
  { of: 'nothing', told: [{ message: expect.stringContaining('invalid') }] },
])('MoMo answers for $of while a parcel is paid', async ({ of, told }) => {
  const { app, placed: meal } = await openWallet(food, 'MOMO');
  app.dispatch(food.actions.leavePaymentView());
  app.dispatch((await parcel.place('MOMO')).pay);
  await app.skip(1000);
  DeepLinkService.openURL(`zorbin://momo/payment?orderId=${of === 'nothing' ? 'none' : meal.id}&resultCode=9000`);
  await app.settle();
  expect(alerts.shown).toEqual(told);
  expect(count(app, parcel.done)).toBe(0);
});

test.each([
  { sale: food as Sale, end: 'leavePaymentView', told: [] },
  { sale: parcel as Sale, end: 'leavePaymentView', told: [] },
  { sale: food as Sale, end: 'closePaymentView', told: [{ message: expect.stringContaining('came too late') }] },
  { sale: parcel as Sale, end: 'closePaymentView', told: [{ message: expect.stringContaining('came too late') }] },
] as const)('ZaloPay reports $sale.name late ($end), while the next parcel is paid', async ({ sale, end, told }) => {
  const { app, placed } = await openWallet(sale, 'ZALO');
  await press(app, 'late');
  app.dispatch(sale.actions[end]());
  await app.skip(100);
  const { placed: next, pay } = await parcel.place('ZALO');
  app.dispatch(pay);
  await app.skip(1000);
  vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: placed.paymentParams?.zptranstoken });
  await app.skip(100);
  expect(alerts.shown).toEqual(told);
  await press(app, 'paid');
  expect(parcel.getStatus(next.id)).toBe('READY');
  expect(alerts.shown).toEqual(told);
});

test('a meal that is paid late leaves the customer where a parcel is being paid', async () => {
  const { app } = await openWallet(food, 'MOMO');
  app.arriveAt('OnePayWebView', { isExpress: true });
  await press(app, 'paid');
  expect(count(app, food.done)).toBe(1);
  expect(getMoves(app)).not.toContain(food.screen);
});

test('a meal that is paid and then cancelled is told of while a parcel is being paid', async () => {
  const { app, placed } = await openWallet(food, 'MOMO');
  app.arriveAt('OnePayWebView', { isExpress: true });
  chooseOutcome(readToken(), 'paid');
  cancelByMerchant(findOrder(placed.id) ?? expect.fail('No order'));
  for (const report of leaveWallet(readToken())) hear(report);
  await app.skip(100);
  expect(alerts.shown).toEqual([{ message: expect.stringContaining('had been cancelled') }]);
  expect(getMoves(app)).not.toContain(food.screen);
});

test('VNPAY’s word on a parcel isn’t taken for a meal that was given up before', async () => {
  const { app } = await openWallet(food, 'VNP');
  app.dispatch(food.actions.closePaymentView());
  await app.skip(100);
  const { placed, pay } = await parcel.place('VNP');
  app.dispatch(pay);
  await app.skip(1000);
  await press(app, 'paid');
  expect(parcel.getStatus(placed.id)).toBe('READY');
  expect(alerts.shown).toEqual([]);
});

test('no secret of a payment reaches analytics', async () => {
  const { app, placed } = await openWallet(food, 'ZALO');
  await press(app, 'refused');
  expect(vendors.calls.map(({ values }) => values[0])).toContain('Payment Failed');
  expect(JSON.stringify(vendors.calls)).not.toContain(placed.paymentParams?.zptranstoken);
});
