import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import { getMenu } from '@/model/merchant/menu';
import { searchMenu } from '@/model/merchant/menuSearch';
import type { MerchantRecord } from '@/model/merchant/merchant';

beforeAll(() => setLanguage('en'));

const createDish = (name: string, fields: Partial<DishRecord> = {}) =>
  ({ id: name, name, description: '', price: 50_000, imageUrl: 'https://pictures.example/dish.webp', isAvailable: true, ...fields }) as DishRecord;
const createMerchant = (fields: Partial<MerchantRecord>) => ({ id: 'pho', isPartner: true, dishes: [], ...fields }) as unknown as MerchantRecord;
const outline = (merchant: MerchantRecord) => getMenu(merchant).groups.map(({ title, data }) => [title, ...data.map(({ id }) => id)]);

test('a menu with sections shows up to six featured dishes, the sections in their order, and the rest at the end', () => {
  const dishes = [
    createDish('chè', { sectionId: 'gone' }),
    ...Array.from({ length: 7 }, (_, index) => createDish(`phở ${index}`, { sectionId: 'noodles', isFeatured: true })),
    createDish('trà đá', { sectionId: 'drinks' }),
  ];
  const sections = [
    { id: 'drinks', name: 'Nước' },
    { id: 'empty', name: 'Trống' },
    { id: 'noodles', name: 'Phở' },
  ];
  const noodles = dishes.slice(1, 8).map(({ id }) => id);
  const grouped = [
    ['Nước', 'trà đá'],
    ['Phở', ...noodles],
    ['Others', 'chè'],
  ];
  expect(outline(createMerchant({ dishes, sections }))).toEqual([['Recommended Menu', ...noodles.slice(0, 6)], ...grouped]);
  expect(outline(createMerchant({ dishes, sections, isPartner: false }))).toEqual(grouped);
});

test('a menu without sections is grouped by name, ignoring case', () => {
  const dishes = [
    createDish('trà đá', { section: ' ', category: 'nước' }),
    createDish('phở tái', { section: 'Món Chính' }),
    createDish('khăn lạnh'),
    createDish('phở gà', { section: 'MÓN CHÍNH ' }),
  ];
  expect(outline(createMerchant({ dishes, dishesSectionOrder: ['Món chính', 'Tráng miệng'] }))).toEqual([
    ['Món chính', 'phở tái', 'phở gà'],
    ['Nước', 'trà đá'],
    ['Others', 'khăn lạnh'],
  ]);
});

test('dishes are marked with the last discount that names them', () => {
  const discount = (methodValue: number, ...ids: string[]) =>
    ({ name: '', type: 'DISCOUNT', methodType: 'PERCENT', methodValue, targetValues: ids.map((targetValue) => ({ targetValue })) }) as const;
  const dishes = [createDish('phở'), createDish('bún')];
  const merchant = createMerchant({ dishes, discounts: { items: [discount(10, 'phở'), discount(20, 'phở', 'gone')] } });
  expect(getMenu(merchant).dishById.get('phở')).toMatchObject({ isDiscounted: true, discountType: 'PERCENT', discountValue: 20 });
  expect(getMenu(merchant).groups[0]?.data[1]).toBe(dishes[1]);
});

test.each([
  ['pho bo', ['Phở bò tái']],
  ['phu bo', ['Phở bò tái']],
  ['ĐẬU HŨ', ['Đậu hũ chiên']],
  ['sả ớt', ['Gà xào']],
  ['pizza', []],
])('%s finds %j', (text, names) => {
  const dishes = [
    createDish('Gà xào', { description: 'Với sả và ớt tươi, xào lửa lớn', section: 'a' }),
    createDish('Phở gà', { section: 'a', description: 'Nước trong' }),
    createDish('Phở bò tái', { section: 'a', isFeatured: true }),
    createDish('Đậu hũ chiên', { section: 'b' }),
  ];
  expect(searchMenu(createMerchant({ dishes }), text).flatMap(({ data }) => data.map(({ name }) => name))).toEqual(names);
});
