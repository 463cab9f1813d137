/*
 * Runs the whole app against a fake service, a fake phone position and fake alerts, and checks how
 * addresses are searched, saved, replaced and followed by the delivery address. A test dispatches
 * the action that a screen would, lets the app's clock run with skip or settle, or waits for one
 * action with next, and then reads the store through its selectors. Faults and delays are set on
 * the shared network state, and the customer's answer to a question on alerts.press. The later
 * tests change a saved address behind the app's back and fetch the customer again, which is what
 * sets followSavedAddress going.
 */
import { describe, expect, test, vi } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { translate } from '@/i18n/translate';
import { getAddressTitle, type SectionAddress, type UsersAddress } from '@/model/address/address';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { getFailureText } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as location } from '@/platform/place/location';
import { getCredentialsSuccess, getMe, logoutSuccess } from '@/store/account/actions';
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
  selectNamedAddress,
  selectSavedAddresses,
  selectUsersAddressSectionData,
} from '@/store/address/addressScreen';
import { refreshInfosRelatedAddress, setLocationPermission, updateAddress } from '@/store/app/actions';
import { selectCheckoutRequest } from '@/store/checkout/checkoutRequest';
import { handleHomeLanding } from '@/store/home/actions';
import { account, openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';

/**
 * The location is the same in each search, so two searches differ by their keyword alone.
 */
const search = (keyword: string) => getPlaces.request({ location: DEFAULT_LOCATION, keyword });

test('typing asks once per pause, and finds places without their accents, nearest first', async () => {
  const app = await startApp();
  // The three texts come without a pause between them, so the 800 ms start anew with each one and
  // 'cho' alone is sent. That is why exactly one success is expected below.
  for (const typed of ['c', 'ch', 'cho']) app.dispatch(search(typed));
  await app.skip(800);

  const places = selectAddressScreenPlaces(app.getState());
  expect(app.actions.filter(getPlaces.success.match)).toHaveLength(1);
  expect(places.map((place) => place.structured_formatting?.main_text)).toContain('Bến Thành Market');
  // Compares the list with a sorted copy of itself, so the order is checked without fixing the
  // distances. The copy matters: sort works in place and would otherwise reorder the very list
  // under test.
  expect(places).toEqual([...places].sort((one, other) => one.distance - other.distance));
});

test('an address that the service hasn’t confirmed isn’t among the saved ones', async () => {
  const app = await startApp({ as: 'lan' });
  const before = selectAddressScreenUsersAddresses(app.getState());
  // An empty object stands for an answer without the stored address. It has to end in failure, or
  // a record without an id would join the list.
  changeAnswer('/addresses', () => ({}));
  app.dispatch(addUserAddress.request({ title: 'Gym', address: '12 Lê Lợi', lat: 10.77, lng: 106.7 }));
  await app.next(addUserAddress.failure);
  expect(selectAddressScreenUsersAddresses(app.getState())).toEqual(before);
});

test('of two names that an address gets quickly the last one stays', async () => {
  const app = await startApp({ as: 'lan' });
  await app.settle();
  // With the answer held back, both changes are under way for the same id before either can
  // finish. The watcher keeps one change per id, so 'Studio' has to win over 'Office' after the
  // release.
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
  // The first search leaves at 800 ms with a delay of 5000, so its answer is due at about 5800.
  // The second one is sent and answered by about 1600, and the clock stops at 6600, when the old
  // answer would have had its chance to overwrite the new one.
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
  // failingPath limits the failure to the search for places, so the start of the app isn't
  // disturbed.
  Object.assign(network.state, { failure, failingPath: 'places' });
  app.dispatch(search('le loi'));
  await app.skip(800);
  expect(getFailureText(selectAddressScreenError(app.getState()))).toBe(translate('common.error_title'));
});

test('a chosen place comes with its street and position, unless the screen has closed', async () => {
  const app = await startApp();
  // secondaryAddress is empty in the question, so the ward and district expected below can come
  // only from the fetched address, with the place's own name cut off its front.
  const question = { placeId: 'le-loi.12', mainAddress: '12 Lê Lợi', secondaryAddress: '' };
  app.dispatch(getPlaceDetail.request(question));
  const { payload } = await app.next(getPlaceDetail.success);
  expect(payload.secondaryAddress).toMatch(/^Nguyễn Thái Bình Ward, District 1/);
  expect(payload.geometry.location).toEqual({ lat: expect.closeTo(10.772, 2), lng: expect.closeTo(106.699, 2) });

  app.dispatch(resetAddressScreen());
  app.dispatch(getPlaceDetail.request(question));
  // This reset comes while the request is still open. settle then leaves time for the answer,
  // which must not fill selectedPlace again.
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

  // The service gives the id, so the saved record is read back before it is changed or deleted. It
  // stands third, after Home and Work; the empty object only satisfies the type.
  const saved = selectAddressScreenUsersAddresses(app.getState())[2] ?? {};
  // This action goes through confirmChange, which finds no twin and dispatches
  // updateUserAddress.request itself. The success to wait for is therefore that of
  // updateUserAddress.
  app.dispatch(updateUserExistedAddress({ ...saved, title: 'Boxing' }));
  await app.next(updateUserAddress.success);
  expect(getNames(app)).toEqual(['Home', 'Work', 'Boxing']);

  app.dispatch(deleteUserAddress.request(saved.id ?? ''));
  await app.next(deleteUserAddress.success);
  expect(getNames(app)).toEqual(['Home', 'Work']);
});

// button is the index of the pressed button: 1 agrees and 0 declines. After a yes the new data is
// stored under the id of the first home, so its feature turns from '167 Bắc Nam' into 'Block B';
// after a no createAddress throws CANCELLED and the old home stays. Both ways leave two addresses.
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
  // A declined question ends the request as well, so the loading flag must be down after either
  // answer.
  expect(app.getState().auth.isLoading).toBe(false);
});

test('only a second home or work asks when an address is changed; editing home itself asks nothing', async () => {
  const app = await startApp({ as: 'lan' });
  // Any question would be declined. An unneeded one would thus also stop the change, and the
  // success awaited below would never come.
  alerts.press = () => 0;
  const [home = {}, work = {}] = selectAddressScreenUsersAddresses(app.getState());
  app.dispatch(updateUserExistedAddress({ ...home, address: 'Another street', remark: 'another gate' }));
  await app.next(updateUserAddress.success);
  app.dispatch(addUserAddress.request(gym));
  await app.next(addUserAddress.success);
  // Work becomes a second 'Gym'. Since that is neither home nor work, confirmChange looks for no
  // twin and the name may occur twice.
  app.dispatch(updateUserExistedAddress({ ...work, addressType: 'etc', title: gym.title }));
  await app.next(updateUserAddress.success);
  expect(alerts.shown).toHaveLength(0);

  // Nhà is Vietnamese for home, so the address counts as a home by its title although its type is
  // 'etc'. The question is declined, and the names stay as they were.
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
  // The address was chosen with eventType 'user', but changeAddress puts it back with
  // 'currentLocation' once the service has stored the change.
  expect(app.getState().address).toMatchObject({ id: home.id, remark: 'gate 2', eventType: 'currentLocation' });

  network.state.delay = 1000;
  app.dispatch(updateUserAddress.request({ ...home, remark: 'gate 3' }));
  // Work is chosen during the second that the change of Home takes. changeAddress reads the
  // delivery address after the answer, finds another id there and leaves it alone.
  app.dispatch(updateAddress({ address: work, eventType: 'user' }));
  await app.skip(1000);
  expect(app.getState().address).toMatchObject({ id: work.id });
});

/** The customer changes a saved address on another phone, and this one asks for the customer. */
async function changeElsewhere(app: Awaited<ReturnType<typeof startApp>>, id: string, changes: UsersAddress) {
  // Edits the account inside the fake service, so the store knows nothing of the change until
  // getMe brings it.
  const lan = account.state.users.get('lan');
  if (lan) lan.savedAddresses = lan.savedAddresses?.map((saved) => (saved.id === id ? { ...saved, ...changes } : saved));
  // Empties the log of actions, so that the checks afterwards see just what this change has set
  // off.
  app.actions.length = 0;
  app.dispatch(getMe.request());
  await app.settle();
}

describe('the delivery address follows its saved address that was changed elsewhere', () => {
  // coordinates hold the longitude first: 106.722 is the longitude and 10.795 the latitude that
  // the rows below expect.
  const tower: UsersAddress = { address: 'Bình Thạnh', addressDetail: 'Landmark 81', coordinates: [106.722, 10.795] };
  /** The same house, or the one across the street. */
  const corrected: UsersAddress = { addressDetail: '176 Bắc Nam', coordinates: [106.7256, 10.7669] };
  // What the customer typed for this delivery alone; it lies over the saved address when the
  // delivery address is chosen.
  const typed = { remark: 'gate 2', addressDetail: 'gate 2' };

  // 10.7668822 is the latitude that Home starts with, so the rows that expect it want the delivery
  // to stay where it is. A row without isAutomatic stands for an address that the customer chose,
  // which follows even to a distant place. An automatic one follows only a short move, such as the
  // corrected house number; in the row where the saved address has really moved away, the delivery
  // also loses the name 'Home' and shows its street.
  test.each([
    { change: 'another floor', changes: { remark: 'Floor 9' }, lat: 10.7668822, note: 'Floor 9' },
    { change: 'another floor, but one was typed for this delivery', typed, changes: { remark: 'Floor 9' }, lat: 10.7668822, note: 'gate 2' },
    { change: 'another place', changes: tower, lat: 10.795, note: 'Tầng 7, gọi trước khi lên' },
    { change: 'another place, and the typed floor was for the last one', typed, changes: { ...tower, remark: '' }, lat: 10.795, note: '' },
    {
      change: 'another place, but the phone is at the last one',
      isAutomatic: true,
      changes: { ...tower, remark: 'Floor 9' },
      lat: 10.7668822,
      note: 'Tầng 7, gọi trước khi lên',
      name: '167 Bắc Nam',
    },
    {
      change: 'another floor and a corrected number of the house, and the phone is there',
      isAutomatic: true,
      changes: { ...corrected, remark: 'Floor 9' },
      lat: 10.7669,
      note: 'Floor 9',
    },
    {
      change: 'another floor, and a pin far from its street and from the phone',
      isAutomatic: true,
      changes: { coordinates: tower.coordinates, remark: 'Floor 9' },
      lat: 10.7668822,
      note: 'Floor 9',
    },
    { change: 'no place any more', changes: { coordinates: undefined, remark: 'Floor 9' }, lat: 10.7668822, note: 'Tầng 7, gọi trước khi lên' },
  ])('$change', async ({ changes, lat, note, name = 'Home', isAutomatic = false, typed }) => {
    const app = await startApp({ as: 'lan' });
    app.dispatch(setLocationPermission('granted'));
    const [home] = selectAddressScreenUsersAddresses(app.getState());
    app.dispatch(updateAddress({ address: { ...home, ...typed }, eventType: 'user', isAutomatic }));
    await app.settle();
    // The starting point must be 'Near', or the check for 'undefined' after a move would prove
    // nothing.
    expect(app.getState().address.nearByStatus).toBe('Near');

    // The phone goes on searching from here, so after a move nearByStatus can be seen as
    // 'undefined' before a position decides it anew.
    location.isSearching = true;
    await changeElsewhere(app, 'lan-home', changes);
    const hasMoved = lat !== home?.lat;
    // toLocation also has the longitude first, so lat is compared with its second element.
    expect(selectCheckoutRequest(app.getState())).toMatchObject({ toLocation: [expect.any(Number), lat], toAddressDetail: note });
    expect(app.getState().address).toMatchObject({ isAutomatic, nearByStatus: hasMoved ? 'undefined' : 'Near' });
    expect(getAddressTitle(selectNamedAddress(app.getState()))).toBe(name);
    expect(app.actions.some(refreshInfosRelatedAddress.match)).toBe(hasMoved);

    // Work isn't behind this delivery address. Fetching the customer again must neither react to
    // its new remark nor apply the earlier change a second time.
    await changeElsewhere(app, 'lan-work', { remark: 'Floor 9' });
    expect(app.actions.filter(updateAddress.match)).toEqual([]);
  });

  test('also after a sign-out: by its place, as the one whose name the customer sees', async () => {
    const app = await startApp({ as: 'lan' });
    const [, work = {}] = selectAddressScreenUsersAddresses(app.getState());
    app.dispatch(updateAddress({ address: work, eventType: 'user' }));
    const lan = account.state.users.get('lan');
    // Puts a 'Gym' with the same place as Work at the front of the list. A search by place alone
    // would find it first, so the name has to decide between the two.
    if (lan) lan.savedAddresses = [{ ...lan.savedAddresses?.[1], id: 'gym', name: 'Gym' }, ...(lan.savedAddresses ?? [])];
    // Signing out takes the id off the delivery address, so after the new sign-in the link to Work
    // must be found again.
    app.dispatch(logoutSuccess());
    app.dispatch(getCredentialsSuccess(openSession('lan')));
    await app.settle();
    // If the delivery had been tied to Gym, its remark would now be 'Floor 9'. Instead it keeps
    // 'Quầy lễ tân' and goes to the tower together with Work.
    await changeElsewhere(app, 'gym', { remark: 'Floor 9' });
    await changeElsewhere(app, 'lan-work', tower);
    expect(app.getState().address).toMatchObject({ id: 'lan-work', title: 'Work', feature: 'Landmark 81', remark: 'Quầy lễ tân' });

    await app.skip(3000);
    // The id and the new place must also outlast a restart of the app.
    await app.restart();
    await app.launch();
    expect(app.getState().address).toMatchObject({ id: 'lan-work', feature: 'Landmark 81' });
  });

  test('while the phone still searches for its position, which then counts', async () => {
    const app = await startApp({ as: 'lan' });
    const [home = {}] = selectAddressScreenUsersAddresses(app.getState());
    app.dispatch(updateAddress({ address: home, eventType: 'last' }));
    // A position this coarse doesn't replace the last address, so the saved one still leads and
    // moves to the tower. With an accuracy of 20 below, the position counts and the id disappears;
    // following a saved address must not pass for a choice that would prevent this.
    location.accuracy = 5000;
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    await changeElsewhere(app, 'lan-home', tower);
    expect(app.getState().address).toMatchObject({ id: 'lan-home', feature: 'Landmark 81' });

    location.accuracy = 20;
    location.move(DEFAULT_LOCATION);
    await app.settle();
    expect(app.getState().address).toMatchObject({ id: undefined, lat: DEFAULT_LOCATION.latitude, eventType: 'currentLocation' });
  });
});

test('the recent addresses are eight places without names, the newest first', async () => {
  const app = await startApp();
  const places = Array.from({ length: 9 }, (_, index) => ({ lat: 10 + index, lng: 106, address: `Street ${index}`, addressDetail: '' }));
  for (const place of places) app.dispatch(addLocalStorageAddress({ ...place, id: 'S17', title: 'Gym' }));
  // The nine places have latitudes 10 to 18, and the limit of eight has already dropped 10. Adding
  // 13 again moves it to the front instead of listing it twice, which gives 13, 18, 17, 16, 15,
  // 14, 12, 11.
  app.dispatch(addLocalStorageAddress({ ...places[3] }));

  const recent = app.getState().addressScreen.localStorageAddresses;
  expect(recent.map(({ lat }) => lat)).toEqual([13, 18, 17, 16, 15, 14, 12, 11]);
  // The second entry was added with an id, whereas the first came last without one and would prove
  // nothing.
  expect(recent[1]).not.toHaveProperty('id');
});

test('signed out, the lists hold nothing of the account, and saving an address asks to sign in', async () => {
  const app = await startApp();
  const navigate = vi.spyOn(NavigationService, 'navigate');
  expect(selectUsersAddressSectionData(app.getState())).toEqual([]);

  app.dispatch(addUserAddress.request(gym));
  await app.next(addUserAddress.failure);
  // createAddress asks for the user's id before anything else, so no request leaves the phone.
  expect(network.state.log).toHaveLength(0);
  expect(navigate).toHaveBeenCalledWith('Login');
});

test('a sign-out leaves the place, but not the name, floor or gate of a saved address', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updateAddress({ address: { ...gym, id: 'gym', addressDetail: 'floor 3' }, eventType: 'user' }));
  app.dispatch(logoutSuccess());
  // The place itself may stay, so lat and feature are taken out. The rest is searched as text,
  // which also finds a leftover of the id, title, remark or addressDetail in a nested field.
  const { lat, feature, ...others } = app.getState().address;
  expect({ lat, feature }).toEqual({ lat: gym.lat, feature: gym.feature });
  expect(JSON.stringify(others)).not.toMatch(/gym|floor/i);
});
