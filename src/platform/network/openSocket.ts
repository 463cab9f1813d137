/** A connection on which both sides can send at any time. */
export const openSocket = (address: string) => new WebSocket(address);
