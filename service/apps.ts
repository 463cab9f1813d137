import type { FastifyInstance, FastifyReply } from 'fastify';

const streams = new Set<FastifyReply>();

/** Tells the running apps what the outside world does: a push, a link, a change of configuration. */
export function tellApps(kind: string, data: unknown) {
  for (const { raw } of streams) raw.write(`event: ${kind}\ndata: ${JSON.stringify(data)}\n\n`);
}

/** The line that every running app holds open. */
export function addAppLine(server: FastifyInstance) {
  server.get('/desk/events', (request, reply) => {
    reply.hijack();
    reply.raw.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    reply.raw.write(':\n\n');
    streams.add(reply);
    request.raw.on('close', () => streams.delete(reply));
  });
}
