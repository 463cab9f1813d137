import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';

/** An envelope that shakes now and then, to draw attention. It is moved by CSS, which works even while the app is busy. */
export const MovingLetter = () => (
  <View style={!isMotionUnwanted() && styles.shaking}>
    <Picture name="verify_email" width={54} />
  </View>
);

const turnTo = (degrees: number) => ({ transform: `rotate(${degrees}deg)` });

const styles = StyleSheet.create({
  shaking: {
    animationKeyframes: { '0%, 80%, 100%': turnTo(0), '84%, 92%': turnTo(-9), '88%, 96%': turnTo(9) },
    animationDuration: '2.8s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
