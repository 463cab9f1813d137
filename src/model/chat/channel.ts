import type { ChatMessage, ChatUser } from '@/model/chat/message';

/** Somebody in a conversation, and up to when they have got and read its messages. */
export type ChatMember = ChatUser & { readonly deliveredAt: number; readonly readAt: number };

/** A conversation as it is now, on the chat service. Its id is also that of the `Conversation`. */
export type ChatChannel = {
  readonly id: string;
  /** Nobody can write there any more. */
  readonly isFrozen: boolean;
  /** This customer can't, for now. */
  readonly isMuted: boolean;
  readonly unreadCount: number;
  readonly members: readonly ChatMember[];
  readonly lastMessage?: ChatMessage;
};

/** Whether new messages of a conversation are told by a push. */
export type PushTrigger = 'off' | 'default';
