import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { Order } from '@/model/order/order';
import type { PaymentTypes } from '@/model/payment/method';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as alerts } from '@/platform/alert';
import { build } from '@/platform/build';
import { fake as vendorEvents } from '@/platform/vendorEvents';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { getCredentialsSuccess } from '@/store/account/actions';
import { setBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { continueAfterPayment, order as placing } from '@/store/checkout/actions';
import { getOngoingOrderList } from '@/store/order/actions';
import { orderPayment, requestPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { openSession } from '../../service/account';
import { network } from '../../service/desk';
import { addOrder, findOrder, setPaid, toTill } from '../../service/order';
import { toOrderRecord } from '../../service/orderRecord';
import { outbox } from '../../service/outbox';
import { payment, startPayment } from '../../service/payment';
import { sketchOrder } from '../../service/seed/orders';
import type { Outcome, Word } from '../../service/walletKinds';
import { decide, leave, wallets } from '../../service/wallets';

type App = Awaited<ReturnType<typeof startApp>>;

/** The service has made an order, and asks the customer into a wallet. */
function place(method: PaymentTypes) {
  const placed = addOrder(sketchOrder('minh', { merchantId: 'pho-hai-ba', dishes: '0x2', payment: { method } }));
  startPayment(placed, toTill(placed));
  return JSON.parse(JSON.stringify(toOrderRecord(placed))) as Order;
}

async function openWallet(method: PaymentTypes) {
  const app = await startApp({ as: 'minh' });
  payment.state.momoAsksFrom = 0;
  const placed = place(method);
  app.dispatch(requestPayment.request(placed));
  await app.skip(1000);
  return { app, placed };
}

function hear({ kind, data }: Word) {
  if (kind === 'link') DeepLinkService.openURL(String(data));
  else vendorEvents.tell(kind, data);
}

const readToken = () => walletApps.pages.at(-1)?.split('/').at(-1) ?? '';

/** The customer decides in the wallet and leaves it; what it says reaches the app. */
async function press(app: App, outcome: Outcome) {
  decide(readToken(), outcome);
  for (const word of leave(readToken())) hear(word);
  await app.skip(100);
}

/** The phone has closed the app while its customer was in the wallet. */
async function startAnew(app: App) {
  await app.restart();
  app.dispatch(getCredentialsSuccess(openSession('minh')));
  await app.settle();
}

const count = (app: App, type: string) => app.actions.filter((action) => action.type === type).length;
const getMoves = (app: App) => JSON.stringify(app.moves);

const methods = ['MOMO', 'ZALO', 'VNP', 'VNPW', 'APPOTA'] as const;

test.each(methods)('%s: an order that is paid stands once, whatever the wallet says twice', async (method) => {
  const { app, placed } = await openWallet(method);
  await press(app, 'twice');
  expect(findOrder(placed.id)?.status).toBe('READY');
  expect(count(app, placing.success.type)).toBe(1);
  expect(getMoves(app)).toContain('OrderStatus');
  expect(app.getState().payment.inProgress).toBeNull();
  expect(alerts.shown).toEqual([]);
});

test.each(methods.flatMap((method) => (['refused', 'cancelled', 'poor'] as const).map((outcome) => [method, outcome] as const)))(
  '%s, %s: there is no order, the basket stays, and the checkout can be used again',
  async (method, outcome) => {
    const { app, placed } = await openWallet(method);
    await press(app, outcome);
    expect(findOrder(placed.id)?.status).toBe('DELETED');
    expect(count(app, placing.success.type)).toBe(0);
    expect(count(app, placing.failure.type)).toBe(1);
    expect(alerts.shown).toHaveLength(method === 'VNP' && outcome === 'cancelled' ? 0 : 1);
  },
);

test.each(methods)('%s: closing its screen gives the order up, once', async (method) => {
  const { app, placed } = await openWallet(method);
  await press(app, 'silent');
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  app.dispatch(orderPayment.closePaymentView());
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(100);
  expect(findOrder(placed.id)?.status).toBe('DELETED');
  expect(network.state.log.filter((entry) => entry.method === 'DELETE')).toHaveLength(1);
  expect(count(app, placing.failure.type)).toBe(1);
});

test.each(['VNP', 'VNPW', 'APPOTA'] as const)('%s: a payment still under way is shown as such, and nothing is deleted', async (method) => {
  const { app, placed } = await openWallet(method);
  await press(app, 'open');
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  expect(getMoves(app)).toContain('OrderStatus');
  await app.skip(20_000);
  expect(findOrder(placed.id)?.status).toBe('READY');
});

test.each(methods)('%s: money that comes after the customer has given up goes back, and the customer reads so', async (method) => {
  const { app, placed } = await openWallet(method);
  await press(app, 'late');
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(20_000);
  expect(findOrder(placed.id)?.status).toBe('DELETED');
  expect(wallets.state.balances.get(`minh ${method}`)).toBe(2_000_000);
  expect(outbox.state.messages).toMatchObject([{ kind: 'sms', text: expect.stringContaining('hoàn') }]);
  expect(count(app, placing.success.type)).toBe(0);
});

test.each(methods)('%s: who goes elsewhere in the app and pays all the same has ordered, and finds the basket empty', async (method) => {
  const { app, placed } = await openWallet(method);
  app.dispatch(setBasket(placed));
  app.dispatch(orderPayment.leavePaymentView());
  await app.settle();
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  await press(app, 'paid');
  expect(count(app, placing.success.type)).toBe(1);
  expect(selectBasketLines(app.getState(), placed.merchantId)).toEqual([]);
});

test('a paid order is finished, never deleted, even when the customer closes the wallet’s screen', async () => {
  const { app, placed } = await openWallet('ZALO');
  decide(readToken(), 'paid');
  app.dispatch(orderPayment.closePaymentView());
  await app.next(placing.success);
  expect(findOrder(placed.id)?.status).toBe('READY');
});

test('an order that can’t be read is left alone and shown', async () => {
  const { app, placed } = await openWallet('VNP');
  network.state.failure = '500';
  app.dispatch(orderPayment.closePaymentView());
  await app.next(placing.failure);
  await app.settle();
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  expect(getMoves(app)).toContain('OrderStatus');
});

test('a link of a wallet is no proof: an order that is gone isn’t finished', async () => {
  const { app, placed } = await openWallet('APPOTA');
  app.dispatch(orderPayment.closePaymentView());
  await app.next(placing.failure);
  const before = app.moves.length;
  DeepLinkService.openURL(`zorbin://appota/${placed.id}`);
  await app.settle();
  expect(count(app, placing.success.type)).toBe(0);
  expect(alerts.shown).toHaveLength(1);
  expect(app.moves).toHaveLength(before);
});

test('the app was started anew meanwhile: the order is shown as it is, and no other basket is touched', async () => {
  const { app, placed } = await openWallet('VNPW');
  setPaid(placed.id);
  await startAnew(app);
  const before = app.actions.length;
  DeepLinkService.openURL(`zorbin://vnpw?orderId=${placed.id}`);
  DeepLinkService.openURL('zorbin://vnpw?orderId=nobodys');
  await app.settle();
  expect(app.actions.slice(before).map(({ type }) => type)).not.toContain(continueAfterPayment.type);
});

test('an order that was paid while the app was closed is finished on the way back, once, and leaves the basket', async () => {
  const { app, placed } = await openWallet('VNPW');
  setPaid(placed.id);
  await startAnew(app);
  app.dispatch(setBasket(placed));
  const before = count(app, continueAfterPayment.type);
  for (const link of [`zorbin://vnpw?orderId=${placed.id}`, `zorbin://vnpw?orderId=${placed.id}`]) {
    DeepLinkService.openURL(link);
    await app.settle();
  }
  expect(count(app, continueAfterPayment.type)).toBe(before + 1);
  expect(selectBasketLines(app.getState(), placed.merchantId)).toEqual([]);
  expect(getMoves(app)).toContain(placed.id);
});

test('an order that was paid while the app was closed leaves the basket, also when the wallet leads nobody back', async () => {
  const { app, placed } = await openWallet('ZALO');
  await startAnew(app);
  app.dispatch(setBasket(placed));
  const readBasket = async () => {
    app.dispatch(getOngoingOrderList.request());
    await app.next(getOngoingOrderList.success);
    await app.settle();
    return selectBasketLines(app.getState(), placed.merchantId);
  };
  expect(await readBasket()).toHaveLength(placed.dishes.length);
  setPaid(placed.id);
  expect(await readBasket()).toEqual([]);
});

test.each(['MOMO', 'ZALO'] as const)('%s: no link ends the payment of an order: it is shown, and the basket stays as it was', async (method) => {
  const { app, placed } = await openWallet(method);
  await startAnew(app);
  app.dispatch(setBasket(placed));
  DeepLinkService.openURL(`zorbin://momo/payment?orderId=${placed.id}&resultCode=1006`);
  await app.settle();
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  expect(getMoves(app)).toContain(placed.id);
  expect(selectBasketLines(app.getState(), placed.merchantId)).toHaveLength(placed.dishes.length);
});

test('who comes back from a wallet without a connection is led to the order, which is asked for there', async () => {
  const { app, placed } = await openWallet('VNPW');
  await startAnew(app);
  network.state.failure = '500';
  DeepLinkService.openURL(`zorbin://vnpw?orderId=${placed.id}`);
  await app.settle();
  expect(getMoves(app)).toContain(placed.id);
});

test('ZaloPay speaks of one payment only', async () => {
  const { app, placed } = await openWallet('ZALO');
  vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: 'another' });
  vendorEvents.tell('EventPayZalo', { returnCode: '-4' });
  await app.settle();
  expect(alerts.shown).toEqual([{ message: expect.stringContaining('invalid') }, { message: expect.stringContaining('invalid') }]);
  expect(findOrder(placed.id)?.status).toBe('PROCESSING');
  app.dispatch(orderPayment.closePaymentView());
  await app.next(placing.failure);

  const inCash = place('CASH');
  app.dispatch(requestPayment.request(inCash));
  await app.next(placing.success);
  vendorEvents.tell('EventPayZalo', { returnCode: '-4' });
  vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: placed.paymentParams?.zptranstoken });
  await app.skip(100);
  expect(findOrder(inCash.id)?.status).toBe('READY');
  expect(count(app, placing.success.type)).toBe(1);
});

test.each([
  ['MOMO', 1],
  ['ZALO', 0],
  ['VNPW', 1],
  ['APPOTA', 0],
] as const)('%s isn’t installed: the customer hears it, or is led to it', async (method, alertCount) => {
  const app = await startApp({ as: 'minh' });
  payment.state.momoAsksFrom = 0;
  wallets.state.absent = { MOMO: 'MoMo', ZALO: 'ZaloPay', VNPW: 'VNPAY E-Wallet', APPOTA: 'Appota' }[method];
  const placed = place(method);
  app.dispatch(requestPayment.request(placed));
  await app.skip(1000);
  expect(alerts.shown).toHaveLength(alertCount);
  expect(findOrder(placed.id)?.status).toBe(alertCount ? 'DELETED' : 'PROCESSING');
});

test('a build without a vendor’s kit says so, and offers the other ways to pay', async () => {
  const app = await startApp({ as: 'minh' });
  const placed = place('ZALO');
  build.environment = 'production';
  app.dispatch(requestPayment.request(placed));
  await app.skip(1000);
  build.environment = 'development';
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('ZaloPay') }]);
  expect(findOrder(placed.id)?.status).toBe('DELETED');
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'Payment' } });
});

test('a parcel’s payment leaves the customer’s meal alone', async () => {
  const app = await startApp({ as: 'minh' });
  const meal = place('CASH');
  app.dispatch(requestPayment.request(meal));
  await app.next(placing.success);

  payment.state.momoAsksFrom = 0;
  const booking = { ...place('MOMO'), id: 'booking-1' };
  app.dispatch(expressPayment.setPaymentInProgress(booking));
  app.dispatch(expressPayment.requestMomoPaymentProcess(booking));
  await app.skip(1000);
  DeepLinkService.openURL('zorbin://momo/payment?orderId=booking-1&resultCode=9000');
  await app.next(expressPayment.requestPayment.success);

  app.dispatch(expressPayment.requestMomoPaymentProcess(booking));
  await app.skip(1000);
  app.dispatch(expressPayment.closePaymentView());
  await app.next(expressPayment.cancelPayment.request);
  expect(findOrder(meal.id)?.status).toBe('READY');
  expect(count(app, placing.success.type)).toBe(1);
});

test('VNPAY’s word on a parcel isn’t taken for a meal that was given up before', async () => {
  const { app } = await openWallet('VNP');
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(100);
  const booking = { ...place('VNP'), id: 'booking-1' };
  app.dispatch(expressPayment.setPaymentInProgress(booking));
  app.dispatch(expressPayment.requestVnpPaymentProcess(booking));
  await app.skip(1000);
  vendorEvents.tell('PaymentBack', { resultCode: 0 });
  await app.next(expressPayment.requestPayment.success);
  await app.settle();
  expect(alerts.shown).toEqual([]);
});

test('no secret of a payment reaches analytics', async () => {
  const { app, placed } = await openWallet('ZALO');
  await press(app, 'refused');
  expect(vendors.calls.map(({ values }) => values[0])).toContain('Payment Failed');
  expect(JSON.stringify(vendors.calls)).not.toContain(placed.paymentParams?.zptranstoken);
});
