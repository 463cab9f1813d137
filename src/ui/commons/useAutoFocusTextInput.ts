import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

/** Opens the keyboard a moment after the screen has appeared. */
export function useAutoFocusTextInput(input: RefObject<TextInput | null>, isEnabled = true) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen opens.
  useEffect(() => {
    if (!isEnabled) return;
    const timer = setTimeout(() => input.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, []);
}
