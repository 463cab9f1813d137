import { Animated, StyleSheet } from 'react-native';
import type { PinnedProps } from './pinnedProps';

/** The top of a list, which stays in place while the rest scrolls over it. */
export function Pinned({ scrollY, height, children }: PinnedProps) {
  const translateY = scrollY.interpolate({ inputRange: [0, height], outputRange: [0, height], extrapolate: 'clamp' });
  return <Animated.View style={[styles.area, { height, transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
});
