import type { Reducer } from 'redux';
import { expect, test } from 'vitest';
import { areas } from '@/app/areas';
import * as home from '@/app/areas/home';
import { sessionEnds } from '@/store/account/actions';

/** Slices that stay after a sign-out: they belong to the phone or are the same for all customers. Where only a part stays, other tests check the rest. */
const keptSlices = [
  'appScreen',
  'address',
  'addressScreen',
  'contentCard',
  'guideStatus',
  'adManagementState',
  'merchantSearchState',
  'merchantState',
  'collection',
  'merchantListScreen',
  'recommendedMerchants',
  'reviewScreen',
  'kessaMarket',
  'loyalty',
  'basket',
  'common',
  'payment',
  'paymentManagementScreen',
  // Unsaved dishes and the notes for them wait for the same customer.
  'newBaskets',
  'checkout',
  // Its watcher ends it, together with its basket.
  'groupOrder',
];

test('everything else in the store is cleared at the end of the session', async () => {
  const all = [home, ...(await Promise.all(Object.values(areas).map((bring) => bring())))];
  const slices = all.flatMap(({ reducers }) => Object.entries<Reducer<object>>(reducers as never));
  const left = slices.filter(([name, reduce]) => {
    if (keptSlices.includes(name)) return false;
    const fields = Object.keys(reduce(undefined, { type: 'start' }));
    const used = Object.fromEntries((fields.length > 0 ? fields : ['id']).map((field) => [field, 'of the customer']));
    return sessionEnds.some((end) => JSON.stringify(reduce(used, end())).includes('of the customer'));
  });
  expect(left.map(([name]) => name)).toEqual([]);
});
