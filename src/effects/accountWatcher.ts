import { call, fork, put, select } from 'typed-redux-saga';
import { apiCall, callRefreshToken } from '@/effects/apiCall';
import { handleCommonError } from '@/effects/handleCommonError';
import { getSecureCredential, watchKeychain } from '@/effects/keychain';
import { latest, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { AuthSession } from '@/model/account/session';
import { CommonError, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { alert } from '@/platform/alert';
import { identify, logoutEventLoggers, sendEvent } from '@/platform/analytics';
import { ask } from '@/platform/ask';
import { captureException } from '@/platform/crashReports';
import { accountService } from '@/services/AccountService';
import {
  clearCredentials,
  clearKeychain,
  consumeOtpVerificationToken,
  expireRefreshToken,
  expireRefreshTokenSuccess,
  getCredentialsSuccess,
  getMe,
  login,
  logout,
  logoutFailure,
  logoutSuccess,
  refreshToken,
  refreshTokenSuccess,
  sessionEnds,
  setCredentials,
  setKeychain,
  setMe,
  setPasswordError,
  setPasswordLoading,
} from '@/store/account/actions';
import { selectUser, selectUserId } from '@/store/account/auth';
import { selectEditingPassword } from '@/store/account/passwordScreenState';
import { selectEditingCountryCode, selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { didFinishOnboarding } from '@/store/app/actions';
import { selectHiddenOnboarding } from '@/store/app/appScreen';
import { getFullPhoneNumber } from '@/utils/phoneNumber';

export function* accountWatcher() {
  yield* latest(login, signIn);
  yield* latest(login.success, finishSignIn);
  yield* latest(logout, signOut);
  yield* latest(logoutSuccess, leaveAccount);
  yield* leading(refreshToken, callRefreshToken);
  yield* latest(expireRefreshToken, endSession);
  yield* latest(getMe, loadMe);
  yield* latest([getCredentialsSuccess, refreshTokenSuccess], keepSession);
  yield* latest([...sessionEnds, clearCredentials], forgetSession);
  yield* fork(watchKeychain);
}

function* signIn() {
  const phone = getFullPhoneNumber(yield* select(selectEditingPhoneNumber), yield* select(selectEditingCountryCode));
  const password = yield* select(selectEditingPassword);
  yield* put(setPasswordLoading(true));
  yield* put(setPasswordError(null));
  try {
    const session = yield* call(accountService.login, { phone, password });
    yield* put(consumeOtpVerificationToken());
    yield* put(getCredentialsSuccess(session));
    return session;
  } catch (error) {
    if (error === CommonError.REQUEST_TIMEOUT) alert({ message: translate('slow_internet') });
    else handleCommonError(error);
    yield* put(setPasswordError(toFailure(error)));
    throw error;
  } finally {
    yield* put(setPasswordLoading(false));
  }
}

function* finishSignIn({ user: { id, email, phone, name } }: AuthSession) {
  if (yield* select(selectHiddenOnboarding)) NavigationService.dismiss(RouteName.Login);
  else yield* put(didFinishOnboarding());
  yield* put(getMe.request());
  yield* call(identify, { id, email, phone, firstName: name });
  sendEvent('Login', {}, { alsoBraze: true });
}

/** The record comes first: the tokens make it count. */
function* keepSession({ user, ...tokens }: AuthSession) {
  yield* put(setMe(user));
  yield* put(setKeychain({ ...tokens, userId: user.id }));
  yield* put(setCredentials({ ...tokens, user }));
}

function* forgetSession() {
  yield* put(clearKeychain());
}

/** Takes up the session that the last run has left, when the tokens on the phone are those of the customer it knows. */
export function* loadCredentials() {
  const user = yield* select(selectUser);
  const credentials = yield* getSecureCredential();
  if (!user || credentials?.userId !== user.id) {
    yield* put(setMe(null));
    if (credentials) yield* put(clearKeychain());
    return;
  }
  yield* put(setMe(user));
  yield* put(setCredentials({ ...credentials, user }));
  yield* put(refreshToken());
}

function* loadMe() {
  const userId = yield* select(selectUserId);
  if (!userId) throw 'Not Logined';
  const user = yield* apiCall(accountService.getUser, userId);
  yield* put(setMe(user));
  return user;
}

function* endSession({ shouldSendLog } = { shouldSendLog: false }) {
  yield* put(expireRefreshTokenSuccess());
  if (shouldSendLog) sendEvent('Token Expired');
  const wantsToSignIn = yield* call(ask, {
    title: translate('alert.title.expire_token'),
    message: translate('alert.message.expire_token'),
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
    isDestructive: true,
  });
  NavigationService.navigate(wantsToSignIn ? RouteName.Login : RouteName.Home);
}

function* signOut({ showAlert } = { showAlert: true }) {
  if (showAlert) {
    if (!(yield* call(confirmLogout))) return;
    logoutEventLoggers();
  }
  try {
    const userId = yield* select(selectUserId);
    // The session ends here whatever the service says to it.
    if (userId) accountService.logout(userId).catch(() => undefined);
    yield* put(logoutSuccess());
  } catch (error) {
    captureException(error);
    yield* put(logoutFailure());
  }
}

const confirmLogout = () =>
  ask({
    title: translate('alert.title.logout'),
    message: translate('alert.message.logout'),
    confirm: translate('alert.button.logout_confirm'),
    cancel: translate('alert.button.logout_cancel'),
    isDestructive: true,
  });

function* leaveAccount() {
  yield* call(NavigationService.back);
  sendEvent('Logout', {}, { alsoBraze: true });
}
