import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Turns its content in an endless loop, once a second. CSS does this here, so it stays smooth while the app is busy. */
export const Spinning = ({ children }: { readonly children: ReactNode }) => <View style={styles.spinning}>{children}</View>;

const styles = StyleSheet.create({
  spinning: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '1s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
