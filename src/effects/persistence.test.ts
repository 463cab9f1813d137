import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as appState } from '@/platform/device/appState';
import { fake as secureStore } from '@/platform/storage/secureStore';
import { fake as storage } from '@/platform/storage/storage';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { logout } from '@/store/account/actions';
import { setHiddenOnBoarding, updatePaymentMethod } from '@/store/app/actions';

test('what changed survives a restart once it is written: after three seconds, or when the app is left', async () => {
  const app = await startApp();
  app.dispatch(setHiddenOnBoarding(true));
  await app.restart();
  expect(app.getState().appScreen.hiddenOnboarding).toBe(false);

  app.dispatch(setHiddenOnBoarding(true));
  await app.skip(3000);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  appState.change('background');
  await app.restart();
  expect(app.getState().appScreen).toMatchObject({ hiddenOnboarding: true, paymentMethod: 'MOMO', appLaunchState: 'loading' });
});

test('no token is ever written where it can be read', async () => {
  const app = await startApp({ as: 'lan' });
  await app.skip(3000);
  const { token } = app.getState().auth;
  expect(storage.texts.get('root')).toContain('Nguyễn Thị Lan');
  expect(storage.texts.get('root')).not.toContain(token);
});

test('what can’t be read is reported, and the app begins anew', async () => {
  const app = await startApp();
  storage.texts.set('root', '{"version":1,"slices":{"auth":');
  await app.restart();
  expect(app.getState().appScreen.hiddenOnboarding).toBe(false);
  expect(crashReports.exceptions).toHaveLength(1);
  app.dispatch(setHiddenOnBoarding(true));
  await app.skip(3000);
  expect(storage.texts.get('root')).toContain('"hiddenOnboarding":true');
});

test('a customer who has signed in in another tab stays when the session of this one ends', async () => {
  const app = await startApp({ as: 'lan' });
  await app.skip(3000);
  const others = JSON.stringify({ version: 1, slices: { auth: { user: { id: 'minh' } } } });
  storage.texts.set('root', others);
  secureStore.secret = JSON.stringify({ userId: 'minh' });
  app.dispatch(logout({ showAlert: false }));
  await app.skip(3000);
  expect(storage.texts.get('root')).toBe(others);
  expect(secureStore.secret).toContain('minh');
});

test('values of versions before the store are taken over, and removed only when they are safe', async () => {
  const app = await startApp();
  storage.texts.set('root', '{"version":0,"slices":{}}');
  storage.texts.set('hiddenOnboarding', 'true');
  storage.texts.set('user', '{"id":"lan"}');
  storage.isFull = true;
  await app.restart();
  expect(app.getState()).toMatchObject({ appScreen: { hiddenOnboarding: true, paymentMethod: 'CASH', configs: null } });
  expect(app.getState().addressScreen.localStorageAddresses).toEqual([]);
  expect(storage.texts.has('user')).toBe(true);

  storage.isFull = false;
  await app.restart();
  expect(app.getState().appScreen.hiddenOnboarding).toBe(true);
  expect([...storage.texts.keys()]).toEqual(['root']);
});
