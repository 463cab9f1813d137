import { call, delay, fork, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import { getPushToken } from '@/platform/device/push';
import { hasVendors } from '@/platform/vendors/askVendor';
import { forgetPhone, type RegisteredPhone } from '@/platform/vendors/chatPhone';
import { chatService } from '@/services/ChatService';
import { refreshTokenSuccess, sessionEnds, setCredentials, signIns } from '@/store/account/actions';
import { selectChat, selectUserId, selectUserToken } from '@/store/account/auth';
import { getSessionToken, updateDeviceToken } from '@/store/chat/actions';

/** Registers the customer and the phone with the chat service, so that riders' messages arrive even before the first chat is opened. */
export function* chatSessionWatcher() {
  // Without the chat service's kit the phone couldn't be unregistered after a sign-out.
  if (!hasVendors()) return;
  let registered: RegisteredPhone | undefined;

  yield* latest(getSessionToken, loadSessionToken);

  yield* latest(getSessionToken.success, function* () {
    const userId = yield* select(selectUserId);
    // Browsers have no push token, and a phone may refuse it.
    const deviceToken = yield* call(() => getPushToken().catch(() => null));
    if (userId && deviceToken) yield* put(updateDeviceToken({ userId, deviceToken }));
  });

  yield* latest(updateDeviceToken, function* ({ userId, deviceToken }) {
    const { token } = (yield* select(selectChat)) ?? {};
    if (!token || !deviceToken || (registered?.token === token && registered.deviceToken === deviceToken)) return;
    // Set before the request: the service may have registered the phone even if its answer is lost.
    registered = { token, deviceToken };
    yield* apiCall(chatService.updateDeviceToken, userId, deviceToken);
  });

  // After a sign-out the phone is unregistered, so that the last customer's messages no longer pop up. The next sign-in registers it for the new customer.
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

/** Asks for a chat session after each sign-in and for each new access token. */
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

/** A session that hasn't expired is used again. */
function* loadSessionToken(userId: string) {
  if (!userId) throw 'Not found';
  const { token, expiresAt = 0, userId: chatUserId } = (yield* select(selectChat)) ?? {};
  if (token && chatUserId && expiresAt > Date.now()) return { token, expiresAt, userId: chatUserId };
  return yield* apiCall(chatService.getSessionToken, userId);
}
