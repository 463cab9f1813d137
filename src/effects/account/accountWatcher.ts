import { fork } from 'typed-redux-saga';
import { endSession, forgetSession, keepSession, leaveAccount, signOut } from '@/effects/account/session';
import { loadMe, loadMyStatus, syncSettings } from '@/effects/account/user';
import { callRefreshToken } from '@/effects/apiCall';
import { watchKeychain } from '@/effects/keychain';
import { latest, leading } from '@/effects/watch';
import {
  clearCredentials,
  expireRefreshToken,
  getCredentialsSuccess,
  getMe,
  getMyStatus,
  logout,
  logoutSuccess,
  refreshToken,
  refreshTokenSuccess,
  sessionEnds,
  setMe,
} from '@/store/account/actions';

/** The session, from the start of the app to its end. */
export function* accountWatcher() {
  yield* latest([getCredentialsSuccess, refreshTokenSuccess], keepSession);
  yield* leading(refreshToken, callRefreshToken);
  yield* latest(expireRefreshToken, endSession);
  yield* latest(logout, signOut);
  yield* latest(logoutSuccess, leaveAccount);
  yield* latest([...sessionEnds, clearCredentials], forgetSession);
  yield* fork(watchKeychain);

  yield* latest(getMe, loadMe);
  yield* latest(getMyStatus, loadMyStatus);
  yield* latest(setMe, syncSettings);
}
