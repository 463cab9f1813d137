import { beforeEach, expect, test } from 'vitest';
import { LONGEST_NOTE } from '../src/model/note';
import { merchant } from './merchant/merchant';
import { addOrder, getOrdersOf } from './order/order';
import { getBalance, openWallet } from './payment/wallets';
import { review } from './review/review';
import { kinds, sketchOrder } from './seed/orders';
import { serveTests } from './serveTests';

const { ask, inject } = serveTests();
beforeEach(() => {
  merchant.state.isOpenDayAndNight = true;
});

const send = (method: 'GET' | 'POST' | 'PUT', path: string, payload?: object, as = 'thao') => ask(as, method, `/users/${as}/${path}`, payload);

const extra = (quantity: number) => [{ optionId: 'rice', items: [{ itemId: 'rice-1', quantity }] }];
const line = { dishId: 'com-tam-co-ut-1', uniqueId: 'one', quantity: 1, memo: '', options: extra(1) };
const order = {
  userId: 'thao',
  merchantId: 'com-tam-co-ut',
  dishes: [line],
  toAddress: '167 Bắc Nam',
  toAddressDetail: '',
  toLocation: [106.7255514, 10.7668822],
  payment: { method: 'MOMO', linkedAppId: 'thao-momo' },
  deliveryType: 'DELIVERY',
  memo: null,
};

test('money that a wallet has paid goes back to it with an order that is cancelled', async () => {
  const before = getBalance('thao', 'MOMO');
  const { status, body } = await send('POST', 'orders', { ...order, riderTipAmount: 10_000 });
  expect([status, getBalance('thao', 'MOMO')]).toEqual([200, before - body.grandTotalPrice]);
  for (let press = 0; press < 2; press += 1) await send('PUT', `orders/${body.id}`, { status: 'CANCELED' });
  expect(getBalance('thao', 'MOMO')).toBe(before);
});

test.each([
  ['a tip that takes money', { riderTipAmount: -5_000_000 }],
  ['half a đồng of tip', { riderTipAmount: 5000.5 }],
  ['a tip beyond reason', { riderTipAmount: 5_000_000 }],
  [
    'a coupon for cards, paid in cash',
    { coupon: { code: ['THE30'] }, dishes: [{ ...line, quantity: 5 }], payment: { method: 'CASH', transaction: { payType: 'IC' } } },
  ],
  ['a tenth of an extra', { dishes: [{ ...line, options: extra(0.1) }] }],
  ['no dishes', { dishes: [] }],
  ['dishes that are a text', { dishes: 'Cơm tấm' }],
  ['extras that are a text', { dishes: [{ ...line, options: 'Cơm thêm' }] }],
  ['a coupon that is a record', { coupon: { code: [{ code: 'THE30' }] } }],
  ['no place', { toLocation: [] }],
  ['an unknown method', { payment: { method: 'SHELLS' } }],
  ['a note that is no text', { memo: { text: 'Ít cay' } }],
  ['a note without end', { dishes: [{ ...line, memo: 'a'.repeat(LONGEST_NOTE + 1) }] }],
])('an order with %s is refused', async (_, changes) => {
  const count = getOrdersOf('thao').length;
  const { status } = await send('POST', 'orders', { ...order, payment: { method: 'ZALO' }, ...changes });
  expect([Math.floor(status / 100), getOrdersOf('thao').length]).toEqual([4, count]);
});

test('a group orders only where it has chosen', async () => {
  const { body: cart } = await send('POST', 'merchants/pho-hai-ba/groupcarts', {});
  expect(await send('POST', 'orders', { ...order, groupCartId: cart.id, updatedCount: cart.updatedCount })).toMatchObject({ status: 404 });
});

test('guests see the order of their group, and nothing to pay with', async () => {
  const payment = { method: 'ONEPAY_CC', cardId: 'lan-visa' } as const;
  const { id } = addOrder({ ...sketchOrder('lan', kinds.group), payment, paymentParams: { redirectUrl: '/pay' } });
  expect((await send('GET', `orders/${id}`, undefined, 'lan')).body).toMatchObject({ payment, paymentParams: { redirectUrl: '/pay' } });
  const seen = [(await send('GET', `orders/${id}`, undefined, 'minh')).body, (await send('GET', 'orders', undefined, 'minh')).body.docs[0]];
  for (const record of seen) {
    expect(record).toMatchObject({ id, payment: { method: 'ONEPAY_CC' } });
    expect(JSON.stringify(record)).not.toMatch(/lan-visa|redirectUrl/);
  }
});

test.each([
  ['', { birthday: 'abc' }],
  ['settings', { language: {} }],
  ['settings', { infoSharing: null }],
  ['addresses', { name: 'Gym', address: { street: 'Bắc Nam' }, coordinates: [106.7, 10.7] }],
])('a customer’s record takes no %s%o', async (path, changes) => {
  expect(await send(path === 'addresses' ? 'POST' : 'PUT', path, changes)).toMatchObject({ status: 400 });
});

test('settings are kept by their own names alone', async () => {
  await send('PUT', 'settings', { idfa: 'one', shells: 'many' });
  expect((await send('GET', '')).body.settings).toMatchObject({ idfa: 'one' });
  expect((await send('GET', '')).body.settings).not.toHaveProperty('shells');
});

test('a review holds words, and photos from the store alone', async () => {
  const { id } = addOrder(sketchOrder('thao', kinds['own rider']));
  const rate = (merchant: object) => send('POST', `orders/${id}/reviews`, { merchant: { rate: 1, ...merchant } });
  for (let step = 0; step < 8; step += 1) await inject({ method: 'POST', url: '/desk/controls/order/step' });
  review.state.photos.set('own', { userId: 'thao', content: Buffer.of() });
  const store = 'http://localhost/v3/review-photos';
  for (const odd of [{ note: ['Ngon'] }, { photos: [`${store}/other.jpg`] }, { photos: 'own' }]) expect((await rate(odd)).status).toBe(422);
  expect((await rate({ note: 'Ngon', photos: [`${store}/own.jpg`] })).status).toBe(200);
});

test('a wallet’s page shows what it was told as text', async () => {
  const task = { id: 'card', userId: 'lan', title: '<i>', amount: 1, cardNo: '<img src=x>', complete: () => true, fail: () => undefined };
  const { body } = await inject({ url: `/wallets/${openWallet('ONEPAY_CC', task)}` });
  expect(body).not.toMatch(/<img src=x>|<i><\/p>/);
});
