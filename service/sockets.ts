import type { IncomingMessage } from 'node:http';
import type { FastifyInstance } from 'fastify';
import { type ServerOptions, type WebSocket, WebSocketServer } from 'ws';

const ownPaths = new Set<string>();

/** Whether a WebSocket is for the service. During development all others are for the bundler. */
export const isOwnSocket = ({ url = '' }: IncomingMessage) => ownPaths.has(url);

/** Accepts the apps' WebSockets at a path, on the same port as everything else. */
export function acceptSockets(
  server: FastifyInstance,
  path: string,
  accept: (socket: WebSocket, request: IncomingMessage) => void,
  options?: ServerOptions,
) {
  ownPaths.add(path);
  const sockets = new WebSocketServer({ ...options, noServer: true });
  server.server.on('upgrade', (request, socket, head) => {
    if (request.url === path) sockets.handleUpgrade(request, socket, head, accept);
  });
}

export function refuseOtherSockets(server: FastifyInstance) {
  server.server.on('upgrade', (request, socket) => {
    if (!isOwnSocket(request)) socket.destroy();
  });
}
