import { describe, expect, test } from 'vitest';
import { fillBasket } from '@/app/openCheckout';
import { startApp } from '@/app/startApp';
import type { Order } from '@/model/order/order';
import { fake as appState } from '@/platform/device/appState';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as toasts } from '@/platform/messages/toast';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { getCredentialsSuccess, logout, logoutSuccess, refreshToken } from '@/store/account/actions';
import {
  changeNetworkState,
  fetchRemoteConfigSuccess,
  handleAppStateChange,
  refreshDynamicConfigs,
  setRemoteConfigs,
  updateAddress,
} from '@/store/app/actions';
import { pressed } from '@/store/asyncAction';
import {
  addBaskets,
  getLatestData,
  getListBaskets,
  removeDish,
  removeSelectedCarts,
  requestAddNewDish,
  requestRemoveDish,
  requestUpdateDish,
  saveAllBaskets,
  setConfirmedIsAdult,
  setLocalBasket,
} from '@/store/basket/actions';
import { selectBasketConfirmedAdult, selectBasketItemsCount, selectBasketItemsTotalPrice } from '@/store/basket/merchantBasket';
import { selectAllBasketsSectionList, selectBasket, selectBasketsHomeDisplayNumber } from '@/store/basket/newBaskets';
import { clearData, continueAfterPayment, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { getGroupOrder, joinGroupOrder, removeOrLeaveGroupOrder, syncDataGroupOrder, updateGroupOrder } from '@/store/groupOrder/actions';
import { getMerchant } from '@/store/merchant/actions';
import { selectDishById, selectMerchantInfo } from '@/store/merchant/merchantState';
import { getOngoingOrderList } from '@/store/order/actions';
import { account, openSession } from '../../../service/account/account';
import { basket as service } from '../../../service/checkout/basket';
import { network } from '../../../service/desk';
import { createCart } from '../../../service/groupOrder/groupCarts';
import { groupOrder } from '../../../service/groupOrder/groupOrder';
import { getMerchant as readMerchant } from '../../../service/merchant/merchant';

const phoId = 'pho-hai-ba';
const riceId = 'com-tam-co-ut';

/** Lan keeps several baskets; some wait for her at the service. */
async function startWithBaskets() {
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  app.dispatch(getListBaskets.request());
  await app.settle();
  const state = app.getState;

  async function add(merchantId: string, place: number, { from, ...change }: { from?: string; memo?: string } = {}) {
    if (!selectMerchantInfo(state(), merchantId)) {
      app.dispatch(getMerchant.request(merchantId));
      await app.settle();
    }
    const merchant = selectMerchantInfo(state(), merchantId) ?? expect.fail();
    const dish = selectDishById(state(), merchantId, `${merchantId}-${place}`) ?? expect.fail();
    app.dispatch(requestAddNewDish({ merchant, item: { ...dish, quantity: 1, ...change }, from }));
  }
  const getHeld = (merchantId: string) => selectBasket(state(), merchantId)?.dishes.map(({ id, quantity }) => `${quantity} ${id}`);
  const getSaved = (merchantId: string) =>
    service.state.baskets
      .get('lan')
      ?.find((one) => one.merchantId === merchantId)
      ?.dishes.map(({ dishId, quantity }) => `${quantity} ${dishId}`);
  return { ...app, add, getHeld, getSaved };
}

/** The save goes out at once, and isn't waited for. */
function saveInClosingPage({ dispatch }: Awaited<ReturnType<typeof startWithBaskets>>) {
  appState.isPageClosing = true;
  dispatch(saveAllBaskets.request());
  appState.isPageClosing = false;
}

function chooseOnOtherPhone() {
  const button = service.desk?.find((control) => control.kind === 'button');
  if (button?.kind === 'button') button.press();
}

test('a basket has its lines, its price and its place in the list', async () => {
  const app = await startWithBaskets();
  const before = selectBasketsHomeDisplayNumber(app.getState());
  await app.add(riceId, 1);
  await app.add(riceId, 1, { memo: ' ' });
  await app.add(riceId, 1, { memo: 'Ít mỡ' });

  expect(app.getHeld(riceId)).toEqual(['2 com-tam-co-ut-1', '1 com-tam-co-ut-1']);
  expect(selectBasketItemsCount(app.getState(), riceId)).toBe(3);
  expect(selectBasketItemsTotalPrice(app.getState(), riceId)).toBe(3 * (selectDishById(app.getState(), riceId, `${riceId}-1`)?.price ?? 0));
  expect(selectAllBasketsSectionList(app.getState())[1]?.data[0]?.merchantId).toBe(riceId);
  expect(selectBasketsHomeDisplayNumber(app.getState())).toBe(before + 1);
  expect(app.getSaved(riceId)).toBeUndefined();

  app.dispatch(addBaskets.request(riceId));
  await app.next(addBaskets.success);
  expect(app.getSaved(riceId)).toEqual(['2 com-tam-co-ut-1', '1 com-tam-co-ut-1']);
});

test('a refreshed session takes nothing out of a basket, and saves it', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  await app.add(phoId, 2);
  app.dispatch(refreshToken());
  await app.settle();

  expect(app.getHeld(riceId)).toEqual(['1 com-tam-co-ut-1']);
  expect(app.getHeld(phoId)).toEqual(['2 pho-hai-ba-1', '1 pho-hai-ba-3', '1 pho-hai-ba-2']);
  expect(app.getSaved(riceId)).toEqual(app.getHeld(riceId));
  expect(app.getSaved(phoId)).toEqual(app.getHeld(phoId));
});

test('a save that meets an old token or a fault is made up for', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  for (const token of account.state.accessTokens.values()) token.endsAt = 0;
  app.dispatch(addBaskets.request(riceId));
  await app.settle();
  expect(app.getHeld(riceId)).toEqual(['1 com-tam-co-ut-1']);
  expect(app.getSaved(riceId)).toEqual(['1 com-tam-co-ut-1']);

  await app.add(riceId, 2);
  network.state.failure = '500';
  app.dispatch(addBaskets.request(riceId));
  await app.next(addBaskets.failure);
  network.state.failure = 'none';
  app.dispatch(handleAppStateChange({ currentAppState: 'active', nextAppState: 'background' }));
  await app.settle();
  expect(app.getSaved(riceId)).toEqual(['1 com-tam-co-ut-1', '1 com-tam-co-ut-2']);
});

test('a slow save doesn’t undo the next one', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  network.state.delay = 1000;
  app.dispatch(addBaskets.request(riceId));
  await app.skip(1000);
  network.state.delay = 100;
  await app.add(riceId, 2);
  app.dispatch(addBaskets.request(riceId));
  for (let passed = 0; passed < 5; passed += 1) await app.skip(500);
  expect(app.getSaved(riceId)).toEqual(['1 com-tam-co-ut-1', '1 com-tam-co-ut-2']);
  expect(app.getHeld(riceId)).toEqual(app.getSaved(riceId));
});

test('a dish that is ordered while it is saved leaves the basket', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  network.state.delay = 300;
  app.dispatch(addBaskets.request(riceId));
  await app.skip(450);
  const dishes = selectBasket(app.getState(), riceId)?.dishes ?? [];
  app.dispatch(continueAfterPayment({ order: { merchantId: riceId, dishes } as unknown as Order }));
  for (let answers = 0; answers < 5; answers += 1) await app.skip(300);
  expect([app.getHeld(riceId), app.getSaved(riceId)]).toEqual([undefined, undefined]);
});

test('baskets that couldn’t be read are completed, not overwritten', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  app.dispatch(changeNetworkState(false));
  app.dispatch(getListBaskets.request());
  const merchant = readMerchant(phoId);
  const [dish] = merchant.dishes;
  if (!dish) return expect.fail();
  app.dispatch(requestAddNewDish({ merchant, item: { ...dish, memo: 'Nhiều hành', quantity: 1 } }));
  app.dispatch(addBaskets.request(phoId));
  await app.settle();

  app.dispatch(changeNetworkState(true));
  await app.settle();
  expect(selectBasket(app.getState(), phoId)?.dishes).toHaveLength(3);
  expect(service.state.baskets.get('lan')?.find(({ merchantId }) => merchantId === phoId)?.dishes).toHaveLength(3);
});

test('what was chosen on two phones comes together', async () => {
  const app = await startWithBaskets();
  const [first, second] = selectBasket(app.getState(), phoId)?.dishes ?? [];
  if (!first || !second) return expect.fail();
  app.dispatch(requestUpdateDish({ merchantId: phoId, item: { ...first, quantity: 5 } }));
  chooseOnOtherPhone();
  app.dispatch(getLatestData());
  await app.settle();

  expect(app.getHeld(phoId)).toEqual(['5 pho-hai-ba-1', '1 pho-hai-ba-3', '1 pho-hai-ba-3']);
  expect(app.getSaved(phoId)).toEqual(app.getHeld(phoId));
});

test('leaving a merchant takes nothing from another phone, and what was removed here stays removed', async () => {
  const app = await startWithBaskets();
  const [item] = selectBasket(app.getState(), phoId)?.dishes ?? [];
  if (!item) return expect.fail();
  chooseOnOtherPhone();
  app.dispatch(removeDish({ merchantId: phoId, uniqueId: item.uniqueId }));
  app.dispatch(addBaskets.request(phoId));
  await app.next(addBaskets.success);
  expect(app.getHeld(phoId)).toEqual(['1 pho-hai-ba-3', '1 pho-hai-ba-3']);
  expect(app.getSaved(phoId)).toEqual(app.getHeld(phoId));
});

describe('a dish that was removed stays away', () => {
  const getLine = (app: Awaited<ReturnType<typeof startWithBaskets>>, place: number) =>
    selectBasket(app.getState(), phoId)?.dishes.find(({ id }) => id === `${phoId}-${place}`) ?? expect.fail('No line');
  const remove = (app: Awaited<ReturnType<typeof startWithBaskets>>, place: number) =>
    app.dispatch(requestRemoveDish({ merchantId: phoId, item: getLine(app, place), from: 'Basket' }));

  test.each([300, 1000])('though its save was under way, with answers after %i ms', async (delay) => {
    const app = await startWithBaskets();
    const before = app.getHeld(phoId);
    app.dispatch(getMerchant.request(phoId));
    await app.settle();
    network.state.delay = delay;
    for (const pause of [0.5, 1.5, 1.9, 2.5]) {
      await app.add(phoId, 5, { from: 'Basket' });
      await app.add(phoId, 6, { from: 'Basket' });
      await app.skip(pause * delay);
      remove(app, 5);
      await app.skip(pause * delay);
      remove(app, 6);
      for (let answers = 0; answers < 5; answers += 1) await app.skip(delay);
      expect(app.getHeld(phoId)).toEqual(before);
      expect(app.getSaved(phoId)).toEqual(before);
    }
  });

  test('though a save from before arrives later', async () => {
    const app = await startWithBaskets();
    const before = app.getHeld(phoId);
    await app.add(phoId, 5);
    network.state.delay = 20_000;
    saveInClosingPage(app);
    await app.settle();
    network.state.delay = 0;
    remove(app, 5);
    await app.skip(20_000);
    expect(app.getSaved(phoId)).toHaveLength(3);
    app.dispatch(getListBaskets.request());
    await app.settle();
    expect(app.getHeld(phoId)).toEqual(before);
    expect(app.getSaved(phoId)).toEqual(before);
  });

  test.each(['cleared', 'replaced'])('after its basket was %s, though another phone saves it once more', async (change) => {
    const app = await startWithBaskets();
    const { merchant, dishes } = selectBasket(app.getState(), phoId) ?? expect.fail('No basket');
    const findSaved = () => service.state.baskets.get('lan')?.find(({ merchantId }) => merchantId === phoId);
    const before = findSaved() ?? expect.fail('Nothing saved');
    const items = dishes.slice(0, 1).map((line) => ({ ...line, uniqueId: 'new', quantity: 3 }));
    app.dispatch(change === 'cleared' ? removeSelectedCarts.request({ merchantIds: [phoId] }) : setLocalBasket({ merchant, items }));
    app.dispatch(addBaskets.request(phoId));
    await app.settle();
    const after = app.getHeld(phoId);
    expect(after).toEqual(change === 'cleared' ? undefined : ['3 pho-hai-ba-1']);

    service.state.baskets.set('lan', [{ ...before, dishes: [...before.dishes, ...(findSaved()?.dishes ?? [])] }]);
    app.dispatch(getListBaskets.request());
    await app.settle();
    expect([app.getHeld(phoId), app.getSaved(phoId)]).toEqual([after, after]);
  });

  test('after a save whose answer was lost, and after the session ran out', async () => {
    const app = await startWithBaskets();
    const before = app.getHeld(phoId);
    await app.add(phoId, 5);
    await app.add(phoId, 6);
    Object.assign(network.state, { delay: 40_000, failingPath: '/baskets' });
    saveInClosingPage(app);
    await app.skip(30_000);
    await app.skip(10_000);
    expect(app.getSaved(phoId)).toHaveLength(4);
    network.state.delay = 0;
    remove(app, 5);
    await app.settle();
    expect(app.getHeld(phoId)).toHaveLength(3);

    network.state.failure = '500';
    remove(app, 6);
    await app.settle();
    account.state.sessions.clear();
    network.state.failure = 'none';
    app.dispatch(getListBaskets.request());
    await app.settle();
    app.dispatch(getCredentialsSuccess(openSession('lan')));
    app.dispatch(getListBaskets.request());
    await app.settle();
    expect(app.getHeld(phoId)).toEqual(before);
    expect(app.getSaved(phoId)).toEqual(before);
  });
});

describe('what another phone has added since stays', () => {
  /** One dish of the basket is removed just now, and one is left: here it stands once, on the other phone twice. */
  async function share() {
    const app = await startWithBaskets();
    await app.add(riceId, 1);
    await app.add(riceId, 2);
    app.dispatch(addBaskets.request(riceId));
    await app.settle();
    chooseOnOtherPhone();
    const [saved, ...others] = service.state.baskets.get('lan') ?? [];
    const dishes = saved?.dishes.map((line, index) => (index === 0 ? { ...line, quantity: 2 } : line)) ?? [];
    service.state.baskets.set('lan', saved ? [{ ...saved, dishes }, ...others] : others);
    const [left, removed] = selectBasket(app.getState(), riceId)?.dishes ?? [];
    if (!left || !removed) return expect.fail('No lines');
    network.state.delay = 300;
    app.dispatch(requestRemoveDish({ merchantId: riceId, item: removed, from: 'BasketModal' }));
    await app.skip(450);
    return { ...app, left };
  }
  const wait = async (app: Awaited<ReturnType<typeof startWithBaskets>>) => {
    for (let answers = 0; answers < 5; answers += 1) await app.skip(300);
  };

  test('when the app is left in the middle of choosing', async () => {
    const app = await startWithBaskets();
    await app.add(riceId, 1);
    app.dispatch(addBaskets.request(riceId));
    await app.settle();
    chooseOnOtherPhone();
    await app.add(riceId, 2);
    app.dispatch(handleAppStateChange({ currentAppState: 'active', nextAppState: 'background' }));
    await app.settle();
    expect(app.getSaved(riceId)).toHaveLength(3);
  });

  test('when the last dish is removed here', async () => {
    const app = await share();
    app.dispatch(requestRemoveDish({ merchantId: riceId, item: app.left, from: 'BasketModal' }));
    expect(app.getHeld(riceId)).toBeUndefined();
    await wait(app);
    expect(app.getHeld(riceId)).toEqual([`1 ${riceId}-3`]);
    expect(app.getSaved(riceId)).toEqual(app.getHeld(riceId));
  });

  test('when all dishes are ordered here', async () => {
    const app = await share();
    const ordered = { merchantId: riceId, dishes: [app.left] } as unknown as Order;
    app.dispatch(continueAfterPayment({ order: ordered }));
    await app.settle();
    expect(app.getHeld(riceId)).toBeUndefined();
    await wait(app);
    expect(app.getHeld(riceId)).toEqual([`1 ${riceId}-1`, `1 ${riceId}-3`]);
    expect(app.getSaved(riceId)).toEqual(app.getHeld(riceId));
  });

  test.each(['before', 'after'])(
    'and stands there once, when an order of the other phone is seen here %s it has left the basket there',
    async (when) => {
      const app = await startWithBaskets();
      app.arriveAt('Home');
      const [line] = selectBasket(app.getState(), 'kem-tam-nghi')?.dishes ?? [];
      if (!line) return expect.fail('No line');
      const dishes = [{ ...line, quantity: 1 }];
      const saved = service.state.baskets.get('lan')?.map((one) => ({
        ...one,
        dishes: one.dishes.map((there) => (there.uniqueId === line.uniqueId ? { ...there, uniqueId: `${there.uniqueId}-rest`, quantity: 2 } : there)),
      }));
      if (saved && when === 'after') service.state.baskets.set('lan', saved);
      const order = { merchantId: 'kem-tam-nghi', status: 'READY', dishes } as unknown as Order;
      app.dispatch(getOngoingOrderList.success([order], undefined));
      await app.settle();
      expect(app.getHeld('kem-tam-nghi')).toEqual(['2 kem-tam-nghi-1']);
      expect(service.state.baskets.get('lan')?.find(({ merchantId }) => merchantId === 'kem-tam-nghi')?.dishes).toMatchObject([
        { uniqueId: `${line.uniqueId}-rest`, quantity: 2 },
      ]);
    },
  );
});

describe('the service allows several baskets to all', () => {
  const allowAll = setRemoteConfigs({ basket: { enabled: true } });

  test.each(['a customer', 'a guest'])('while %s is at the checkout: the dishes stay, and join what the service holds', async (who) => {
    const app = await startApp({ as: who === 'a customer' ? 'minh' : undefined });
    service.state.baskets.set('minh', service.state.baskets.get('lan') ?? []);
    app.dispatch(updateAddress({ address: { lat: 10.7668822, lng: 106.7255514, address: '167 Bắc Nam' }, eventType: 'search' }));
    await fillBasket(app, phoId, 2, false);
    app.dispatch(setConfirmedIsAdult({ isConfirmed: true }));
    app.dispatch(clearData());
    app.dispatch(validateOrder.request());
    await app.settle();
    app.arriveAt('Basket');

    for (const news of [allowAll, fetchRemoteConfigSuccess({}), allowAll]) app.dispatch(news);
    const getHeld = () => selectBasket(app.getState(), phoId)?.dishes.map(({ id, quantity }) => `${quantity} ${id}`);
    expect(getHeld()).toEqual(['2 pho-hai-ba-1']);
    expect(selectBasketConfirmedAdult(app.getState(), phoId)).toBe(true);
    await app.settle();
    expect(selectCanOrder(app.getState())).toBe(true);

    if (who === 'a guest') app.dispatch(getCredentialsSuccess(openSession('minh')));
    app.dispatch(validateOrderTemp.request(phoId));
    await app.settle();
    expect(getHeld()).toEqual(['2 pho-hai-ba-1', '2 pho-hai-ba-1', '1 pho-hai-ba-3']);
    expect(service.state.baskets.get('minh')?.find(({ merchantId }) => merchantId === phoId)?.dishes).toHaveLength(3);
    expect(selectCanOrder(app.getState())).toBe(true);
    expect(alerts.shown).toEqual([]);
  });

  test('a guest’s dishes also stay when the page is loaded anew', async () => {
    const app = await startApp();
    await fillBasket(app, phoId, 2, false);
    app.dispatch(allowAll);
    await app.launch();
    appState.change('background');
    await app.restart();
    await app.launch();
    expect(selectBasketItemsCount(app.getState(), phoId)).toBe(2);
  });

  test('during a group order: its dishes stay with the group, also those that it doesn’t have yet', async () => {
    const app = await startApp({ as: 'minh' });
    const cart = createCart(phoId, 'thao');
    groupOrder.state.carts.set(cart.id, cart);
    app.dispatch(joinGroupOrder.request({ merchantId: phoId, hostId: 'thao', cartId: cart.id }));
    await app.next(joinGroupOrder.success);
    await fillBasket(app, phoId, 2, false);
    network.state.failure = '500';
    app.dispatch(syncDataGroupOrder());
    await app.next(updateGroupOrder.failure);

    network.state.failure = 'none';
    app.dispatch(allowAll);
    app.dispatch(getGroupOrder.request(null));
    await app.skip(1000);
    expect(cart.members[1]?.dishes).toMatchObject([{ dishId: 'pho-hai-ba-1', quantity: 2 }]);
    expect(selectBasket(app.getState(), phoId)).toMatchObject({ isGroupOrder: true, dishes: [{ quantity: 2 }], hostedBy: expect.any(String) });

    app.dispatch(removeOrLeaveGroupOrder.request(null));
    await app.next(removeOrLeaveGroupOrder.success);
    app.dispatch(allowAll);
    expect(selectBasket(app.getState(), phoId)).toBeUndefined();
  });
});

test.each(['lan', 'minh'])('dishes that weren’t saved when Lan’s session ran out: %s signs in', async (next) => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  app.dispatch(updateAddress({ address: { lat: 10.77, lng: 106.7, address: '2 Hải Triều' }, eventType: 'search' }));
  app.arriveAt('Basket');
  app.dispatch(clearData());
  account.state.sessions.clear();
  app.dispatch(validateOrderTemp.request(riceId));
  await app.settle();
  expect(app.getHeld(riceId)).toBeUndefined();
  // The checkout doesn't complain about an empty basket.
  expect(alerts.shown).toMatchObject([{ title: 'Login session expired' }]);

  app.dispatch(getCredentialsSuccess(openSession(next)));
  app.dispatch(getListBaskets.request());
  await app.settle();
  expect(app.getHeld(riceId)).toEqual(next === 'lan' ? ['1 com-tam-co-ut-1'] : undefined);
  expect(app.getSaved(riceId)).toEqual(app.getHeld(riceId));
});

test('baskets are saved before their owner signs out, and none stays on the phone', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  app.dispatch(logout({ showAlert: false }));
  await app.next(logoutSuccess);
  expect(app.getSaved(riceId)).toEqual(['1 com-tam-co-ut-1']);
  expect(app.getState().newBaskets.localBaskets).toEqual([]);

  network.state.delay = 500;
  app.dispatch(getCredentialsSuccess(openSession('lan')));
  app.dispatch(getListBaskets.request());
  app.dispatch(logoutSuccess());
  await app.skip(500);
  expect(app.getState().newBaskets).toMatchObject({ localBaskets: [], isLoading: false });
});

test('the last line takes its basket along; at the checkout the customer is asked', async () => {
  const app = await startWithBaskets();
  await app.add(riceId, 1);
  app.dispatch(addBaskets.request(riceId));
  await app.settle();
  const [item] = selectBasket(app.getState(), riceId)?.dishes ?? [];
  if (!item) return expect.fail();

  alerts.press = () => 0;
  app.dispatch(requestRemoveDish({ merchantId: riceId, item, from: 'Basket' }));
  await app.settle();
  expect(app.getHeld(riceId)).toHaveLength(1);

  app.dispatch(requestRemoveDish({ merchantId: riceId, item }));
  await app.settle();
  expect(app.getHeld(riceId)).toBeUndefined();
  expect(app.getSaved(riceId)).toBeUndefined();
  const { values } = vendors.calls.findLast(({ vendor, operation }) => vendor === 'amplitude' && operation === 'logEvent') ?? {};
  expect(values).toMatchObject(['Remove Dish', { merchantId: riceId, itemCount: 1, isRecommended: false }]);
});

test('a line that is changed over the checkout is priced anew', async () => {
  const app = await startWithBaskets();
  const [line] = selectBasket(app.getState(), phoId)?.dishes ?? [];
  if (!line) return expect.fail();
  app.arriveAt('DishNew', { merchantId: phoId, dishId: line.id });
  app.dispatch(requestUpdateDish({ merchantId: phoId, item: { ...line, quantity: 4 }, from: 'Basket', goBack: true }));
  expect((await app.next(validateOrderTemp.request)).payload).toBe(phoId);
  expect(app.moves).toMatchObject([{ type: 'POP', source: 'DishNew' }]);
  await app.settle();
  expect(app.getSaved(phoId)?.[0]).toBe('4 pho-hai-ba-1');
});

test('cleared baskets are deleted also with an old token, and come back when they are not', async () => {
  const app = await startWithBaskets();
  app.arriveAt('BasketsListScreen');
  for (const token of account.state.accessTokens.values()) token.endsAt = 0;
  app.dispatch(removeSelectedCarts.request({ merchantIds: [phoId, 'tra-sua-may'] }));
  await app.settle();
  expect(app.getHeld(phoId)).toBeUndefined();
  expect(app.getSaved(phoId)).toBeUndefined();
  expect(toasts.shown).toEqual(['2 baskets cleared']);

  app.dispatch(changeNetworkState(false));
  app.dispatch(pressed(removeSelectedCarts.request({ merchantIds: ['kem-tam-nghi'] })));
  await app.settle();
  expect(app.getHeld('kem-tam-nghi')).toBeUndefined();
  app.dispatch(changeNetworkState(true));
  await app.settle();
  expect(app.getHeld('kem-tam-nghi')).toEqual(['3 kem-tam-nghi-1']);
});
