import { call, put, select, take } from 'typed-redux-saga';
import type { ChatQuestions } from '@/model/chat/protocol';
import { askChat } from '@/platform/vendors/chat';
import { chatLineLost, chatLineOpened, openChatLine } from '@/store/chat/actions';
import { selectIsChatLineOpen } from '@/store/chat/channels';

/** Asks the chat service, and opens the connection first if there is none. */
export function* talk<Name extends keyof ChatQuestions>(name: Name, question: ChatQuestions[Name][0]) {
  if (!(yield* select(selectIsChatLineOpen))) {
    yield* put(openChatLine());
    const end = yield* take([chatLineOpened.type, chatLineLost.type]);
    if (chatLineLost.match(end)) throw end.payload;
  }
  return yield* call(askChat<Name>, name, question);
}

/** For what matters only now, such as "is typing": without a connection it isn't sent. */
export function* mention<Name extends keyof ChatQuestions>(name: Name, question: ChatQuestions[Name][0]) {
  if (yield* select(selectIsChatLineOpen)) yield* call(() => askChat(name, question).catch(() => undefined));
}
