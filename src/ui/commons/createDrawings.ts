import { useSyncExternalStore } from 'react';

/** Drawings by name. Those that the first screens don't need come with `loadLazy`. */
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
    /** Who asks before it has come is drawn again with it. */
    useDrawing: (name: Name | undefined) => useSyncExternalStore(follow, () => name && all[name]),
  };
}
