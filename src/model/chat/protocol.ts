import type { ChatChannel, PushTrigger } from '@/model/chat/channel';
import type { ChatFile } from '@/model/chat/file';
import type { ChatMessage } from '@/model/chat/message';

type InChannel = { readonly channelId: string };

/** The requests to the chat service, each with its question and answer. */
export type ChatQuestions = {
  /** Always the first request: it signs the customer in. */
  connect: [{ readonly token: string }, ChatWelcome];
  /** The newest messages, or those before one; the oldest comes first. */
  getMessages: [InChannel & { readonly before?: string; readonly limit: number }, MessagePage];
  /** Returns an address for one upload. */
  openUpload: [InChannel, { readonly url: string }];
  sendMessage: [InChannel & NewMessage, ChatMessage];
  deleteMessage: [InChannel & { readonly messageId: string }, null];
  /** Marks all messages so far as read. */
  markRead: [InChannel, null];
  setTyping: [InChannel & { readonly isTyping: boolean }, null];
  /** Valid as long as the connection is open. */
  setPushTrigger: [InChannel & { readonly option: PushTrigger }, null];
  /** Tests whether the connection still works. */
  ping: [object, null];
};

export type ChatWelcome = { readonly userId: string; readonly now: number; readonly channels: readonly ChatChannel[] };
export type MessagePage = { readonly messages: readonly ChatMessage[]; readonly hasOlder: boolean };
export type NewMessage = { readonly id: string; readonly text?: string; readonly file?: ChatFile };

/** The events that the chat service sends. */
export type ChatNews = {
  /** A new or changed channel. */
  readonly channel?: ChatChannel;
  /** A new message, or one whose text was changed. */
  readonly message?: InChannel & { readonly message: ChatMessage };
  readonly deleted?: InChannel & { readonly messageId: string };
  /** The names of the other members who are typing now. */
  readonly typing?: InChannel & { readonly nicknames: readonly string[] };
};
