import { expect, test } from 'vitest';
import { readAll } from '../language';
import { seedKeywords } from '../seed/configs';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { serveTests } from '../serveTests';
import { merchant } from './merchant';
import { describe } from './merchantDocs';
import { search, suggest } from './merchantSearch';

const { ask } = serveTests();
const merchants = seedMerchants();
const centre = { latitude: 10.7668822, longitude: 106.7255514 };
const at = (time: string, position = centre) => ({ position, now: new Date(`2026-12-22T${time}:00`), isOpenDayAndNight: false });
const find = (id: string) => merchants.find((merchant) => merchant.id === id) ?? expect.fail(`No merchant ${id}`);

test('whatever the app suggests to search for is found nearby', () => {
  const { default: keywords, ZRM, ZRK } = seedKeywords();
  const isFound = (keyword: string, type?: string) =>
    search(
      merchants.filter((merchant) => !type || merchant.type === type),
      { keyword, isExact: 'true' },
      at('12:00'),
    ).docs.length > 0;
  expect(keywords.filter((keyword) => !isFound(keyword))).toEqual([]);
  expect(ZRM.flatMap(readAll).filter((keyword) => !isFound(keyword, 'ZRM'))).toEqual([]);
  expect(ZRK.filter((keyword) => !isFound(keyword, 'ZRK'))).toEqual([]);
});

test.each([
  ['open', 'pho-hai-ba', at('03:00'), 5],
  ['open past midnight', 'oc-dem-vinh-khanh', at('01:30'), 5],
  ['closed at noon', 'oc-dem-vinh-khanh', at('12:00'), 4],
  ['about to open', 'goi-cuon-sap-mo', at('12:00'), 4],
  ['paused', 'kem-tam-nghi', at('12:00'), 3],
  ['too far', 'pho-hai-ba', at('12:00', { latitude: 10.95, longitude: 106.8 }), 1],
] as const)('a merchant that is %s', (_, id, asked, checkAvailability) => {
  expect(describe(find(id), asked)).toMatchObject({ checkAvailability, isAvailable: checkAvailability === 5 });
});

test.each([
  ['pho tai', 'phở bò tái'],
  ['phở', 'phở cuốn'],
  ['hoa mai tra', undefined],
])('"%s" finds the dish "%s"', (keyword, dish) => {
  const { docs } = search(merchants, { keyword, isExact: 'true', dishesLimit: '30' }, at('12:00'));
  const found = docs.flatMap(({ dishes }) => dishes.flatMap(({ name }) => readAll(name)).map((name) => name.toLowerCase()));
  if (dish) expect(found).toContain(dish);
  else expect(found).toEqual([]);
});

test('suggestions go on from what was typed, or mend it', () => {
  expect(suggest(merchants, 'bun b').every((word) => /^b[uú]n b/i.test(word))).toBe(true);
  expect(suggest(merchants, 'tra suaa')[0]).toMatch(/^Trà sữa/);
  expect(suggest(merchants, 'bnu bo')[0]).toBe('Bún bò Huế');
  expect(suggest(merchants, 'qq')).toEqual([]);
});

test('a brand stands in a list by its nearest branch, and sorts and filters are obeyed', () => {
  const names = (query: object) => search(merchants, { isGroupMerchant: 'true', ...query }, at('12:00')).docs.map(({ name }) => name);
  expect(names({ keyword: 'sân ga' })).toEqual(['Cà Phê Sân Ga - Hoàng Thế Thiện']);
  expect(names({ sortBy: 'rating' })[0]).toBe('Bánh Mì Bảy Hương');
  expect(names({ sortBy: 'orders', type: 'MERCHANT', priceRange: ['100000-'] }).every((name) => !name.startsWith('Bánh Mì'))).toBe(true);
  expect(names({ isOpen: 'true' })).not.toContain('Ốc Đêm Bà Cô');
});

test('a brand is recommended by its nearest branch alone, and not by its other branches', async () => {
  merchant.state.isOpenDayAndNight = true;
  const recommend = async (id: string): Promise<readonly string[]> => {
    const { body } = await ask('lan', 'GET', `/search/merchants/${id}/recommended?coordinates=106.7255514,10.7668822&limit=100`);
    return body.map((one: { id: string }) => one.id).filter((other: string) => /^(ca-phe|zorbin-mart)/.test(other));
  };
  const marts = ['zorbin-mart-thu-thiem', 'zorbin-mart-ben-thanh', 'zorbin-mart-thao-dien'];
  expect(await recommend('ca-phe-via-he')).toEqual(['ca-phe-san-ga-1', ...marts]);
  expect(await recommend('ca-phe-san-ga-3')).toEqual(['ca-phe-via-he', ...marts]);
});
