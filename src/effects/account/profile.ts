import { put, select } from 'typed-redux-saga';
import { saveSettings } from '@/effects/account/user';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { translate } from '@/i18n/translate';
import { extractAuthError } from '@/model/account/authError';
import type { SharingChoices, UserChanges } from '@/model/account/user';
import { isInternalError, refusal, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { sendEvent, setEmail, setFirstName } from '@/platform/vendors/analytics';
import { accountService } from '@/services/AccountService';
import { consumeOtpVerificationToken, logoutSuccess, verifyEmail } from '@/store/account/actions';
import { selectUser, selectUserEmailVerified, selectUserId, selectUserInfoSharing } from '@/store/account/auth';
import { selectPhoneProof } from '@/store/account/otpScreenState';
import { selectEditingFullPhoneNumber } from '@/store/account/phoneNumberScreen';

export function* saveProfile(changes: UserChanges) {
  try {
    return yield* saveUser(changes);
  } catch (error) {
    // The profile explains a refused phone number itself, under its row.
    const isExplained = extractAuthError(toFailure(error)).phoneError && NavigationService.getCurrentScreenName() === 'EditProfile';
    // The parcel screens save the request type in the background, and ask the customer again if that fails.
    if (!isExplained && !changes.formRequestType) alertFailure(error);
    throw error;
  }
}

/** A new phone number needs the proof that it is the customer's own; nothing else does. */
function* saveUser({ phone, password, ...changes }: UserChanges) {
  const before = yield* select(selectUser);
  if (!before) throw refusal('Not Logined');
  // Only the forms for one field close when they are saved: a new phone number is saved from the profile itself.
  const form = phone || changes.formRequestType ? undefined : NavigationService.getOpenRoutes().at(-1)?.key;
  const proof = phone ? yield* select(selectPhoneProof) : undefined;
  const body = { ...changes, ...(password && { password }), ...(proof && { phone: yield* select(selectEditingFullPhoneNumber), ...proof }) };
  const user = yield* apiCall(accountService.updateUser, before.id, body);
  if (proof) yield* put(consumeOtpVerificationToken());
  // The service has sent a mail to the new address by itself.
  if (changes.email) yield* put(verifyEmail.success());
  if (form) NavigationService.remove(form);
  if (user.email !== before.email) setEmail(user.email);
  if (user.name !== before.name) setFirstName(user.name);
  // These are saved by requests of their own, which may have been answered since.
  const { savedAddresses, settings } = (yield* select(selectUser)) ?? before;
  return { ...user, savedAddresses, settings };
}

export function* saveInfoSharing(choices: SharingChoices) {
  const held = Object.entries((yield* select(selectUserInfoSharing)) ?? {});
  yield* saveSettings({
    infoSharing: Object.fromEntries(held.map(([purpose, entry]) => [purpose, { ...entry, value: choices[purpose] ?? entry.value }])),
  });
}

export function* mailVerification() {
  sendEvent('Click Email Verification');
  const userId = yield* select(selectUserId);
  if (!userId || (yield* select(selectUserEmailVerified))) throw refusal('VerifyEmail Error');
  try {
    const { result } = yield* apiCall(accountService.verifyEmail, userId);
    if (result !== 'success') throw refusal('VerifyEmail Error');
  } catch (error) {
    throw isTooOften(error) ? translate('alert.message.verify_limit') : error;
  }
  void alert({ title: translate('verify_email.alert_title'), message: translate('verify_email.alert_message') });
}

const isTooOften = (error: unknown) => isInternalError(error) && Number(error.code) === 429;

export function* deleteMyAccount() {
  const userId = yield* select(selectUserId);
  if (!userId) return;
  yield* apiCall(accountService.deleteAccount, userId);
  yield* put(logoutSuccess());
  // Only home lies below the farewell: no screen still shows the deleted account.
  NavigationService.reset([{ name: 'Home' }, { name: 'MyPage', routes: [{ name: 'DeleteAccountCompleteScreen' }] }]);
}
