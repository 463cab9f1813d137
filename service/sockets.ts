import type { IncomingMessage } from 'node:http';
import type { FastifyInstance } from 'fastify';
import { type ServerOptions, type WebSocket, WebSocketServer } from 'ws';

const ownPaths = new Set<string>();

/** Whether a line that somebody opens is meant for the service itself: while developing, the bundler takes others. */
export const isOwnLine = ({ url = '' }: IncomingMessage) => ownPaths.has(url);

/** Takes the lines that apps open at a path, on the port of everything else. */
export function takeLines(server: FastifyInstance, path: string, take: (line: WebSocket, request: IncomingMessage) => void, options?: ServerOptions) {
  ownPaths.add(path);
  const sockets = new WebSocketServer({ ...options, noServer: true });
  server.server.on('upgrade', (request, socket, head) => {
    if (request.url === path) sockets.handleUpgrade(request, socket, head, take);
  });
}

export function refuseOtherLines(server: FastifyInstance) {
  server.server.on('upgrade', (request, socket) => {
    if (!isOwnLine(request)) socket.destroy();
  });
}
