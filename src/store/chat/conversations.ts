import { isUnanswered } from '@/model/errors';
import type { RootState } from '@/store';
import { getConversation, getConversations } from '@/store/chat/actions';
import { withoutIds } from '@/store/dropLoaded';
import { createLoadedRecordsReducer, createLoadedReducer } from '@/store/loaded';

/** All conversations of the customer, the newest first. */
export const conversationsReducer = createLoadedReducer(getConversations);
/** Those that were opened since, by their ids. */
export const conversationReducer = createLoadedRecordsReducer(
  getConversation,
  (id) => id,
  (builder) =>
    builder.addCase(getConversations.success, (opened, { payload }) =>
      withoutIds(
        opened,
        payload.map(({ id }) => id),
      ),
    ),
);

export const selectConversations = (state: RootState) => state.conversations;
export const selectConversation = (state: RootState, id: string) =>
  state.conversation[id]?.data ?? state.conversations.data?.find((conversation) => conversation.id === id);
export const selectConversationError = (state: RootState, id: string) => state.conversation[id]?.error;
export const selectUnansweredConversationIds = (state: RootState) =>
  Object.entries(state.conversation).flatMap(([id, conversation]) => (isUnanswered(conversation?.error) ? [id] : []));
