import { createSelector } from '@reduxjs/toolkit';
import type { ChatMessage } from '@/model/chat/message';
import type { MessagePage } from '@/model/chat/protocol';
import { type Failure, isUnanswered } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { deleteMessage, getMessages, getOlderMessages, receiveChatNews, sendMessage } from '@/store/chat/actions';
import { selectClockAhead } from '@/store/chat/channels';
import { type SendingState, selectOutgoing } from '@/store/chat/outbox';
import { createReducer } from '@/store/createReducer';
import { dropLoaded, withoutIds } from '@/store/dropLoaded';
import { perRecord } from '@/utils/perRecord';

/** The messages of one conversation, from some point on to the newest; the oldest comes first. */
type MessageList = {
  readonly items: readonly ChatMessage[] | null;
  readonly hasOlder: boolean;
  readonly isLoading: boolean;
  /** Why loading the messages failed. */
  readonly error: Failure | null;
  readonly isLoadingOlder: boolean;
  readonly olderError: Failure | null;
};
type MessagesState = Readonly<Record<string, MessageList>>;

const noMessages: MessageList = { items: null, hasOlder: false, isLoading: false, error: null, isLoadingOlder: false, olderError: null };

const getList = (state: MessagesState, channelId: string) => state[channelId] ?? noMessages;
/** After a sign-out the lists are gone, and a late answer must not create one again. */
const change = (state: MessagesState, channelId: string, changes: Partial<MessageList>): MessagesState => {
  const list = state[channelId];
  return list ? { ...state, [channelId]: { ...list, ...changes } } : state;
};
const changeItems = (state: MessagesState, channelId: string, update: (items: readonly ChatMessage[]) => readonly ChatMessage[]) => {
  const { items } = getList(state, channelId);
  return items ? change(state, channelId, { items: update(items) }) : state;
};

/** Adds a message, or replaces the one with the same id. */
const put = (message: ChatMessage) => (items: readonly ChatMessage[]) =>
  items.some(({ id }) => id === message.id) ? items.map((item) => (item.id === message.id ? message : item)) : [...items, message];

const without = (messageId: string) => (items: readonly ChatMessage[]) => items.filter(({ id }) => id !== messageId);

/** Unchanged messages keep their identity, so that they aren't drawn again. */
function keepKnown(held: readonly ChatMessage[] | null, { messages }: MessagePage) {
  const known = new Map(held?.map((message) => [message.id, message]));
  return messages.map((message) => {
    const same = known.get(message.id);
    return same?.updatedAt === message.updatedAt ? (same ?? message) : message;
  });
}

export const messagesReducer = createReducer<MessagesState>({}, (builder) => {
  builder
    .addCase(getMessages.request, (state, { payload: id }) => ({
      ...state,
      [id]: { ...getList(state, id), isLoading: true, error: null },
    }))
    .addCase(getMessages.success, (state, { payload, meta: { question: id } }) =>
      change(state, id, { ...noMessages, items: keepKnown(getList(state, id).items, payload), hasOlder: payload.hasOlder }),
    )
    .addCase(getMessages.failure, (state, { payload, meta: { question: id } }) => change(state, id, { isLoading: false, error: payload }))
    .addCase(getOlderMessages.request, (state, { payload: { channelId } }) => change(state, channelId, { isLoadingOlder: true, olderError: null }))
    .addCase(getOlderMessages.success, (state, { payload: { messages, hasOlder }, meta: { question } }) => {
      const { items } = getList(state, question.channelId);
      // The list may have changed in the meantime: then these older messages don't fit, and the next question brings others.
      if (items?.[0]?.id !== question.before) return change(state, question.channelId, { isLoadingOlder: false });
      return change(state, question.channelId, { items: [...messages, ...items], hasOlder, isLoadingOlder: false });
    })
    .addCase(getOlderMessages.failure, (state, { payload, meta: { question } }) =>
      change(state, question.channelId, { isLoadingOlder: false, olderError: payload }),
    )
    .addCase(sendMessage.success, (state, { payload, meta: { question } }) => changeItems(state, question.channelId, put(payload)))
    .addCase(deleteMessage.success, (state, { meta: { question } }) => changeItems(state, question.channelId, without(question.messageId)))
    .addCase(receiveChatNews, (state, { payload: { message, deleted } }) => {
      if (message) return changeItems(state, message.channelId, put(message.message));
      if (deleted) return changeItems(state, deleted.channelId, without(deleted.messageId));
      return state;
    })
    .addCase(dropLoaded, (state, { payload }) => withoutIds(state, payload.ids))
    .addCases(sessionEnds, () => ({}));
});

/** Conversations to load again when the connection is back: those with messages, and those that it kept from loading. */
export const selectOutdatedChannelIds = (state: RootState) =>
  Object.entries(state.messages).flatMap(([id, { items, isLoading, error }]) => (!isLoading && (items || isUnanswered(error)) ? [id] : []));

export const selectMessages = (state: RootState, channelId: string) => getList(state.messages, channelId);
export const selectMessage = (state: RootState, channelId: string, messageId: string) =>
  state.messages[channelId]?.items?.find(({ id }) => id === messageId);

/** A message in the list; `state` is set as long as it isn't sent. */
export type MessageRow = { readonly message: ChatMessage; readonly state?: SendingState };

const toRow = perRecord((message: ChatMessage): MessageRow => ({ message }));

/**
 * Unsent messages stand where they were written. The phone's clock may be wrong, so the service's counts.
 * Those on their way follow all that the customer has sent, also what was written in the same moment.
 */
export const selectMessageRows = createSelector(
  [(state: RootState, channelId: string) => selectMessages(state, channelId).items, selectOutgoing, selectClockAhead],
  (items, outgoing, clockAhead) => {
    const rows = items?.map(toRow) ?? [];
    for (const { message, state } of outgoing) {
      if (items?.some(({ id }) => id === message.id)) continue;
      const isBefore = (row: MessageRow) =>
        row.state !== undefined ||
        row.message.createdAt <= message.createdAt + clockAhead ||
        (state === 'PENDING' && row.message.sender?.userId === message.sender?.userId);
      const place = rows.findLastIndex(isBefore);
      rows.splice(place + 1, 0, { message, state });
    }
    return rows;
  },
);
