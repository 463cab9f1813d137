/** Lets a test send the events of outside services. */
export const fake = {
  listeners: new Map<string, Set<(data: never) => void>>(),
  tell(kind: string, data: unknown = null) {
    for (const listener of fake.listeners.get(kind) ?? []) listener(data as never);
  },
};

export function onVendorEvent<Data>(kind: string, listener: (data: Data) => void) {
  const others = fake.listeners.get(kind) ?? new Set();
  fake.listeners.set(kind, others.add(listener));
  return () => void others.delete(listener);
}
