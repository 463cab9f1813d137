type Options = RequestInit & { readonly headers: Readonly<Record<string, string>> };

/** Sends a request whose answer isn't stored on the phone. iPhones need both words; React Native's own `cache` would change the address. */
export const fetchUnstored = (address: string, { headers, ...options }: Options) =>
  fetch(address, { ...options, headers: { ...headers, 'Cache-Control': 'no-store, no-cache' } });
