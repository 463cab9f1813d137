import type { MouseEvent } from 'react';
import { type KeyboardAvoidingViewProps, StyleSheet, View } from 'react-native';

/** The page itself ends where the keyboard begins. As on a phone, a press on a button leaves the keyboard up. */
export function KeyboardAvoidingView({ style, children }: KeyboardAvoidingViewProps) {
  return (
    <View {...{ onMouseDown: keepFocus }} style={[styles.body, style]}>
      {children}
    </View>
  );
}

function keepFocus(event: MouseEvent) {
  if (document.activeElement?.matches('input, textarea') && (event.target as Element).closest('[role=button], [role=menuitem]'))
    event.preventDefault();
}

/** Below a field there may stand why its text won't do. */
const ROOM = 24;

/** Brings what one types in out from under the foot of its screen, also when the keyboard has come up since. */
function showField() {
  const field = document.activeElement;
  if (!field?.matches('input, textarea')) return;
  let area = field.parentElement;
  while (area && !/auto|scroll/.test(getComputedStyle(area).overflowY)) area = area.parentElement;
  const hidden = area && field.getBoundingClientRect().bottom + ROOM - area.getBoundingClientRect().bottom;
  if (hidden && hidden > 0) area?.scrollBy(0, hidden);
}

for (const event of ['focusin', 'resize']) window.addEventListener(event, () => requestAnimationFrame(showField));

const styles = StyleSheet.create({ body: { flex: 1 } });
