import { describe, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { build } from '@/platform/build';
import { fake as links } from '@/platform/device/links';
import { fake as permissions } from '@/platform/device/permissions';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as network } from '@/platform/network/network';
import { fake as splash } from '@/platform/screen/splash';
import { fake as page } from '@/platform/storage/pageStorage';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { expireRefreshTokenSuccess } from '@/store/account/actions';
import { selectOngoingOrderCount } from '@/store/account/auth';
import { refreshDynamicConfigs, setHiddenOnBoarding, setRemoteConfigs, updatePaymentMethod } from '@/store/app/actions';
import { selectIsChatEnabled } from '@/store/app/configs';
import { selectPaymentMethodInfos } from '@/store/app/paymentMethods';
import { app as appArea } from '../../../service/app/app';
import { network as line } from '../../../service/desk';

const resetTo = (name: string) => ({ type: 'RESET', payload: { routes: [{ name }] } });

describe('the first screen', () => {
  test('is the onboarding once, and home from then on', async () => {
    const app = await startApp();
    await app.launch();
    expect(app.moves).toMatchObject([resetTo('Onboarding')]);
    expect(app.getState().appScreen).toMatchObject({ appLaunchState: 'success', configs: { app: { minVersion: '2.20.0' } } });
    expect(splash.isHidden).toBe(true);

    app.dispatch(setHiddenOnBoarding(true));
    await app.skip(3000);
    await app.restart();
    await app.launch();
    expect(app.moves.at(-1)).toMatchObject(resetTo('Home'));
  });

  test('is the question for the position when no address is known yet', async () => {
    const app = await startApp({ as: 'minh' });
    permissions.statuses.location = 'denied';
    await app.launch();
    expect(app.moves).toMatchObject([resetTo('PermissionReminder')]);
  });

  test('is the one from before a reload, and the running orders are counted there too', async () => {
    const app = await startApp({ as: 'thao' });
    app.dispatch(setHiddenOnBoarding(true));
    await app.skip(3000);
    await app.restart();
    Object.assign(page, { isReloaded: true, texts: new Map([['screens', '[{"name":"Inbox"}]']]) });
    await app.launch();
    expect(app.moves.at(-1)).toMatchObject({ payload: { routes: [{ state: { routes: [{ name: 'Home' }, { name: 'Inbox' }] } }] } });
    expect(selectOngoingOrderCount(app.getState())).toBeGreaterThan(0);
  });

  test('comes without a connection too', async () => {
    const app = await startApp();
    line.state.isOffline = true;
    await app.launch();
    network.setConnected(false);
    await app.settle();
    expect(app.getState().appScreen).toMatchObject({ appLaunchState: 'success', configs: null });
    expect(app.moves).toMatchObject([resetTo('Onboarding')]);
  });
});

test('settings that are on their way arrive even when the session ends', async () => {
  const app = await startApp({ as: 'lan' });
  line.state.delay = 500;
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  app.dispatch(expireRefreshTokenSuccess());
  await app.skip(500);
  expect(app.getState().appScreen.configs).toMatchObject({ city: 'hcm' });
});

describe('a version that is too old', () => {
  const demand = (minVersion?: string | number) => {
    appArea.state.configs = { app: { minVersion, appLink: { iOS: 'itms-apps://zorbin', android: 'market://zorbin' } } };
  };

  test('goes no further than the way to the store, until the service is content', async () => {
    const app = await startApp({ as: 'lan' });
    demand('2.100.0');
    alerts.press = () => {
      expect(app.getState().appScreen.appLaunchState).toBe('loading');
      expect(app.moves).toEqual([]);
      if (alerts.shown.length === 2) demand('2.23.4');
      return 0;
    };
    await app.launch();
    expect(alerts.shown).toMatchObject([{ title: 'Update is required.', buttons: [{ text: 'Update now' }] }, { title: 'Update is required.' }]);
    expect(links.opened).toEqual(['market://zorbin', 'market://zorbin']);
    expect(app.moves).toMatchObject([resetTo('Home')]);
  });

  test.each(['2.9.0', '2.23.4', 2.2, undefined, '', 'soon'])('is no matter when the service asks for %j', async (minVersion) => {
    const app = await startApp({ as: 'lan' });
    demand(minVersion);
    await app.launch();
    expect(alerts.shown).toEqual([]);
    expect(app.getState().appScreen.appLaunchState).toBe('success');
  });
});

test.each([
  ['gone from the list', [], 'CASH'],
  ['switched off', [{ name: 'MOMO', isActive: false, isVisible: true }], 'CASH'],
  ['hidden', [{ name: 'MOMO', isActive: true, isVisible: false }], 'CASH'],
  ['hidden but for this customer', [{ name: 'MOMO', isActive: true, isVisible: false, userWhitelist: ['lan'] }], 'MOMO'],
  ['offered', [{ name: 'MOMO', isActive: true, isVisible: true }], 'MOMO'],
] as const)('a chosen payment method that is %s', async (_, method, expected) => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  app.dispatch(setRemoteConfigs({ payment: { method } }));
  expect(app.getState().appScreen.paymentMethod).toBe(expected);
});

test.each([
  ['a phone', true, ['CASH', 'MOMO', 'ONEPAY_CC', 'VNPW', 'APPOTA']],
  ['a browser, which opens no wallets', false, ['CASH', 'MOMO', 'ONEPAY_CC']],
])('a build for customers offers no payment or chat that needs a vendor’s kit: on %s', async (_, hasApps, methods) => {
  const app = await startApp({ as: 'lan' });
  build.environment = 'production';
  walletApps.hasApps = hasApps;
  app.dispatch(refreshDynamicConfigs());
  await app.next(setRemoteConfigs);
  build.environment = 'development';
  expect(selectPaymentMethodInfos(app.getState())).toEqual(methods);
  expect(selectIsChatEnabled(app.getState())).toBe(false);
});
