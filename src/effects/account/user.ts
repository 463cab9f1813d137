import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { handleCommonError } from '@/effects/handleCommonError';
import { getCurrentLocale, translate } from '@/i18n/translate';
import type { InfoSharing, UserChanges, UserSettings } from '@/model/account/user';
import { isInternalError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { getAdvertisingId } from '@/platform/advertisingId';
import { alert } from '@/platform/alert';
import { sendEvent, setEmail, setFirstName } from '@/platform/analytics';
import { getUID } from '@/platform/attribution';
import { accountService } from '@/services/AccountService';
import { appService } from '@/services/AppService';
import {
  consumeOtpVerificationToken,
  logoutSuccess,
  setMe,
  setOngoingBookingCount,
  setOngoingOrderCount,
  verifyEmail,
} from '@/store/account/actions';
import { selectIsLoggedIn, selectUser, selectUserEmailVerified, selectUserId, selectUserInfoSharing } from '@/store/account/auth';
import { selectPhoneProof } from '@/store/account/otpScreenState';
import { selectEditingFullPhoneNumber } from '@/store/account/phoneNumberScreen';
import { handleUserStateMessage } from '@/store/app/actions';
import { isIOS } from '@/utils/system';

export function* loadMe() {
  const userId = yield* select(selectUserId);
  if (!userId) throw 'Not Logined';
  const user = yield* apiCall(accountService.getUser, userId);
  yield* put(setMe(user));
  return user;
}

/** What waits for the customer: orders on their way, parcels, requests for a review. */
export function* loadMyStatus() {
  const userId = yield* select(selectUserId);
  if (!userId || !(yield* select(selectIsLoggedIn))) return;
  const {
    messages: { docs },
    orders: { count },
    bookings,
  } = yield* apiCall(accountService.getUserState, userId);
  yield* put(handleUserStateMessage(docs));
  yield* put(setOngoingOrderCount(count));
  yield* put(setOngoingBookingCount(bookings?.count));
}

/** A new phone number needs the proof that it is the customer's own; nothing else does. */
export function* saveUser({ phone, password, ...changes }: UserChanges) {
  const before = yield* select(selectUser);
  if (!before) throw 'Not Logined';
  const isStillThere = NavigationService.markScreen();
  const proof = phone ? yield* select(selectPhoneProof) : undefined;
  const body = { ...changes, ...(password && { password }), ...(proof && { phone: yield* select(selectEditingFullPhoneNumber), ...proof }) };
  const user = yield* apiCall(accountService.updateUser, before.id, body);
  if (proof) yield* put(consumeOtpVerificationToken());
  // The service has sent a mail to the new address by itself.
  if (changes.email) yield* put(verifyEmail.success());
  if (!phone && !changes.formRequestType && isStillThere()) NavigationService.back();
  if (user.email !== before.email) setEmail(user.email);
  if (user.name !== before.name) setFirstName(user.name);
  return user;
}

/** Lets the service know the phone's language, and the numbers by which others know the phone. */
export function* syncSettings() {
  if (!(yield* select(selectIsLoggedIn))) return;
  const advertisingId = yield* call(getAdvertisingId);
  const settings: UserSettings = {
    appsFlyerId: yield* call(getUID),
    language: getCurrentLocale(),
    ...(advertisingId && { [isIOS ? 'idfa' : 'advertisingId']: advertisingId }),
  };
  const held: UserSettings = (yield* select(selectUser))?.settings ?? {};
  const names = Object.keys(settings) as (keyof UserSettings)[];
  if (names.some((name) => settings[name] !== held[name])) yield* saveSettings(settings);
}

export function* saveInfoSharing(choices: InfoSharing) {
  const held = (yield* select(selectUserInfoSharing)) ?? {};
  const changed = Object.entries(choices).map(([purpose, choice]) => [purpose, { ...choice, ...held[purpose], value: choice.value }]);
  yield* saveSettings({ infoSharing: { ...held, ...Object.fromEntries(changed) } });
}

function* saveSettings(changes: UserSettings) {
  const user = yield* select(selectUser);
  if (!user) return;
  const { infoSharing = {}, ...settings } = { ...user.settings, ...changes };
  const choices = Object.entries(infoSharing).map(([purpose, { value }]) => [purpose, value]);
  yield* apiCall(appService.postUserSettings, user.id, { ...settings, ...(choices.length > 0 && { infoSharing: Object.fromEntries(choices) }) });
  // The record may have changed meanwhile: only the settings are replaced.
  const held = yield* select(selectUser);
  if (held) yield* put(setMe({ ...held, settings: { ...held.settings, ...changes } }));
}

export function* mailVerification() {
  sendEvent('Click Email Verification');
  try {
    const userId = yield* select(selectUserId);
    if (!userId || (yield* select(selectUserEmailVerified))) throw 'VerifyEmail Error';
    const { result } = yield* apiCall(accountService.verifyEmail, userId);
    if (result !== 'success') throw 'VerifyEmail Error';
    void alert({ title: translate('verify_email.alert_title'), message: translate('verify_email.alert_message') });
  } catch (error) {
    if (isTooOften(error)) void alert({ message: translate('alert.message.verify_limit') });
    else if (!handleCommonError(error)) void alert({ message: translate('alert.message.error') });
    throw error;
  }
}

const isTooOften = (error: unknown) => isInternalError(error) && Number(error.code) === 429;

export function* deleteMyAccount() {
  const userId = yield* select(selectUserId);
  if (!userId) return;
  try {
    yield* apiCall(accountService.deleteAccount, userId);
  } catch (error) {
    handleCommonError(error);
    throw error;
  }
  yield* put(logoutSuccess());
  NavigationService.navigate(RouteName.DeleteAccountCompleteScreen);
}
