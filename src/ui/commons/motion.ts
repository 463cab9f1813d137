import { AccessibilityInfo, Animated, Easing } from 'react-native';

/** Phones move views beside the app's own work; a browser has no other thread for it. */
export const useNativeDriver = process.env.EXPO_OS !== 'web';

/** How things come to rest: quick at first, gently in the end. */
export const settle = Easing.out(Easing.cubic);

let isStill = false;
AccessibilityInfo.isReduceMotionEnabled().then((isOn) => {
  isStill = isOn;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (isOn) => {
  isStill = isOn;
});

/** Whether somebody wants to see no motion: nothing moves by itself then. */
export const isMotionUnwanted = () => isStill;

/** Moves something to its place. Who wants to see no motion finds it there. */
export const glide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration: isStill ? 0 : duration, easing: settle, useNativeDriver });

/** Lets a value go along with what is scrolled: `<Animated.ScrollView {...trackScroll(scrollY)}>`. */
export const trackScroll = (scrollY: Animated.Value) => ({
  scrollEventThrottle: 16,
  onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver }),
});
