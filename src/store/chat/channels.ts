import type { ChatChannel } from '@/model/chat/channel';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { chatLineLost, chatLineOpened, receiveChatNews } from '@/store/chat/actions';
import { createReducer } from '@/store/createReducer';

/** The line to the chat service, and what is known on it of each conversation. */
type ChannelsState = {
  readonly isOpen: boolean;
  /** The customer, as the chat service knows them. */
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
    .addCases(sessionEnds, () => initialState);
});

export const selectIsChatLineOpen = (state: RootState) => state.channels.isOpen;
export const selectChatUserId = (state: RootState) => state.channels.userId;
export const selectClockAhead = (state: RootState) => state.channels.clockAhead;
export const selectChannel = (state: RootState, id: string): ChatChannel | undefined => state.channels.channels[id];
/** The name of one who is typing: empty without a name, nothing where nobody types. */
export const selectTypingName = (state: RootState, id: string) => state.channels.typing[id]?.[0];
