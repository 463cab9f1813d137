import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** Fades in and out in an endless loop, for the grey placeholders of loading content. CSS does this here, so it stays smooth while the app is busy. */
export const Pulsing = ({ style, ...properties }: ViewProps) => <View {...properties} style={[style, styles.pulsing]} />;

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { '50%': { opacity: 0.5 } },
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
