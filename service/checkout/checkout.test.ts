/*
 * Runs the checkout through its routes, as an app would, to pin down three promises about money: a
 * price once shown holds, an outdated payment fails, and coins can cover a whole order. Each test
 * opens the merchants day and night first, so that the result doesn't depend on the time at which
 * it runs.
 */
import { expect, test } from 'vitest';
import type { Order } from '../../src/model/order/order';
import { loyalty } from '../loyalty/loyalty';
import { merchant } from '../merchant/merchant';
import { chooseOutcome } from '../payment/wallets';
import { serveTests } from '../serveTests';
import { checkout } from './checkout';

const { ask, wait } = serveTests();

const order = {
  userId: 'thao',
  merchantId: 'com-tam-co-ut',
  dishes: [
    {
      dishId: 'com-tam-co-ut-1',
      uniqueId: 'one',
      quantity: 1,
      memo: '',
      options: [{ optionId: 'rice', items: [{ itemId: 'rice-1', quantity: 1 }] }],
    },
  ],
  toAddress: '167 Bắc Nam',
  toAddressDetail: '',
  toLocation: [106.7255514, 10.7668822],
  payment: { method: 'ZALO' },
  deliveryType: 'DELIVERY',
  memo: null,
};
/**
 * Returns the body whatever the status, so a refused order shows up as missing fields in the
 * expectations.
 */
const place = async (changes: object = {}): Promise<Order> => (await ask('thao', 'POST', '/users/thao/orders', { ...order, ...changes })).body;

test('an order costs what its customer was shown, whatever is priced on another phone', async () => {
  merchant.state.isOpenDayAndNight = true;
  const price = async (changes: object = {}) => (await ask('thao', 'POST', '/preorders', { ...order, ...changes })).body.grandTotalPrice;
  const shown = await price();
  checkout.state.isBusyHour = true;
  // Proves that the busy hour really raises the price. It is asked with another payment method,
  // and the quote for the first one has to survive that.
  expect(await price({ payment: { method: 'CASH' } })).toBe(shown + 7000);
  expect((await place()).grandTotalPrice).toBe(shown);
});

test('a wallet that was left open pays for no order whose group has gone on choosing', async () => {
  merchant.state.isOpenDayAndNight = true;
  const groups = '/users/thao/merchants/com-tam-co-ut/groupcarts';
  const { body: cart } = await ask('thao', 'POST', groups);
  const path = `${groups}/${cart.id}`;
  const choose = async (userId: string, uniqueId: string) => {
    const dishes = order.dishes.map((line) => ({ ...line, uniqueId }));
    // The count that the cart has after this choice. The host's order has to send it along.
    return (await ask(userId, 'PATCH', path, { userId, dishes, status: 'CONFIRMED' })).body.updatedCount;
  };
  const pay = ({ paymentParams }: Order) => chooseOutcome(paymentParams?.zptranstoken ?? '', 'paid').hasFailed;

  const left = await place({ groupCartId: cart.id, updatedCount: await choose('thao', 'one') });
  wait(60);
  // Opens the cart again after the first order has locked it, so that a second member can join.
  await ask('thao', 'PUT', path, { status: 'CREATED' });
  await ask('minh', 'PATCH', path, { userId: 'minh' });
  const whole = await place({ groupCartId: cart.id, updatedCount: await choose('minh', 'two') });
  expect(whole.groupUserDish).toHaveLength(2);
  // The outdated wallet is tried first, so it can't be failing merely because the complete order
  // was already paid.
  expect([pay(left), pay(whole)]).toEqual([true, false]);
});

test('an order for which coins pay everything asks no wallet', async () => {
  merchant.state.isOpenDayAndNight = true;
  // The gift of 9000 covers the 5000 coins spent below.
  loyalty.state.transactions = [
    { id: 'gift', userId: 'thao', amount: 9000, type: 'add', reason: 'complete_event', createdAt: new Date().toISOString() },
  ];
  const dishes = [{ dishId: 'com-tam-co-ut-8', uniqueId: 'one', quantity: 1, memo: '', options: [] }];
  expect(await place({ dishes, pointAmount: 5000 })).toMatchObject({ grandTotalPrice: 0, status: 'READY' });
});
