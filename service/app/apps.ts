import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { withWholeAddresses } from '../addresses';
import { translateFor } from '../language';

type RunningApp = { readonly phone: string; readonly reply: FastifyReply };

const runningApps = new Set<RunningApp>();

const COOKIE = 'zorbin-phone';
/** Each phone or browser gets an id in a cookie when it connects, and sends it with all requests. */
export const readPhone = ({ headers }: FastifyRequest) => headers.cookie?.match(`${COOKIE}=([\\w-]+)`)?.[1];

export const markPhone = (phone: string) => ({ 'Set-Cookie': `${COOKIE}=${phone}; Path=/; Max-Age=31536000; HttpOnly; SameSite=Lax` });

export const isRunning = (phone?: string) => [...runningApps].some((app) => app.phone === phone);

/** Sends an event to the running apps: a push, a link or a change of the settings. With `phones`, only to these. */
export function tellApps(kind: string, data: unknown, phones?: ReadonlySet<string | undefined>) {
  for (const { phone, reply } of runningApps) {
    if (phones && !phones.has(phone)) continue;
    const text = withWholeAddresses(reply.request, JSON.stringify(translateFor(reply.request, data)));
    reply.raw.write(`event: ${kind}\ndata: ${text}\n\n`);
  }
}

/** The connection that every running app keeps open for events. */
export function addAppEvents(server: FastifyInstance) {
  server.get('/desk/events', (request, reply) => {
    const app = { phone: readPhone(request) ?? randomUUID(), reply };
    reply.hijack();
    reply.raw.writeHead(200, {
      'Content-Type': 'text/event-stream',
      'Cache-Control': 'no-store',
      ...markPhone(app.phone),
    });
    // On Android a GET ends after 30 seconds of silence.
    const beat = () => reply.raw.write(':\n\n');
    beat();
    const beating = setInterval(beat, 10_000);
    runningApps.add(app);
    request.raw.on('close', () => {
      clearInterval(beating);
      runningApps.delete(app);
    });
  });
}
