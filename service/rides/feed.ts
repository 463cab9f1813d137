import { Aedes, type Client } from 'aedes';
import type { FastifyInstance } from 'fastify';
import { createWebSocketStream, WebSocketServer } from 'ws';

/** Where apps reach the broker, on the port of everything else. */
export const FEED = '/rider-feed';
/** How often a rider's phone tells where it is. */
const INTERVAL = 3000;

type Sessions = {
  readonly hasSession: (id: string) => boolean;
  /** What is to be told now, and whether that is all. */
  readonly getReport: (id: string) => { readonly message: object; readonly isLast: boolean };
};

const lines = new Set<Client>();

/** Breaks off every line to the broker; apps come back by themselves. */
export function cutFeeds() {
  for (const client of lines) client.close();
}

/** The courier firm's MQTT broker. Whoever knows the id of a session hears of its rider, and nobody else speaks there. */
export function addRiderFeed(server: FastifyInstance, sessions: Sessions) {
  const sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'mqtt' });
  let broker: Promise<Aedes> | undefined;
  server.server.on('upgrade', (request, socket, head) => {
    if (request.url !== FEED) {
      // Nobody else may be there to answer.
      if (server.server.listenerCount('upgrade') === 1) socket.destroy();
      return;
    }
    broker ??= openBroker(sessions);
    sockets.handleUpgrade(request, socket, head, async (opened) => {
      (await broker)?.handle(createWebSocketStream(opened), request);
    });
  });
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

  broker.on('client', (client) => void lines.add(client));
  broker.on('clientDisconnect', (client) => {
    lines.delete(client);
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
