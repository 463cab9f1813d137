import { WebSocket } from 'ws';

type Emit = (event: string, details: object) => void;

/** React Native's connections that stay open, such as the chat's. */
export function createSockets(emit: Emit) {
  const sockets = new Map<number, WebSocket>();
  return {
    modules: {
      WebSocketModule: {
        connect(url: string, _: unknown, __: unknown, id: number) {
          const socket = new WebSocket(url);
          sockets.set(id, socket);
          socket.on('open', () => emit('websocketOpen', { id, protocol: '' }));
          socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
          socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
          socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
        },
        send: (text: string, id: number) => sockets.get(id)?.send(text),
        close: (_: number, __: string, id: number) => sockets.get(id)?.close(),
      },
    },
    close() {
      for (const socket of sockets.values()) socket.terminate();
    },
  };
}
