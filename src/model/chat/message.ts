import { type ChatFile, getFileKind } from '@/model/chat/file';

/** A customer or a rider, as the chat service knows them. */
export type ChatUser = { readonly userId: string; readonly nickname?: string; readonly profileUrl?: string };

/** What a page tells of itself where its address is shared. */
export type LinkPreview = { readonly url: string; readonly title?: string; readonly description?: string; readonly imageUrl?: string };

export type ChatMessage = {
  /** Given by the app that sends it: the service takes each id once. */
  readonly id: string;
  /** "user", "file", or "admin" for what the service itself says. It may learn others. */
  readonly type: string;
  /** In milliseconds since 1970, by the service's clock. */
  readonly createdAt: number;
  /** When its text was changed. */
  readonly updatedAt?: number;
  readonly sender?: ChatUser;
  readonly text?: string;
  readonly file?: ChatFile;
  readonly preview?: LinkPreview;
  /** The text with "@{user id}" for each name in it, and whose names these are. */
  readonly mentionTemplate?: string;
  readonly mentionedUsers?: readonly ChatUser[];
};

export type MessageKind = 'admin' | 'user' | 'file' | 'file.image' | 'file.video' | 'file.audio' | 'unknown';

/** How a message is drawn. */
export function getMessageKind({ type, file }: ChatMessage): MessageKind {
  if (type === 'user' || type === 'admin') return type;
  if (type !== 'file' || !file) return 'unknown';
  const kind = getFileKind(file);
  return kind === 'file' ? kind : `file.${kind}`;
}

const MINUTE = 60_000;

/** Messages of one person within the same minute stand together: one face, one time. */
export const isGrouped = (one?: ChatMessage, other?: ChatMessage) =>
  one?.sender !== undefined &&
  one.sender.userId === other?.sender?.userId &&
  Math.floor(one.createdAt / MINUTE) === Math.floor(other.createdAt / MINUTE);
