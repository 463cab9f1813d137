/** Calls the listener with the state of the connection, now and after each change. */
export function watchNetwork(listener: (isConnected: boolean) => void) {
  // A service on this machine answers without a network, too.
  listener(navigator.onLine || location.hostname === 'localhost');
  const stop = new AbortController();
  window.addEventListener('online', () => listener(true), { signal: stop.signal });
  window.addEventListener('offline', () => listener(false), { signal: stop.signal });
  return () => stop.abort();
}
