import type { IncomingMessage } from 'node:http';
import type { FastifyInstance } from 'fastify';
import type { WebSocket } from 'ws';
import { withWholeAddresses } from '../addresses';
import { wait } from '../clock';
import { translateFor } from '../language';
import { Refusal, refuse } from '../refuse';
import { acceptSockets } from '../sockets';

/** Allows a client to chat: as a customer, or without one as the person at the desk who plays all riders. */
export type ChatSession = { readonly customerId?: string; readonly endsAt: number };

export type Network = { readonly isOffline: boolean; readonly delay: number };

export type ChatConnection = {
  /** Undefined until the first message has brought a token. */
  session?: ChatSession;
  /** The channels whose messages need no push, because they are open on this connection. */
  readonly quietChannels: Set<string>;
  /** The last record of each channel that was sent on this connection. */
  readonly sentRecords: Map<string, string>;
  tell(news: object): void;
  cut(): void;
};

type Options = {
  readonly answer: (connection: ChatConnection, ask: string, question: object) => unknown;
  readonly getNetwork: () => Network;
  readonly onEnd: (connection: ChatConnection) => void;
};

export const connections = new Set<ChatConnection>();

export function cutConnections() {
  for (const connection of connections) connection.cut();
}

/** Enough for the longest text, in bytes. */
const LARGEST_FRAME = 64 * 1024;

const HEARTBEAT = 10_000;

/** Carries questions, answers and events between apps and the chat service. */
export function addChatConnections(server: FastifyInstance, { answer, getNetwork, onEnd }: Options) {
  function take(socket: WebSocket, { headers }: IncomingMessage) {
    const send = (frame: object) =>
      socket.send(withWholeAddresses({ protocol: 'http', host: headers.host ?? '' }, JSON.stringify(translateFor({ headers }, frame))));
    const connection: ChatConnection = {
      quietChannels: new Set(),
      sentRecords: new Map(),
      tell: (news) => send({ news }),
      cut: () => socket.terminate(),
    };

    async function serve(text: string) {
      const { isOffline, delay } = getNetwork();
      if (isOffline) return connection.cut();
      if (delay > 0) await wait(delay);
      const { id, ask, question } = readFrame(text);
      try {
        send({ id, answer: answer(connection, ask, question) ?? null });
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        send({ id, refusal: { ...error.body, status: error.status } });
      }
    }

    // Questions are answered one by one, so that each answer contains the newest state.
    let last = Promise.resolve();
    socket.on('message', (text) => {
      last = last
        .then(() => serve(String(text)))
        .catch((error) => {
          console.error(error);
          connection.cut();
        });
    });
    // A phone that goes offline doesn't close its connection, so it is tested regularly.
    let isThere = true;
    const heartbeat = setInterval(() => {
      if (!isThere) return connection.cut();
      isThere = false;
      socket.ping();
    }, HEARTBEAT);
    socket.on('pong', () => {
      isThere = true;
    });
    socket.on('error', () => undefined);
    socket.on('close', () => {
      clearInterval(heartbeat);
      connections.delete(connection);
      onEnd(connection);
    });
    connections.add(connection);
    if (getNetwork().isOffline) connection.cut();
  }
  acceptSockets(server, '/chat', take, { maxPayload: LARGEST_FRAME });
  server.addHook('onClose', async () => cutConnections());
}

function readFrame(text: string) {
  const { id, ask, question } = JSON.parse(text);
  return typeof ask === 'string' && typeof question === 'object' && question ? { id, ask, question } : refuse(400, 'This is no question.');
}
