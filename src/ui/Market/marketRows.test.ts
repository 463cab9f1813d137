import { expect, test } from 'vitest';
import type { MarketHome } from '@/model/market/marketHome';
import { createMarketRows } from './marketRows';

const now = new Date('2026-12-22T12:00:00');
const dish = { id: 'kimchi', name: 'Kim chi', isAvailable: true };
const sale = {
  startedAt: '2026-12-20T00:00:00',
  expiredAt: '2026-12-28T00:00:00',
  metadata: { time: [{ start: 600, end: 900 }] },
  merchants: [dish, dish, dish],
};
const events = (...types: readonly string[]) => types.map((type) => ({ id: type, type }));

test.each<[string, MarketHome, readonly string[]]>([
  ['nothing', {}, []],
  ['no order of its own', { bannerSection: { banners: [{ id: 'one' }] }, iconSection: { icons: [{ id: 'one', link: '' }] } }, ['banners', 'icons']],
  ['another order', { sectionOrdering: ['eventHubSection', 'bannerSection'], bannerSection: { banners: [{ id: 'one' }] } }, ['eventHub', 'banners']],
  ['a month for VIPs and a stamp card', { promotion: { coupon: {}, event: events('FREQUENCY', 'LOYALTY_V2') } }, ['coupons', 'loyalty']],
  ['a stamp card alone', { promotion: { event: events('FREQUENCY') } }, ['stamps']],
  [
    'an empty shelf among others',
    {
      collectionSection: {
        items: [
          { type: 'COLLECTION', item: { id: 'empty', link: '', dishes: [] } },
          { type: 'COLLECTION', item: { id: 'full', link: '', dishes: [dish] } },
          { type: 'COLLECTION', item: null },
          { type: 'COLLECTION_GROUP', item: { id: 'group', collections: [] } },
        ],
      },
    },
    ['collection'],
  ],
  ['a sale', { sectionOrdering: ['flashSaleSection'], flashSaleSection: { items: [{ item: sale }] } }, ['flashSale']],
  ['a sale of too little', { sectionOrdering: ['flashSaleSection'], flashSaleSection: { items: [{ item: { ...sale, merchants: [dish] } }] } }, []],
  [
    'a sale that is over',
    { sectionOrdering: ['flashSaleSection'], flashSaleSection: { items: [{ item: { ...sale, expiredAt: '2026-12-20' } }] } },
    [],
  ],
])('a store with %s', (_, home, types) => {
  expect(createMarketRows(home, now).map(({ type }) => type)).toEqual(types);
});
