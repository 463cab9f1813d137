import type { IncomingMessage } from 'node:http';
import { Aedes, type Client } from 'aedes';
import type { FastifyInstance } from 'fastify';
import { createWebSocketStream, type WebSocket } from 'ws';
import { acceptSockets } from '../../sockets';

/** How often a rider's phone reports its position, in milliseconds. */
const INTERVAL = 3000;

type Sessions = {
  readonly hasSession: (id: string) => boolean;
  /** The current report of a session, and whether it is the last one. */
  readonly getReport: (id: string) => { readonly message: object; readonly isLast: boolean };
};

const clients = new Set<Client>();

/** Closes all connections; the apps connect again by themselves. */
export function cutFeeds() {
  for (const client of clients) client.close();
}

/** The courier firm's MQTT broker. A client that knows the id of a session gets its rider's position. Clients can't send anything. */
export function addRiderFeed(server: FastifyInstance, sessions: Sessions) {
  let broker: Promise<Aedes> | undefined;
  const take = async (socket: WebSocket, request: IncomingMessage) => {
    broker ??= openBroker(sessions);
    (await broker).handle(createWebSocketStream(socket), request);
  };
  acceptSockets(server, '/rider-feed', take, { handleProtocols: () => 'mqtt' });
  server.addHook('onClose', async () => (await broker)?.close());
}

async function openBroker({ hasSession, getReport }: Sessions) {
  const broker = await Aedes.createBroker({
    authorizePublish: (_, __, callback) => callback(new Error('Only riders speak here.')),
    authorizeSubscribe: (_, subscription, callback) => callback(null, hasSession(subscription.topic) ? subscription : null),
  });
  const timers = new Map<Client, ReturnType<typeof setInterval>>();
  const stop = (client: Client) => {
    clearInterval(timers.get(client));
    timers.delete(client);
  };

  broker.on('client', (client) => void clients.add(client));
  broker.on('clientDisconnect', (client) => {
    clients.delete(client);
    stop(client);
  });
  broker.on('subscribe', ([subscription], client) => {
    const topic = subscription?.topic ?? '';
    if (!hasSession(topic)) return;
    const report = () => {
      const { message, isLast } = getReport(topic);
      const payload = JSON.stringify([message]);
      client.publish({ cmd: 'publish', topic, payload, qos: 1, retain: false, dup: false }, () => undefined);
      if (isLast) stop(client);
    };
    stop(client);
    timers.set(client, setInterval(report, INTERVAL));
    report();
  });
  return broker;
}
