import { describe, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { openPersistence } from '@/effects/persistence';
import { fake as appState } from '@/platform/device/appState';
import { fake as secureStore } from '@/platform/storage/secureStore';
import { fake as storage } from '@/platform/storage/storage';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { logout } from '@/store/account/actions';
import { addLocalStorageAddress } from '@/store/address/actions';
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

test('a phone that is locked reports it twice: the second write keeps what the first one has stored', async () => {
  const app = await startApp();
  app.dispatch(setHiddenOnBoarding(true));
  appState.change('inactive');
  app.dispatch(addLocalStorageAddress({ lat: 10.77, lng: 106.7, address: '2 Hải Triều' }));
  appState.change('background');
  await app.restart();
  expect(app.getState()).toMatchObject({
    appScreen: { hiddenOnboarding: true },
    addressScreen: { localStorageAddresses: [{ address: '2 Hải Triều' }] },
  });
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

test.each([
  ['nothing', {}],
  [
    'what a later version has stored',
    { sentOrders: { orders: [{ id: 'order-1' }, null] }, loyalty: { tiers: [] }, common: [], payment: { icCardSaveChecked: 'no' } },
  ],
  ['damaged slices', { sentOrders: { orders: {} }, loyalty: 'Silver', pointHistory: { items: null }, auth: [], addressScreen: 7 }],
])('%s costs no more than itself', async (_, slices) => {
  const app = await startApp();
  const { sentOrders, loyalty, common, payment, pointHistory, auth, addressScreen } = app.getState();
  const kept = { guideStatus: { tooltipFlags: { favoriteMerchant: true } } };
  storage.texts.set('root', JSON.stringify({ version: 2, slices: { ...slices, ...kept } }));
  await app.restart();
  expect(app.getState()).toMatchObject({ sentOrders, loyalty, common, payment, pointHistory, auth, addressScreen, ...kept });
  storage.texts.set('root', '{"version":1}');
  await app.restart();
  expect(app.getState()).toMatchObject({ sentOrders, loyalty });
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

describe('two tabs store their data in one place, which always is that of one customer', () => {
  const form = { toPersist: (slice: object) => slice, fromPersist: (slice: object) => slice };
  const guest = 'guest';
  const nextTurn = () => new Promise(setImmediate);

  /** A tab whose slices all name the customer that it shows. */
  async function openTab() {
    const { restore, follow } = await openPersistence();
    let state: Record<string, object> = { auth: { user: null }, address: { of: guest }, ...restore({ auth: form, address: form }) };
    let tell = () => {};
    const who = () => (state.auth as { user: { id: string } | null }).user?.id ?? guest;
    const change = (changes: typeof state) => {
      state = { ...state, ...changes };
      tell();
    };
    const stop = follow({
      getState: () => state,
      subscribe(listener: () => void) {
        tell = listener;
        return () => undefined;
      },
    } as never);
    const nameIn = (slices: object) => Object.fromEntries(Object.keys(slices).map((name) => [name, { of: who() }]));
    return {
      stop,
      who,
      enter(id: string) {
        state = { ...state, auth: { user: id === guest ? null : { id } } };
        const { auth, ...others } = state;
        change(nameIn(others));
      },
      use: () => change(nameIn({ address: null })),
      /** Loads a slice that the first screen doesn't need. */
      loadMore: () => change({ ...nameIn({ outbox: null }), ...restore({ outbox: form }) }),
    };
  }

  test.each([
    ['a guest chooses an address', 'a guest', guest],
    ['a customer signs in beside a guest', 'a lan', 'lan'],
    ['signs out again', 'a lan, a guest', guest],
    ['the tab that knew of it signs out', 'a lan, b opens, b guest', guest],
    ['another customer signs in beside a guest who stays', 'a lan, a guest, b minh', 'minh'],
    ['another customer signs in in the other tab', 'a lan, b minh', 'minh'],
    ['the first one signs out', 'a lan, b minh, a guest', 'minh'],
    ['the first one signs out and in again', 'a lan, b minh, a guest, a lan', 'lan'],
    ['both sign out', 'a lan, b minh, a guest, b guest', guest],
    ['the session that ended there ends here too, and the customer signs in again', 'a lan, b opens, b guest, a guest, a lan', 'lan'],
    ['somebody else does', 'a lan, b opens, b guest, a guest, a minh', 'minh'],
    ['the customer changes in one tab while the other one still shows the first', 'a lan, b opens, b guest, b minh', 'minh'],
    ['the customer signs in again there, and goes on here', 'a lan, b opens, b guest, b lan', 'lan'],
    ['a page is opened anew in between', 'a lan, b minh, a opens, a guest, b guest, b lan, a opens', 'lan'],
  ])('%s: %s', async (_, steps, owner) => {
    const tabs = { a: await openTab(), b: await openTab() };
    for (const step of steps.split(', ')) {
      const [name, id] = step.split(' ') as ['a' | 'b', string];
      if (id === 'opens') {
        tabs[name].stop();
        tabs[name] = await openTab();
        tabs[name].loadMore();
      } else tabs[name].enter(id);
      await nextTurn();
      for (const tab of Object.values(tabs)) {
        tab.use();
        appState.change('background');
        await nextTurn();
      }
    }
    for (const tab of Object.values(tabs)) tab.stop();
    const { auth, ...others } = JSON.parse(storage.texts.get('root') ?? '').slices;
    expect(auth.user?.id ?? guest).toBe(owner);
    for (const slice of Object.values(others)) expect(slice).toEqual({ of: owner });
    expect((await openTab()).who()).toBe(owner);
  });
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
