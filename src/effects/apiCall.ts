import type { FixedTask } from 'typed-redux-saga';
import { call, join, put, race, select, spawn, take } from 'typed-redux-saga';
import { getSecureCredential } from '@/effects/keychain';
import { AuthError, CommonError } from '@/model/errors';
import { accountService } from '@/services/AccountService';
import { expireRefreshToken, refreshTokenSuccess, sessionEnds } from '@/store/account/actions';
import { selectIsLoggedIn, selectUser, selectUserToken } from '@/store/account/auth';
import { selectIsNetworkConnected } from '@/store/app/appScreen';

type Endpoint<Arguments extends unknown[], Answer> = (...args: Arguments) => Promise<Answer>;

const sessionEndTypes = sessionEnds.map(({ type }) => type);

/**
 * The one way for a watcher to reach the service with the customer's token. An expired token is replaced on the way.
 * When the customer signs out during the request, it ends there: no late answer comes back.
 */
export function* apiCall<Arguments extends unknown[], Answer>(endpoint: Endpoint<Arguments, Answer>, ...args: Arguments) {
  if (!(yield* select(selectIsNetworkConnected))) throw CommonError.NETWORK_FAILED;
  if (!(yield* select(selectIsLoggedIn))) return yield* callWithToken(endpoint, args);
  const { answer, end } = yield* race({ answer: callWithToken(endpoint, args), end: take(sessionEndTypes) });
  if (end) throw CommonError.SESSION_ENDED;
  return answer as Answer;
}

function* callWithToken<Arguments extends unknown[], Answer>(endpoint: Endpoint<Arguments, Answer>, args: Arguments) {
  while (true) {
    const token = yield* select(selectUserToken);
    try {
      const answer = yield* call(endpoint, ...args);
      if (token === newestToken?.token) newestToken = undefined;
      return answer;
    } catch (error) {
      if (!(yield* hasOtherToken(token, error))) throw error;
    }
  }
}

/** Whether the request can be tried again with another token than the refused one. */
function* hasOtherToken(refused: string | undefined, error: unknown) {
  if (error !== AuthError.TOKEN_EXPIRED && error !== AuthError.TOKEN_INVALID) return false;
  if (refused !== (yield* select(selectUserToken))) return true;
  // A request that was sent after the end of a session must not end it a second time.
  if (!(yield* select(selectIsLoggedIn))) return false;
  const isFruitless = newestToken !== undefined && refused === newestToken.token && Date.now() - newestToken.since < SHORTEST_LIFE;
  if (!isFruitless && (error === AuthError.TOKEN_EXPIRED || (yield* hasSignedInElsewhere(refused)))) return yield* callRefreshToken();
  yield* declareSessionOver(isFruitless);
  return false;
}

/** Signing out in another tab ends the session of this one too. If the same customer has signed in there again, this tab goes on with those tokens. */
function* hasSignedInElsewhere(refused: string | undefined) {
  const credentials = yield* getSecureCredential();
  return credentials?.userId === (yield* select(selectUser))?.id && credentials?.token !== refused;
}

/** The customer first hears that the session has ended. The turn in between keeps the failed request from giving a second reason. */
function* declareSessionOver(shouldSendLog: boolean) {
  yield* put(expireRefreshToken({ shouldSendLog }));
  yield* call(nextTurn);
}

const nextTurn = () => Promise.resolve();

let refreshing: FixedTask<boolean> | undefined;

/** The newest token, until the service has accepted it once. If it is refused as expired within a minute, refreshing is useless and the session ends. */
let newestToken: { readonly token: string; readonly since: number } | undefined;
const SHORTEST_LIFE = 60_000;

/**
 * Gets new tokens. There is one refresh at a time for the whole app: requests that need one meanwhile wait for the same one.
 * It goes on when the request that started it is cancelled, because the service has replaced the old tokens by then.
 */
export function* callRefreshToken() {
  if (!refreshing?.isRunning()) refreshing = yield* spawn(refreshTokens);
  return yield* join(refreshing);
}

function* refreshTokens() {
  const token = yield* select(selectUserToken);
  const user = yield* select(selectUser);
  if (!user) {
    yield* declareSessionOver(false);
    return false;
  }
  try {
    const credentials = yield* getSecureCredential();
    const tokens = yield* call(accountService.refreshToken, user.id, credentials?.refreshToken);
    const held = yield* select(selectUser);
    if (!held || token !== (yield* select(selectUserToken))) return false;
    newestToken = { token: tokens.token, since: Date.now() };
    yield* put(refreshTokenSuccess({ ...tokens, user: held }));
    return true;
  } catch (error) {
    const isHeld = token === (yield* select(selectUserToken));
    if (error === AuthError.REFRESH_TOKEN_EXPIRED && isHeld) yield* declareSessionOver(true);
    return false;
  }
}
