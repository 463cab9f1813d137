import { KeyboardAvoidingView as NativeView, StyleSheet, type ViewProps } from 'react-native';

/** A screen's body that ends where the keyboard begins. In a browser the page itself does that. */
export function KeyboardAvoidingView({ style, ...properties }: ViewProps) {
  return <NativeView behavior="padding" {...properties} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
