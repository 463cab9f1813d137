/*
 * Answers the questions that clients ask over their chat connections, and keeps those clients up
 * to date. A question goes to the entry of `answers` that bears its name. `connect` comes first:
 * it puts the session on the connection, and the other answers that concern a channel use that
 * session in `find` to work out who is speaking. Meanwhile a timer goes through the open
 * connections, cuts those that are offline or whose session is over, and tells the others what has
 * changed in their channels.
 */
import type { FastifyInstance } from 'fastify';
import type { ChatQuestions } from '../../src/model/chat/protocol';
import { refuse } from '../refuse';
import { chat, findAllChannels, findChannels, openChatSession, toChatId } from './chat';
import { endTyping, findChange, findSpeaker, mark, remove, setTyping, tellChange, tellTyping, write } from './chatChannel';
import { addChatConnections, type ChatConnection, connections, type Network } from './chatConnections';
import { findFile, openUpload } from './chatFiles';
import { answerAsRider } from './chatRider';

/**
 * Mapped over `ChatQuestions`, so a question that is added there doesn't compile until it has an
 * answer here.
 */
type Answers = { readonly [Name in keyof ChatQuestions]: (connection: ChatConnection, question: ChatQuestions[Name][0]) => unknown };

/** The chat service's answer to each question of a client. */
const answers: Answers = {
  connect(connection, { token }) {
    const session = chat.state.sessions.get(token);
    if (!session || session.endsAt <= Date.now()) refuse(401, 'This session is over.', 'SESSION_OVER');
    // Has to come before `findAll`, which finds no channels for a connection without a session.
    connection.session = session;
    for (const channel of findAll(connection)) tellTyping(connection, channel);
    return {
      userId: toChatId(session.customerId ?? ''),
      now: Date.now(),
      channels: findAll(connection).flatMap((channel) => findChange(connection, channel) ?? []),
    };
  },

  getMessages(connection, { channelId, before, limit }) {
    const { messages } = find(connection, channelId).channel;
    // With 50 messages, a limit of 20 and `before` at index 30, this returns 10 to 29 and
    // `hasOlder` is true. An unknown `before` gives an end of -1, hence an empty page with nothing
    // older.
    const end = before === undefined ? messages.length : messages.findIndex(({ id }) => id === before);
    const start = Math.max(0, end - limit);
    return { messages: messages.slice(start, Math.max(0, end)), hasOlder: start > 0 };
  },

  openUpload(connection, { channelId }) {
    // Called for its refusal alone: without access to the channel there is no address for an
    // upload.
    find(connection, channelId);
    return { url: openUpload(chat.state.files) };
  },

  sendMessage(connection, { channelId, id, text, file }) {
    const { channel, speaker } = find(connection, channelId);
    if (typeof id !== 'string' || typeof (text ?? '') !== 'string') refuse(400, 'A message is a text.');
    const message = write(channel, speaker, id, file ? { file: findFile(chat.state.files, file) } : { text });
    // Not awaited, because the rider takes seconds to answer. It has to follow `write`, since the
    // rider looks up the customer's latest message.
    if (speaker === channel.customer) void answerAsRider(channel, () => hasRider(channel.id));
    return message;
  },

  deleteMessage(connection, { channelId, messageId }) {
    const { channel, speaker } = find(connection, channelId);
    remove(channel, speaker, messageId);
  },

  markRead(connection, { channelId }) {
    const { channel, speaker } = find(connection, channelId);
    mark(channel, 'readAt', speaker);
  },

  setTyping(connection, { channelId, isTyping }) {
    const { channel, speaker } = find(connection, channelId);
    setTyping(channel, speaker, isTyping);
  },

  setPushTrigger(connection, { channelId, option }) {
    const { channel } = find(connection, channelId);
    if (option === 'off') connection.quietChannels.add(channel.id);
    else connection.quietChannels.delete(channel.id);
  },

  ping: () => undefined,
};

/** Riders answer automatically, except while the person at the desk plays them. */
const hasRider = (channelId: string) =>
  chat.state.answers && chat.state.channels.has(channelId) && ![...connections].some(({ session }) => session && !session.customerId);

/**
 * A session without a customer is the desk's, and sees all channels.
 */
const findAll = ({ session }: ChatConnection) => {
  if (!session) return [];
  return session.customerId ? findChannels(session.customerId) : findAllChannels();
};

/** The channel with this id, and the member for whom the connection speaks. Refused if it has no access. */
function find(connection: ChatConnection, channelId: string) {
  const channel = chat.state.channels.get(channelId);
  // A channel that exists but isn't open to this session gets the same 404 as an unknown id.
  const speaker = channel && findSpeaker(channel, connection.session);
  return speaker ? { channel, speaker } : refuse(404, 'There is no such channel.');
}

/** How often the service checks whether an order has opened or closed a conversation, in milliseconds. */
const INTERVAL = 1000;

/** The chat connections of apps, and of the person at the desk who plays the riders. */
export function addChat(server: FastifyInstance, getNetwork: () => Network) {
  server.post('/desk/riders', () => openChatSession());

  addChatConnections(server, {
    getNetwork,
    onEnd: (connection) => {
      for (const channel of chat.state.channels.values()) endTyping(connection, channel);
    },
    answer: (connection, ask, question) =>
      ask in answers ? answers[ask as keyof Answers](connection, question as never) : refuse(400, `The chat service doesn't know ${ask}.`),
  });

  const timer = setInterval(() => {
    for (const connection of connections) {
      // The session is compared as an object, so one that was removed from the state or replaced
      // there is over too. A connection that has no session yet isn't.
      const isOver =
        connection.session && (connection.session.endsAt <= Date.now() || ![...chat.state.sessions.values()].includes(connection.session));
      if (getNetwork().isOffline || isOver) connection.cut();
      else for (const channel of findAll(connection)) tellChange(connection, channel);
    }
  }, INTERVAL);
  server.addHook('onClose', async () => clearInterval(timer));
}
