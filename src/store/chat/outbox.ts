import { createSelector } from '@reduxjs/toolkit';
import { isUnanswered } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { getMessages, type OutgoingMessage, receiveChatNews, resendMessages, sendMessage } from '@/store/chat/actions';
import { createReducer } from '@/store/createReducer';

/**
 * PENDING: being sent, or waiting for its turn. FAILED: didn't reach the service, and is sent again with the next message.
 * REFUSED by the service: sent again only when the customer presses this message.
 */
export type SendingState = 'PENDING' | 'FAILED' | 'REFUSED';
export type OutboxEntry = OutgoingMessage & {
  readonly state: SendingState;
  /** Sending it has failed before. */
  readonly isRepeated?: boolean;
};
type OutboxState = { readonly entries: readonly OutboxEntry[] };

const initialState: OutboxState = { entries: [] };

/** Failed messages are sent again in their order, before any new one. */
const retry = (entries: readonly OutboxEntry[], channelId: string, at: number, pressedId?: string) => {
  const isMeant = (entry: OutboxEntry) => entry.channelId === channelId && (entry.state === 'FAILED' || entry.message.id === pressedId);
  return [
    ...entries.filter((entry) => !isMeant(entry)),
    ...entries.filter(isMeant).map(
      (entry): OutboxEntry => ({
        ...entry,
        state: 'PENDING',
        isRepeated: true,
        message: { ...entry.message, createdAt: at },
      }),
    ),
  ];
};

const drop = (entries: readonly OutboxEntry[], ids: readonly string[]) => {
  const left = entries.filter(({ message }) => !ids.includes(message.id));
  return left.length < entries.length ? left : entries;
};

export const outboxReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(sendMessage.request, (state, { payload }) => {
      state.entries = [...retry(state.entries, payload.channelId, payload.message.createdAt), { ...payload, state: 'PENDING' }];
    })
    .addCase(resendMessages, (state, { payload: { channelId, messageId, at } }) => {
      state.entries = retry(state.entries, channelId, at, messageId);
    })
    .addCase(sendMessage.failure, (state, { payload, meta: { question } }) => {
      // Without a connection the messages behind it fail too. Otherwise they could be sent before it.
      const fails = ({ channelId, message, state: held }: OutboxEntry) =>
        message.id === question.message.id || (isUnanswered(payload) && held === 'PENDING' && channelId === question.channelId);
      const next = isUnanswered(payload) ? 'FAILED' : 'REFUSED';
      state.entries = state.entries.map((entry) => (fails(entry) ? { ...entry, state: next } : entry));
    })
    .addCase(sendMessage.success, (state, { payload }) => {
      state.entries = drop(state.entries, [payload.id]);
    })
    // A message that turns up in the conversation was sent, even if the answer was lost.
    .addCase(getMessages.success, (state, { payload }) => {
      state.entries = drop(
        state.entries,
        payload.messages.map(({ id }) => id),
      );
    })
    .addCase(receiveChatNews, (state, { payload: { message } }) => {
      if (message) state.entries = drop(state.entries, [message.message.id]);
    })
    .addCases(sessionEnds, () => initialState);
});

/** Kept over a restart: loading the conversation again shows whether a message was sent after all. Its file may be gone by then. */
export const toPersist = ({ entries }: OutboxState) => ({ entries });
export const fromPersist = ({ entries = [] }: Partial<OutboxState>): OutboxState => ({
  entries: entries.map((entry) => ({ ...entry, state: entry.message.file ? 'REFUSED' : 'FAILED' })),
});

/** The messages of the signed-in customer. */
const selectOwnEntries = createSelector([(state: RootState) => state.outbox.entries, selectUserId], (entries, userId) =>
  entries.filter((entry) => entry.userId === userId),
);
export const selectNextOutgoing = (state: RootState) => selectOwnEntries(state).find(({ state }) => state === 'PENDING');
export const selectOutgoing = createSelector([selectOwnEntries, (_: RootState, channelId: string) => channelId], (entries, channelId) =>
  entries.filter((entry) => entry.channelId === channelId),
);
