import { describe, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { fake as permissions } from '@/platform/device/permissions';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as location } from '@/platform/place/location';
import { fake as run } from '@/platform/storage/runStorage';
import { expireRefreshTokenSuccess, getCredentialsSuccess } from '@/store/account/actions';
import { addLocalStorageAddress } from '@/store/address/actions';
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

test('home doesn’t begin before it stands, however early the phone tells where it is', async () => {
  const app = await startApp();
  app.dispatch(setLocationPermissionHasAsked(true));
  await app.launch();
  expect(app.actions.map(({ type }) => type)).not.toContain(handleHomeLanding.type);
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
