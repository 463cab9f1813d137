import { useSyncExternalStore } from 'react';

/** Drawings by name. Those that the first screens don't need come with `joinLater`. */
export function createDrawings<Name extends string, Drawing>(
  all: { [Key in Name]?: Drawing },
  loadLater: () => Promise<{ readonly [Key in Name]?: Drawing }>,
) {
  const listeners = new Set<() => void>();
  const follow = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  return {
    all,
    async joinLater() {
      Object.assign(all, await loadLater());
      for (const listener of listeners) listener();
    },
    /** Who asks before it has come is drawn again with it. */
    useDrawing: (name: Name | undefined) => useSyncExternalStore(follow, () => name && all[name]),
  };
}
