/** Sends a request whose answer the browser doesn't store. */
export const fetchUnstored = (address: string, options: RequestInit) => fetch(address, { ...options, cache: 'no-store' });
