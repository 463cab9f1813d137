import { call, delay, fork, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import { getPushToken } from '@/platform/push';
import { forgetPhone, type RegisteredPhone } from '@/platform/vendors/chatPhone';
import { chatService } from '@/services/ChatService';
import { refreshTokenSuccess, sessionEnds, setCredentials, signIns } from '@/store/account/actions';
import { selectChat, selectUserId, selectUserToken } from '@/store/account/auth';
import { getSessionToken, updateDeviceToken } from '@/store/chat/actions';

/** Keeps the customer known to the chat service, so that riders are heard also where nobody has opened a chat yet. */
export function* chatSessionWatcher() {
  let registered: RegisteredPhone | undefined;

  yield* latest(getSessionToken, loadSessionToken);

  yield* latest(getSessionToken.success, function* () {
    const userId = yield* select(selectUserId);
    // A browser has none; a phone may not tell.
    const deviceToken = yield* call(() => getPushToken().catch(() => null));
    if (userId && deviceToken) yield* put(updateDeviceToken({ userId, deviceToken }));
  });

  yield* latest(updateDeviceToken, function* ({ userId, deviceToken }) {
    const { token } = (yield* select(selectChat)) ?? {};
    if (!token || !deviceToken || (registered?.token === token && registered.deviceToken === deviceToken)) return;
    // The service may have taken it though its answer is lost.
    registered = { token, deviceToken };
    yield* apiCall(chatService.updateDeviceToken, userId, deviceToken);
  });

  // Messages for a customer who has left don't pop up here any more. Whoever signs in next takes the phone over.
  yield* latest([...sessionEnds, ...signIns], function* () {
    for (let pause = FIRST_PAUSE; registered && !(yield* select(selectUserId)); pause = Math.min(2 * pause, LONGEST_PAUSE)) {
      const isForgotten = yield* call(forgetPhone, registered);
      if (isForgotten) registered = undefined;
      else yield* delay(pause);
    }
  });

  yield* fork(followCustomer);
}

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** Each customer who comes in, and each new access token, asks for a session. */
function* followCustomer() {
  let known: string | undefined;
  while (true) {
    const token = yield* select(selectUserToken);
    const userId = yield* select(selectUserId);
    if (userId && token && token !== known) yield* put(getSessionToken.request(userId));
    known = token;
    yield* take([setCredentials.type, refreshTokenSuccess.type]);
  }
}

/** A session that is still good is used again. */
function* loadSessionToken(userId: string) {
  if (!userId) throw 'Not found';
  const { token, expiresAt = 0, userId: chatUserId } = (yield* select(selectChat)) ?? {};
  if (token && chatUserId && expiresAt > Date.now()) return { token, expiresAt, userId: chatUserId };
  return yield* apiCall(chatService.getSessionToken, userId);
}
