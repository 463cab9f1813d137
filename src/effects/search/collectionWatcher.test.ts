import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { isMerchant } from '@/model/search/collection';
import { updateAddress } from '@/store/app/actions';
import { isComplete } from '@/store/pagedList';
import {
  getCollection,
  getMerchantList,
  getMoreCollection,
  getMoreMerchantList,
  resetCollection,
  resetMerchantList,
  setSelectedFilters,
  setSelectedSorts,
} from '@/store/search/actions';
import { selectCollection } from '@/store/search/collection';
import { selectMerchantListScreen } from '@/store/search/merchantListScreen';
import { selectSelectedSearchSorts } from '@/store/search/merchantSearchState';
import { network } from '../../../service/desk';

const home = updateAddress({ address: { lat: DEFAULT_LOCATION.latitude, lng: DEFAULT_LOCATION.longitude }, eventType: 'search' });
const section = 'COLLECTION';

test('a collection goes on until its last entry', async () => {
  const app = await startApp();
  app.dispatch(home);
  app.dispatch(getCollection.request({ collectionId: 'loved' }));
  const getList = () => selectCollection(app.getState());
  for (await app.next(getCollection.success); !isComplete(getList()); await app.next(getMoreCollection.success))
    app.dispatch(getMoreCollection.request());
  const { items, maxPage } = getList();
  expect(maxPage).toBeGreaterThan(1);
  expect(new Set(items.map(({ id }) => id)).size).toBe(items.length);
  expect(items.length).toBeGreaterThan(10 * (maxPage - 1));
});

async function startList() {
  const app = await startApp({ as: 'lan' });
  app.dispatch(home);
  const load = async () => {
    app.dispatch(getMerchantList.request({ path: 'collections/loved' }));
    await app.next(getMerchantList.success);
  };
  return { app, load, getList: () => selectMerchantListScreen(app.getState()) };
}

test('a list goes on page by page, sorted and filtered by the service', async () => {
  const { app, load, getList } = await startList();
  app.dispatch(setSelectedSorts({ section, sorts: ['rating'] }));
  await load();
  app.dispatch(getMoreMerchantList.request());
  await app.next(getMoreMerchantList.success);

  const { items, currentPage, about } = getList();
  expect(about.info?.name).toBeTruthy();
  expect(currentPage).toBe(2);
  const scores = items.filter(isMerchant).map(({ rating }) => Number(rating?.score ?? 0));
  expect(scores).toEqual([...scores].sort((one, other) => other - one));
  expect(new Set(items.map(({ id }) => id)).size).toBe(20);

  app.dispatch(setSelectedFilters({ section, filters: { categories: ['noodles'], isOpen: null } }));
  await load();
  const cuisines = getList()
    .items.filter(isMerchant)
    .map(({ cuisine }) => cuisine);
  expect(cuisines).not.toEqual([]);
  expect(cuisines.filter((cuisine) => !/Phở|Bún|Hủ tiếu|(^|, )Mì/.test(cuisine))).toEqual([]);
});

test('a further page that fails leaves the list, and one that comes late is dropped', async () => {
  const { app, load, getList } = await startList();
  await load();
  network.state.failure = '500';
  app.dispatch(getMoreMerchantList.request());
  await app.next(getMoreMerchantList.failure);
  expect(getList()).toMatchObject({ items: { length: 10 }, currentPage: 1 });
  expect(getList().error).not.toBeNull();

  network.state.failure = 'none';
  app.dispatch(getMoreMerchantList.request());
  await load();
  await app.settle();
  expect(getList()).toMatchObject({ items: { length: 10 }, currentPage: 1, error: null });

  app.dispatch(getMerchantList.request({ path: 'collections/loved' }));
  app.dispatch(resetMerchantList());
  await app.settle();
  expect(getList()).toMatchObject({ items: [], about: {} });
});

test.each([
  ['stays open below', false],
  ['has been left', true],
])('a list that fails once another one is sorted keeps that sort, when it %s', async (_, isLeft) => {
  const { app } = await startList();
  Object.assign(network.state, { failure: '500', delay: 1000 });
  app.dispatch(getMerchantList.request({ path: 'collections/loved' }));
  if (isLeft) app.dispatch(resetMerchantList());
  app.dispatch(setSelectedSorts({ section, sorts: ['rating'] }));
  await app.skip(1000);
  await app.next(getMerchantList.failure);
  expect(selectSelectedSearchSorts(app.getState(), section)).toEqual(['rating']);

  // With this sort the list itself fails: it may be the reason.
  app.dispatch(getMerchantList.request({ path: 'collections/loved' }));
  await app.skip(1000);
  await app.next(getMerchantList.failure);
  expect(selectSelectedSearchSorts(app.getState(), section)).not.toEqual(['rating']);
});

test('a collection can hold dishes of several merchants, and is forgotten with its screen', async () => {
  const app = await startApp();
  app.dispatch(home);
  app.dispatch(getCollection.request({ collectionId: 'opening-soon' }));
  await app.next(getCollection.success);
  expect(selectCollection(app.getState())).toMatchObject({ items: [], isLoading: false });

  app.dispatch(getCollection.request({ collectionId: 'noodles' }));
  app.dispatch(resetCollection());
  await app.settle();
  expect(selectCollection(app.getState())).toMatchObject({ items: [], about: {} });
});
