const listeners = new Set<(isConnected: boolean) => void>();

/** Cuts and mends the connection in a test. */
export const fake = {
  setConnected(isConnected: boolean) {
    for (const listener of listeners) listener(isConnected);
  },
};

export function watchNetwork(listener: (isConnected: boolean) => void) {
  listeners.add(listener);
  listener(true);
  return () => void listeners.delete(listener);
}
