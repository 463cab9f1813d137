import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** Breathes for ever, for the grey shapes that stand in for what is loading. The browser does it by itself, also while the app is busy. */
export const Pulsing = ({ style, ...properties }: ViewProps) => <View {...properties} style={[style, styles.pulsing]} />;

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { '50%': { opacity: 0.5 } },
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
