import type { ChatMessage, ChatUser } from '@/model/chat/message';

/** A member of a conversation, and the time up to which they have received and read its messages. */
export type ChatMember = ChatUser & { readonly deliveredAt: number; readonly readAt: number };

/** The current state of a conversation in the chat service. Its id is the same as that of the `Conversation`. */
export type ChatChannel = {
  readonly id: string;
  /** No member can write there any more. */
  readonly isFrozen: boolean;
  /** This customer can't write there for now. */
  readonly isMuted: boolean;
  readonly unreadCount: number;
  readonly members: readonly ChatMember[];
  readonly lastMessage?: ChatMessage;
};

/** Whether new messages of a conversation cause push notifications. */
export type PushTrigger = 'off' | 'default';
