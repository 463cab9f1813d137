import { call, delay, put, race, select } from 'typed-redux-saga';
import { getOtpProvider } from '@/effects/account/otpProviders';
import { answerOf, answerTo } from '@/effects/answerTo';
import { translate } from '@/i18n/translate';
import { VerificationType } from '@/model/account/verification';
import { getFailureText, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { changePhone, countDownOtp, requestOtp, setOtp, setOtpVerificationType, updateUser, verifyOtp } from '@/store/account/actions';
import {
  selectIsOtpOnItsWay,
  selectIsOtpScreenLoading,
  selectIsPhoneNumberVerified,
  selectOtp,
  selectOtpCountDown,
  selectOtpScreenState,
  selectOtpVerificationType,
} from '@/store/account/otpScreenState';
import { selectEditingFullPhoneNumber, selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { selectAvailableOtpProvider, selectInitOtpCountDown } from '@/store/app/configs';

const LONGEST_REQUEST = 15_000;

/**
 * Lets the customer prove that the typed number is their own, and goes on to what that is needed for.
 * A code that has only just been sent still counts, and a number that has been verified needs no other.
 */
export function* verifyPhoneNumber() {
  if (yield* select(selectIsPhoneNumberVerified, Date.now())) return yield* followVerification();
  const isStillThere = NavigationService.markScreen();
  if (yield* select(selectIsOtpOnItsWay)) yield* put(setOtp(''));
  else yield* askForCode('send');
  if (!isStillThere()) return;
  // The phone may have read the code from the message and typed it in by itself.
  const isDone = (yield* select(selectOtp)) !== '' && (yield* confirmCode());
  if (!isDone && isStillThere()) NavigationService.navigate('Verification');
}

/** Verifies the typed code and goes on, unless the customer has turned back. Tells whether the number is verified now. */
export function* confirmCode() {
  const isStillThere = NavigationService.markScreen();
  if (!(yield* select(selectIsPhoneNumberVerified, Date.now()))) {
    try {
      yield* (yield* select(selectIsOtpScreenLoading)) ? answerOf(verifyOtp) : answerTo(verifyOtp, undefined);
    } catch {
      return false;
    }
  }
  const isVerified = yield* select(selectIsPhoneNumberVerified, Date.now());
  if (isVerified && isStillThere()) yield* followVerification();
  return isVerified;
}

export function* sendCodeForRecovery() {
  yield* put(setOtpVerificationType(VerificationType.Recover));
  yield* verifyPhoneNumber();
}

export function* sendCodeAgain() {
  if ((yield* select(selectOtpCountDown)) === 0) yield* askForCode('re-send');
}

function* askForCode(action: 'send' | 're-send') {
  sendEvent('Send OTP', { type: yield* select(selectOtpVerificationType), action, Vendor: yield* select(selectAvailableOtpProvider) });
  yield* answerTo(requestOtp, yield* select(selectEditingPhoneNumber));
}

export function* sendCode(phoneNumber: string) {
  const otpProvider = yield* select(selectAvailableOtpProvider);
  const phone = yield* select(selectEditingFullPhoneNumber);
  try {
    const { sent } = yield* race({ sent: call(getOtpProvider(otpProvider).send, phone), isTooLate: delay(LONGEST_REQUEST) });
    if (!sent) throw translate('request_otp_timeout');
    const { verificationId, code, state } = sent;
    sendEvent('Request OTP Success', { phoneNumber, Vendor: otpProvider, ...(state && { state }) });
    if (code) yield* put(setOtp(code));
    return { verificationId, otpProvider, timeMs: Date.now() };
  } catch (error) {
    const from = yield* select(selectOtpVerificationType);
    sendEvent('Failed To Resend Otp', { error: getFailureText(toFailure(error)), from, Vendor: otpProvider });
    throw error;
  }
}

/** Counts down the seconds until the customer may ask for another code. */
export function* countDown() {
  yield* put(countDownOtp(yield* select(selectInitOtpCountDown)));
  while ((yield* select(selectOtpCountDown)) > 0) {
    yield* delay(1000);
    yield* put(countDownOtp((yield* select(selectOtpCountDown)) - 1));
  }
}

export function* verifyCode() {
  const { otp, otpProvider, verificationId, otpRequestTimeMs, verifyingPhoneNumber, verificationType } = yield* select(selectOtpScreenState);
  const requestTime = Date.now();
  const times = { requestTime, fromRequestOtpTime: requestTime - otpRequestTimeMs, Vendor: otpProvider };
  sendEvent('Verify OTP', { ...times, from: verificationType });
  try {
    if (!otpProvider || !verificationId) throw translate('verify_error.common');
    const { verificationToken, ttl } = yield* call(getOtpProvider(otpProvider).verify, verificationId, otp);
    sendEvent('Verify OTP Success', { ...times, phoneNumber: verifyingPhoneNumber });
    return { verificationToken, verificationTokenExpiredTimeMs: Date.now() + ttl * 1000 };
  } catch (error) {
    const reason = getFailureText(toFailure(error));
    sendEvent('Failed To Verify Otp', { ...times, phoneNumber: verifyingPhoneNumber, error: reason, from: verificationType });
    throw error;
  }
}

/** After the phone number is verified, goes on with what it was verified for. */
function* followVerification() {
  const purpose = yield* select(selectOtpVerificationType);
  if (purpose === VerificationType.SignUp) NavigationService.navigate('Name');
  else if (purpose === VerificationType.Recover) NavigationService.navigate('PasswordRenew');
  else if (purpose === VerificationType.ChangePhone) yield* put(changePhone.request(yield* select(selectEditingPhoneNumber)));
}

/** Goes back to the profile form first, which shows why a number is refused. */
export function* saveNewPhone(phone: string) {
  NavigationService.navigate('EditProfile');
  yield* answerTo(updateUser, { phone });
  return phone;
}
