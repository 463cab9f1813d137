import type { Action } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { type App, fillBasket, openCheckout } from '@/app/openCheckout';
import type { BasketLine } from '@/model/basket/basket';
import { expireRefreshTokenSuccess, getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { removeSelectedCarts, requestRemoveDish, resetBasket, tryRemoveBasketItem } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearData, order, resumeChoices, setDoorToDoorOption, updateOrderMemo, validateOrder } from '@/store/checkout/actions';
import { selectIsOnD2DOption } from '@/store/checkout/checkout';
import { selectMemo, selectNotedBasketId } from '@/store/checkout/checkoutRequest';
import { createGroupOrder, removeOrLeaveGroupOrder } from '@/store/groupOrder/actions';
import { openSession } from '../../../service/account/account';
import { order as orders } from '../../../service/order/order';

const shop = 'com-tam-co-ut';
const other = 'pho-hai-ba';
const note = 'Allergic to peanuts';

/** Opens the checkout, and returns the note that stands there. */
function open(app: App, merchantId = shop) {
  app.dispatch(validateOrder.failure(null));
  app.dispatch(clearData());
  app.dispatch(resumeChoices(merchantId));
  return selectMemo(app.getState(), merchantId);
}

const write = (app: App, orderMemo = note, merchantId = shop) =>
  app.dispatch(updateOrderMemo({ orderMemo, basketId: selectNotedBasketId(app.getState(), merchantId) }));

test.each(['minh', 'lan'])('a guest’s note waits for the order of %s, however often the checkout opens, and isn’t in the next one', async (as) => {
  const app = await openCheckout({ as: '' });
  write(app);
  expect(open(app)).toBe(note);
  app.dispatch(getCredentialsSuccess(openSession(as)));
  await app.settle();
  expect(open(app)).toBe(note);
  app.dispatch(validateOrder.request());
  await app.settle();
  app.dispatch(order.request());
  await app.next(order.success);
  await app.settle();
  expect(orders.state.orders.at(-1)?.memo).toBe(note);
  await fillBasket(app, shop, 1, as === 'lan');
  expect(open(app)).toBeNull();
});

test('a note that Lan has written as a guest stays there when she gives up another basket for a group order', async () => {
  const app = await openCheckout({ as: '' });
  write(app);
  app.dispatch(getCredentialsSuccess(openSession('lan')));
  await app.settle();
  await fillBasket(app, other, 1, true);
  app.dispatch(createGroupOrder.request({ merchantId: other }));
  await app.next(createGroupOrder.success);
  expect(open(app)).toBe(note);
});

test('after a session that ran out, the notes wait for the same customer', async () => {
  const app = await openCheckout({ as: 'minh' });
  const signIn = async (as: string) => {
    app.dispatch(getCredentialsSuccess(openSession(as)));
    await app.settle();
  };
  write(app);
  app.dispatch(expireRefreshTokenSuccess());
  expect(open(app)).toBeNull();
  await signIn('minh');
  expect(open(app)).toBe(note);
  app.dispatch(expireRefreshTokenSuccess());
  await signIn('lan');
  app.dispatch(expireRefreshTokenSuccess());
  await signIn('minh');
  expect(open(app)).toBeNull();
});

test('each shop has its own note, and one that was emptied stays empty', async () => {
  // Her basket was begun before the sign-in.
  const app = await openCheckout({ as: '' });
  app.dispatch(getCredentialsSuccess(openSession('lan')));
  await app.settle();
  write(app);
  expect(open(app, other)).toBeNull();
  write(app, 'No onions', other);
  expect(open(app)).toBe(note);
  write(app, '');
  // A group order at a third shop takes the place of the basket there.
  app.dispatch(createGroupOrder.request({ merchantId: 'tra-sua-may' }));
  await app.next(createGroupOrder.success);
  expect([open(app), open(app, other)]).toEqual(['', 'No onions']);
});

test.each<[string, string, (item: BasketLine) => Action]>([
  ['minh', 'clears the basket', () => resetBasket.request()],
  ['lan', 'clears the basket', () => removeSelectedCarts.request({ merchantIds: [shop] })],
  ['minh', 'removes the last dish', (item) => tryRemoveBasketItem({ item })],
  ['lan', 'removes the last dish', (item) => requestRemoveDish({ merchantId: shop, item, from: 'Basket' })],
  ['minh', 'signs out', () => logoutSuccess()],
  ['lan', 'signs out', () => logoutSuccess()],
])('%s %s: the note goes too, and “Door To Door”', async (as, _, leave) => {
  const app = await openCheckout({ as });
  write(app);
  app.dispatch(setDoorToDoorOption({ value: true }));
  const [line = expect.fail()] = selectBasketLines(app.getState(), shop);
  app.dispatch(leave(line));
  await app.settle();
  expect(open(app)).toBeNull();
  expect(selectIsOnD2DOption(app.getState())).toBe(false);
});

test.each(['thao', 'lan'])('%s writes one note for a group and another for the own basket', async (as) => {
  const app = await openCheckout({ as });
  write(app);
  app.dispatch(createGroupOrder.request({ merchantId: shop }));
  await app.next(createGroupOrder.success);
  await app.settle();
  expect(open(app)).toBeNull();
  write(app, 'For five');
  expect(open(app)).toBe('For five');
  app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }));
  await app.next(removeOrLeaveGroupOrder.success);
  await app.settle();
  await fillBasket(app, shop, 1, as === 'lan');
  expect(open(app)).toBeNull();
});
