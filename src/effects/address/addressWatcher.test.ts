import { expect, test, vi } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { translate } from '@/i18n/translate';
import type { SectionAddress } from '@/model/address/address';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { getFailureText } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as alerts } from '@/platform/messages/alert';
import { logoutSuccess } from '@/store/account/actions';
import {
  addLocalStorageAddress,
  addUserAddress,
  deleteUserAddress,
  getPlaceDetail,
  getPlaces,
  resetAddressScreen,
  updateUserAddress,
  updateUserExistedAddress,
} from '@/store/address/actions';
import {
  selectAddressScreenError,
  selectAddressScreenPlaces,
  selectAddressScreenUsersAddresses,
  selectSavedAddresses,
  selectUsersAddressSectionData,
} from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { network } from '../../../service/desk';

const search = (keyword: string) => getPlaces.request({ location: DEFAULT_LOCATION, keyword });

test('typing asks once per pause, and finds places without their accents, nearest first', async () => {
  const app = await startApp();
  for (const typed of ['c', 'ch', 'cho']) app.dispatch(search(typed));
  await app.skip(800);

  const places = selectAddressScreenPlaces(app.getState());
  expect(app.actions.filter(getPlaces.success.match)).toHaveLength(1);
  expect(places.map((place) => place.structured_formatting?.main_text)).toContain('Bến Thành Market');
  expect(places).toEqual([...places].sort((one, other) => one.distance - other.distance));
});

test('an address that the service hasn’t confirmed isn’t among the saved ones', async () => {
  const app = await startApp({ as: 'lan' });
  const before = selectAddressScreenUsersAddresses(app.getState());
  changeAnswer('/addresses', () => ({}));
  app.dispatch(addUserAddress.request({ title: 'Gym', address: '12 Lê Lợi', lat: 10.77, lng: 106.7 }));
  await app.next(addUserAddress.failure);
  expect(selectAddressScreenUsersAddresses(app.getState())).toEqual(before);
});

test('of two names that an address gets quickly the last one stays', async () => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  const release = holdAnswer('/lan-work');
  const address = { id: 'lan-work', address: '12 Lê Lợi', lat: 10.77, lng: 106.7 };
  for (const title of ['Office', 'Studio']) app.dispatch(updateUserAddress.request({ ...address, title }));
  await app.settle();
  release();
  await app.next(updateUserAddress.success);
  await app.settle();
  expect(selectSavedAddresses(app.getState()).map(({ name }) => name)).toEqual(['Home', 'Studio']);
});

test('a late answer to an older text is ignored', async () => {
  const app = await startApp();
  network.state.delay = 5000;
  app.dispatch(search('nguyen hue'));
  await app.skip(800);
  network.state.delay = 0;
  app.dispatch(search('le loi'));
  await app.skip(800);
  await app.skip(5000);

  expect(app.getState().addressScreen.places.map((place) => place.structured_formatting?.main_text)).toEqual(['Lê Lợi']);
});

test.each(['404', '503'])('a search that the service refuses with %s doesn’t blame the network', async (failure) => {
  const app = await startApp();
  Object.assign(network.state, { failure, failingPath: 'places' });
  app.dispatch(search('le loi'));
  await app.skip(800);
  expect(getFailureText(selectAddressScreenError(app.getState()))).toBe(translate('common.error_title'));
});

test('a chosen place comes with its street and position, unless the screen has closed', async () => {
  const app = await startApp();
  const question = { placeId: 'le-loi.12', mainAddress: '12 Lê Lợi', secondaryAddress: '' };
  app.dispatch(getPlaceDetail.request(question));
  const { payload } = await app.next(getPlaceDetail.success);
  expect(payload.secondaryAddress).toMatch(/^Nguyễn Thái Bình Ward, District 1/);
  expect(payload.geometry.location).toEqual({ lat: expect.closeTo(10.772, 2), lng: expect.closeTo(106.699, 2) });

  app.dispatch(resetAddressScreen());
  app.dispatch(getPlaceDetail.request(question));
  app.dispatch(resetAddressScreen());
  await app.settle();
  expect(app.getState().addressScreen.selectedPlace).toBeNull();
});

const gym: SectionAddress = {
  addressType: 'etc',
  title: 'Gym',
  feature: 'Block B',
  address: '12 Lê Lợi',
  lat: 10.772,
  lng: 106.699,
  remark: 'floor 3',
};
const getNames = (app: Awaited<ReturnType<typeof startApp>>) => selectAddressScreenUsersAddresses(app.getState()).map(({ title }) => title);

test('a customer saves, renames and removes an address', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(addUserAddress.request(gym));
  await app.next(addUserAddress.success);
  expect(getNames(app)).toEqual(['Home', 'Work', 'Gym']);

  const saved = selectAddressScreenUsersAddresses(app.getState())[2] ?? {};
  app.dispatch(updateUserExistedAddress({ ...saved, title: 'Boxing' }));
  await app.next(updateUserAddress.success);
  expect(getNames(app)).toEqual(['Home', 'Work', 'Boxing']);

  app.dispatch(deleteUserAddress.request(saved.id ?? ''));
  await app.next(deleteUserAddress.success);
  expect(getNames(app)).toEqual(['Home', 'Work']);
});

test.each([
  { answer: 'yes', button: 1, feature: 'Block B', isUpdated: true },
  { answer: 'no', button: 0, feature: '167 Bắc Nam', isUpdated: false },
])('a second home replaces the first one only when the customer agrees: $answer', async ({ button, feature, isUpdated }) => {
  const app = await startApp({ as: 'lan' });
  alerts.press = () => button;
  app.dispatch(addUserAddress.request({ ...gym, addressType: 'home' }));
  await app.settle();

  expect(alerts.shown[0]?.title).toContain("'Home'");
  expect(selectAddressScreenUsersAddresses(app.getState())).toMatchObject([{ addressType: 'home', feature }, { addressType: 'work' }]);
  expect(app.getState().editAddressScreen).toMatchObject({ question: null, isUpdated });
  expect(app.getState().auth.isLoading).toBe(false);
});

test('only a second home or work asks when an address is changed; editing home itself asks nothing', async () => {
  const app = await startApp({ as: 'lan' });
  alerts.press = () => 0;
  const [home = {}, work = {}] = selectAddressScreenUsersAddresses(app.getState());
  app.dispatch(updateUserExistedAddress({ ...home, address: 'Another street', remark: 'another gate' }));
  await app.next(updateUserAddress.success);
  app.dispatch(addUserAddress.request(gym));
  await app.next(addUserAddress.success);
  app.dispatch(updateUserExistedAddress({ ...work, addressType: 'etc', title: gym.title }));
  await app.next(updateUserAddress.success);
  expect(alerts.shown).toHaveLength(0);

  app.dispatch(updateUserExistedAddress({ ...work, addressType: 'etc', title: 'Nhà' }));
  await app.settle();
  expect(alerts.shown).toHaveLength(1);
  expect(getNames(app)).toEqual(['Home', 'Gym', 'Gym']);
});

test('the delivery address follows the saved address behind it, but never undoes a newer choice', async () => {
  const app = await startApp({ as: 'lan' });
  const [home = {}, work = {}] = selectAddressScreenUsersAddresses(app.getState());
  app.dispatch(updateAddress({ address: home, eventType: 'user' }));
  app.dispatch(updateUserAddress.request({ ...home, remark: 'gate 2' }));
  await app.next(updateUserAddress.success);
  expect(app.getState().address).toMatchObject({ id: home.id, remark: 'gate 2', eventType: 'currentLocation' });

  network.state.delay = 1000;
  app.dispatch(updateUserAddress.request({ ...home, remark: 'gate 3' }));
  app.dispatch(updateAddress({ address: work, eventType: 'user' }));
  await app.skip(1000);
  expect(app.getState().address).toMatchObject({ id: work.id });
});

test('the recent addresses are eight places without names, the newest first', async () => {
  const app = await startApp();
  const places = Array.from({ length: 9 }, (_, index) => ({ lat: 10 + index, lng: 106, address: `Street ${index}`, addressDetail: '' }));
  for (const place of places) app.dispatch(addLocalStorageAddress({ ...place, id: 'S17', title: 'Gym' }));
  app.dispatch(addLocalStorageAddress({ ...places[3] }));

  const recent = app.getState().addressScreen.localStorageAddresses;
  expect(recent.map(({ lat }) => lat)).toEqual([13, 18, 17, 16, 15, 14, 12, 11]);
  expect(recent[1]).not.toHaveProperty('id');
});

test('signed out, the lists hold nothing of the account, and saving an address asks to sign in', async () => {
  const app = await startApp();
  const navigate = vi.spyOn(NavigationService, 'navigate');
  expect(selectUsersAddressSectionData(app.getState())).toEqual([]);

  app.dispatch(addUserAddress.request(gym));
  await app.next(addUserAddress.failure);
  expect(network.state.log).toHaveLength(0);
  expect(navigate).toHaveBeenCalledWith('Login');
});

test('a sign-out leaves the place, but not the name, floor or gate of a saved address', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updateAddress({ address: { ...gym, id: 'gym', addressDetail: 'floor 3' }, eventType: 'user' }));
  app.dispatch(logoutSuccess());
  const { lat, feature, ...others } = app.getState().address;
  expect({ lat, feature }).toEqual({ lat: gym.lat, feature: gym.feature });
  expect(JSON.stringify(others)).not.toMatch(/gym|floor/i);
});
