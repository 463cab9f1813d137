const listeners = new Map<string, Set<(data: never) => void>>();

/** Speaks for the outside world in a test. */
export const fake = {
  tell(kind: string, data: unknown = null) {
    for (const listener of listeners.get(kind) ?? []) listener(data as never);
  },
};

export function onOutside<Data>(kind: string, listener: (data: Data) => void) {
  const others = listeners.get(kind) ?? new Set();
  listeners.set(kind, others.add(listener));
  return () => void others.delete(listener);
}
