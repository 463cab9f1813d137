import { useSyncExternalStore } from 'react';

/** Drawings by name. Those that the first screens don't need are loaded with `loadLazy`. */
export function createDrawings<Name extends string, Drawing>(
  all: { [Key in Name]?: Drawing },
  load: () => Promise<{ readonly [Key in Name]?: Drawing }>,
) {
  const listeners = new Set<() => void>();
  const follow = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  return {
    all,
    async loadLazy() {
      Object.assign(all, await load());
      for (const listener of listeners) listener();
    },
    /** A view that uses a drawing before it has loaded is drawn again afterwards. */
    useDrawing: (name: Name | undefined) => useSyncExternalStore(follow, () => name && all[name]),
  };
}
