import { describe, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { SectionAddress } from '@/model/address/address';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { fake as permissions } from '@/platform/device/permissions';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as location } from '@/platform/place/location';
import { fake as run } from '@/platform/storage/runStorage';
import { fake as secureStore } from '@/platform/storage/secureStore';
import { fake as storage } from '@/platform/storage/storage';
import { expireRefreshTokenSuccess, getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { addLocalStorageAddress } from '@/store/address/actions';
import { selectIsCorrectAddress } from '@/store/address/address';
import { selectAddressScreenUsersAddresses, selectRiderNote } from '@/store/address/addressScreen';
import { requestNewArea, setLocationPermission, setLocationPermissionHasAsked, updateAddress } from '@/store/app/actions';
import { selectPlaceError } from '@/store/app/appScreen';
import { selectCheckoutRequest } from '@/store/checkout/checkoutRequest';
import { getHome, handleHomeLanding } from '@/store/home/actions';
import { openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';

const metre = 1 / 111_195;
/** Some metres north of where Lan lives. */
const north = (metres: number) => ({ latitude: DEFAULT_LOCATION.latitude + metres * metre, longitude: DEFAULT_LOCATION.longitude });
const elsewhere = { latitude: 10.80001, longitude: 106.65 };

describe('the first delivery address', () => {
  test.each([
    ['a saved address near the phone', 299, 'user'],
    ['where the phone is, when none is that near', 301, 'currentLocation'],
  ])('is %s', async (_, metres, eventType) => {
    const app = await startApp({ as: 'lan' });
    location.position = north(metres);
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    const { address } = app.getState();
    expect(address).toMatchObject({ eventType, isAutomatic: true });
    expect(address.address).toBeTruthy();
    if (eventType === 'currentLocation') expect({ latitude: address.lat, longitude: address.lng }).toEqual(location.position);
  });

  test('is a recent one when the place has no name, and the last one far from all', async () => {
    const app = await startApp();
    location.position = elsewhere;
    network.state.failure = '500';
    network.state.failingPath = 'places';
    const recent = { lat: elsewhere.latitude, lng: elsewhere.longitude, feature: 'Quán quen', address: '1 Cộng Hòa' };
    app.dispatch(addLocalStorageAddress(recent));
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    expect(app.getState().address).toMatchObject({ ...recent, eventType: 'recent' });

    location.position = DEFAULT_LOCATION;
    await app.skip(3000);
    await app.restart();
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    expect(app.getState().address).toMatchObject({ ...recent, eventType: 'last', isAutomatic: false });
  });

  test.each(['another place', 'the last one again'])('never takes the place of %s that the customer picks meanwhile', async (place) => {
    const app = await startApp();
    location.position = elsewhere;
    await app.launch();
    const picked = { lat: 10.77, lng: 106.7, address: '2 Hải Triều' };
    const last = place === 'another place' ? { ...picked, lat: 10.7 } : picked;
    app.dispatch(updateAddress({ address: last, eventType: 'last' }));
    network.state.delay = 1000;
    app.dispatch(handleHomeLanding());
    await app.settle();
    app.dispatch(updateAddress({ address: picked, eventType: 'search' }));
    await app.skip(2000);
    expect(app.getState().address).toMatchObject({ ...picked, eventType: 'search' });
  });

  test('stays as picked when the page is loaded anew, and is chosen anew when the app is', async () => {
    const app = await startApp();
    location.position = elsewhere;
    const picked = { lat: 10.77, lng: 106.7, address: '2 Hải Triều', remark: 'tầng 3' };
    app.dispatch(updateAddress({ address: picked, eventType: 'search' }));
    const land = async () => {
      await app.skip(3000);
      await app.restart();
      await app.launch();
      app.dispatch(handleHomeLanding());
      await app.settle();
    };
    await land();
    expect(app.getState().address).toMatchObject(picked);

    run.texts.clear();
    await land();
    expect(app.getState().address).toMatchObject({ lat: elsewhere.latitude, eventType: 'currentLocation' });
  });

  test('is asked about once at each start', async () => {
    const app = await startApp({ as: 'lan' });
    const land = async () => {
      await app.launch();
      app.dispatch(handleHomeLanding());
      await app.skip(3000);
    };
    await land();
    const questions = ['configs/user', 'service-availability', 'suggestion-keywords'];
    const before = questions.map(app.countRequests);
    await app.restart();
    await land();
    expect(questions.map(app.countRequests)).toEqual(before.map((count) => count + 1));
  });

  test('is missing without the permission for the position: home says so, and loads after it is given', async () => {
    const app = await startApp();
    permissions.statuses.location = 'blocked';
    await app.launch();
    app.dispatch(handleHomeLanding());
    expect((await app.next(getHome.failure)).payload).toBe('Failed to Load location');

    app.dispatch(setLocationPermissionHasAsked(true));
    app.dispatch(setLocationPermission('granted'));
    await app.next(handleHomeLanding);
  });

  test('is still unknown when the place can’t be asked for: home says so, and asks again', async () => {
    const app = await startApp();
    Object.assign(network.state, { failure: '500', failingPath: 'places' });
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    expect(selectPlaceError(app.getState())).toEqual({ message: expect.stringContaining('500') });

    network.state.failure = 'none';
    app.dispatch(handleHomeLanding());
    await app.settle();
    expect(app.getState().address.eventType).toBe('currentLocation');
  });
});

describe('a position that may be kilometres off', () => {
  const town = 5000;
  const last = { lat: elsewhere.latitude, lng: elsewhere.longitude, feature: 'Quán quen', address: '1 Cộng Hòa' };

  async function land(accuracy: number, address?: SectionAddress, position = DEFAULT_LOCATION) {
    const app = await startApp();
    Object.assign(location, { position, accuracy });
    if (address) app.dispatch(updateAddress({ address, eventType: 'last' }));
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();
    return app;
  }

  test.each([
    [300, 'Near'],
    [301, 'Unknown'],
  ])('says nothing of the delivery address: %i metres make it “%s”', async (accuracy, nearByStatus) => {
    const app = await land(accuracy, last, elsewhere);
    expect(app.getState().address).toMatchObject({ ...last, nearByStatus });
    expect(selectIsCorrectAddress(app.getState())).toBe(nearByStatus === 'Near');
  });

  test.each([
    ['the last address stays', last],
    ['home opens there when no address is known', undefined],
  ])('%s, until the phone soon knows better', async (_, address) => {
    const app = await land(town, address);
    const expected = address ?? { lat: DEFAULT_LOCATION.latitude, eventType: 'currentLocation' };
    expect(app.getState().address).toMatchObject({ ...expected, nearByStatus: 'Unknown' });

    location.accuracy = 20;
    location.move(north(200));
    await app.settle();
    expect(app.getState().address).toMatchObject({ lat: north(200).latitude, eventType: 'currentLocation', nearByStatus: 'Near' });
  });

  test('moves the delivery address no more once the customer has seen it, but whether that is near is known at once', async () => {
    const app = await land(town, last);
    await app.skip(5000);
    location.accuracy = 20;
    location.move(DEFAULT_LOCATION);
    await app.settle();
    expect(app.getState().address).toMatchObject({ ...last, nearByStatus: 'Far' });
  });
});

test('home doesn’t begin before it stands, however early the phone tells where it is', async () => {
  const app = await startApp();
  app.dispatch(setLocationPermissionHasAsked(true));
  await app.launch();
  expect(app.actions.map(({ type }) => type)).not.toContain(handleHomeLanding.type);
});

describe('a page that is loaded anew after another tab has stored its own address', () => {
  const work = { lat: 10.7716, lng: 106.7044, feature: 'Bitexco', address: 'Quận 1' };
  const typed = { title: 'Văn phòng', addressDetail: 'tầng 3', remark: 'cổng sau' };

  /** Tokens and customer as the other tab has left them. */
  function signInElsewhere(userId: string | undefined) {
    const { user = null, ...tokens } = userId ? openSession(userId) : {};
    secureStore.secret = user && JSON.stringify({ ...tokens, userId: user.id });
    const stored = JSON.parse(storage.texts.get('root') ?? '');
    Object.assign(stored.slices, { auth: { user }, address: { ...elsewhere, address: 'Phường 4' } });
    storage.texts.set('root', JSON.stringify(stored));
  }

  test.each([
    { reader: 'the same customer', picker: 'lan', later: 'lan', isWhole: true },
    { reader: 'another customer', picker: 'lan', later: 'minh', isWhole: false },
    { reader: 'a guest after a sign-out', picker: 'lan', later: undefined, isWhole: false },
    { reader: 'a customer who was a guest', picker: undefined, later: 'lan', isWhole: true },
    { reader: 'another customer than that', picker: undefined, signsIn: 'lan', later: 'minh', isWhole: false },
    { reader: 'a customer who was signed out', picker: 'lan', signsOut: true, later: 'lan', isWhole: false },
  ])('keeps the chosen place; for $reader with name, floor and gate: $isWhole', async ({ picker, signsIn, signsOut, later, isWhole }) => {
    const app = await startApp({ as: picker });
    app.dispatch(updateAddress({ address: { ...work, ...typed }, eventType: 'search' }));
    if (signsIn) app.dispatch(getCredentialsSuccess(openSession(signsIn)));
    if (signsOut) app.dispatch(logoutSuccess());
    await app.skip(3000);
    if (signsOut) expect([...run.texts.values()].join()).not.toMatch(/Văn phòng|tầng|cổng/);
    signInElsewhere(later);
    await app.restart();
    await app.launch();
    app.dispatch(handleHomeLanding());
    await app.settle();

    const { address } = app.getState();
    expect(address).toMatchObject(isWhole ? { ...work, ...typed } : work);
    if (!isWhole) expect(JSON.stringify([address, ...run.texts.values()])).not.toMatch(/Văn phòng|tầng|cổng/);
  });

  test('takes a saved address as it is by now, unless the customer has typed something for this delivery', async () => {
    const app = await startApp({ as: 'lan' });
    const [, saved = {}] = selectAddressScreenUsersAddresses(app.getState());
    const load = async () => {
      await app.skip(3000);
      const stored = storage.texts.get('root') ?? '';
      storage.texts.set('root', stored.replaceAll('Quầy lễ tân', 'Cổng số 2'));
      await app.restart();
      await app.launch();
    };
    app.dispatch(updateAddress({ address: saved, eventType: 'user' }));
    await load();
    expect(selectRiderNote(app.getState())).toBe('Cổng số 2');

    app.dispatch(updateAddress({ address: { ...saved, remark: 'tầng 3', addressDetail: 'tầng 3' }, eventType: 'default' }));
    await load();
    expect(selectRiderNote(app.getState())).toBe('tầng 3');
  });
});

test('a wish for merchants somewhere is thanked for, come what may', async () => {
  const app = await startApp();
  network.state.isOffline = true;
  app.dispatch(requestNewArea.request({ lat: 10.5, lng: 106.2 }));
  await app.next(requestNewArea.failure);
  expect(alerts.shown).toMatchObject([{ title: 'Voted!' }]);
});

test('riders read what was saved with the place, also after the session ran out', async () => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  app.dispatch(handleHomeLanding());
  await app.settle();
  app.dispatch(expireRefreshTokenSuccess());
  const readDetail = () => selectCheckoutRequest(app.getState()).toAddressDetail;
  expect(readDetail()).toBe('');
  app.dispatch(getCredentialsSuccess(openSession('lan')));
  await app.settle();
  expect(readDetail()).toBe('Tầng 7, gọi trước khi lên');

  app.dispatch(updateAddress({ address: { ...app.getState().address, remark: '', addressDetail: '' }, eventType: 'default' }));
  expect(readDetail()).toBe('');
});
