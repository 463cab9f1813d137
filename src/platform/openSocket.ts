/** A line on which both sides speak whenever they like. */
export const openSocket = (address: string) => new WebSocket(address);
