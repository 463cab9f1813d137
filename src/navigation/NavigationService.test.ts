import type { NavigationAction, NavigationState } from '@react-navigation/routers';
import { expect, test, vi } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { changeNavigationState } from '@/store/app/actions';
import { NavigationService } from './NavigationService';
import { showOrder } from './showOrder';

const stack = (key: string, ...routes: object[]) => ({ key, index: routes.length - 1, routes }) as unknown as NavigationState;

/** Starts the app with these screens open above home. */
async function stand(...routes: object[]) {
  const app = await startApp();
  const moves: NavigationAction[] = [];
  const stands = { now: true, at: { name: 'OnePayWebView', params: { redirectUrl: 'https://bank.example', orderId: 'order-1' } } };
  NavigationService.setTopLevelNavigator({
    isReady: () => stands.now,
    canGoBack: () => true,
    dispatch: (move) => void moves.push(move),
    getRootState: () => stack('root', { key: 'r', name: 'Home', state: stack('home', { key: 'h', name: 'Home' }, ...routes) }),
    getCurrentRoute: () => stands.at,
  });
  return { ...app, moves, stands };
}

test('a merchant and a checkout open in stacks of their own, and from within them directly', async () => {
  const outside = await stand();
  NavigationService.navigate('Merchant', { merchantId: 'pho' });
  expect(outside.moves).toMatchObject([{ payload: { name: 'Merchant', params: { screen: 'Merchant', params: { merchantId: 'pho' } }, pop: true } }]);

  const inside = await stand({ key: 'm', name: 'Merchant', state: stack('merchant', { name: 'Merchant' }, { name: 'Dish' }) });
  NavigationService.navigate('Merchant', { merchantId: 'pho' });
  NavigationService.navigate('Basket', { merchantId: 'pho' });
  expect(inside.moves).toMatchObject([
    { payload: { name: 'Merchant', params: { merchantId: 'pho' } } },
    { payload: { name: 'Basket', params: { screen: 'Basket', params: { merchantId: 'pho', merchantType: 'UNKNOWN' } } } },
  ]);
});

test('a new checkout takes the place of the one that is open, with its questions, payment pages and login', async () => {
  const { moves } = await stand(
    { key: 'login below', name: 'Login' },
    { key: 'dialog below', name: 'ModalDialog' },
    { key: 'checkout', name: 'Basket', state: stack('basket', { key: 'b', name: 'Basket' }) },
    { key: 'bank', name: 'PGWebView' },
    { key: 'm', name: 'Merchant', state: stack('merchant', { key: 'menu', name: 'Merchant' }, { key: 'question', name: 'ModalDialog' }) },
    { key: 'login', name: 'Login' },
  );
  NavigationService.navigate('Basket', { merchantId: 'tea' });
  const closed = moves.slice(0, -1).map((move) => move.source);
  expect(closed).toEqual(['checkout', 'b', 'bank', 'question', 'login']);
  expect(moves.at(-1)).toMatchObject({ type: 'NAVIGATE', payload: { name: 'Basket' } });
});

test('a new checkout ends a payment of food that has no checkout below it, and no payment of a parcel', async () => {
  const { moves } = await stand(
    { key: 'food', name: 'ZaloPayment', params: { isExpress: false } },
    { key: 'parcel', name: 'ZaloPayment', params: { isExpress: true } },
  );
  NavigationService.navigate('Basket', { merchantId: 'tea' });
  expect(moves.map(({ source }) => source)).toEqual(['food', undefined]);
});

test('an order that is paid leaves the page alone on which a parcel is being paid', async () => {
  const { moves, stands } = await stand({ key: 'parcel', name: 'OnePayWebView', params: { isExpress: true } }, { key: 'checkout', name: 'Basket' });
  showOrder({ id: '1', merchantId: '' });
  expect(moves).toEqual([]);
  Object.assign(stands.at, { name: 'Basket' });
  showOrder({ id: '1', merchantId: '' });
  expect(moves).toMatchObject([{ type: 'POP', source: 'checkout' }, { payload: { name: 'OrderStatus' } }]);
});

const order = { type: 'PUSH', payload: { name: 'OrderStatus' } };
test.each([
  { at: 'its checkout', above: [], merchantId: '', closed: [{ payload: { name: 'Home' } }] },
  { at: 'a chat above it', above: [{ key: 'chat', name: 'ChatScreen' }], merchantId: '', closed: [{ type: 'POP', source: 'checkout' }] },
  { at: 'the checkout of another shop', above: [], merchantId: 'pho', closed: [] },
])('an order that is placed while the customer is at $at closes only its own checkout', async ({ above, merchantId, closed }) => {
  const { moves, stands } = await stand({ key: 'checkout', name: 'Basket' }, ...above);
  Object.assign(stands.at, { name: above[0]?.name ?? 'Basket' });
  showOrder({ id: '1', merchantId });
  expect(moves).toMatchObject([...closed, order]);
});

test('an order that the customer has seen before its late answer isn’t shown again', async () => {
  const { moves, stands } = await stand({ key: 'order', name: 'OrderStatus', params: { orderId: '1' } }, { key: 'checkout', name: 'Basket' });
  Object.assign(stands.at, { name: 'Basket' });
  showOrder({ id: '1', merchantId: 'pho' });
  expect(moves).toEqual([]);
});

test.each([
  { id: '1', opened: [] },
  { id: '2', opened: [order] },
])('order $id is paid late while order 1 is looked at, which stays open', async ({ id, opened }) => {
  const status = { name: 'OrderStatus', params: { orderId: '1' } };
  const { moves, stands } = await stand({ key: 'o', name: 'OrderStatus', state: stack('order', status) });
  Object.assign(stands.at, status);
  showOrder({ id, merchantId: 'pho' });
  expect(moves).toMatchObject(opened);
});

test('a sheet that has slid away leaves its stack, also when another screen lies on it by then', async () => {
  const { moves } = await stand({ key: 'sheet', name: 'OngoingOrderHistoryContainer' }, { key: 'm', name: 'Merchant', state: stack('merchant') });
  NavigationService.remove('sheet');
  NavigationService.remove('gone');
  expect(moves).toMatchObject([{ type: 'POP', payload: { count: 1 }, source: 'sheet', target: 'home' }]);
});

test('what ends while the customer is elsewhere closes its own screen, with the stack that it opens', async () => {
  const { moves } = await stand(
    { key: 'old coupon', name: 'Coupon' },
    {
      key: 'checkout',
      name: 'Basket',
      state: stack('basket', { key: 'b', name: 'Basket' }, { key: 'coupon', name: 'Coupon', state: stack('coupons', { name: 'Coupon' }) }),
    },
    { key: 'o', name: 'OrderStatus' },
  );
  NavigationService.dismiss('Coupon');
  NavigationService.dismiss('ZaloPayment');
  expect(moves).toMatchObject([{ type: 'POP', payload: { count: 1 }, source: 'coupon', target: 'basket' }]);
});

test('of two payments on screens of the same name the one that ends closes its own', async () => {
  const { moves } = await stand(
    { key: 'food', name: 'ZaloPayment', params: { isExpress: false } },
    { key: 'parcel', name: 'ZaloPayment', params: { isExpress: true } },
  );
  NavigationService.dismiss('ZaloPayment', { isExpress: false });
  expect(moves).toMatchObject([{ type: 'POP', source: 'food' }]);
});

test('a new beginning keeps the home screen that is there', async () => {
  const { moves } = await stand({ key: 'i', name: 'Inbox' });
  NavigationService.reset([{ name: 'Home' }, { name: 'OrderStatus', params: { orderId: '1' } }]);
  NavigationService.reset([{ name: 'PermissionReminder', routes: [{ name: 'NotiPermissionChecking' }] }]);
  expect(moves).toMatchObject([
    {
      target: 'home',
      payload: {
        index: 1,
        routes: [
          { name: 'Home', key: 'h' },
          { name: 'OrderStatus', params: { screen: 'OrderStatus' } },
        ],
      },
    },
    { payload: { routes: [{ name: 'PermissionReminder', state: { routes: [{}, { name: 'NotiPermissionChecking' }] } }] } },
  ]);
});

test('where to begin is heard also while the navigators are being drawn', async () => {
  const { moves, stands } = await stand();
  stands.now = false;
  NavigationService.reset('Onboarding');
  expect(moves).toEqual([]);
  stands.now = true;
  NavigationService.onReady();
  expect(moves).toMatchObject([{ type: 'RESET', payload: { routes: [{ name: 'Onboarding' }] } }]);
});

test('each new screen is told to the store and to analytics, without what belongs to a payment', async () => {
  const app = await stand();
  const seen = vi.fn();
  const stop = NavigationService.onScreenChanged(seen);
  const before = vendors.calls.length;
  NavigationService.onNavigationStateChange();
  NavigationService.onNavigationStateChange();
  stop();
  expect(seen).toHaveBeenCalledOnce();
  expect((await app.next(changeNavigationState)).payload).toMatchObject({ currentRouteName: 'OnePayWebView' });
  const sent = JSON.stringify(vendors.calls.slice(before));
  expect(sent).toContain('Screen OnePayWebView');
  expect(sent).toContain('order-1');
  expect(sent).not.toContain('bank.example');
});
