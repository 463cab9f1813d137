import { type ChatFile, getFileKind } from '@/model/chat/file';
import { TIME_MIN_IN_MS } from '@/utils/time';

/** A customer or a rider in the chat service. */
export type ChatUser = { readonly userId: string; readonly nickname?: string; readonly profileUrl?: string };

/** The preview of a shared web page. */
export type LinkPreview = { readonly url: string; readonly title?: string; readonly description?: string; readonly imageUrl?: string };

export type ChatMessage = {
  /** Set by the app that sends the message: the service accepts each id only once. */
  readonly id: string;
  /** "user", "file", or "admin" for the service's own messages. More types may follow. */
  readonly type: string;
  /** In milliseconds since 1970, by the service's clock. */
  readonly createdAt: number;
  /** When the text was last changed. */
  readonly updatedAt?: number;
  readonly sender?: ChatUser;
  readonly text?: string;
  readonly file?: ChatFile;
  readonly preview?: LinkPreview;
  /** The text with "@{user id}" in place of each mentioned name, and the mentioned users. */
  readonly mentionTemplate?: string;
  readonly mentionedUsers?: readonly ChatUser[];
};

export type MessageKind = 'admin' | 'user' | 'file' | 'file.image' | 'file.video' | 'file.audio' | 'unknown';

/** How a message is drawn. */
export function getMessageKind({ type, file }: ChatMessage): MessageKind {
  if (type === 'user' || type === 'admin') return type;
  if (type !== 'file' || !file?.url) return 'unknown';
  const kind = getFileKind(file);
  return kind === 'file' ? kind : `file.${kind}`;
}

/** Messages of one person within the same minute are shown as a group, with one picture and one time. */
export const isGrouped = (one?: ChatMessage, other?: ChatMessage) =>
  one?.sender !== undefined &&
  one.sender.userId === other?.sender?.userId &&
  Math.floor(one.createdAt / TIME_MIN_IN_MS) === Math.floor(other.createdAt / TIME_MIN_IN_MS);
