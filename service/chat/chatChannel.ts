import type { ChatChannel, ChatMember } from '../../src/model/chat/channel';
import type { ChatFile } from '../../src/model/chat/file';
import type { ChatMessage, ChatUser } from '../../src/model/chat/message';
import { sendPushTo } from '../app/phone';
import { type InLanguage, inLanguage } from '../language';
import type { ServiceOrder } from '../order/orderRecord';
import { refuse } from '../refuse';
import { type ChatConnection, type ChatSession, connections } from './chatConnections';

type Text = string | InLanguage;
type Preview = { readonly url: string; readonly title: InLanguage; readonly description: InLanguage; readonly imageUrl: string };

/** The content of a message. Riders write in both languages. */
export type Words = {
  readonly text?: Text;
  readonly file?: ChatFile;
  readonly preview?: Preview;
  readonly mentionTemplate?: Text;
  readonly mentionedUsers?: readonly ChatUser[];
};
export type ServiceMessage = Omit<ChatMessage, keyof Words> & Words;

/** A conversation between the customer and the rider of an order. */
export type ServiceChannel = {
  readonly id: string;
  readonly order: ServiceOrder;
  readonly customer: ChatUser;
  readonly rider: ChatUser;
  readonly riderPhone: string;
  /** The oldest comes first. */
  readonly messages: ServiceMessage[];
  /** The time up to which each member has received and read the messages. */
  readonly deliveredAt: Map<string, number>;
  readonly readAt: Map<string, number>;
  readonly typing: Set<ChatUser>;
  /** Set at the desk; otherwise the channel closes with its order. */
  isClosed?: boolean;
  /** The customer can't write for now. */
  isMuted?: boolean;
};

export function isFrozen({ id, order, isClosed }: ServiceChannel) {
  const isOver = order.status === 'COMPLETED' || order.status === 'CANCELED';
  // A rider who has given the order back is no longer in the conversation.
  return isClosed ?? (isOver || order.chat?.channelId !== id);
}

/** The channel from the view of one of its two members. */
function toRecord(channel: ServiceChannel, { userId }: ChatUser) {
  const { id, messages, deliveredAt, readAt } = channel;
  const isUnread = ({ sender, createdAt }: ServiceMessage) => sender && sender.userId !== userId && createdAt > (readAt.get(userId) ?? 0);
  const toMember = (user: ChatUser): ChatMember => ({
    ...user,
    deliveredAt: deliveredAt.get(user.userId) ?? 0,
    readAt: readAt.get(user.userId) ?? 0,
  });
  return {
    id,
    isFrozen: isFrozen(channel),
    isMuted: channel.isMuted === true && userId === channel.customer.userId,
    unreadCount: messages.filter(isUnread).length,
    members: [channel.customer, channel.rider].map(toMember),
    lastMessage: messages.at(-1),
  } satisfies Omit<ChatChannel, 'lastMessage'> & { lastMessage?: ServiceMessage };
}

/** The member for whom a session speaks in a channel; undefined if it has no access. */
export function findSpeaker({ order, customer, rider }: ServiceChannel, session?: ChatSession) {
  if (!session) return undefined;
  if (!session.customerId) return rider;
  return session.customerId === order.userId ? customer : undefined;
}

/** The channel's record if it has changed since it was last sent on this connection. */
export function findChange(connection: ChatConnection, channel: ServiceChannel) {
  const listener = findSpeaker(channel, connection.session);
  const record = listener && toRecord(channel, listener);
  const text = JSON.stringify(record);
  if (!record || text === connection.sentRecords.get(channel.id)) return undefined;
  connection.sentRecords.set(channel.id, text);
  return record;
}

export function tellChange(connection: ChatConnection, changed: ServiceChannel) {
  const channel = findChange(connection, changed);
  if (channel) connection.tell({ channel });
}

function tellMembers(channel: ServiceChannel, getNews?: (listener: ChatUser) => object | undefined) {
  for (const connection of connections) {
    const listener = findSpeaker(channel, connection.session);
    const news = listener && getNews?.(listener);
    if (news) connection.tell(news);
  }
  for (const connection of connections) tellChange(connection, channel);
}

const LONGEST_TEXT = 5000;

/** Adds a message. The same id is accepted only once, because the app sends a message again if the answer is lost. */
export function write(channel: ServiceChannel, sender: ChatUser, id: string, words: Words) {
  const known = channel.messages.find((message) => message.id === id);
  if (known) return known;
  const { text, file } = words;
  if (isFrozen(channel)) refuse(403, inLanguage('Đoạn chat này đã được lưu trữ.', 'This chat is archived.'), 'CHANNEL_FROZEN');
  if (channel.isMuted && sender === channel.customer)
    refuse(403, inLanguage('Bạn tạm thời chưa nhắn được.', 'You can’t write for now.'), 'USER_MUTED');
  if (!text && !file) refuse(400, 'This message says nothing.');
  if (typeof text === 'string' && text.length > LONGEST_TEXT) refuse(400, inLanguage('Tin nhắn dài quá.', 'This message is too long.'));
  const createdAt = Math.max(Date.now(), (channel.messages.at(-1)?.createdAt ?? 0) + 1);
  const message: ServiceMessage = { ...words, id, type: file ? 'file' : 'user', createdAt, sender };
  setTyping(channel, sender, false);
  channel.messages.push(message);
  channel.readAt.set(sender.userId, createdAt);
  tellMembers(channel, (listener) => {
    channel.deliveredAt.set(listener.userId, createdAt);
    return { message: { channelId: channel.id, message } };
  });
  if (sender === channel.rider) notify(channel, message);
  return message;
}

/** Sends a push, unless the customer has the chat open. */
function notify({ id, rider, order }: ServiceChannel, { text }: ServiceMessage) {
  if ([...connections].some(({ session, quietChannels }) => session?.customerId === order.userId && quietChannels.has(id))) return;
  const body = text ?? inLanguage('[Ảnh/video]', '[Photo/video]');
  sendPushTo(order.userId, { sendbird: { channel: { channel_url: id }, sender: { name: rider.nickname }, message: body } });
}

/** Deletes a message. Only its author can do that. */
export function remove(channel: ServiceChannel, speaker: ChatUser, messageId: string) {
  const place = channel.messages.findIndex(({ id }) => id === messageId);
  if (place < 0) return;
  if (channel.messages[place]?.sender?.userId !== speaker.userId || isFrozen(channel)) refuse(403, 'This message stays.', 'FORBIDDEN');
  channel.messages.splice(place, 1);
  tellMembers(channel, () => ({ deleted: { channelId: channel.id, messageId } }));
}

/** The rider corrects their last message. */
export function changeLast(channel: ServiceChannel, text: string) {
  const { messages, rider } = channel;
  const last = messages.findLast(({ sender, file }) => sender === rider && !file) ?? refuse(409, 'The rider has written nothing yet.');
  const message = { ...last, text, updatedAt: Date.now() };
  messages.splice(messages.indexOf(last), 1, message);
  tellMembers(channel, () => ({ message: { channelId: channel.id, message } }));
}

/** A member has received or read all messages so far. */
export function mark(channel: ServiceChannel, mark: 'deliveredAt' | 'readAt', { userId }: ChatUser) {
  channel[mark].set(userId, Math.max(Date.now(), channel.messages.at(-1)?.createdAt ?? 0));
  tellMembers(channel);
}

export function setTyping(channel: ServiceChannel, speaker: ChatUser, isTyping: boolean) {
  if (channel.typing.has(speaker) === isTyping) return;
  if (isTyping) channel.typing.add(speaker);
  else channel.typing.delete(speaker);
  tellMembers(channel, (listener) => (listener === speaker ? undefined : findTyping(channel, listener)));
}

/** The event that tells one member who else is typing. */
const findTyping = ({ id, typing }: ServiceChannel, listener: ChatUser) => ({
  typing: { channelId: id, nicknames: [...typing].filter((user) => user !== listener).map(({ nickname }) => nickname ?? '') },
});

/** Tells a new connection who has been typing since before it opened. */
export function tellTyping(connection: ChatConnection, channel: ServiceChannel) {
  const news = findTyping(channel, findSpeaker(channel, connection.session) ?? channel.rider);
  if (news.typing.nicknames.length > 0) connection.tell(news);
}

/** A member whose connection has closed no longer counts as typing. */
export function endTyping({ session }: ChatConnection, channel: ServiceChannel) {
  const speaker = findSpeaker(channel, session);
  if (speaker) setTyping(channel, speaker, false);
}
