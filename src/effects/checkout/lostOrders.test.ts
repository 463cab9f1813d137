import { describe, expect, test, vi } from 'vitest';
import { holdAnswer } from '@/app/holdAnswer';
import { type App, countOrders, fillBasket, openCheckout } from '@/app/openCheckout';
import { startApp } from '@/app/startApp';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as appState } from '@/platform/device/appState';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import { expireRefreshTokenSuccess, getCredentialsSuccess, getMyStatus, login, logoutSuccess } from '@/store/account/actions';
import { appStateChange, changeNetworkState, refreshDynamicConfigs, updatePaymentMethod } from '@/store/app/actions';
import { getListBaskets, saveAllBaskets, setBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearData, order, setRiderTip, updateOrderMemo, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectIsOrdering, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectCheckoutRequest } from '@/store/checkout/checkoutRequest';
import { selectSentOrders } from '@/store/checkout/sentOrders';
import { applyCoupon } from '@/store/coupon/actions';
import { createGroupOrder, getGroupOrder } from '@/store/groupOrder/actions';
import { orderPayment, requestPayment } from '@/store/payment/actions';
import { openSession } from '../../../service/account/account';
import { basket } from '../../../service/checkout/basket';
import { checkout } from '../../../service/checkout/checkout';
import { network } from '../../../service/desk';
import * as carts from '../../../service/groupOrder/groupCarts';
import { groupOrder } from '../../../service/groupOrder/groupOrder';
import { order as orders, setPaid } from '../../../service/order/order';

const merchantId = 'com-tam-co-ut';
const customers = ['minh', 'lan'];
const press = (app: App) => app.dispatch(order.request());
const getLines = (app: App) => selectBasketLines(app.getState(), merchantId);
const getLast = () => orders.state.orders.at(-1) ?? expect.fail('No order');
const hasShown = (app: App, orderId: string) => JSON.stringify(app.moves).includes(orderId);

/** The service makes the order, the line breaks before it can say so, and the customer reads that it failed. */
async function loseOrder(app: App, trouble: Partial<typeof network.state> = { costlyAnswer: 'after 75 seconds' }) {
  Object.assign(network.state, trouble);
  press(app);
  await app.settle();
  Object.assign(network.state, { isOffline: true, delay: 0 });
  await app.skip(70_000);
  for (let passed = 0; passed < 10; passed += 1) await app.skip(1000);
  expect(alerts.shown.splice(0)).toMatchObject([{ title: 'Timeout error' }]);
  Object.assign(network.state, { costlyAnswer: 'as usual', isOffline: false });
}

test.each(customers)('%s goes home after a lost answer: the order is found there, and leaves the basket', async (as) => {
  const app = await openCheckout({ as });
  await loseOrder(app);
  app.dispatch(validateOrder.failure(null));
  // What is chosen meanwhile isn't ordered yet.
  await fillBasket(app, merchantId, 1, as === 'lan');
  app.arriveAt('Home');
  app.dispatch(getMyStatus());
  const { payload } = await app.next(order.success);
  await app.settle();
  expect(payload.id).toBe(getLast().id);
  expect(getLines(app)).toMatchObject([{ quantity: 1 }]);
  expect([hasShown(app, payload.id), app.getState().auth.ongoingOrderCount]).toEqual([false, expect.any(Number)]);
  expect(selectSentOrders(app.getState())).toEqual([]);
});

test.each([
  ['until the line is back', changeNetworkState(true)],
  ['and comes back to the app there', appStateChange('active')],
])('a customer who waits at the checkout %s is led to the order', async (_, news) => {
  const app = await openCheckout();
  await loseOrder(app);
  app.arriveAt('Basket');
  app.dispatch(appStateChange('background'));
  app.dispatch(news);
  await app.next(order.success);
  await app.settle();
  expect(hasShown(app, getLast().id)).toBe(true);
  expect(getLines(app)).toEqual([]);
});

const openWaysToPay = (app: App) => {
  app.arriveAt('Payment');
  vi.spyOn(NavigationService, 'getOpenRoutes').mockReturnValue([{ name: 'Home' }, { name: 'Basket' }, { name: 'Payment' }]);
};

test.each(customers)('%s looks for another way to pay when the line is back, and is led to the order', async (as) => {
  const app = await openCheckout({ as });
  await loseOrder(app);
  openWaysToPay(app);
  app.dispatch(changeNetworkState(true));
  await app.next(order.success);
  await app.settle();
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('went through a moment ago') }]);
  expect([getLines(app), hasShown(app, getLast().id)]).toEqual([[], true]);
});

test.each([
  ['has its own answer lost', 30_000],
  ['finds the order itself', 10_000],
])('a press while the app is about to tell of a lost order %s: the customer is led to that order, which counts once', async (_, delay) => {
  const app = await openCheckout({ as: 'lan' });
  await loseOrder(app);
  openWaysToPay(app);
  const releaseBaskets = holdAnswer('/baskets');
  app.dispatch(changeNetworkState(true));
  app.dispatch(validateOrder.request());
  await app.settle();
  network.state.delay = delay;
  press(app);
  await app.settle();
  releaseBaskets();
  await app.settle();
  expect([getLines(app), alerts.shown, hasShown(app, getLast().id)]).toMatchObject([[{ quantity: 2 }], [], false]);

  await app.skip(30_000);
  network.state.delay = 0;
  app.dispatch(changeNetworkState(true));
  await app.next(order.success);
  await app.settle();
  expect([getLines(app), hasShown(app, getLast().id)]).toEqual([[], true]);
  expect(vendors.calls.filter(({ vendor, values }) => vendor === 'amplitude' && values[0] === 'Order Success')).toHaveLength(1);
});

test.each([
  ['fail', { failure: '500' }],
  ['never come', { delay: 60_000 }],
])('lan’s baskets %s when the line is back: she is told of the lost order all the same, and it leaves its basket', async (_, trouble) => {
  const app = await openCheckout({ as: 'lan' });
  await loseOrder(app);
  app.arriveAt('Basket');
  Object.assign(network.state, { failingPath: '/baskets', ...trouble });
  app.dispatch(changeNetworkState(true));
  await app.skip(30_000);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('went through a moment ago') }]);
  expect([getLines(app), hasShown(app, getLast().id)]).toEqual([[], true]);
  Object.assign(network.state, { failingPath: '', failure: 'none', delay: 0 });
  app.arriveAt('Home');
  app.dispatch(getListBaskets.request());
  await app.settle();
  const saved = basket.state.baskets.get('lan')?.map((one) => one.merchantId);
  expect([getLines(app), saved?.includes(merchantId)]).toEqual([[], false]);
});

test('an order whose answer was lost is found by a phone whose clock is three hours fast', async () => {
  const app = await openCheckout();
  const before = countOrders();
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    const time = new Date(Date.now() - 3 * 60 * 60_000);
    answer.headers.set('Date', time.toUTCString());
    getLast().createdAt = time.toISOString();
    return answer;
  };
  app.dispatch(validateOrder.request());
  await app.settle();
  network.state.costlyAnswer = 'with 500';
  press(app);
  expect((await app.next(order.success)).payload.id).toBe(getLast().id);
  expect([countOrders(), alerts.shown]).toEqual([before + 1, []]);
});

test.each([
  ['minh', 'first dish sold out'],
  ['lan', 'merchant closed'],
])('the basket of %s is refused after a lost order (%s), which is told instead, and once', async (as, refusal) => {
  const app = await openCheckout({ as });
  await loseOrder(app);
  app.arriveAt('Basket');
  Object.assign(checkout.state, { refusal });
  app.dispatch(validateOrder.request());
  await app.next(order.success);
  await app.settle();
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('went through a moment ago') }]);
  expect([getLines(app), hasShown(app, getLast().id)]).toEqual([[], true]);
  expect(app.actions.filter(({ type }) => type === order.success.type)).toHaveLength(1);
});

test('the second press is refused because the first one orders at that moment: the customer is led to the order', async () => {
  const app = await openCheckout();
  await loseOrder(app);
  app.arriveAt('Basket');
  vi.spyOn(orderService, 'getOrderHistory').mockResolvedValueOnce({ docs: [], page: 1, pages: 0, total: 0 });
  vi.spyOn(checkoutService, 'order').mockRejectedValueOnce({ status: 422, message: 'Sold out' });
  press(app);
  await app.next(order.failure);
  await app.next(order.success);
  await app.settle();
  expect([getLines(app), hasShown(app, getLast().id)]).toEqual([[], true]);
});

/** The checkout of a group order that the customer hosts. */
async function openGroupCheckout(as: string, paymentMethod: 'CASH' | 'ZALO' = 'CASH') {
  const app = await openCheckout({ as });
  app.dispatch(createGroupOrder.request({ merchantId }));
  const { payload: created } = await app.next(createGroupOrder.success);
  const cart = groupOrder.state.carts.get(created.id) ?? expect.fail('No cart');
  carts.choose(cart, as, { dishes: [{ dishId: `${merchantId}-1`, uniqueId: as, quantity: 1, memo: '', options: [] }] });
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  app.dispatch(updatePaymentMethod({ paymentMethod }));
  app.dispatch(clearData());
  app.dispatch(as === 'lan' ? validateOrderTemp.request(merchantId) : validateOrder.request());
  await app.settle();
  return app;
}

test.each(['thao', 'lan'])('%s hosts a group whose cart has closed with a lost order, and reads of the order', async (as) => {
  const app = await openGroupCheckout(as);
  await loseOrder(app);
  app.arriveAt('Basket');
  app.dispatch(validateOrder.request());
  await app.next(order.success);
  await app.settle();
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('went through a moment ago') }]);
  expect([app.getState().groupOrder.cart, hasShown(app, getLast().id)]).toEqual([null, true]);
});

test.each(['CASH', 'ZALO'] as const)('a host who sees the group’s order at home needn’t wait for its answer: %s', async (method) => {
  const app = await openGroupCheckout('lan', method);
  const before = countOrders('lan');
  network.state.costlyAnswer = 'after 75 seconds';
  press(app);
  await app.settle();
  for (const cart of groupOrder.state.carts.values()) carts.complete(cart, getLast().id);
  app.arriveAt('Home');
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect((await app.next(requestPayment.request)).payload.id).toBe(getLast().id);
  await app.skip(80_000);
  expect([countOrders('lan') - before, selectIsOrdering(app.getState()), alerts.shown]).toEqual([1, method === 'ZALO', []]);
});

const changes: readonly [string, (app: App) => unknown][] = [
  ['the coupon', (app) => app.dispatch(applyCoupon({ code: 'FREESHIP' }))],
  ['the note', (app) => app.dispatch(updateOrderMemo({ orderMemo: 'Gọi trước khi đến', basketId: merchantId }))],
  ['the way of paying', (app) => app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }))],
  ['the dishes', (app) => fillBasket(app, merchantId, 1, false)],
];
test.each(changes)('an order whose answer was lost stands, though %s has changed since', async (_, change) => {
  const app = await openCheckout();
  const before = countOrders();
  await loseOrder(app);
  app.arriveAt('Basket');
  await change(app);
  await app.settle();
  // The first price that is asked for finds it already.
  if (selectSentOrders(app.getState()).length > 0) press(app);
  const { payload } = await app.next(order.success);
  expect([payload.id, countOrders()]).toEqual([getLast().id, before + 1]);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('went through a moment ago') }]);
});

test.each(customers)('%s wants to pay otherwise than by the lost order, which isn’t paid yet: it makes room', async (as) => {
  const app = await openCheckout({ as });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  await loseOrder(app);
  const lost = getLast();
  app.dispatch(setRiderTip(10_000));
  await app.settle();
  press(app);
  const { payload } = await app.next(requestPayment.request);
  expect([lost.status, payload.riderTipAmount]).toEqual(['DELETED', 10_000]);
  expect(payload.grandTotalPrice).toBe(selectValidatedOrder(app.getState())?.grandTotalPrice);

  // Nothing has changed since, so the same order is paid.
  app.dispatch(order.failure('User left payment'));
  await app.skip(2000);
  press(app);
  expect((await app.next(requestPayment.request)).payload.id).toBe(payload.id);
  expect(alerts.shown).toEqual([]);
});

test.each(customers)('%s is shown a new total after a lost order that isn’t paid yet: that total is paid', async (as) => {
  const app = await openCheckout({ as });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  await loseOrder(app);
  const lost = getLast();
  checkout.state.isBusyHour = true;
  app.dispatch(validateOrder.request());
  await app.settle();
  const total = selectValidatedOrder(app.getState())?.grandTotalPrice;
  expect(total).not.toBe(lost.grandTotalPrice);
  press(app);
  const { payload } = await app.next(requestPayment.request);
  expect([lost.status, payload.grandTotalPrice]).toEqual(['DELETED', total]);
});

test('an order arrives so late that the customer has begun to pay for the next one, and given up: nothing comes of it', async () => {
  const app = await openCheckout();
  await loseOrder(app, { delay: 200_000 });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  for (const [riderTip, giveUp] of [
    [5000, orderPayment.leavePaymentView],
    [10_000, orderPayment.closePaymentView],
  ] as const) {
    app.dispatch(setRiderTip(riderTip));
    await app.settle();
    press(app);
    await app.next(requestPayment.request);
    await app.skip(1000);
    app.dispatch(giveUp());
    await app.skip(2000);
  }
  const made = countOrders();
  await app.skip(200_000);
  expect([countOrders(), getLast().status, getLast().payment?.method]).toEqual([made, 'DELETED', 'ZALO']);
});

test('an order arrives so late that the customer has gone home: it is told there', async () => {
  const app = await openCheckout();
  const before = countOrders();
  await loseOrder(app, { delay: 200_000 });
  app.arriveAt('Home');
  app.dispatch(getMyStatus());
  await app.skip(200_000);
  expect(countOrders()).toBe(before + 1);
  app.dispatch(getMyStatus());
  expect((await app.next(order.success)).payload.id).toBe(getLast().id);
});

test.each(customers)('%s cancels the order of the second press, and only then the first one arrives: nothing comes of it', async (as) => {
  const app = await openCheckout({ as });
  const before = countOrders(as);
  await loseOrder(app, { delay: 200_000 });
  app.dispatch(updateOrderMemo({ orderMemo: 'Gọi trước khi đến', basketId: merchantId }));
  press(app);
  const { payload } = await app.next(order.success);
  await orderService.cancelOrder(as, payload.id);
  await app.skip(200_000);
  expect([countOrders(as), getLast()]).toMatchObject([before + 1, { status: 'CANCELED', memo: 'Gọi trước khi đến' }]);
  expect(alerts.shown).toEqual([]);
});

test.each(['CANCELED', 'DELETED'] as const)('an order whose answer was lost is %s before the next press: that one orders anew', async (status) => {
  const app = await openCheckout();
  const before = countOrders();
  await loseOrder(app);
  const lost = getLast();
  lost.status = status;
  press(app);
  const { payload } = await app.next(order.success);
  expect([payload.id, payload.status, countOrders()]).toEqual([getLast().id, 'READY', before + 2]);
  expect(payload.id).not.toBe(lost.id);
});

test.each(customers)('%s loads the app anew while an order is paid: once it is paid it leaves the basket', async (as) => {
  const app = await openCheckout({ as });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  press(app);
  const { payload: placed } = await app.next(requestPayment.request);
  const dishes = getLines(app);
  if (as === 'lan') app.dispatch(saveAllBaskets.request());
  await app.settle();
  for (const listener of appState.listeners) listener('background');
  await app.restart();
  app.dispatch(getCredentialsSuccess(openSession(as)));
  app.dispatch(as === 'minh' ? setBasket({ merchantId, dishes }) : getListBaskets.request());
  await app.settle();
  app.dispatch(getMyStatus());
  await app.settle();
  expect(getLines(app)).toHaveLength(1);

  setPaid(placed.id);
  app.dispatch(getMyStatus());
  await app.next(order.success);
  await app.settle();
  expect(getLines(app)).toEqual([]);
});

test('what was sent is forgotten with the session, and after a while when nothing has come of it', async () => {
  const app = await openCheckout();
  const sendInVain = async () => {
    network.state.isOffline = true;
    press(app);
    for (let passed = 0; passed < 10; passed += 1) await app.skip(1000);
    network.state.isOffline = false;
  };
  await sendInVain();
  expect(selectSentOrders(app.getState())).toHaveLength(1);
  app.dispatch(getMyStatus());
  await app.skip(5 * 60_000);
  expect(selectSentOrders(app.getState())).toHaveLength(1);
  app.dispatch(getMyStatus());
  await app.settle();
  expect(selectSentOrders(app.getState())).toEqual([]);

  app.dispatch(validateOrder.request());
  await app.settle();
  await sendInVain();
  app.dispatch(logoutSuccess());
  expect(app.getState().sentOrders.orders).toEqual([]);
});

test.each([
  ['minh', 'home', false, 0],
  ['lan', 'home', false, 0],
  ['minh', 'home', true, 0],
  ['minh', 'the checkout', false, 0],
  ['minh', 'the checkout', true, 1],
] as const)(
  'the session of %s runs out during an order. At the sign-in (at %s) the food has come: %s. Lines in the basket: %i',
  async (as, place, hasCome, left) => {
    const app = await openCheckout({ as });
    if (as === 'lan') app.dispatch(saveAllBaskets.request());
    await app.settle();
    const release = holdAnswer('/orders');
    press(app);
    await app.settle();
    app.dispatch(expireRefreshTokenSuccess());
    release();
    if (hasCome) Object.assign(getLast(), { status: 'DELIVERED', deliveredAt: new Date().toISOString() });
    await app.skip(1000);
    app.arriveAt(place === 'home' ? 'Home' : 'Basket');
    app.dispatch(login.success(openSession(as), undefined));
    await app.settle();
    expect(getLines(app)).toHaveLength(place === 'home' ? 0 : 1);
    app.arriveAt('Home');
    await app.settle();
    expect(getLines(app)).toHaveLength(left);
  },
);

describe('a basket that couldn’t be emptied after its order', () => {
  /** Lan's basket comes back from the service on the next day, when she opens the app on this screen. */
  async function openNextDay(screen: 'Basket' | 'Home') {
    const app = await openCheckout({ as: 'lan' });
    app.dispatch(saveAllBaskets.request());
    await app.settle();
    Object.assign(network.state, { failure: '500', failingPath: '/baskets' });
    press(app);
    await app.next(order.success);
    await app.settle();
    for (const listener of appState.listeners) listener('background');
    await app.restart();
    Object.assign(network.state, { failure: 'none', failingPath: '' });
    await app.skip(24 * 60 * 60_000);
    app.arriveAt(screen);
    app.dispatch(refreshDynamicConfigs());
    app.dispatch(getCredentialsSuccess(openSession('lan')));
    await app.settle();
    app.dispatch(getListBaskets.request());
    await app.settle();
    return app;
  }
  const countSaved = () => basket.state.baskets.get('lan')?.filter((saved) => saved.merchantId === merchantId).length;

  test('is ordered anew by the next press, and left alone at the checkout', async () => {
    const app = await openNextDay('Basket');
    const before = countOrders('lan');
    expect(getLines(app)).toMatchObject([{ quantity: 2 }]);
    app.dispatch(clearData());
    app.dispatch(validateOrderTemp.request(merchantId));
    await app.settle();
    press(app);
    const { payload } = await app.next(order.success);
    await app.settle();
    expect([payload.id, countOrders('lan')]).toEqual([getLast().id, before + 1]);
    expect([getLines(app), countSaved()]).toEqual([[], 0]);
  });

  test('is emptied when the baskets are read, though the food has come', async () => {
    const app = await openNextDay('Home');
    expect([getLines(app), countSaved()]).toEqual([[], 0]);
  });
});

const earlier = '2026-12-20T04:00:00Z';
const later = '2026-12-22T03:59:00Z';
test.each<[string, Partial<Order>, boolean]>([
  ['its payment was given up', { status: 'DELETED' }, true],
  ['it was cancelled', { status: 'CANCELED' }, true],
  ['it came before the basket was changed', { status: 'COMPLETED', deliveredAt: earlier, completedAt: later }, true],
  ['it came afterwards', { status: 'DELIVERED', deliveredAt: later }, false],
  ['it is on its way', { status: 'PICKED' }, false],
])('a basket holds the lines of an order: %s', async (_, order, isWanted) => {
  const app = await startApp({ as: 'lan' });
  const saved = basket.state.baskets.get('lan') ?? [];
  basket.state.baskets.set(
    'lan',
    saved.map((one) => ({ ...one, updatedAt: '2026-12-21T04:00:00Z' })),
  );
  app.dispatch(refreshDynamicConfigs());
  app.arriveAt('Home');
  const [first] = saved;
  const docs = [{ ...getLast(), ...order, merchantId: first?.merchantId ?? '', dishes: first?.dishes ?? [] }] as unknown as Order[];
  vi.spyOn(orderService, 'getOrderHistory').mockResolvedValueOnce({ docs, page: 1, pages: 1, total: 1 });
  app.dispatch(getListBaskets.request());
  await app.settle();
  expect(selectBasketLines(app.getState(), first?.merchantId ?? '').length > 0).toBe(isWanted);
});

test('the service makes one order of the same lines, until that one is cancelled or has come', async () => {
  const app = await openCheckout();
  const request = selectCheckoutRequest(app.getState());
  const first = await checkoutService.order('minh', request, 'first');
  const second = await checkoutService.order('minh', { ...request, coupon: { code: ['FREESHIP'] } }, 'second');
  expect(second).toEqual(first);
  getLast().status = 'CANCELED';
  const third = await checkoutService.order('minh', request, 'third');
  expect(third.id).not.toBe(first.id);
  // Another version of the app orders again with the same lines.
  Object.assign(getLast(), { status: 'DELIVERED', deliveredAt: new Date(Date.now() - 1000).toISOString() });
  expect((await checkoutService.order('minh', request, 'fourth')).id).not.toBe(third.id);
});
