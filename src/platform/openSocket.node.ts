import { WebSocket as NodeSocket } from 'ws';

/** As in a browser, what follows from one message is done before the next one is heard. */
export const openSocket = (address: string) => new NodeSocket(address, { allowSynchronousEvents: false }) as unknown as WebSocket;
