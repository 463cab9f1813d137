type Options = RequestInit & { readonly headers: Readonly<Record<string, string>> };

/** Sends a request whose answer isn't stored on the phone. iPhones only obey both words together, and React Native's `cache` would change the address. */
export const fetchUnstored = (address: string, { headers, ...options }: Options) =>
  fetch(address, { ...options, headers: { ...headers, 'Cache-Control': 'no-store, no-cache' } });
