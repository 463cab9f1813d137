import { expect, test } from 'vitest';
import { getCollectionItems } from './collectionItem';

test('a collection shows what can be had, what is sold out last, and knows a cut price', () => {
  const items = getCollectionItems([
    { id: 'sold-out', name: 'Chè', isAvailable: true, isSoldOut: true },
    null,
    { id: 'closed', name: 'Phở', isAvailable: false },
    { id: 'cut', name: 'Bún', isAvailable: true, price: 30_000, originPrice: 0, originalPrice: 40_000 },
    { id: 'alertOnFailure', name: 'Cơm', isAvailable: true, price: 30_000, isDiscounted: true },
    { id: 'plain', name: 'Xôi', isAvailable: true, price: 30_000, originalPrice: 30_000 },
  ]);
  expect(items.map(({ id, isDiscounted }) => [id, isDiscounted])).toEqual([
    ['cut', true],
    ['alertOnFailure', true],
    ['plain', false],
    ['sold-out', false],
  ]);
});
