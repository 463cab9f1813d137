import type { ChatChannel, PushTrigger } from '@/model/chat/channel';
import type { ChatFile } from '@/model/chat/file';
import type { ChatMessage } from '@/model/chat/message';

type InChannel = { readonly channelId: string };

/** What an app asks the chat service on its line: each question, and its answer. */
export type ChatQuestions = {
  /** Comes first, and says who speaks. */
  connect: [{ readonly token: string }, ChatWelcome];
  /** The newest messages, or those before one; the oldest comes first. */
  getMessages: [InChannel & { readonly before?: string; readonly limit: number }, MessagePage];
  /** Where the next file goes, once. */
  openUpload: [InChannel, { readonly url: string }];
  sendMessage: [InChannel & NewMessage, ChatMessage];
  deleteMessage: [InChannel & { readonly messageId: string }, null];
  /** All messages that have come so far are read. */
  markRead: [InChannel, null];
  setTyping: [InChannel & { readonly isTyping: boolean }, null];
  /** Counts for as long as the line stands. */
  setPushTrigger: [InChannel & { readonly option: PushTrigger }, null];
  /** Tells whether the line still stands. */
  ping: [object, null];
};

export type ChatWelcome = { readonly userId: string; readonly now: number; readonly channels: readonly ChatChannel[] };
export type MessagePage = { readonly messages: readonly ChatMessage[]; readonly hasOlder: boolean };
export type NewMessage = { readonly id: string; readonly text?: string; readonly file?: ChatFile };

/** What the chat service tells by itself. */
export type ChatNews = {
  /** A new channel, or what has changed about one. */
  readonly channel?: ChatChannel;
  /** A new message, or one whose text was changed. */
  readonly message?: InChannel & { readonly message: ChatMessage };
  readonly deleted?: InChannel & { readonly messageId: string };
  /** Who else is typing now. */
  readonly typing?: InChannel & { readonly nicknames: readonly string[] };
};
