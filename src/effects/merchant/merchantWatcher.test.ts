import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { logoutSuccess } from '@/store/account/actions';
import { fetchRemoteConfigSuccess, updateAddress } from '@/store/app/actions';
import {
  clearSearchMerchantResultOfKeyword,
  getMerchant,
  getMerchantGroup,
  getMerchantPromo,
  resetMerchant,
  resetSearchMerchant,
  searchAutoMerchant,
  searchMerchant,
  setDeliveryType,
} from '@/store/merchant/actions';
import { selectChosenDeliveryType, selectMerchant, selectMerchantPromo } from '@/store/merchant/merchantScreen';
import { selectDishById, selectMerchantGroup, selectMerchantInfo, selectSearchMerchantResult } from '@/store/merchant/merchantState';
import { resetSortsFilters, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';
import { selectAllSelectedSearchFilters, selectSelectedSearchSorts } from '@/store/search/merchantSearchState';
import { network } from '../../../service/desk';

const home = updateAddress({ address: { lat: DEFAULT_LOCATION.latitude, lng: DEFAULT_LOCATION.longitude }, eventType: 'search' });

test('two merchants open at once keep to themselves', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(home);
  for (const id of ['pho-hai-ba', 'gone', 'ga-ran-giac-mo']) app.dispatch(getMerchant.request(id));
  app.dispatch(getMerchantPromo.request('pho-hai-ba'));
  await app.settle();

  const { visits } = app.getState().merchantScreen;
  expect(visits['pho-hai-ba']).toMatchObject({ isLoading: false, error: null, isFavorite: true, merchant: { distance: expect.any(Number) } });
  expect(visits['ga-ran-giac-mo']).toMatchObject({ isLoading: false, isFavorite: false, deliveryType: '3P_OWNFLEET', merchantPromo: [] });
  expect(visits.gone).toMatchObject({ isLoading: false, merchant: null, error: { code: 404 } });
  expect(selectMerchantPromo(app.getState(), 'pho-hai-ba')).toHaveLength(2);
});

test('what was chosen at a merchant goes with the visit, its menu stays for the basket', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getMerchant.request('pho-hai-ba'));
  await app.next(getMerchant.success);
  app.dispatch(setDeliveryType({ merchantId: 'pho-hai-ba', deliveryType: 'SELF_PICKUP' }));
  expect(selectChosenDeliveryType(app.getState(), 'pho-hai-ba')).toBe('SELF_PICKUP');

  app.dispatch(resetMerchant('pho-hai-ba'));
  expect(selectChosenDeliveryType(app.getState(), 'pho-hai-ba')).toBe('DELIVERY');
  expect(selectMerchant(app.getState(), 'pho-hai-ba')).toBeNull();
  expect(selectDishById(app.getState(), 'pho-hai-ba', 'pho-hai-ba-9')).toMatchObject({ isDiscounted: true, discountValue: 20 });

  app.dispatch(logoutSuccess());
  expect(selectMerchantInfo(app.getState(), 'pho-hai-ba')).toBeUndefined();
});

test('an id that would lead elsewhere is never asked for', async () => {
  const app = await startApp({ as: 'lan' });
  for (const id of ['..', '']) app.dispatch(getMerchant.request(id));
  app.dispatch(getMerchant.request('../users/lan?x='));
  await app.settle();
  const asked = network.state.log.map(({ path }) => path).filter((path) => !path.startsWith('/v3/chat/'));
  expect(asked).toEqual(['/v3/stores/..%2Fusers%2Flan%3Fx%3D']);
  expect(Object.values(app.getState().merchantScreen.visits).every((visit) => visit?.error)).toBe(true);
});

test('a search goes on page by page, and late answers to an earlier one are dropped', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(home);
  app.dispatch(searchMerchant.request({ keyword: 'pho bo', target: 'all' }));
  await app.next(searchMerchant.success);
  expect(selectSearchMerchantResult(app.getState(), { keyword: 'pho bo', target: 'all' })).toMatchObject({
    isLoading: false,
    currentPage: 1,
    maxPage: 1,
    items: expect.arrayContaining([expect.objectContaining({ name: 'Phở Hai Bà' })]),
  });

  const everything = { keyword: null, target: 'all' };
  app.dispatch(searchMerchant.request({ ...everything }));
  await app.next(searchMerchant.success);
  app.dispatch(searchMerchant.request({ ...everything }));
  app.dispatch(clearSearchMerchantResultOfKeyword(everything));
  await app.next(searchMerchant.success);
  expect(selectSearchMerchantResult(app.getState(), everything)).toMatchObject({ currentPage: 0, items: [] });

  for (let page = 1; page <= 2; page += 1) {
    app.dispatch(searchMerchant.request({ ...everything }));
    await app.next(searchMerchant.success);
  }
  expect(new Set(selectSearchMerchantResult(app.getState(), everything).items.map(({ id }) => id)).size).toBe(20);
});

test('lists that search for different things share nothing, and one that has failed begins anew', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(home);
  const general = { keyword: 'pho', target: 'all' };
  const ofOneStore = { ...general, extraQuery: { merchantIds: 'pho-hai-ba' } };
  for (const search of [general, ofOneStore]) {
    app.dispatch(searchMerchant.request(search));
    await app.next(searchMerchant.success);
  }
  const getIds = (search: typeof general) => selectSearchMerchantResult(app.getState(), search).items.map(({ id }) => id);
  expect(getIds(ofOneStore)).toEqual(['pho-hai-ba']);
  app.dispatch(resetSearchMerchant(ofOneStore));
  expect(getIds(ofOneStore)).toEqual([]);
  expect(getIds(general).length).toBeGreaterThan(1);

  network.state.failure = '500';
  const other = { keyword: 'bun', target: 'all' };
  app.dispatch(searchMerchant.request({ ...other }));
  await app.next(searchMerchant.failure);
  network.state.failure = 'none';
  app.dispatch(searchMerchant.request({ ...other }));
  await app.next(searchMerchant.success);
  expect(getIds(other)).not.toEqual([]);
});

test('a changed filter drops what was found for any word, the end of another list doesn’t', async () => {
  const app = await startApp();
  app.dispatch(home);
  const sorts = { label: '', data: [{ label: '', value: 'sort', data: [{ label: '', value: 'relevance', selected: true }] }] };
  app.dispatch(fetchRemoteConfigSuccess({ sortingFilteringParams: { SEARCH: { sorts } } }));
  const searches = ['pho', 'bun'].map((keyword) => ({ keyword, target: 'all' }));
  for (const search of searches) {
    app.dispatch(searchMerchant.request(search));
    await app.next(searchMerchant.success);
  }
  const getFound = () => searches.map((search) => selectSearchMerchantResult(app.getState(), search).currentPage);
  app.dispatch(setSelectedFilters({ section: 'COLLECTION', filters: { hasPromotion: true } }));
  app.dispatch(resetSortsFilters('COLLECTION'));
  expect(getFound()).toEqual([1, 1]);
  app.dispatch(setSelectedFilters({ section: 'SEARCH', filters: { hasPromotion: true } }));
  expect(getFound()).toEqual([0, 0]);
});

test('analytics hears of a search once', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(home);
  vendors.calls.length = 0;
  for (const keyword of ['bun bo', 'bun bo', 'gibtesnicht']) {
    app.dispatch(searchMerchant.request({ keyword, target: 'all', isExact: true }));
    await app.next(searchMerchant.success);
    app.dispatch(clearSearchMerchantResultOfKeyword({ keyword, target: 'all' }));
  }
  const searches = vendors.calls.filter(({ vendor, values }) => vendor === 'amplitude' && values[0] === 'Search').map(({ values }) => values[1]);
  expect(searches).toEqual([
    { keyword: 'bun bo', target: 'all', result: true, from: 'home' },
    { keyword: 'gibtesnicht', target: 'all', result: false, from: 'home' },
  ]);
});

test('a mistyped keyword is corrected, unless it is meant so', async () => {
  const app = await startApp();
  app.dispatch(home);
  app.dispatch(searchMerchant.request({ keyword: 'tra suaa', target: 'all' }));
  await app.next(searchMerchant.success);
  expect(selectSearchMerchantResult(app.getState(), { keyword: 'tra suaa', target: 'all' })).toMatchObject({ about: { keyword: 'trà sữa' } });

  app.dispatch(clearSearchMerchantResultOfKeyword({ keyword: 'tra suaa', target: 'all' }));
  app.dispatch(searchMerchant.request({ keyword: 'tra suaa', target: 'all', isExact: true }));
  await app.next(searchMerchant.success);
  expect(selectSearchMerchantResult(app.getState(), { keyword: 'tra suaa', target: 'all' })).toMatchObject({
    items: [],
    about: { total: 0 },
    currentPage: 1,
    maxPage: 1,
  });
});

test('branches of several brands load side by side, to the last page and no further', async () => {
  const app = await startApp();
  app.dispatch(getMerchantGroup.request('ca-phe-san-ga'));
  app.dispatch(getMerchantGroup.request('unknown'));
  await app.settle();
  for (let page = 2; page <= 4; page += 1) {
    app.dispatch(getMerchantGroup.request('ca-phe-san-ga'));
    await app.settle();
  }
  expect(selectMerchantGroup(app.getState(), 'ca-phe-san-ga')).toMatchObject({ isLoading: false, currentPage: 3, items: { length: 45 } });
  expect(selectMerchantGroup(app.getState(), 'unknown')).toMatchObject({ isLoading: false, items: [] });
  expect(network.state.log.filter(({ path }) => path.includes('ca-phe-san-ga'))).toHaveLength(3);

  // Elsewhere the distances are others: the branches are asked for anew, and a late answer is dropped.
  app.dispatch(home);
  app.dispatch(getMerchantGroup.request('ca-phe-san-ga'));
  app.dispatch(home);
  await app.settle();
  expect(selectMerchantGroup(app.getState(), 'ca-phe-san-ga')).toMatchObject({ currentPage: 0, items: [] });
});

test('suggestions follow the last letters typed, and need a place', async () => {
  const app = await startApp();
  app.dispatch(searchAutoMerchant.request({ keyword: 'pho' }));
  await app.next(searchAutoMerchant.success);
  expect(network.state.log).toEqual([]);

  app.dispatch(home);
  app.dispatch(searchAutoMerchant.request({ keyword: 'bun' }));
  app.dispatch(searchAutoMerchant.request({ keyword: 'bun bo' }));
  await app.settle();
  const { searchAutoSuggestion, isAutoSearchSuggestionLoading } = app.getState().merchantScreen;
  expect(searchAutoSuggestion[0]).toMatch(/^Bún bò/);
  expect(isAutoSearchSuggestionLoading).toBe(false);
});

test('sorts and filters begin with the defaults of the remote configuration, and return to them', async () => {
  const app = await startApp();
  const option = (value: string, selected: boolean) => ({ label: value, value, selected });
  const sorts = { label: '', data: [{ label: '', value: 'sort', data: [option('distance', false), option('rating', true)] }] };
  const filters = {
    label: '',
    data: [
      { label: '', value: 'isOpen', selected: true },
      {
        label: '',
        data: [
          { label: '', value: 'price', multiple: true, data: [option('low', true), option('middle', false), option('high', true)] },
          { label: '', value: 'kind', data: [option('food', true), option('drink', true)] },
        ],
      },
    ],
  };
  app.dispatch(fetchRemoteConfigSuccess({ sortingFilteringParams: { SEARCH: { sorts, filters } } }));
  app.dispatch(setSelectedSorts({ section: 'SEARCH', sorts: ['distance'] }));
  app.dispatch(resetSortsFilters('SEARCH'));
  expect(selectSelectedSearchSorts(app.getState(), 'SEARCH')).toEqual(['rating']);
  expect(selectAllSelectedSearchFilters(app.getState(), 'SEARCH')).toEqual({ isOpen: true, price: ['low', 'high'], kind: ['food'] });
});
