import { expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { buildAddress, getAddressSummary, getAddressTitle, getDisplayAddressDetail, getDisplayTitle, sectionAddressToUsersAddress } from './address';

test.each([
  { feature: 'Cafe A', address: 'Cafe A, 12 Nguyen Hue', summary: 'Cafe A, 12 Nguyen Hue' },
  { feature: 'Cafe A', address: '12 Nguyen Hue', summary: 'Cafe A, 12 Nguyen Hue' },
  { feature: 'Cafe A', address: '', summary: 'Cafe A, ' },
  { feature: '', address: '12 Nguyen Hue', summary: '12 Nguyen Hue' },
  { summary: '' },
])('the summary names the place once: $summary', ({ summary, ...address }) => {
  expect(getAddressSummary(address)).toBe(summary);
});

test('a row shows the place over the detail and the street', () => {
  expect(getDisplayTitle({ feature: '', address: '12 Nguyen Hue, District 1' })).toBe('12 Nguyen Hue');
  expect(getDisplayAddressDetail({ addressDetail: 'Floor 3', address: '12 Nguyen Hue' })).toBe('Floor 3,12 Nguyen Hue');
});

test('home and work are called so in the language of the moment, and "Home" and "Work" at the service', async () => {
  await setLanguage('vi');
  const named = [{ title: 'Home' }, { title: 'Work' }, { title: 'home' }, { name: 'Gym', address: '12 Nguyen Hue' }, {}];
  expect(named.map(getAddressTitle)).toEqual(['Nhà', 'Công Ty', 'home', 'Gym', 'Chọn địa chỉ']);
  expect(sectionAddressToUsersAddress({ addressType: 'home', title: 'Nhà', feature: 'Block B', lat: 10.77, lng: 106.7 })).toMatchObject({
    name: 'Home',
    addressDetail: 'Block B',
    coordinates: [106.7, 10.77],
  });
  await setLanguage('en');
  const work = buildAddress({ id: 'S17', name: 'Công Ty', address: 'X', addressDetail: 'Tower', coordinates: [106.7, 10.8] });
  expect(work).toMatchObject({ id: 'S17', addressType: 'work', title: 'Work', feature: 'Tower', lat: 10.8, lng: 106.7 });
  expect(buildAddress(work)).toBe(work);
});
