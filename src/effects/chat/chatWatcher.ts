import { fork, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { watchLine } from '@/effects/chat/connection';
import { sendInTurn } from '@/effects/chat/outbox';
import { mention, talk } from '@/effects/chat/talk';
import { customerCall } from '@/effects/customerCall';
import { every, latest, latestPer } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { showToast } from '@/platform/messages/toast';
import { chatService } from '@/services/ChatService';
import { appStateChange, changeNetworkState } from '@/store/app/actions';
import {
  deleteMessage,
  getConversation,
  getConversations,
  getMessages,
  getOlderMessages,
  markRead,
  setPushTrigger,
  setTyping,
} from '@/store/chat/actions';
import { selectMessages } from '@/store/chat/messages';

/** How many messages are loaded at once. */
const PAGE = 30;

/** Conversations with riders: what the service knows of them, and what is said there. */
export function* chatWatcher() {
  yield* latest(getConversations, () => customerCall(chatService.getListConversations));
  yield* latestPer(
    (id) => id,
    getConversation,
    (id) => customerCall(chatService.getConversationById, id),
  );

  yield* fork(watchLine);
  yield* fork(sendInTurn);
  yield* latestPer((id) => id, getMessages, loadMessages);
  yield* latestPer(
    ({ channelId }) => channelId,
    getOlderMessages,
    (question) => talk('getMessages', { ...question, limit: PAGE }),
  );
  yield* every(deleteMessage, alertOnFailure(deleteForAll, sayNotDeleted));
  yield* every(markRead, (channelId) => mention('markRead', { channelId }));
  yield* every(setTyping, (question) => mention('setTyping', question));
  yield* every(setPushTrigger, (question) => mention('setPushTrigger', question));
  // A connection that broke in the background is noticed only when it is tested.
  yield* latest(changeNetworkState, testLine);
  yield* latest(appStateChange, testLine);
}

const testLine = () => mention('ping', {});

function* deleteForAll(question: { readonly channelId: string; readonly messageId: string }) {
  yield* talk('deleteMessage', question);
}

const sayNotDeleted = () => showToast(translate('chat.delete_failed'));

/** Loads at least as many messages as are shown already, so that those keep their place. */
function* loadMessages(channelId: string) {
  const { items } = yield* select(selectMessages, channelId);
  return yield* talk('getMessages', { channelId, limit: Math.max(PAGE, items?.length ?? 0) });
}
