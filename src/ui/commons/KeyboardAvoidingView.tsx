import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as NativeView, StyleSheet } from 'react-native';

/** The body of a screen, which ends at the keyboard. */
export function KeyboardAvoidingView({ style, ...properties }: KeyboardAvoidingViewProps) {
  return <NativeView behavior="padding" {...properties} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
