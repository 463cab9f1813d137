import { chatWatcher } from '@/effects/chat/chatWatcher';
import type { SlicesOf } from '@/store';
import { channelsReducer } from '@/store/chat/channels';
import { conversationReducer, conversationsReducer } from '@/store/chat/conversations';
import { messagesReducer } from '@/store/chat/messages';
import * as outbox from '@/store/chat/outbox';

export const reducers = {
  conversations: conversationsReducer,
  conversation: conversationReducer,
  channels: channelsReducer,
  messages: messagesReducer,
  outbox: outbox.outboxReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const stored = { outbox };

export const watchers = [chatWatcher];
