import type { FastifyInstance } from 'fastify';
import type { ChatQuestions } from '../../src/model/chat/protocol';
import { refuse } from '../refuse';
import { chat, findAllChannels, findChannels, openChatSession, toChatId } from './chat';
import { endTyping, findChange, findSpeaker, mark, remove, setTyping, tellChange, tellTyping, write } from './chatChannel';
import { findFile, openUpload } from './chatFiles';
import { addChatLines, type ChatLine, lines, type Network } from './chatLines';
import { answerAsRider } from './chatRider';

type Answers = { readonly [Name in keyof ChatQuestions]: (line: ChatLine, question: ChatQuestions[Name][0]) => unknown };

/** The chat service's answer to each question of a client. */
const answers: Answers = {
  connect(line, { token }) {
    const session = chat.state.sessions.get(token);
    if (!session || session.endsAt <= Date.now()) refuse(401, 'This session is over.', 'SESSION_OVER');
    line.session = session;
    for (const channel of findAll(line)) tellTyping(line, channel);
    return {
      userId: toChatId(session.customerId ?? ''),
      now: Date.now(),
      channels: findAll(line).flatMap((channel) => findChange(line, channel) ?? []),
    };
  },

  getMessages(line, { channelId, before, limit }) {
    const { messages } = find(line, channelId).channel;
    const end = before === undefined ? messages.length : messages.findIndex(({ id }) => id === before);
    const start = Math.max(0, end - limit);
    return { messages: messages.slice(start, Math.max(0, end)), hasOlder: start > 0 };
  },

  openUpload(line, { channelId }) {
    find(line, channelId);
    return { url: openUpload(chat.state.files) };
  },

  sendMessage(line, { channelId, id, text, file }) {
    const { channel, speaker } = find(line, channelId);
    if (typeof id !== 'string' || typeof (text ?? '') !== 'string') refuse(400, 'A message is a text.');
    const message = write(channel, speaker, id, file ? { file: findFile(chat.state.files, file) } : { text });
    if (speaker === channel.customer) void answerAsRider(channel, () => hasRider(channel.id));
    return message;
  },

  deleteMessage(line, { channelId, messageId }) {
    const { channel, speaker } = find(line, channelId);
    remove(channel, speaker, messageId);
  },

  markRead(line, { channelId }) {
    const { channel, speaker } = find(line, channelId);
    mark(channel, 'readAt', speaker);
  },

  setTyping(line, { channelId, isTyping }) {
    const { channel, speaker } = find(line, channelId);
    setTyping(channel, speaker, isTyping);
  },

  setPushTrigger(line, { channelId, option }) {
    const { channel } = find(line, channelId);
    if (option === 'off') line.quietChannels.add(channel.id);
    else line.quietChannels.delete(channel.id);
  },

  ping: () => undefined,
};

/** Riders answer automatically, except while the person at the desk plays them. */
const hasRider = (channelId: string) =>
  chat.state.answers && chat.state.channels.has(channelId) && ![...lines].some(({ session }) => session && !session.customerId);

const findAll = ({ session }: ChatLine) => {
  if (!session) return [];
  return session.customerId ? findChannels(session.customerId) : findAllChannels();
};

/** The channel with this id, and the member for whom the connection speaks. Refused if it has no access. */
function find(line: ChatLine, channelId: string) {
  const channel = chat.state.channels.get(channelId);
  const speaker = channel && findSpeaker(channel, line.session);
  return speaker ? { channel, speaker } : refuse(404, 'There is no such channel.');
}

/** How often the service checks whether an order has opened or closed a conversation, in milliseconds. */
const INTERVAL = 1000;

/** The chat connections of apps, and of the person at the desk who plays the riders. */
export function addChat(server: FastifyInstance, getNetwork: () => Network) {
  server.post('/desk/riders', () => openChatSession());

  addChatLines(server, {
    getNetwork,
    onEnd: (line) => {
      for (const channel of chat.state.channels.values()) endTyping(line, channel);
    },
    answer: (line, ask, question) =>
      ask in answers ? answers[ask as keyof Answers](line, question as never) : refuse(400, `The chat service doesn't know ${ask}.`),
  });

  const timer = setInterval(() => {
    for (const line of lines) {
      const isOver = line.session && (line.session.endsAt <= Date.now() || ![...chat.state.sessions.values()].includes(line.session));
      if (getNetwork().isOffline || isOver) line.cut();
      else for (const channel of findAll(line)) tellChange(line, channel);
    }
  }, INTERVAL);
  server.addHook('onClose', async () => clearInterval(timer));
}
