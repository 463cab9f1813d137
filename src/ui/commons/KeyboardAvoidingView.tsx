import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as NativeView, StyleSheet } from 'react-native';

/** A screen's body that ends where the keyboard begins. */
export function KeyboardAvoidingView({ style, ...properties }: KeyboardAvoidingViewProps) {
  return <NativeView behavior="padding" {...properties} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
