import type { Action } from '@reduxjs/toolkit';
import { buffers } from 'redux-saga';
import { actionChannel, call, put, take } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import type { Credentials } from '@/model/account/session';
import { clearSecret, readSecret, writeSecret } from '@/platform/storage/secureStore';
import { captureException } from '@/platform/vendors/crashReports';
import { clearKeychain, readKeychain, setCredentials, setKeychain } from '@/store/account/actions';

/** Serves one request after another, so that a read always sees the write before it. */
export function* watchKeychain() {
  /** The customer who was signed in last in this tab. */
  let ownerId: string | undefined;
  const types = [readKeychain, setKeychain, clearKeychain, setCredentials].map(({ type }) => type);
  const requests = yield* actionChannel(types, buffers.expanding<Action>());
  while (true) {
    const request = yield* take(requests);
    try {
      if (setCredentials.match(request)) ownerId = request.payload.user.id;
      else if (setKeychain.match(request)) yield* call(writeSecret, JSON.stringify(request.payload));
      else if (clearKeychain.match(request)) yield* clearCredentialsOf(ownerId);
      else yield* readCredentials();
    } catch (error) {
      captureException(error);
      if (readKeychain.request.match(request)) yield* put(readKeychain.failure('Ready keychain error'));
    }
  }
}

const readStored = async (): Promise<Partial<Credentials> | null> => JSON.parse((await readSecret()) ?? 'null');

/** Another customer may have signed in in another tab: their tokens stay. */
function* clearCredentialsOf(ownerId: string | undefined) {
  const stored = yield* call(() => readStored().catch(() => null));
  if (!ownerId || !stored || stored.userId === ownerId) yield* call(clearSecret);
}

function* readCredentials() {
  const credentials = yield* call(readStored);
  const isWhole = credentials?.userId && credentials.token && credentials.refreshToken;
  yield* put(isWhole ? readKeychain.success(credentials as Credentials) : readKeychain.failure('Keychain is empty'));
}

/** The tokens in the secure store, if there are any. */
export function* getSecureCredential() {
  try {
    return yield* answerTo(readKeychain, undefined);
  } catch {
    return null;
  }
}
