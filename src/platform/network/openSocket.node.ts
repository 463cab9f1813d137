import { WebSocket as NodeSocket } from 'ws';

/** As in a browser, each message is handled completely before the next one. */
export const openSocket = (address: string) => new NodeSocket(address, { allowSynchronousEvents: false }) as unknown as WebSocket;
