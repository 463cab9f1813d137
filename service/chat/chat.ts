import { randomUUID } from 'node:crypto';
import { getIsOrderCompleted } from '../../src/model/order/status';
import { requireOwner } from '../account/account';
import { getCustomer } from '../app/phone';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { getOrdersOf, order } from '../order/order';
import type { ServiceOrder } from '../order/orderRecord';
import { refuse } from '../refuse';
import { seedConversation } from '../seed/chats';
import { photoOfFood, videoOfFood } from '../seed/riderWords';
import { changeLast, isFrozen, type ServiceChannel } from './chatChannel';
import { type ChatSession, cutConnections } from './chatConnections';
import { addChatFiles, type ChatFiles } from './chatFiles';
import { writeAsRider } from './chatRider';

type ChatState = {
  readonly channels: Map<string, ServiceChannel>;
  readonly sessions: Map<string, ChatSession>;
  readonly files: ChatFiles;
  /** The customer whose messages each phone's push service gets. */
  readonly phones: Map<string, string>;
  riderSays: string;
  answers: boolean;
  sessionLifeInSeconds: number;
};

type One = { Params: { userId: string; channelId: string } };

/** Conversations between customers and riders. In reality another company runs them, and the service decides who may take part. */
export const chat: Area<ChatState> = defineArea({
  name: 'chat',

  seed: () => ({
    channels: new Map(),
    sessions: new Map(),
    files: new Map(),
    phones: new Map(),
    riderSays: 'Dạ em tới rồi ạ!',
    answers: true,
    sessionLifeInSeconds: 3600,
  }),

  routes(api) {
    addChatFiles(api, () => chat.state.files);

    api.get('/chat/users/:userId/token', (request) => {
      const { id } = requireOwner(request);
      return { ...openChatSession(id), userId: toChatId(id) };
    });

    api.get('/chat/users/:userId/channels', (request) => translateFor(request, findChannels(requireOwner(request).id).map(toConversation)));

    api.get<One>('/chat/users/:userId/channels/:channelId', (request) => {
      const { id } = requireOwner(request);
      const channel = findChannels(id).find((one) => one.id === request.params.channelId);
      return translateFor(request, toConversation(channel ?? refuse(404, inLanguage('Không tìm thấy đoạn chat này.', 'There is no such chat.'))));
    });

    api.put<{ Body: { deviceToken?: string; type?: string } }>('/chat/users/:userId', (request) => {
      const { id } = requireOwner(request);
      const { deviceToken, type } = request.body;
      if (!deviceToken || (type !== 'apns' && type !== 'gcm')) refuse(422, 'A phone has a token, of one of two types.');
      chat.state.phones.set(deviceToken, id);
      return { result: 'success' };
    });

    /** Unregisters a phone. That works even if its session has expired. */
    api.post<{ Body: { token?: string; deviceToken?: string } }>('/vendors/chat-phones/forget', ({ body: { token = '', deviceToken = '' } }) => {
      const { sessions, phones } = chat.state;
      if (phones.get(deviceToken) === sessions.get(token)?.customerId) phones.delete(deviceToken);
      return { result: 'success' };
    });
  },

  desk: {
    orders: [
      { kind: 'text', field: 'riderSays', label: 'The rider writes', hint: 'In the customer’s latest conversation' },
      { kind: 'button', id: 'write', label: 'Send it', press: () => writeAsRider(getLatest(), { text: chat.state.riderSays }) },
      { kind: 'button', id: 'correct', label: 'Correct the last message', press: () => changeLast(getLatest(), chat.state.riderSays) },
      { kind: 'button', id: 'sendPhoto', label: 'The rider sends a photo', press: () => writeAsRider(getLatest(), photoOfFood(getLatest().order)) },
      { kind: 'button', id: 'sendVideo', label: 'The rider sends a video', press: () => writeAsRider(getLatest(), videoOfFood(getLatest().order)) },
      { kind: 'button', id: 'archive', label: 'Archive the conversation', hint: 'Or open it again', press: archive },
      { kind: 'button', id: 'mute', label: 'Mute the customer', hint: 'Or let them write again', press: mute },
      { kind: 'toggle', field: 'answers', label: 'Riders answer by themselves', hint: 'Under “Chats” you answer in their place' },
    ],
    trouble: [
      { kind: 'button', id: 'cutConnections', label: 'Lose the line of all chats', hint: 'It comes back by itself', press: cutConnections },
      { kind: 'number', field: 'sessionLifeInSeconds', label: 'Seconds that a new chat session lasts' },
    ],
  },
});

/** Without a customer, the session is for the person at the desk, who plays the riders. */
export function openChatSession(customerId?: string) {
  const token = randomUUID();
  const endsAt = Date.now() + chat.state.sessionLifeInSeconds * 1000;
  chat.state.sessions.set(token, { customerId, endsAt });
  return { token, expiresAt: endsAt };
}

export const toChatId = (customerId: string) => `customer-${customerId}`;

const DAY = 24 * 60 * 60 * 1000;
const KEPT_FOR = 9 * DAY;

function openChannel(order: ServiceOrder) {
  const { chat: { channelId = '' } = {}, rider, userId, toName } = order;
  if (!channelId || !rider || chat.state.channels.has(channelId)) return;
  const channel: ServiceChannel = {
    id: channelId,
    order,
    customer: { userId: toChatId(userId), nickname: toName },
    rider: { userId: rider.fleetId ?? '', nickname: rider.name, profileUrl: rider.imageUrl },
    riderPhone: rider.phone ?? '',
    messages: [],
    deliveredAt: new Map(),
    readAt: new Map(),
    typing: new Set(),
  };
  seedConversation(channel);
  chat.state.channels.set(channelId, channel);
}

const getNewest = ({ messages, order }: ServiceChannel) => messages.at(-1)?.createdAt ?? Date.parse(order.assignedAt ?? '');

/** A customer's recent conversations, newest first. Each rider of an order has one. */
export function findChannels(userId: string) {
  for (const order of getOrdersOf(userId)) if (order.userId === userId) openChannel(order);
  return [...chat.state.channels.values()]
    .filter((channel) => channel.order.userId === userId && getNewest(channel) > Date.now() - KEPT_FOR)
    .sort((one, other) => getNewest(other) - getNewest(one));
}

/** All conversations, for the person at the desk who plays the riders. */
export function findAllChannels() {
  for (const one of order.state.orders) if (!getIsOrderCompleted(one.status)) openChannel(one);
  return [...chat.state.channels.values()];
}

/** The conversation that the desk's buttons change. */
const getLatest = () => findChannels(getCustomer())[0] ?? refuse(409, 'No rider has an order of this customer yet.');

function archive() {
  const latest = getLatest();
  latest.isClosed = !isFrozen(latest);
}

function mute() {
  const latest = getLatest();
  latest.isMuted = !latest.isMuted;
}

/** The service's record of a conversation: a `Conversation` with texts in both languages. */
function toConversation(channel: ServiceChannel) {
  const { id, order, rider, riderPhone, messages } = channel;
  const last = messages.at(-1);
  return {
    id,
    status: isFrozen(channel) ? 'archived' : 'active',
    rider: { name: rider.nickname, phone: riderPhone },
    merchant: { name: order.fromName },
    order: { id: order.id, grandTotalPrice: order.grandTotalPrice },
    lastMessage: last && { message: last.text ?? '', type: last.file ? 'FILE' : 'MESG', updatedAt: new Date(last.createdAt).toISOString() },
  };
}
