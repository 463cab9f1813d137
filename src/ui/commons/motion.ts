import { AccessibilityInfo, Animated, Easing } from 'react-native';

/** Phones can animate views natively; browsers can't. */
export const useNativeDriver = process.env.EXPO_OS !== 'web';

/** The easing for views that move into place: fast at first, slow at the end. */
export const settle = Easing.out(Easing.cubic);

let isStill = false;
AccessibilityInfo.isReduceMotionEnabled().then((isOn) => {
  isStill = isOn;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (isOn) => {
  isStill = isOn;
});

/** Whether the user has turned animations off in the phone's settings. */
export const isMotionUnwanted = () => isStill;

/** Moves a value smoothly, or at once if animations are turned off. */
export const glide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration: isStill ? 0 : duration, easing: settle, useNativeDriver });

/** Updates a value with the scroll position: `<Animated.ScrollView {...trackScroll(scrollY)}>`. */
export const trackScroll = (scrollY: Animated.Value) => ({
  scrollEventThrottle: 16,
  onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver }),
});

/** A number, colour or angle that changes with a value, such as the scroll position, within the limits of its range. */
export const follow = (value: Animated.Value, inputRange: number[], outputRange: number[] | string[]) =>
  value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
