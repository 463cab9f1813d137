import { buffers, type Channel, channel } from 'redux-saga';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { getUserId } from '@/effects/requireUserId';
import { AppStateTypes } from '@/model/app/appState';
import type { ChatNews } from '@/model/chat/protocol';
import { CommonError, isRefusal, toFailure } from '@/model/errors';
import { sendEvent } from '@/platform/vendors/analytics';
import { connectChat, disconnectChat } from '@/platform/vendors/chat';
import { sessionEnds } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { appStateChange, changeNetworkState } from '@/store/app/actions';
import { selectAppState } from '@/store/app/appScreen';
import {
  chatLineLost,
  chatLineOpened,
  getConversation,
  getMessages,
  getSessionToken,
  openChatLine,
  receiveChatNews,
  refuseSessionToken,
} from '@/store/chat/actions';
import { selectUnansweredConversationIds } from '@/store/chat/conversations';
import { selectOutdatedChannelIds } from '@/store/chat/messages';

/** Keeps the connection to the chat service from a customer's first chat until the session ends. */
export function* watchLine() {
  while (true) {
    yield* take(openChatLine.type);
    if (yield* select(selectIsLoggedIn)) yield* race([call(keepLine), take(sessionEnds.map(({ type }) => type))]);
    yield* put(chatLineLost(CommonError.SESSION_ENDED));
  }
}

const LOST = 'lost';
type Heard = ChatNews | typeof LOST;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/**
 * Opens a lost connection again after growing pauses, and at once when a message is written, the app returns or the phone is online again.
 * In the background it waits for the return.
 */
function* keepLine() {
  try {
    for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
      const news = yield* call(() => channel<Heard>(buffers.expanding()));
      try {
        yield* call(openLine, news);
        pause = FIRST_PAUSE;
        yield* call(hear, news);
        yield* put(chatLineLost(CommonError.NETWORK_FAILED));
      } catch (error) {
        sendEvent('Connect SendBird SDK Fail', { from: 'ChatScreen', error: JSON.stringify(toFailure(error)) });
        yield* put(chatLineLost(toFailure(error)));
      }
      yield* race([delay(pause), take([openChatLine.type, changeNetworkState.type, appStateChange.type])]);
      while ((yield* select(selectAppState)) !== AppStateTypes.active) yield* take(appStateChange.type);
    }
  } finally {
    disconnectChat();
  }
}

function* openLine(news: Channel<Heard>) {
  const { token } = yield* answerTo(getSessionToken, yield* getUserId());
  try {
    const welcome = yield* call(connectChat, token, { onNews: news.put, onLost: () => news.put(LOST) });
    sendEvent('Connect SendBird SDK Success', { from: 'ChatScreen' });
    yield* put(chatLineOpened(welcome));
  } catch (error) {
    if (isRefusal(toFailure(error))) yield* put(refuseSessionToken());
    throw error;
  }
  // Loads again what failed to load, and the messages that may have come while the connection was lost.
  for (const id of yield* select(selectUnansweredConversationIds)) yield* put(getConversation.request(id));
  for (const id of yield* select(selectOutdatedChannelIds)) yield* put(getMessages.request(id));
}

function* hear(news: Channel<Heard>) {
  for (let item = yield* take(news); item !== LOST; item = yield* take(news)) yield* put(receiveChatNews(item));
}
