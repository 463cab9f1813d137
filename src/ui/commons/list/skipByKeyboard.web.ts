import type { View } from 'react-native';

/** The `ref` of a view that repeats another one: fingers can press its buttons, but the keyboard skips them. */
export function skipByKeyboard(view: View | null) {
  const stops = (view as HTMLElement | null)?.querySelectorAll<HTMLElement>('button, a, [tabindex]') ?? [];
  for (const stop of stops) stop.tabIndex = -1;
}
