import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { logoutSuccess } from '@/store/account/actions';
import { handleAppStateChange, refreshDynamicConfigs } from '@/store/app/actions';
import { requestAddItemToBasket, requestChangeQuantity, showDishDetail } from '@/store/basket/actions';
import { getMerchant } from '@/store/merchant/actions';
import { selectDishById, selectMerchantInfo } from '@/store/merchant/merchantState';

const phoId = 'pho-hai-ba';
const riceId = 'com-tam-co-ut';

/** Minh keeps one basket at a time. */
async function startWithMenus() {
  const app = await startApp({ as: 'minh' });
  app.dispatch(refreshDynamicConfigs());
  for (const id of [phoId, riceId]) app.dispatch(getMerchant.request(id));
  await app.settle();

  async function add(merchantId: string, place: number, quantity = 1) {
    const dish = selectDishById(app.getState(), merchantId, `${merchantId}-${place}`) ?? expect.fail();
    const merchantName = selectMerchantInfo(app.getState(), merchantId)?.name ?? '';
    app.dispatch(requestAddItemToBasket({ merchantId, merchantName, item: { ...dish, quantity } }));
    await app.settle();
  }
  const getBasket = () => {
    const { merchantId, items } = app.getState().basket;
    return [merchantId, ...items.map(({ id, quantity }) => `${quantity} ${id}`)];
  };
  const getLastEvent = () => vendors.calls.findLast(({ vendor, operation }) => vendor === 'amplitude' && operation === 'logEvent')?.values;
  return { ...app, add, getBasket, getLastEvent };
}

test('a basket holds the dishes of one merchant; the customer is asked before it is begun anew', async () => {
  const app = await startWithMenus();
  app.arriveAt('Dish', { merchantId: phoId, dishId: 'pho-hai-ba-1' });
  await app.add(phoId, 1, 2);
  await app.add(phoId, 1);
  expect(app.getBasket()).toEqual([phoId, '3 pho-hai-ba-1']);
  expect(app.moves.at(-1)).toMatchObject({ type: 'POP', source: 'Dish' });
  expect(app.getLastEvent()).toMatchObject(['Add Basket', { merchantid: phoId, quantity: '1' }]);

  alerts.press = () => 0;
  await app.add(riceId, 1);
  expect(alerts.shown.at(-1)?.message).toContain('Phở Hai Bà');
  expect(app.getBasket()).toEqual([phoId, '3 pho-hai-ba-1']);
  alerts.press = () => 1;
  await app.add(riceId, 1);
  expect(app.getBasket()).toEqual([riceId, '1 com-tam-co-ut-1']);
  // A dish that a link has opened during the question stays open.
  expect(app.moves.filter(({ type }) => type === 'POP')).toHaveLength(2);
  expect(vendors.calls).toContainEqual(expect.objectContaining({ values: ['Escape Cart', expect.objectContaining({ itemcounts: '3' })] }));
});

test('a customer who buys alcohol is asked for their age, once for each basket', async () => {
  const app = await startWithMenus();
  alerts.press = () => 0;
  await app.add(phoId, 16);
  expect(app.getBasket()).toEqual(['']);
  alerts.press = () => 1;
  await app.add(phoId, 16);
  await app.add(phoId, 16);
  expect(app.getBasket()).toEqual([phoId, '2 pho-hai-ba-16']);
  expect(alerts.shown).toHaveLength(2);
});

test('a beer in place of another basket asks for the age once, and its answer counts for the new one only', async () => {
  const app = await startWithMenus();
  const getQuestions = () => alerts.shown.splice(0).map(({ title }) => title);
  await app.add(phoId, 1);
  await app.add(riceId, 12);
  expect(getQuestions()).toEqual(['Please confirm your age', 'Start new cart?']);
  await app.add(riceId, 12);
  expect(getQuestions()).toEqual([]);

  await app.add(phoId, 16);
  expect(getQuestions()).toEqual(['Start new cart?']);
  await app.add(phoId, 16);
  expect(getQuestions()).toEqual(['Please confirm your age']);
});

test('a full basket opens no further dish, but those it holds', async () => {
  const app = await startWithMenus();
  await app.add(phoId, 1, 9);
  const open = async (isBasket: boolean) => {
    app.dispatch(showDishDetail({ merchantId: phoId, dishId: `${phoId}-2`, isBasket }));
    await app.settle();
    return app.moves.at(-1);
  };
  expect(await open(false)).toMatchObject({ payload: { name: 'Dish', params: { isGroupOrder: false } } });

  app.dispatch(requestChangeQuantity({ uniqueId: app.getState().basket.items[0]?.uniqueId ?? '', quantity: 10 }));
  const { length } = app.moves;
  await open(false);
  expect(app.moves).toHaveLength(length);
  expect(alerts.shown.at(-1)?.message).toBe('You have exceeded on the number of orders.');
  await open(true);
  expect(app.moves).toHaveLength(length + 1);
});

test('the basket belongs to the phone: it outlasts a sign-out and a reload', async () => {
  const app = await startWithMenus();
  await app.add(phoId, 1);
  app.dispatch(logoutSuccess());
  app.dispatch(handleAppStateChange({ currentAppState: 'active', nextAppState: 'background' }));
  await app.restart();
  expect(app.getBasket()).toEqual([phoId, '1 pho-hai-ba-1']);
});
