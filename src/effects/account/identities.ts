import { call, put } from 'typed-redux-saga';
import { hasAccount } from '@/effects/account/hasAccount';
import type { AppleIdentity, AuthSession, Checked, FacebookIdentity } from '@/model/account/session';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { askApple, askFacebook, forgetFacebook } from '@/platform/vendors/identities';
import { accountService } from '@/services/AccountService';
import { getCredentialsSuccess, loginWithApple, loginWithFacebook } from '@/store/account/actions';

export const identifyWithFacebook = () => check(askFacebook, ({ fbId }) => ({ fbId }));
export const identifyWithApple = () => check(askApple, ({ user }) => ({ appleId: user }));

/** Facebook or Apple says who the customer is; our own service says whether that identity has an account. */
function* check<Identity>(ask: () => Promise<Identity | null>, toQuery: (identity: Identity) => { fbId: string } | { appleId: string }) {
  const isStillThere = NavigationService.markScreen();
  const identity = yield* call(ask);
  if (!identity) throw CommonError.CANCELLED;
  const checked = { identity, hasAccount: yield* hasAccount(toQuery(identity)) };
  if (!isStillThere()) throw CommonError.CANCELLED;
  return checked;
}

export function* goOnFromFacebook({ identity, hasAccount }: Checked<FacebookIdentity>) {
  if (hasAccount) yield* put(loginWithFacebook.request(identity));
  else NavigationService.navigate('PhoneNumber');
}

export function* goOnFromApple({ identity, hasAccount }: Checked<AppleIdentity>) {
  if (hasAccount) yield* put(loginWithApple.request(identity.authorizationCode));
  else NavigationService.navigate('PhoneNumber');
}

export const signInWithFacebook = (identity: FacebookIdentity) => enter(() => accountService.loginWithFacebook(identity));
export const signInWithApple = (authorizationCode: string) => enter(() => accountService.loginWithApple(authorizationCode));

function* enter(login: () => Promise<AuthSession>) {
  const session = yield* call(login);
  yield* put(getCredentialsSuccess(session));
  return session;
}

export function* leaveFacebook() {
  yield* call(forgetFacebook);
}
