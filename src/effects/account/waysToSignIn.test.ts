import { describe, expect, test } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { getFailureText } from '@/model/errors';
import { build } from '@/platform/build';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { identityDialogs } from '@/platform/vendors/identities';
import {
  checkName,
  checkPassword,
  checkWithApple,
  checkWithFacebook,
  confirmVerificationCode,
  editEmail,
  editName,
  editPassword,
  login,
  loginWithApple,
  loginWithFacebook,
  logout,
  logoutFacebook,
  recoverPassword,
  requestPasswordReset,
  resendOtp,
  sendOtpForRecover,
  setOtp,
  setPhoneNumber,
  signup,
  startPhoneNumberChecking,
  verifyOtp,
} from '@/store/account/actions';
import { selectIsLoggedIn, selectUser, selectUserId } from '@/store/account/auth';
import { refreshDynamicConfigs, setHiddenOnBoarding, setRemoteConfigs } from '@/store/app/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { account } from '../../../service/account/account';
import { codes } from '../../../service/account/codes';
import { app as appArea } from '../../../service/app/app';
import { network } from '../../../service/desk';
import { outbox } from '../../../service/outside/outbox';

type App = Awaited<ReturnType<typeof startApp>>;

const readCode = () => outbox.state.messages[0]?.code ?? '';
const openedScreens = ({ moves }: App) => moves.flatMap(({ type, payload }) => (type === 'NAVIGATE' ? [(payload as { name: string }).name] : []));

async function goOnWith(app: App, phoneNumber: string) {
  await app.skip(1000);
  app.arriveAt('PhoneNumber');
  app.dispatch(setPhoneNumber(phoneNumber));
  app.dispatch(startPhoneNumberChecking('Login'));
  await app.settle();
}

/** A customer who is past the onboarding types a number; a new one gets a code. */
async function start(phoneNumber = '0912345678') {
  const app = await startApp();
  app.dispatch(setHiddenOnBoarding(true));
  await goOnWith(app, phoneNumber);
  return app;
}

async function enterCode(app: App, code = readCode()) {
  app.dispatch(setOtp(code));
  app.dispatch(confirmVerificationCode());
  await app.settle();
}

function typeAccount(app: App, email = 'bao@example.com') {
  app.dispatch(editName('Hoàng Gia Bảo'));
  app.dispatch(editPassword('caolau99'));
  app.dispatch(editEmail(email));
}

describe('signing up', () => {
  test('proves the number, asks who the customer is, and lets them in', async () => {
    const app = await start();
    await enterCode(app);
    typeAccount(app);
    app.dispatch(checkName.request('Hoàng Gia Bảo'));
    await app.next(checkName.success);
    app.dispatch(checkPassword.request());
    await app.next(checkPassword.success);
    app.dispatch(signup.request());
    app.dispatch(signup.request());
    await app.next(signup.success);
    await app.settle();

    expect(openedScreens(app)).toEqual(['Verification', 'Name', 'SignupPassword', 'Email', 'Joining']);
    expect(app.countRequests('/register')).toBe(1);
    expect(selectIsLoggedIn(app.getState())).toBe(true);
    expect(selectUser(app.getState())).toMatchObject({ name: 'Hoàng Gia Bảo', phone: '+84912345678', email: 'bao@example.com' });
    const { passwordScreenState, phoneNumberScreen, nameScreen, emailScreen, otpScreenState } = app.getState();
    const typed = [passwordScreenState.password, phoneNumberScreen.phoneNumber, nameScreen.name, emailScreen.email, otpScreenState.otp];
    expect(typed.join('')).toBe('');
    expect(selectUser(app.getState())?.settings).toMatchObject({ language: 'en', appsFlyerId: 'phone-1' });
    expect(selectLoyaltyProfile(app.getState())?.tierName).toBeTruthy();
    const verification = { requestTime: Date.now(), fromRequestOtpTime: 0, Vendor: 'local', from: 'SignUp' };
    expect(vendors.calls).toContainEqual({ vendor: 'amplitude', operation: 'logEvent', values: ['Verify OTP', verification] });
  });

  test('whose proof is refused goes on with a new code, and the refusal is gone', async () => {
    const app = await start();
    await enterCode(app);
    typeAccount(app);
    codes.state.proofs.clear();
    app.dispatch(signup.request());
    expect(getFailureText((await app.next(signup.failure)).payload)).toBe('Please verify your phone number again.');
    await goOnWith(app, '0912345678');
    await enterCode(app);
    expect(app.getState().emailScreen).toMatchObject({ email: 'bao@example.com', error: null });
    app.dispatch(editPassword('caolau99'));
    app.dispatch(signup.request());
    await app.next(signup.success);
  });

  test('says what is wrong with the e-mail address, and goes on with another one', async () => {
    const app = await start();
    await enterCode(app);
    typeAccount(app, 'lan@zorbin.example');
    app.dispatch(signup.request());
    await app.next(signup.failure);
    expect(app.getState().emailScreen).toMatchObject({ isLoading: false, error: { message: 'This email address is already in use.' } });

    app.dispatch(editEmail('bao@example.com'));
    app.dispatch(signup.request());
    await app.next(signup.success);
  });

  test('is not for a number that has an account, or had one', async () => {
    expect(openedScreens(await start('0901234567'))).toEqual(['Password']);

    const deleted = await start('0909998887');
    expect(openedScreens(deleted)).toEqual([]);
    expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('temporarily locked') }]);
    expect(deleted.getState().phoneNumberScreen.isLoading).toBe(false);
  });
});

test.each([
  ['phone number', startPhoneNumberChecking('Login')],
  ['code', confirmVerificationCode()],
  ['name', checkName.request('Bảo')],
  ['password', checkPassword.request()],
])('a customer who goes back while the %s is checked stays there', async (_, question) => {
  const app = await start();
  const before = openedScreens(app);
  app.dispatch(setOtp(readCode()));
  app.dispatch(editPassword('caolau99'));
  network.state.delay = 1000;
  app.arriveAt('Verification');
  app.dispatch(question);
  app.arriveAt('WelcomeScreen');
  await app.skip(1000);
  await app.skip(1000);
  expect(openedScreens(app)).toEqual(before);
});

describe('a one-time code', () => {
  test('is sent again only after the count-down, and ends the one before', async () => {
    const app = await start();
    const first = readCode();
    app.dispatch(resendOtp());
    await goOnWith(app, '0912345678');
    expect(app.countRequests('/request-otp')).toBe(1);
    expect(openedScreens(app)).toEqual(['Verification', 'Verification']);

    for (let second = 0; second < 15; second += 1) await app.skip(1000);
    app.dispatch(resendOtp());
    await app.settle();
    expect(app.countRequests('/request-otp')).toBe(2);
    await enterCode(app, first === readCode() ? '' : first);
    expect(getFailureText(app.getState().otpScreenState.error)).toBe('That isn’t the code. Please check the message again.');
    await enterCode(app);
    expect(openedScreens(app).at(-1)).toBe('Name');
  });

  test('is not needed again for the same number and purpose', async () => {
    const app = await start();
    await enterCode(app);
    await goOnWith(app, '0912345678');
    expect(app.countRequests('/request-otp')).toBe(1);
    expect(openedScreens(app)).toEqual(['Verification', 'Name', 'Name']);

    await app.skip(600_000);
    await goOnWith(app, '0912345678');
    expect(app.countRequests('/request-otp')).toBe(2);
  });

  test('that doesn’t go out in time is said to be late', async () => {
    const app = await startApp();
    Object.assign(network.state, { delay: 20_000, failingPath: 'request-otp' });
    await goOnWith(app, '0912345678');
    await app.skip(15_000);
    expect(app.getState().phoneNumberScreen).toMatchObject({ isLoading: false, error: 'Request OTP timeout' });
    await app.skip(5000);
    expect(openedScreens(app)).toEqual([]);
  });

  test('can come from Firebase, and be read by the phone itself', async () => {
    const app = await startApp();
    app.dispatch(setRemoteConfigs({ otp: { provider: 'firebase' } }));
    codes.state.isReadByPhone = true;
    await goOnWith(app, '0912345678');
    await app.next(verifyOtp.success);
    await app.settle();
    expect(openedScreens(app)).toEqual(['Name']);
    typeAccount(app);
    app.dispatch(signup.request());
    await app.next(signup.success);
  });

  test('that is read after the customer has gone elsewhere leads nowhere', async () => {
    const app = await startApp({ as: 'lan' });
    app.dispatch(setRemoteConfigs({ otp: { provider: 'firebase' } }));
    codes.state.isReadByPhone = true;
    app.arriveAt('PhoneNumber');
    app.dispatch(setPhoneNumber('0912345678'));
    const release = holdAnswer('/phone-verification/send');
    app.dispatch(startPhoneNumberChecking('ChangePhone'));
    await app.settle();
    app.arriveAt('Merchant');
    release();
    await app.settle();
    expect(openedScreens(app)).toEqual([]);
    expect(selectUser(app.getState())?.phone).toBe('+84901234567');
  });

  test('comes from the service in a build without Firebase, whatever the settings say', async () => {
    const app = await startApp();
    build.environment = 'production';
    appArea.state.configs = { otp: { provider: 'firebase' } };
    app.dispatch(refreshDynamicConfigs());
    await app.next(setRemoteConfigs);
    await goOnWith(app, '0912345678');
    await enterCode(app);
    typeAccount(app);
    app.dispatch(signup.request());
    await app.next(signup.success);
  });
});

describe('a forgotten password', () => {
  test('is replaced with the help of a code', async () => {
    const app = await start('0901234567');
    app.dispatch(sendOtpForRecover.request());
    await app.next(sendOtpForRecover.success);
    await enterCode(app);
    app.dispatch(editPassword('phoga456'));
    app.dispatch(recoverPassword.request());
    await app.next(recoverPassword.success);
    expect(openedScreens(app)).toEqual(['Password', 'Verification', 'PasswordRenew']);
    expect(selectUserId(app.getState())).toBe('lan');
    expect(account.state.users.get('lan')?.password).toBe('phoga456');
  });

  test('gets one mail for several presses, and says why there is none', async () => {
    const app = await start('0901234567');
    const ask = (phoneNumber: string) => app.dispatch(requestPasswordReset.request({ phoneNumber, isRepeated: true }));
    ask('0901234567');
    ask('0901234567');
    await app.skip(1000);
    expect(outbox.state.messages).toHaveLength(1);
    expect(app.getState().forgotPasswordScreen.email).toBe('l••@zorbin.example');
    expect(alerts.shown).toEqual([{ message: 'An email with reset link was sent.' }]);

    ask('0903334445');
    expect(app.getState().forgotPasswordScreen.email).toBe('');
    await app.skip(1000);
    expect(getFailureText(app.getState().forgotPasswordScreen.error)).toContain('no email address');
  });
});

describe('an answer that is lost', () => {
  /** The service does what it is asked for, and then the line breaks. */
  const loseAnswer = (end: string) =>
    changeAnswer(end, () => {
      throw new TypeError('Failed to fetch');
    });

  async function signUp() {
    const app = await start();
    await enterCode(app);
    typeAccount(app);
    return app;
  }

  async function recover() {
    const app = await start('0901234567');
    app.dispatch(sendOtpForRecover.request());
    await app.next(sendOtpForRecover.success);
    await enterCode(app);
    app.dispatch(editPassword('phoga456'));
    return app;
  }

  const ways = [
    { name: 'a sign-up', begin: signUp, action: signup, path: '/register', refusal: 'This phone number is already in use.' },
    { name: 'a new password', begin: recover, action: recoverPassword, path: '/password-otp', refusal: 'Please verify your phone number again.' },
  ] as const;

  test.each(ways)('to $name needs just another press, however often the line breaks', async ({ begin, action, path }) => {
    const app = await begin();
    const press = async () => {
      app.dispatch(action.request());
      await app.settle();
    };
    loseAnswer(path);
    await press();
    loseAnswer('/login');
    await press();
    expect(getFailureText(app.getState().passwordScreenState.error ?? app.getState().emailScreen.error)).toBe('Uh-oh! Network connection lost!');
    expect(selectIsLoggedIn(app.getState())).toBe(false);
    await press();
    expect(selectUser(app.getState())?.phone).toBe(action === signup ? '+84912345678' : '+84901234567');
    expect(account.state.wrongPasswords.size).toBe(0);
  });

  test.each(ways)('to $name refuses another password, and tries it once', async ({ begin, action, path, refusal }) => {
    const app = await begin();
    loseAnswer(path);
    app.dispatch(action.request());
    await app.next(action.failure);
    app.dispatch(editPassword('another1'));
    for (let press = 0; press < 3; press += 1) {
      app.dispatch(action.request());
      expect(getFailureText((await app.next(action.failure)).payload)).toBe(refusal);
    }
    expect(selectIsLoggedIn(app.getState())).toBe(false);
    expect(app.countRequests('/login')).toBe(1);
    expect([...account.state.wrongPasswords.values()].flat()).toHaveLength(1);
  });

  test('leaves a refused proof behind: the next code goes out at once', async () => {
    const app = await recover();
    loseAnswer('/password-otp');
    app.dispatch(recoverPassword.request());
    await app.next(recoverPassword.failure);
    app.dispatch(editPassword('another1'));
    app.dispatch(recoverPassword.request());
    await app.next(recoverPassword.failure);
    app.dispatch(sendOtpForRecover.request());
    await app.next(sendOtpForRecover.success);
    await enterCode(app);
    app.dispatch(editPassword('another1'));
    app.dispatch(recoverPassword.request());
    await app.next(recoverPassword.success);
    expect(account.state.users.get('lan')?.password).toBe('another1');
  });
});

test.each([
  ['/register', signup],
  ['/password-otp', recoverPassword],
])('a refusal by %s alone tries no sign-in', async (_, action) => {
  // The number has an account with just this password.
  const app = await start('0901234567');
  typeAccount(app);
  app.dispatch(editPassword('phobo123'));
  app.dispatch(action.request());
  await app.next(action.failure);
  expect(app.countRequests('/login')).toBe(0);
});

describe('Facebook and Apple', () => {
  async function choose(app: App, personId: string | null) {
    await app.settle();
    identityDialogs.getFirst()?.answer(personId);
    await app.settle();
  }

  async function tryFacebook(personId: string | null) {
    const app = await startApp();
    app.dispatch(checkWithFacebook.request());
    await choose(app, personId);
    return app;
  }

  test('sign in a customer who has an account', async () => {
    const app = await tryFacebook('facebook-thao');
    await app.next(loginWithFacebook.success);
    expect(selectUserId(app.getState())).toBe('thao');
    await app.settle();
    expect(vendors.calls).toContainEqual({ vendor: 'amplitude', operation: 'logEvent', values: ['Login', { platform: 'facebook' }] });

    app.dispatch(logout({ showAlert: false }));
    app.dispatch(checkWithApple.request());
    await choose(app, 'apple-khoa');
    await app.next(loginWithApple.success);
    expect(selectUserId(app.getState())).toBe('khoa');
  });

  test('lead a new customer to the phone number, and are added to the account', async () => {
    const app = await tryFacebook('facebook-bao');
    expect(openedScreens(app)).toEqual(['PhoneNumber']);
    await goOnWith(app, '0907654321');
    app.dispatch(editPassword('banhmi123'));
    app.dispatch(login.request());
    await app.next(login.success);
    await app.settle();
    expect(account.state.users.get('minh')?.fbId).toBe('facebook-bao');
  });

  test('are forgotten when the customer goes back', async () => {
    const app = await tryFacebook('facebook-bao');
    app.dispatch(logoutFacebook());
    await goOnWith(app, '0907654321');
    app.dispatch(editPassword('banhmi123'));
    app.dispatch(login.request());
    await app.next(login.success);
    await app.settle();
    expect(account.state.users.get('minh')?.fbId).toBeUndefined();
  });

  test('keep out the owner of a deleted account, and leave alone who thinks better of it', async () => {
    const deleted = await tryFacebook('facebook-tuan');
    expect(alerts.shown).toHaveLength(1);
    expect(deleted.getState().loginScreen).toEqual({ isFBLoading: false, isAppleLoading: false, fbLoginInfo: null, appleLoginInfo: null });

    const undecided = await tryFacebook(null);
    expect(alerts.shown).toEqual([]);
    expect(undecided.getState().loginScreen.isFBLoading).toBe(false);
  });

  test('say so when the connection fails', async () => {
    const app = await startApp();
    network.state.isOffline = true;
    app.dispatch(checkWithFacebook.request());
    await app.next(checkWithFacebook.failure);
    expect(alerts.shown).toEqual([{ message: 'Uh-oh! Network connection lost!' }]);
  });
});
