import { call, put, select, spawn } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import type { AuthSession } from '@/model/account/session';
import { isRefusal, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { identify, sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { accountService } from '@/services/AccountService';
import { getCredentialsSuccess, getMe } from '@/store/account/actions';
import { selectAppleLoginInfo, selectFbLoginInfo } from '@/store/account/loginScreen';
import { selectIsAnswerLost } from '@/store/account/otpScreenState';
import { selectEditingPassword } from '@/store/account/passwordScreenState';
import { selectEditingFullPhoneNumber } from '@/store/account/phoneNumberScreen';
import { didFinishOnboarding } from '@/store/app/actions';
import { selectHiddenOnboarding } from '@/store/app/appScreen';

export function* signIn() {
  const session = yield* enterWithPassword();
  yield* put(getCredentialsSuccess(session));
  yield* spawn(linkIdentity, session.user.id);
  return session;
}

function* enterWithPassword() {
  const phone = yield* select(selectEditingFullPhoneNumber);
  const password = yield* select(selectEditingPassword);
  return yield* call(accountService.login, { phone, password });
}

/**
 * Opens an account, or sets a new password. If the answer was lost the last time, the service may have done it then, and refuses to do it again.
 * In that case the typed password signs the customer in; if it doesn't, the first refusal stands.
 */
export function* enterOnce(request: () => Promise<AuthSession>) {
  try {
    return yield* call(request);
  } catch (refusal) {
    if (!isRefusal(toFailure(refusal)) || !(yield* select(selectIsAnswerLost))) throw refusal;
    try {
      return yield* enterWithPassword();
    } catch (error) {
      throw isRefusal(toFailure(error)) ? refusal : error;
    }
  }
}

/** Adds the Facebook or Apple identity with which the customer began to the account. If that fails, the customer stays signed in. */
function* linkIdentity(userId: string) {
  // Both are read before the first request, because the end of the sign-in clears them.
  const facebook = yield* select(selectFbLoginInfo);
  const apple = yield* select(selectAppleLoginInfo);
  try {
    if (facebook) yield* apiCall(accountService.linkIdentity, userId, facebook);
    if (apple) yield* apiCall(accountService.linkIdentity, userId, { appleId: apple.user, appleAuthorizationCode: apple.authorizationCode });
  } catch (error) {
    captureException(error);
  }
}

/** Back to where the customer wanted to go, or on with the first steps. */
export function* finishSignIn({ user: { id, email, phone, name } }: AuthSession, platform?: 'facebook' | 'apple') {
  if (yield* select(selectHiddenOnboarding)) NavigationService.dismiss('Login');
  else yield* put(didFinishOnboarding());
  if (!platform) yield* put(getMe.request());
  yield* call(identify, { id, email, phone, firstName: name });
  sendEvent('Login', platform && { platform }, { alsoBraze: true });
}
