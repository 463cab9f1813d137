import { WebSocket } from 'ws';

type Emit = (event: string, details: object) => void;

/** React Native's connections that stay open, such as the chat's. What isn't text is handed over as base64. */
export function createSockets(emit: Emit) {
  const sockets = new Map<number, WebSocket>();
  return {
    modules: {
      WebSocketModule: {
        connect(url: string, protocols: string[] | null, _: object, id: number) {
          const socket = new WebSocket(url, protocols ?? []);
          sockets.set(id, socket);
          socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
          socket.on('message', (content: Buffer, isBinary) =>
            emit('websocketMessage', { id, type: isBinary ? 'binary' : 'text', data: content.toString(isBinary ? 'base64' : 'utf8') }),
          );
          socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
          socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: reason.toString() }));
        },
        send: (text: string, id: number) => sockets.get(id)?.send(text),
        sendBinary: (content: string, id: number) => sockets.get(id)?.send(Buffer.from(content, 'base64')),
        close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
      },
    },
    close() {
      for (const socket of sockets.values()) socket.terminate();
    },
  };
}
