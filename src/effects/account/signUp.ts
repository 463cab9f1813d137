import { call, delay, put, race, select } from 'typed-redux-saga';
import { enterOnce } from '@/effects/account/signIn';
import { loadRemoteConfigs } from '@/effects/app/configs';
import { translate } from '@/i18n/translate';
import type { AuthSession, Registration } from '@/model/account/session';
import { CheckResultType } from '@/model/account/verification';
import { getFailureText, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { getDeviceUniqueId } from '@/platform/device/device';
import { getFraudsterLoggingParams, identify, sendEvent } from '@/platform/vendors/analytics';
import { waitForConversion } from '@/platform/vendors/attribution';
import { accountService } from '@/services/AccountService';
import { getCredentialsSuccess, setMe, verifyEmail } from '@/store/account/actions';
import { selectEditingEmail } from '@/store/account/emailScreen';
import { selectAppleLoginInfo, selectFbLoginInfo } from '@/store/account/loginScreen';
import { selectEditingName } from '@/store/account/nameScreen';
import { selectPhoneProof } from '@/store/account/otpScreenState';
import { selectEditingPassword } from '@/store/account/passwordScreenState';
import { selectEditingCountryCode, selectEditingFullPhoneNumber } from '@/store/account/phoneNumberScreen';
import { didFinishOnboarding } from '@/store/app/actions';
import { selectHiddenOnboarding, selectInstallConversionData } from '@/store/app/appScreen';
import { selectReferralFeatureFlag, selectRemoteConfigs } from '@/store/app/remoteConfigs';

export function* tryName(name: string) {
  const isStillThere = NavigationService.markScreen();
  const { result } = yield* call(accountService.checkUserInfo, { name: name.trim() });
  if (result !== CheckResultType.VALID) throw translate('name_format_error');
  if (isStillThere()) NavigationService.navigate('SignupPassword');
}

export function* tryPassword() {
  const isStillThere = NavigationService.markScreen();
  const { result } = yield* call(accountService.checkUserInfo, { password: yield* select(selectEditingPassword) });
  if (result !== CheckResultType.VALID) throw translate('common.error_title');
  if (isStillThere()) NavigationService.navigate('Email');
}

/** How long a sign-up waits to hear of an invitation, in milliseconds. One that is reported later is lost. */
const LONGEST_WAIT = 10_000;

export function* register() {
  const email = (yield* select(selectEditingEmail)).trim();
  const apple = yield* select(selectAppleLoginInfo);
  const facebook = yield* select(selectFbLoginInfo);
  const deviceId = yield* call(getDeviceUniqueId);
  const { referralUserId } = yield* race({ referralUserId: findReferrer(), isLate: delay(LONGEST_WAIT) });
  const registration: Registration = {
    email,
    password: yield* select(selectEditingPassword),
    name: (yield* select(selectEditingName)).trim(),
    countryCode: yield* select(selectEditingCountryCode),
    phone: yield* select(selectEditingFullPhoneNumber),
    ...(yield* select(selectPhoneProof)),
    ...facebook,
    ...(apple && { appleAuthorizationCode: apple.authorizationCode }),
    ...(deviceId && { deviceId }),
    ...(referralUserId && { referralUserId }),
    ...(yield* call(getFraudsterLoggingParams, deviceId)),
  };
  try {
    const session = yield* enterOnce(() => accountService.signup(registration));
    yield* put(getCredentialsSuccess(session));
    const { id, phone, name } = session.user;
    yield* call(identify, { id, email, phone, firstName: name });
    const platform = (apple && 'apple') || (facebook && 'facebook');
    sendEvent('Sign up', platform ? { platform } : {}, { alsoBraze: true });
    return session;
  } catch (error) {
    sendEvent('Signup Failed', { email, error: getFailureText(toFailure(error)) });
    throw error;
  }
}

/** The id of the customer who has recommended the app, if there is one. */
function* findReferrer() {
  // On the first start the remote values may not have come.
  if (Object.keys(yield* select(selectRemoteConfigs)).length === 0) yield* loadRemoteConfigs();
  if (!(yield* select(selectReferralFeatureFlag))) return undefined;
  yield* call(waitForConversion);
  const referralUserId = (yield* select(selectInstallConversionData))?.referralUserId;
  return typeof referralUserId === 'string' ? referralUserId : undefined;
}

export function* finishSignUp({ user }: AuthSession) {
  // The service has sent a mail to the new address by itself.
  yield* put(verifyEmail.success());
  // From here on the customer is signed in, so the new account gets the phone's settings.
  yield* put(setMe(user));
  if (!(yield* select(selectHiddenOnboarding))) yield* put(didFinishOnboarding());
  // Below a screen that a link has opened meanwhile, the finished steps just close.
  else if (!NavigationService.open('Joining')) NavigationService.dismiss('Login');
}
