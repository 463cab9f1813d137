import { useIsFocused } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';

let hiding = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  hiding += by;
  for (const listen of listeners) listen();
}

/** Hides the floating buttons to the baskets and the ongoing orders while the calling screen is in front. */
export function useHideShortcuts() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    change(1);
    return () => change(-1);
  }, [isFocused]);
}

function subscribe(listen: () => void) {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

export const useAreShortcutsHidden = () => useSyncExternalStore(subscribe, () => hiding > 0);
