import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp.node';
import { selectPosition } from '@/store/address/address';
import { updateAddress } from '@/store/app/actions';
import { getKessaMarket, getKessaMarketStores } from '@/store/market/actions';
import { selectKessaMarketCurrentStore, selectNearbyStoreId } from '@/store/market/kessaMarket';
import { getMerchant } from '@/store/merchant/actions';
import { selectMerchant } from '@/store/merchant/merchantScreen';
import { network } from '../../../service/desk';

const thuThiem = { lat: 10.7668822, lng: 106.7255514 };
const thaoDien = { lat: 10.8082, lng: 106.7372 };
const hanoi = { lat: 21.0278, lng: 105.8342 };

async function openMarket() {
  const app = await startApp();
  const search = (address: typeof thuThiem) => {
    app.dispatch(updateAddress({ address, eventType: 'search' }));
    app.dispatch(getKessaMarketStores.request(selectPosition(app.getState())));
  };
  return { ...app, search, getMarket: () => app.getState().kessaMarket };
}

test('each address has the branch nearest to it, with its own shelves and its menu', async () => {
  const app = await openMarket();
  app.search(thuThiem);
  await app.next(getMerchant.success);
  const first = app.getMarket();
  expect(first).toMatchObject({ isLoading: false, error: null, currentStoreId: 'kessa-thu-thiem' });
  expect(selectMerchant(app.getState(), 'kessa-thu-thiem')?.dishes.length).toBeGreaterThan(20);

  app.search(thaoDien);
  await app.next(getMerchant.success);
  expect(selectKessaMarketCurrentStore(app.getState())?.name).toBe('Kessa Thảo Điền');
  expect(app.getMarket().home?.collectionSection?.items?.length).toBeLessThan(first.home?.collectionSection?.items?.length ?? 0);

  app.search(hanoi);
  await app.next(getKessaMarketStores.success);
  expect(app.getMarket()).toMatchObject({ isLoading: false, error: null, stores: [], currentStoreId: null, home: null });
});

test('a branch that was chosen before the address changed never takes the place of the new one', async () => {
  const app = await openMarket();
  app.search(thuThiem);
  await app.next(getKessaMarket.success);
  network.state.delay = 500;
  app.dispatch(getKessaMarket.request('kessa-nguyen-hue'));
  app.search(thaoDien);
  expect((await app.next(getKessaMarket.success)).payload).toBeNull();
  expect(app.getMarket()).toMatchObject({ isLoading: true, currentStoreId: 'kessa-thu-thiem' });
  network.state.delay = 0;
  await app.skip(3000);
  await app.skip(3000);
  expect(app.getMarket()).toMatchObject({ isLoading: false, currentStoreId: 'kessa-thao-dien' });
});

test('a branch that fails to open leaves the old one current, and a failed renewal changes nothing', async () => {
  const app = await openMarket();
  app.search(thuThiem);
  await app.next(getKessaMarket.success);
  const { home } = app.getMarket();
  network.state.failure = '500';
  app.dispatch(getKessaMarket.request('kessa-thu-thiem'));
  await app.next(getKessaMarket.failure);
  expect(app.getMarket()).toMatchObject({ home, error: null, isLoading: false });
  app.dispatch(getKessaMarket.request('kessa-nguyen-hue'));
  await app.next(getKessaMarket.failure);
  expect(app.getMarket()).toMatchObject({ currentStoreId: 'kessa-thu-thiem', home: null, isLoading: false, error: { status: 500 } });
  // "Try again" is for the branch that was chosen.
  expect(app.getMarket().failedStoreId).toBe('kessa-nguyen-hue');
});

test('a branch counts for its own address only, also when the next search fails', async () => {
  const app = await openMarket();
  app.search(thuThiem);
  await app.next(getKessaMarket.success);
  expect(selectNearbyStoreId(app.getState())).toBe('kessa-thu-thiem');
  network.state.failure = '500';
  app.search(thaoDien);
  expect(selectNearbyStoreId(app.getState())).toBeNull();
  await app.next(getKessaMarketStores.failure);
  expect(selectNearbyStoreId(app.getState())).toBeNull();
});
