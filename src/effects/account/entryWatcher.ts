import { confirmCode, countDown, saveNewPhone, sendCode, sendCodeAgain, sendCodeForRecovery, verifyCode } from '@/effects/account/codes';
import {
  goOnFromApple,
  goOnFromFacebook,
  identifyWithApple,
  identifyWithFacebook,
  leaveFacebook,
  signInWithApple,
  signInWithFacebook,
} from '@/effects/account/identities';
import { askForAccount, startWithPhoneNumber } from '@/effects/account/phoneNumber';
import { mailResetLink, setNewPassword } from '@/effects/account/recovery';
import { finishSignIn, signIn } from '@/effects/account/signIn';
import { finishSignUp, register, tryName, tryPassword } from '@/effects/account/signUp';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { latest, leading, throttled } from '@/effects/watch';
import {
  changePhone,
  checkName,
  checkPassword,
  checkPhoneNumber,
  checkWithApple,
  checkWithFacebook,
  confirmVerificationCode,
  login,
  loginWithApple,
  loginWithFacebook,
  logoutFacebook,
  recoverPassword,
  requestOtp,
  requestPasswordReset,
  resendOtp,
  sendOtpForRecover,
  sessionChanges,
  signup,
  startPhoneNumberChecking,
  verifyOtp,
} from '@/store/account/actions';

/** Signing in and signing up. */
export function* entryWatcher() {
  yield* latest(startPhoneNumberChecking, startWithPhoneNumber);
  yield* throttled(1000, checkPhoneNumber, askForAccount);
  yield* latest(login, signIn);
  yield* latest([login.success, recoverPassword.success], finishSignIn);

  yield* latest(checkWithFacebook, alertOnFailure(identifyWithFacebook));
  yield* latest(checkWithFacebook.success, goOnFromFacebook);
  yield* latest(loginWithFacebook, alertOnFailure(signInWithFacebook));
  yield* latest(loginWithFacebook.success, (session) => finishSignIn(session, 'facebook'));
  yield* latest([logoutFacebook, ...sessionChanges], leaveFacebook);
  yield* latest(checkWithApple, alertOnFailure(identifyWithApple));
  yield* latest(checkWithApple.success, goOnFromApple);
  yield* latest(loginWithApple, alertOnFailure(signInWithApple));
  yield* latest(loginWithApple.success, (session) => finishSignIn(session, 'apple'));

  yield* latest(requestOtp, sendCode);
  yield* latest(requestOtp.success, countDown);
  yield* latest(resendOtp, sendCodeAgain);
  yield* latest(verifyOtp, verifyCode);
  yield* latest(confirmVerificationCode, confirmCode);
  yield* latest(changePhone, saveNewPhone);

  yield* latest(checkName, tryName);
  yield* latest(checkPassword, tryPassword);
  yield* leading(signup, register);
  yield* latest(signup.success, finishSignUp);

  yield* latest(requestPasswordReset, mailResetLink);
  yield* latest(sendOtpForRecover, sendCodeForRecovery);
  yield* leading(recoverPassword, setNewPassword);
}
