import { call, delay, put, race, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { getSecureCredential } from '@/effects/keychain';
import { translate } from '@/i18n/translate';
import type { AuthSession } from '@/model/account/session';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { logoutEventLoggers, sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { accountService } from '@/services/AccountService';
import {
  clearKeychain,
  expireRefreshTokenSuccess,
  logoutFailure,
  logoutSuccess,
  refreshToken,
  setCredentials,
  setKeychain,
  setMe,
} from '@/store/account/actions';
import { selectUser, selectUserId } from '@/store/account/auth';
import { saveAllBaskets } from '@/store/basket/actions';

const LONGEST_SAVE = 3000;

/** The user is stored before the tokens, because a session counts from the moment it has tokens. */
export function* keepSession({ user, ...tokens }: AuthSession) {
  yield* put(setMe(user));
  yield* put(setKeychain({ ...tokens, userId: user.id }));
  yield* put(setCredentials({ ...tokens, user }));
}

export function* forgetSession() {
  yield* put(clearKeychain());
}

/** Restores the last session if the tokens in the secure store belong to the stored customer. */
export function* loadCredentials() {
  const user = yield* select(selectUser);
  const credentials = user && (yield* getSecureCredential());
  if (!user || credentials?.userId !== user.id) {
    // A customer whose tokens are lost leaves as little behind as one whose session has run out.
    yield* put(user ? expireRefreshTokenSuccess() : setMe(null));
    yield* put(clearKeychain());
    return;
  }
  yield* put(setMe(user));
  yield* put(setCredentials({ ...credentials, user }));
  yield* put(refreshToken());
}

export function* endSession({ shouldSendLog } = { shouldSendLog: false }) {
  yield* put(expireRefreshTokenSuccess());
  if (shouldSendLog) sendEvent('Token Expired');
  const wantsToSignIn = yield* call(ask, {
    title: translate('alert.title.expire_token'),
    message: translate('alert.message.expire_token'),
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
    isDestructive: true,
  });
  // The open screens can still show the last customer's data, so the app goes back to home.
  NavigationService.navigate('Home');
  if (wantsToSignIn) NavigationService.navigate('Login');
}

export function* signOut({ showAlert } = { showAlert: true }) {
  if (showAlert) {
    if (!(yield* call(confirmLogout))) return;
    logoutEventLoggers();
  }
  try {
    const userId = yield* select(selectUserId);
    // Saves the baskets first, so that they are there at the next sign-in.
    if (userId) yield* race([answerTo(saveAllBaskets, undefined), delay(LONGEST_SAVE)]);
    // The customer is signed out here even if the service can't be told.
    if (userId) accountService.logout(userId, (yield* getSecureCredential())?.refreshToken).catch(() => undefined);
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

/** Closes only the profile form: a screen that the customer has opened since stays open. */
export function* leaveAccount() {
  yield* call(() => NavigationService.dismiss('EditProfile'));
  sendEvent('Logout', {}, { alsoBraze: true });
}
