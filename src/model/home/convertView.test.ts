/*
 * Feeds small hand-built answers through the conversion and checks the shape of the home that
 * comes out. `hold` wraps items into a page, which `list` and the tests build their sections from.
 * Two further tests check how events fill in their values and how reloaded sections enter an
 * existing list.
 */
import { expect, test } from 'vitest';
import { convertApiV3, transformHomeDynamicSection } from './convertView';
import { replaceSections } from './replaceSections';
import { transformEvents } from './serverEvents';
import type { ServerComponent, ServerItem } from './serverView';

const fail = (error: Error) => {
  throw error;
};
/**
 * `total` follows the number of items, so a section built from `hold()` without items is one that
 * `convertApiV3` leaves out.
 */
const hold = (...docs: ServerItem[]) => ({ docs, total: docs.length, page: 1, pages: 3, limit: 10 });
const merchant: ServerItem = { itemType: 'Merchant Card', id: 'pho', title: 'Phở', properties: { rate: '4.8' } };
/**
 * The second entry wraps its merchant in a `dataBody`, the form that `getItem` has to unpack.
 */
const list: ServerComponent = {
  display: { type: 'Vertical List' },
  metadata: { canLoadMore: true },
  dataUrl: 'views/more',
  dataMethod: 'POST',
  dataBody: hold(merchant, { dataBody: { docs: [merchant] } } as ServerItem),
};

test('a home is its sections that hold something; its last one alone says where more is', () => {
  const empty: ServerComponent = { globalId: 'empty', dataBody: { total: 0 } };
  const grid: ServerComponent = { globalId: 'grid', display: { type: 'Grid' }, dataBody: hold({ itemType: 'Unheard of', title: 'Mart' }) };

  const home = convertApiV3({ components: [grid, empty, list] }, fail);
  expect(home).toMatchObject({ link: { url: 'views/more', method: 'POST' }, page: 1, pages: 3 });
  // One section comes from the grid, none from the empty one, and three from the list: its
  // headline and two rows.
  expect(home.docs.map(({ appearance }) => appearance)).toEqual(['grid', 'vertical-list', 'block', 'block']);
  expect(home.docs[0]).toMatchObject({ backgroundType: 'card', items: [{ itemType: 'icon', data: { iconType: 'circle' } }] });
  expect(home.docs[3]?.items).toMatchObject([{ data: { id: 'pho', index: 1, layoutType: 'horizontal-large', rating: { score: '4.8' } } }]);

  // The list's `canLoadMore` doesn't count here because the grid is last, so the paging falls back
  // to page 1 of 1.
  expect(convertApiV3({ components: [list, grid] }, fail)).toMatchObject({ link: undefined, page: 1, pages: 1 });
  expect(convertApiV3({}, fail)).toMatchObject({ docs: [], link: undefined });
});

test('known merchants come as one item, and not without merchants', () => {
  const known = (docs: ServerItem[]) =>
    transformHomeDynamicSection({ display: { type: 'Block', itemType: 'Reorder Merchants' }, dataBody: hold(...docs) });
  expect(known([])).toEqual([]);
  expect(known([merchant, merchant])).toMatchObject([
    { items: [{ itemType: 'reorder-merchants', data: { merchants: [{ id: 'pho' }, { id: 'pho' }] } }] },
  ]);
});

test('events take the values of what carries them', () => {
  const properties = { id: '{id}', shop: '{properties.merchantId}', where: 'home', count: 3 };
  const events = { click: [{ eventName: 'Pressed', properties }] };
  // A path without a value and a value that isn't text are both expected as null.
  expect(transformEvents({ id: 'd1', events } as never)).toEqual({
    click: [{ eventName: 'Pressed', properties: { id: 'd1', shop: null, where: 'home', count: null } }],
  });
});

test('a section that comes anew takes the place of its own former self only', () => {
  const [one, other, row] = [{ globalId: 'one' }, { globalId: 'other' }, { appearance: 'block' as const }];
  const fresh = { globalId: 'other', isHidden: true };
  // `row` and the incoming grid both lack an id, and that must not make them a match.
  expect(replaceSections([row, one, other], [fresh, { globalId: 'unknown' }, { appearance: 'grid' }])).toEqual([row, one, fresh]);
});
