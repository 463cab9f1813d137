import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { joinAllAreas } from '@/app/joinAllAreas';
import { startApp } from '@/app/startApp';
import { createStore } from '@/app/store';
import { CommonError } from '@/model/errors';
import { editPassword } from '@/store/account/actions';
import { getFavoriteMerchants } from '@/store/merchant/actions';

test('what comes after the first screen knows what has happened before', async () => {
  await startApp();
  const store = await createStore();
  const page = { docs: [], total: 0, limit: 20, page: 3, pages: 7 };
  store.dispatch(getFavoriteMerchants.request());
  store.dispatch(getFavoriteMerchants.success(page, undefined));
  store.dispatch(getFavoriteMerchants.request());
  expect(store.getState()).not.toHaveProperty('favoriteMerchantListScreen');

  await store.join('ordering');
  // The slice has kept the page, and its watcher has refused the request of a guest.
  expect(store.getState().favoriteMerchantListScreen).toMatchObject({ maxPage: 3, isLoading: false, error: CommonError.SESSION_ENDED });
  store.stop();
});

test('once all areas have loaded, no typed password stays in memory', async () => {
  await startApp();
  const store = await createStore();
  const type = (password: string) => new WeakRef(store.dispatch(editPassword(password)));
  const typedBefore = type('banhmi123');
  await joinAllAreas(store);
  const typedAfter = type('banhmi124');
  store.dispatch(editPassword(''));

  setFlagsFromString('--expose-gc');
  await new Promise(setImmediate);
  runInNewContext('gc')();
  expect([typedBefore.deref(), typedAfter.deref()]).toEqual([undefined, undefined]);
  store.stop();
});
