import { translate } from '@/i18n/translate';
import type { ChatChannel } from '@/model/chat/channel';
import { ChatStatus } from '@/model/chat/conversation';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { chatLineLost, chatLineOpened, getConversations, receiveChatNews } from '@/store/chat/actions';
import { selectConversation } from '@/store/chat/conversations';
import { createReducer } from '@/store/createReducer';

/** The connection to the chat service, and the state of each conversation there. */
type ChannelsState = {
  readonly isOpen: boolean;
  /** The customer's id in the chat service. */
  readonly userId: string;
  /** How far the chat service's clock is ahead of the phone's, in milliseconds. */
  readonly clockAhead: number;
  readonly channels: Readonly<Record<string, ChatChannel>>;
  /** Who else is typing in each. */
  readonly typing: Readonly<Record<string, readonly string[]>>;
};

const initialState: ChannelsState = { isOpen: false, userId: '', clockAhead: 0, channels: {}, typing: {} };

export const channelsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(chatLineOpened, (_, { payload: { userId, clockAhead, channels } }) => ({
      isOpen: true,
      userId,
      clockAhead,
      channels: Object.fromEntries(channels.map((channel) => [channel.id, channel])),
      typing: {},
    }))
    .addCase(chatLineLost, (state) => {
      state.isOpen = false;
      state.typing = {};
    })
    .addCase(receiveChatNews, (state, { payload: { channel, typing } }) => {
      if (channel) state.channels = { ...state.channels, [channel.id]: channel };
      if (typing) state.typing = { ...state.typing, [typing.channelId]: typing.nicknames };
    })
    // While the connection is lost, the service's list is newer.
    .addCase(getConversations.success, (state) => {
      if (!state.isOpen) state.channels = {};
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectIsChatLineOpen = (state: RootState) => state.channels.isOpen;
export const selectChatUserId = (state: RootState) => state.channels.userId;
export const selectClockAhead = (state: RootState) => state.channels.clockAhead;
export const selectChannel = (state: RootState, id: string): ChatChannel | undefined => state.channels.channels[id];
/** The name of the person who is typing: "" if that person has no name, undefined if no person is typing. */
export const selectTypingName = (state: RootState, id: string) => state.channels.typing[id]?.[0];

/** The state of the channel counts, because it can be newer than the loaded conversation. Without a connection the conversation's own status is used. */
export const selectIsArchived = (state: RootState, id: string) =>
  selectChannel(state, id)?.isFrozen ?? selectConversation(state, id)?.status === ChatStatus.ARCHIVED;

/** The name of the rider in this conversation, if it is known. */
export function selectRiderName(state: RootState, id: string) {
  const { name } = selectConversation(state, id)?.rider ?? {};
  return name || selectChannel(state, id)?.members.find(({ userId }) => userId !== selectChatUserId(state))?.nickname;
}

/** How far a message of the customer has come: delivered, read, or neither. */
export function selectDeliveryState(state: RootState, id: string, sentAt: number) {
  const others = selectChannel(state, id)?.members.filter(({ userId }) => userId !== selectChatUserId(state)) ?? [];
  if (others.some(({ readAt }) => readAt >= sentAt)) return 'READ';
  return others.some(({ deliveredAt }) => deliveredAt >= sentAt) ? 'DELIVERED' : 'UNDELIVERED';
}

/** The last message, or who is typing. The chat connection is newer than the service's list; empty before the first message. */
export function selectPreview(state: RootState, id: string) {
  const channel = selectChannel(state, id);
  const { message, type } = selectConversation(state, id)?.lastMessage ?? {};
  if (channel ? channel.lastMessage?.type === 'file' : type === 'FILE') return translate('inbox.photo_video');
  const typingName = selectTypingName(state, id);
  if (typingName !== undefined) return translate('inbox.typing', { name: typingName });
  return (channel ? channel.lastMessage?.text : message) ?? '';
}
