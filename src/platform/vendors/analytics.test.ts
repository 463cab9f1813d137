import { beforeEach, expect, test } from 'vitest';
import * as analytics from '@/platform/vendors/analytics';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { InhouseMerchantEventNames, logPurchase, sendEventForInHouseMerchant } from '@/platform/vendors/salesEvents';

beforeEach(() => {
  analytics.setShouldIgnoreBrazeEvents(false);
  analytics.setEnableIgnoreAnonymousBrazeEvents(true);
});

const heardBy = (vendor: string) => vendors.calls.filter((call) => call.vendor === vendor).map(({ operation, values }) => [operation, ...values]);

test('each target hears an event in its own form', () => {
  analytics.sendEvent('Order Success', { isFirst: true, coupon: null, dishIds: ['pho', 'tra'] }, { alsoBraze: true });
  const plain = { isFirst: true, coupon: null, dishIds: ['pho', 'tra'] };
  expect(heardBy('amplitude')).toEqual([['logEvent', 'Order Success', plain]]);
  expect(heardBy('braze')).toEqual([['logCustomEvent', 'Order Success', plain]]);
  expect(heardBy('fb')).toEqual([['logEvent', 'Order Success', { ...plain, isFirst: 'true', coupon: 'null' }]]);
  expect(heardBy('firebase')).toEqual([['logEvent', 'order_success', { isfirst: 'true', coupon: 'null', dishids: 'pho,tra' }]]);
});

test('a screen is a view and an event', () => {
  analytics.sendScreen('OrderStatus', { 'previous screen': 'Home' });
  expect(heardBy('firebase')).toEqual([
    ['logScreenView', { screen_name: 'OrderStatus' }],
    ['logEvent', 'screen_orderstatus', { previous_screen: 'Home' }],
  ]);
});

test('the marketing service hears nothing of strangers, unless it is named', async () => {
  await analytics.identify({});
  analytics.sendEvent('App Launch', {}, { alsoBraze: true });
  expect(heardBy('braze').map(([operation]) => operation)).not.toContain('logCustomEvent');
  analytics.sendAllAnalyzeEvent(['braze'], 'Named');
  expect(heardBy('braze').at(-1)).toEqual(['logCustomEvent', 'Named', {}]);

  await analytics.identify({ id: 'lan' });
  analytics.sendEvent('App Launch', {}, { alsoBraze: true });
  expect(heardBy('braze').at(-1)).toEqual(['logCustomEvent', 'App Launch', {}]);
  analytics.logoutEventLoggers();
  analytics.sendEvent('After', {}, { alsoBraze: true });
  expect(heardBy('braze').flat()).not.toContain('After');
});

test('secrets and free texts never leave the app', () => {
  const secrets = { password: 'phobo123', accessToken: 'abc', order: { memo: 'Gọi cửa sau', cardNo: '4111' }, otpCode: 1234, open: () => 'page' };
  analytics.sendEvent('Open URL', {
    ...secrets,
    url: "zorbin://momo/return?orderId='7'&signature=abc",
    page: 'zorbin://web/https%3A%2F%2Fa.vn%2Fb%3Fkey%3Dabc',
    couponCode: 'CHAOBAN',
  });
  expect(heardBy('amplitude')).toEqual([
    ['logEvent', 'Open URL', { order: {}, url: 'zorbin://momo/return', page: 'zorbin://web/https%3A%2F%2Fa.vn%2Fb', couponCode: 'CHAOBAN' }],
  ]);
  expect(JSON.stringify(vendors.calls)).not.toMatch(/phobo123|abc|4111|1234|cửa sau/);
});

test('a purchase is revenue to some, and dishes to others', () => {
  const dish = { category: 'Phở', dishId: 'pho-bo', name: 'Phở bò', quantity: 2, price: 45000 };
  const purchaseProperties = { id: 'order-1', merchantid: 'pho-hai-ba', dishtotalprice: 90000, totalprice: 105000, dish_0: JSON.stringify(dish) };
  logPurchase({ productId: 'pho-hai-ba', price: 105000.5, quantity: 1, purchaseProperties });
  expect(heardBy('fb')[0]?.slice(0, 3)).toEqual(['logPurchase', 105000, 'VND']);
  expect(heardBy('braze')[0]?.slice(0, 4)).toEqual(['logPurchase', 'pho-hai-ba', '105000.5', 'VND']);
  expect(heardBy('firebase')).toEqual([
    [
      'logPurchase',
      {
        items: [{ item_id: 'pho-bo', item_name: 'Phở bò', item_category: 'Phở' }],
        currency: 'VND',
        value: 105000,
        transaction_id: 'order-1',
        coupon: undefined,
      },
    ],
  ]);
});

test('the merchants of two brands are counted for their brand', () => {
  const { inhouseProductsAddToCart } = InhouseMerchantEventNames;
  sendEventForInHouseMerchant('com-tam-co-ut', inhouseProductsAddToCart, { fb: { amount: 55000 }, amplitude: { dishId: 'suon' } });
  sendEventForInHouseMerchant('che-moi', inhouseProductsAddToCart, { amplitude: {} });
  expect(vendors.calls.map(({ vendor, values }) => [vendor, values[0], values.length])).toEqual([
    ['fb', 'drowsel_products_add_to_cart', 3],
    ['amplitude', 'drowsel_products_add_to_cart', 2],
  ]);
});
