import type { FastifyInstance, FastifyReply } from 'fastify';
import { withWholeAddresses } from './addresses';
import { speakTo } from './language';

const lines = new Set<FastifyReply>();

/** Tells the running apps what the outside world does: a push, a link, a change of configuration. */
export function tellApps(kind: string, data: unknown) {
  for (const { raw, request } of lines) raw.write(`event: ${kind}\ndata: ${withWholeAddresses(request, JSON.stringify(speakTo(request, data)))}\n\n`);
}

/** The line that every running app holds open. */
export function addAppLine(server: FastifyInstance) {
  server.get('/desk/events', (request, reply) => {
    reply.hijack();
    reply.raw.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    reply.raw.write(':\n\n');
    lines.add(reply);
    request.raw.on('close', () => lines.delete(reply));
  });
}
