import { expect, test } from 'vitest';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as toasts } from '@/platform/messages/toast';
import {
  getFavoriteMerchants,
  getMerchant,
  getMoreFavoriteMerchants,
  requestSetFavoriteMerchant,
  resetFavoriteMerchants,
  setDeliveryType,
} from '@/store/merchant/actions';
import { selectFavoriteMerchants } from '@/store/merchant/favoriteMerchantListScreen';
import { network } from '../../../service/desk';
import { merchant } from '../../../service/merchant/merchant';

test('favourites load to the last page and no further', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(getFavoriteMerchants.request());
  await app.next(getFavoriteMerchants.success);
  for (let page = 2; page <= 4; page += 1) {
    app.dispatch(getMoreFavoriteMerchants.request());
    await app.next(getMoreFavoriteMerchants.success);
  }
  expect(app.getState().favoriteMerchantListScreen).toMatchObject({
    currentPage: 3,
    maxPage: 3,
    isLoading: false,
    items: { length: 23 },
  });
});

test('none is skipped when others are removed between two pages', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(getFavoriteMerchants.request());
  await app.next(getFavoriteMerchants.success);
  for (const { id } of selectFavoriteMerchants(app.getState()).slice(0, 2)) {
    app.dispatch(requestSetFavoriteMerchant.request({ merchantId: id, isFavorite: false }));
    await app.next(requestSetFavoriteMerchant.success);
  }
  for (let page = 2; page <= 3; page += 1) {
    app.dispatch(getMoreFavoriteMerchants.request());
    await app.next(getMoreFavoriteMerchants.success);
  }
  expect(selectFavoriteMerchants(app.getState())).toHaveLength(21);
});

test('a removed favourite is hidden at once, and comes back by the button of the message', async () => {
  const app = await startApp({ as: 'lan' });
  const getNames = () => selectFavoriteMerchants(app.getState()).map(({ name }) => name);
  app.dispatch(getMerchant.request('pho-hai-ba'));
  app.dispatch(getFavoriteMerchants.request());
  await app.settle();

  app.dispatch(requestSetFavoriteMerchant.request({ merchantId: 'pho-hai-ba', isFavorite: false, canUndo: true }));
  expect(getNames()).toEqual(['Trà Sữa Mây', 'Cơm Tấm Cô Út']);
  // The heart on the merchant's own page waits for the service.
  expect(app.getState().merchantScreen.visits['pho-hai-ba']).toMatchObject({ isFavorite: true, isFavoriteChanging: true });
  expect(toasts.shown).toEqual([]);
  await app.next(requestSetFavoriteMerchant.success);
  expect(app.getState().merchantScreen.visits['pho-hai-ba']).toMatchObject({ isFavorite: false, isFavoriteChanging: false });
  expect(toasts.shown).toEqual(['Store removed from My Favorites']);

  toasts.press?.();
  await app.next(requestSetFavoriteMerchant.success);
  expect(getNames()).toHaveLength(3);
  expect(merchant.state.favorites.get('lan')).toContain('pho-hai-ba');
});

test('a merchant or a list that was read before the customer’s press doesn’t undo it', async () => {
  const app = await startApp({ as: 'lan' });
  const press = async (isFavorite: boolean) => {
    app.dispatch(requestSetFavoriteMerchant.request({ merchantId: 'pho-hai-ba', isFavorite }));
    await app.next(requestSetFavoriteMerchant.success);
  };
  for (const isFavorite of [false, true]) {
    const release = holdAnswer('/pho-hai-ba');
    app.dispatch(getMerchant.request('pho-hai-ba'));
    await app.settle();
    await press(isFavorite);
    app.dispatch(setDeliveryType({ merchantId: 'pho-hai-ba', deliveryType: 'SELF_PICKUP' }));
    release();
    await app.next(getMerchant.success);
    expect(app.getState().merchantScreen.visits['pho-hai-ba']).toMatchObject({ isFavorite, deliveryType: 'SELF_PICKUP' });
  }
  // The list is opened anew before the service has removed the merchant.
  Object.assign(network.state, { delay: 1000, failingPath: 'merchants/pho-hai-ba' });
  const removal = press(false);
  app.dispatch(resetFavoriteMerchants());
  app.dispatch(getFavoriteMerchants.request());
  await app.skip(1000);
  await removal;
  expect(selectFavoriteMerchants(app.getState()).map(({ id }) => id)).toEqual(['tra-sua-may', 'com-tam-co-ut']);
});

test('a merchant whose heart is still on its way when the list opens is in it', async () => {
  const app = await startApp({ as: 'lan' });
  const release = holdAnswer('/users/lan/merchants');
  app.dispatch(getFavoriteMerchants.request());
  await app.settle();
  app.dispatch(requestSetFavoriteMerchant.request({ merchantId: 'pho-ba-mien', isFavorite: true }));
  await app.next(requestSetFavoriteMerchant.success);
  release();
  await app.next(getFavoriteMerchants.success);
  expect(selectFavoriteMerchants(app.getState()).map(({ id }) => id)).toContain('pho-ba-mien');
});

test('a removal that the service refuses brings the entry back, and says why', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getMerchant.request('tra-sua-may'));
  app.dispatch(getFavoriteMerchants.request());
  await app.settle();
  merchant.state.refusesFavorites = true;
  app.dispatch(requestSetFavoriteMerchant.request({ merchantId: 'tra-sua-may', isFavorite: false }));
  await app.next(requestSetFavoriteMerchant.failure);

  expect(selectFavoriteMerchants(app.getState())).toHaveLength(3);
  expect(app.getState().merchantScreen.visits['tra-sua-may']).toMatchObject({ isFavorite: true, isFavoriteChanging: false });
  expect(toasts.shown).toEqual([]);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('favorites') }]);

  network.state.failure = '500';
  app.dispatch(requestSetFavoriteMerchant.request({ merchantId: 'tra-sua-may', isFavorite: false }));
  await app.next(requestSetFavoriteMerchant.failure);
  expect(alerts.shown).toHaveLength(2);
});
