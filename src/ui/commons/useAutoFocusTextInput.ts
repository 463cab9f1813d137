import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

/** Brings up the keyboard a moment after the screen has appeared. */
export function useAutoFocusTextInput(input: RefObject<TextInput | null>, isEnabled = true) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the screen as it first stands.
  useEffect(() => {
    if (!isEnabled) return;
    const timer = setTimeout(() => input.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, []);
}
