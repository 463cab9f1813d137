/*
 * Connects the account actions of the store with the sagas that do their work, from the check of a
 * phone number to the deletion of the account. Running accountWatcher sets up the watchers; after
 * that an action reaches its handler whoever dispatches it. A request and its success are watched
 * apart: login goes to signIn and login.success to finishSignIn, so the second step also follows a
 * success that comes from elsewhere. The helpers latest, leading and throttled settle how a
 * repeated action is treated, so exchanging one for another can change behaviour even with the
 * same handler.
 */
import { fork } from 'typed-redux-saga';
import { confirmCode, countDown, sendCode, sendCodeAgain, sendCodeForRecovery, verifyCode } from '@/effects/account/codes';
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
import { endSession, forgetSession, keepSession, leaveAccount, signOut } from '@/effects/account/session';
import { finishSignIn, signIn } from '@/effects/account/signIn';
import { finishSignUp, register, tryName, tryPassword } from '@/effects/account/signUp';
import { deleteMyAccount, loadMe, loadMyStatus, mailVerification, saveInfoSharing, saveUser, syncSettings } from '@/effects/account/user';
import { callRefreshToken } from '@/effects/apiCall';
import { watchKeychain } from '@/effects/keychain';
import { latest, leading, throttled } from '@/effects/watch';
import {
  checkName,
  checkPassword,
  checkPhoneNumber,
  checkWithApple,
  checkWithFacebook,
  clearCredentials,
  confirmVerificationCode,
  deleteAccount,
  expireRefreshToken,
  getCredentialsSuccess,
  getMe,
  getMyStatus,
  login,
  loginWithApple,
  loginWithFacebook,
  logout,
  logoutFacebook,
  logoutSuccess,
  recoverPassword,
  refreshToken,
  refreshTokenSuccess,
  requestOtp,
  requestPasswordReset,
  resendOtp,
  sendOtpForRecover,
  sessionChanges,
  sessionEnds,
  setMe,
  signup,
  startPhoneNumberChecking,
  updateInformationSharingSettings,
  updateUser,
  verifyEmail,
  verifyOtp,
} from '@/store/account/actions';

export function* accountWatcher() {
  yield* latest(startPhoneNumberChecking, startWithPhoneNumber);
  yield* throttled(1000, checkPhoneNumber, askForAccount);
  yield* latest(login, signIn);
  // A recovered password ends like a login: both successes lead to the same saga, which gets no
  // provider name here, unlike in the Facebook and Apple lines below.
  yield* latest([login.success, recoverPassword.success], finishSignIn);

  yield* latest(checkWithFacebook, identifyWithFacebook);
  yield* latest(checkWithFacebook.success, goOnFromFacebook);
  yield* latest(loginWithFacebook, signInWithFacebook);
  yield* latest(loginWithFacebook.success, (session) => finishSignIn(session, 'facebook'));
  // sessionChanges is spread into the list, so an action added there also makes the app leave
  // Facebook.
  yield* latest([logoutFacebook, ...sessionChanges], leaveFacebook);
  yield* latest(checkWithApple, identifyWithApple);
  yield* latest(checkWithApple.success, goOnFromApple);
  yield* latest(loginWithApple, signInWithApple);
  yield* latest(loginWithApple.success, (session) => finishSignIn(session, 'apple'));

  yield* latest(requestOtp, sendCode);
  yield* latest(requestOtp.success, countDown);
  yield* latest(resendOtp, sendCodeAgain);
  yield* latest(verifyOtp, verifyCode);
  yield* latest(confirmVerificationCode, confirmCode);

  yield* latest(checkName, tryName);
  yield* latest(checkPassword, tryPassword);
  yield* leading(signup, register);
  yield* latest(signup.success, finishSignUp);

  yield* latest(requestPasswordReset, mailResetLink);
  yield* latest(sendOtpForRecover, sendCodeForRecovery);
  yield* leading(recoverPassword, setNewPassword);

  yield* latest([getCredentialsSuccess, refreshTokenSuccess], keepSession);
  yield* leading(refreshToken, callRefreshToken);
  yield* latest(expireRefreshToken, endSession);
  yield* latest(logout, signOut);
  // logoutSuccess has a watcher of its own, so dispatching it without logout, as the address tests
  // do, reaches leaveAccount without passing through signOut.
  yield* latest(logoutSuccess, leaveAccount);
  yield* latest([...sessionEnds, clearCredentials], forgetSession);
  // Forked because a plain call would hold up the watchers below until watchKeychain returned. The
  // fork stays attached, so an error that it doesn't catch ends accountWatcher and its other
  // watchers too.
  yield* fork(watchKeychain);

  yield* latest(getMe, loadMe);
  yield* latest(getMyStatus, loadMyStatus);
  yield* latest(setMe, syncSettings);
  yield* latest(updateUser, saveUser);
  yield* latest(verifyEmail, mailVerification);
  yield* latest(updateInformationSharingSettings, saveInfoSharing);
  yield* leading(deleteAccount, deleteMyAccount);
}
