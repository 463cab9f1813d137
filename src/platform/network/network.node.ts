/** Lets a test cut and restore the connection. */
export const fake = {
  listeners: new Set<(isConnected: boolean) => void>(),
  setConnected(isConnected: boolean) {
    for (const listener of fake.listeners) listener(isConnected);
  },
};

export function watchNetwork(listener: (isConnected: boolean) => void) {
  fake.listeners.add(listener);
  listener(true);
  return () => void fake.listeners.delete(listener);
}
