import type { ChatChannel } from '@/model/chat/channel';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { chatLineOpened, markRead, receiveChatNews, receiveChatPush } from '@/store/chat/actions';
import { createReducer } from '@/store/createReducer';

/** Conversations with unread messages, as reported by push notifications and the chat connection. */
type UnreadChatsState = { readonly channelIds: readonly string[] };

const initialState: UnreadChatsState = { channelIds: [] };

const mark = (ids: readonly string[], id: string, isUnread: boolean) => [...ids.filter((other) => other !== id), ...(isUnread ? [id] : [])];
const isUnread = ({ unreadCount }: ChatChannel) => unreadCount > 0;

export const unreadChatsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(receiveChatPush, (state, { payload: id }) => {
      state.channelIds = mark(state.channelIds, id, true);
    })
    .addCase(markRead, (state, { payload: id }) => {
      state.channelIds = mark(state.channelIds, id, false);
    })
    .addCase(chatLineOpened, (state, { payload }) => {
      state.channelIds = payload.channels.filter(isUnread).map(({ id }) => id);
    })
    .addCase(receiveChatNews, (state, { payload: { channel } }) => {
      if (channel) state.channelIds = mark(state.channelIds, channel.id, isUnread(channel));
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectHasUnreadChats = (state: RootState) => state.unreadChats.channelIds.length > 0;
