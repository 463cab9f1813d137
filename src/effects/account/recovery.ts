import { delay, put, select } from 'typed-redux-saga';
import { enterOnce } from '@/effects/account/signIn';
import { apiCall } from '@/effects/apiCall';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { accountService } from '@/services/AccountService';
import { getCredentialsSuccess, type ResetRequest } from '@/store/account/actions';
import { selectPhoneProof } from '@/store/account/otpScreenState';
import { selectEditingPassword } from '@/store/account/passwordScreenState';
import { selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';

/** Of several requests within a second only the last one is sent. */
export function* mailResetLink({ phoneNumber, isRepeated }: ResetRequest) {
  yield* delay(1000);
  const { email } = yield* apiCall(accountService.forgotPassword, phoneNumber);
  if (isRepeated) void alert({ message: translate('toast_resend_link') });
  return email;
}

export function* setNewPassword() {
  const phone = yield* select(selectEditingPhoneNumber);
  const password = yield* select(selectEditingPassword);
  const proof = yield* select(selectPhoneProof);
  const session = yield* enterOnce(() => accountService.recoverPassword({ phone, password, ...proof }));
  yield* put(getCredentialsSuccess(session));
  return session;
}
