import { describe, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { CommonError, getFailureText } from '@/model/errors';
import { build } from '@/platform/build';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as secureStore } from '@/platform/storage/secureStore';
import { fake as storage } from '@/platform/storage/storage';
import {
  editPassword,
  getCredentialsSuccess,
  getMe,
  login,
  logout,
  logoutSuccess,
  refreshToken,
  refreshTokenSuccess,
  setCredentials,
  setPhoneNumber,
  updateUser,
} from '@/store/account/actions';
import { selectIsLoggedIn, selectUserId, selectUserToken } from '@/store/account/auth';
import { addLocalStorageAddress } from '@/store/address/actions';
import { changeNetworkState, updateAddress, updatePaymentMethod } from '@/store/app/actions';
import { addSearchMerchantHistory } from '@/store/search/actions';
import { account, openSession } from '../../../service/account/account';
import { network } from '../../../service/desk';

/** An hour later no access token is good any more. */
const HOUR = 3600_000;

describe('signing in with a password', () => {
  async function signIn(password = 'phobo123') {
    const app = await startApp();
    app.dispatch(setPhoneNumber('0901234567'));
    app.dispatch(editPassword(password));
    app.dispatch(login.request());
    return app;
  }

  test('lasts over a restart', async () => {
    const app = await signIn();
    await app.next(login.success);
    await app.next(getMe.success);
    expect(app.getState().phoneNumberScreen.phoneNumber).toBe('');

    await app.skip(3000);
    const token = selectUserToken(app.getState());
    await app.restart();
    await app.launch();
    expect(selectIsLoggedIn(app.getState())).toBe(true);
    expect(selectUserId(app.getState())).toBe('lan');

    await app.next(refreshTokenSuccess);
    expect(selectUserToken(app.getState())).not.toBe(token);
  });

  test('fails with a wrong password until it is edited', async () => {
    const app = await signIn('phobo124');
    await app.next(login.failure);
    expect(app.getState().auth).toMatchObject({ loginFailed: true, isLoading: false, user: null });
    expect(alerts.shown).toEqual([]);

    app.dispatch(editPassword('phobo12'));
    expect(app.getState().auth.loginFailed).toBe(false);
  });

  test('says so when the connection fails, not the password', async () => {
    const app = await startApp();
    network.state.isOffline = true;
    app.dispatch(login.request());
    await app.next(login.failure);
    expect(app.getState().auth.loginFailed).toBe(false);
    expect(app.getState().passwordScreenState).toMatchObject({ isLoading: false, error: CommonError.NETWORK_FAILED });
    expect(getFailureText(app.getState().passwordScreenState.error)).toBe('Uh-oh! Network connection lost!');
  });
});

describe('an access token that has run out', () => {
  test('is replaced on the way', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    app.dispatch(getMe.request());
    const { payload } = await app.next(getMe.success);
    expect(payload.id).toBe('lan');
  });

  test('is replaced once for all who need it, even when the first of them is cancelled', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    Object.assign(network.state, { delay: 1000, failingPath: '/auth/users/lan/token' });
    app.dispatch(getMe.request());
    await app.settle();
    app.dispatch(getMe.request());
    await app.skip(1000);
    await app.next(getMe.success);
    expect(app.countRequests('/auth/users/lan/token')).toBe(1);
    await app.skip(HOUR);
    app.dispatch(getMe.request());
    await app.skip(1000);
    await app.next(getMe.success);
  });

  test('is said to be a slow connection while it can’t be replaced', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    Object.assign(network.state, { failure: '500', failingPath: '/token' });
    app.dispatch(updateUser.request({ name: 'Lan Nguyễn' }));
    await app.next(updateUser.failure);
    expect(alerts.shown).toEqual([{ message: 'The connection is having a problem' }]);
    expect(selectIsLoggedIn(app.getState())).toBe(true);
  });

  test('is replaced later when the first answer was lost on its way', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    const { refreshToken } = JSON.parse(secureStore.secret ?? '');
    await fetch(`${build.apiUrl}/v3/auth/users/lan/token`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ refreshToken }),
    });
    await app.skip(HOUR);
    app.dispatch(getMe.request());
    await app.next(getMe.success);
  });

  test('may live for a moment only', async () => {
    const app = await startApp({ as: 'lan' });
    account.state.tokenLifeInSeconds = 2;
    for (let minute = 0; minute < 5; minute += 1) {
      await app.skip(HOUR);
      app.dispatch(getMe.request());
      await app.next(getMe.success);
    }
    expect(alerts.shown).toEqual([]);
  });

  test('ends the session when the refresh token has run out too', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    account.state.sessions.clear();
    app.dispatch(getMe.request());
    expect((await app.next(getMe.failure)).payload).toBe(CommonError.SESSION_ENDED);
    await app.settle();
    expect(alerts.shown).toMatchObject([{ title: 'Login session expired' }]);
    expect(secureStore.secret).toBeNull();
    // No screen of the last customer lies behind the login.
    expect(app.moves).toMatchObject([{ payload: { name: 'Home' } }, { payload: { name: 'Login' } }]);

    await app.skip(3000);
    await app.restart();
    await app.launch();
    expect(selectUserId(app.getState())).toBeUndefined();
  });
});

describe('signing out', () => {
  test('asks first', async () => {
    const app = await startApp({ as: 'lan' });
    alerts.press = () => 0;
    app.dispatch(logout());
    await app.settle();
    expect(selectIsLoggedIn(app.getState())).toBe(true);

    alerts.press = () => 1;
    app.dispatch(logout());
    await app.next(logoutSuccess);
    await app.skip(3000);
    expect(selectIsLoggedIn(app.getState())).toBe(false);
    expect(secureStore.secret).toBeNull();
    expect([...storage.texts.values()].join()).not.toContain('Lan');
    expect(account.state.sessions.size).toBe(0);
  });

  test('ends the session at the service, also with a token that has run out', async () => {
    const app = await startApp({ as: 'lan' });
    await app.skip(HOUR);
    app.dispatch(addLocalStorageAddress({ lat: 10.77, lng: 106.7, address: '2 Hải Triều', addressDetail: 'lầu 5, chị Lan' }));
    app.dispatch(logout({ showAlert: false }));
    await app.settle();
    expect(account.state.sessions.size).toBe(0);
    expect(app.getState().addressScreen.localStorageAddresses).toEqual([{ lat: 10.77, lng: 106.7, address: '2 Hải Triều' }]);
  });

  test('leaves the recent places and searches to the same customer', async () => {
    const app = await startApp({ as: 'lan' });
    const place = { lat: 10.77, lng: 106.7, address: '2 Hải Triều' };
    app.dispatch(updateAddress({ address: place, eventType: 'user' }));
    app.dispatch(addLocalStorageAddress(place));
    app.dispatch(addSearchMerchantHistory({ keyword: 'phở bò', subHomeType: 'DEFAULT' }));
    await app.skip(3000);
    // Versions before this one haven't stored whose they are.
    storage.texts.set('root', storage.texts.get('root')?.replaceAll('"ownerId":"lan"', '"ownerId":null') ?? '');
    await app.restart();
    await app.launch();

    const read = () => {
      const { addressScreen, merchantSearchState, address } = app.getState();
      return [addressScreen.localStorageAddresses.length, merchantSearchState.searchHistory.DEFAULT?.length, address.address];
    };
    for (const [customer, expected] of [
      ['lan', [1, 1, '2 Hải Triều']],
      ['minh', [0, undefined, '2 Hải Triều']],
    ] as const) {
      app.dispatch(logout({ showAlert: false }));
      await app.next(logoutSuccess);
      expect(read()).toEqual([1, 1, '2 Hải Triều']);
      app.dispatch(getCredentialsSuccess(openSession(customer)));
      await app.next(setCredentials);
      expect(read()).toEqual(expected);
    }
  });

  test('in another tab ends the session here too, unless the customer has signed in there again', async () => {
    const app = await startApp({ as: 'lan' });
    account.state.sessions.clear();
    const { user, ...tokens } = openSession('lan');
    secureStore.secret = JSON.stringify({ ...tokens, userId: user.id });
    app.dispatch(getMe.request());
    await app.next(getMe.success);
    expect(alerts.shown).toEqual([]);

    account.state.sessions.clear();
    secureStore.secret = null;
    app.dispatch(getMe.request());
    await app.next(getMe.failure);
    expect(alerts.shown).toMatchObject([{ title: 'Login session expired' }]);
  });

  test('needs no word of the service', async () => {
    const app = await startApp({ as: 'lan' });
    network.state.failure = '500';
    app.dispatch(logout({ showAlert: false }));
    await app.next(logoutSuccess);
    await app.settle();
    expect(alerts.shown).toEqual([]);
  });

  test('stays so when an answer for the customer comes late', async () => {
    const app = await startApp({ as: 'lan' });
    network.state.delay = 1000;
    app.dispatch(refreshToken());
    app.dispatch(getMe.request());
    await app.settle();
    app.dispatch(logout({ showAlert: false }));
    expect((await app.next(getMe.failure)).payload).toBe(CommonError.SESSION_ENDED);
    await app.skip(1000);
    expect(selectUserId(app.getState())).toBeUndefined();
    expect(secureStore.secret).toBeNull();
  });
});

test('a service whose new tokens have run out already isn’t asked for more of them without end: the session is over', async () => {
  const app = await startApp({ as: 'lan' });
  account.state.tokenLifeInSeconds = 0;
  for (const token of account.state.accessTokens.values()) token.endsAt = 0;
  app.dispatch(getMe.request());
  await app.next(getMe.failure);
  await app.skip(HOUR);
  expect(app.countRequests('/auth/users/lan/token')).toBe(1);
  expect(alerts.shown).toMatchObject([{ title: 'Login session expired' }]);
  expect(selectUserId(app.getState())).toBeUndefined();
});

test('nothing is sent while the phone is offline', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(changeNetworkState(false));
  app.dispatch(getMe.request());
  expect((await app.next(getMe.failure)).payload).toBe(CommonError.NETWORK_FAILED);
  expect(network.state.log).toEqual([]);
});

test('tokens of one customer never serve another, and neither does a card', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'SAVED', paymentCard: { id: 'card-1', cardNo: '****1111', payType: 'IC', gateway: 'ONEPAY' } }));
  await app.skip(3000);
  secureStore.secret = JSON.stringify({ userId: 'minh', token: 'token', refreshToken: 'refreshToken' });
  await app.restart();
  await app.launch();
  await app.settle();
  expect(selectUserId(app.getState())).toBeUndefined();
  expect(secureStore.secret).toBeNull();
  expect(app.getState().appScreen).toMatchObject({ paymentMethod: 'CASH', paymentCard: null });
});
