/*
 * Passes what reaches this catch-all route on to the bundler's server on a local port. Ordinary
 * requests are streamed there and back through a second HTTP request. WebSocket upgrades go over a
 * plain TCP connection instead, except those that belong to the service itself.
 */
import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import { connect, type Socket } from 'node:net';
import type { FastifyInstance } from 'fastify';
import { isOwnSocket } from './sockets';

/** During development the bundler's own server delivers the app, and reloads it after each change. */
export function addDevServer(server: FastifyInstance, port: number) {
  server.route({
    // Not OPTIONS: with it a browser asks the API whether it may send something there.
    method: ['GET', 'HEAD', 'POST'],
    url: '/*',
    onRequest: (incoming, reply, done) => {
      // Fastify must not answer by itself, since forward writes to the raw response. This happens
      // in onRequest, before the body is parsed, so the body can still be streamed.
      reply.hijack();
      forward(incoming.raw, reply.raw, port);
      done();
    },
    handler: () => undefined,
  });

  server.server.on('upgrade', (incoming: IncomingMessage, socket: Socket, head: Buffer) => {
    if (isOwnSocket(incoming)) return;
    const bundler = connect(port, 'localhost', () => {
      // The raw headers alternate between names and values: ['Host', 'a'] becomes "Host: a".
      const headers = incoming.rawHeaders.flatMap((name, index, all) => (index % 2 === 0 ? `${name}: ${all[index + 1]}\r\n` : []));
      bundler.write(`${incoming.method} ${incoming.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
      // Bytes that arrived together with the upgrade request would be lost without this.
      bundler.write(head);
      bundler.pipe(socket).pipe(bundler);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
  });
}

function forward(incoming: IncomingMessage, answer: ServerResponse, port: number) {
  const { method, url: path, headers } = incoming;
  const outgoing = request({ host: 'localhost', port, method, path, headers }, (response) => {
    answer.writeHead(response.statusCode ?? 502, response.headers);
    response.pipe(answer);
  });
  // While the bundler can't be reached, the browser tries again after a second.
  outgoing.on('error', () => answer.writeHead(503, { 'Content-Type': 'text/html', Refresh: '1' }).end('The app is being built …'));
  incoming.pipe(outgoing);
}
