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

const styles = StyleSheet.create({ body: { flex: 1 } });
