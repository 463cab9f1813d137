import { Animated, StyleSheet } from 'react-native';
import type { PinnedProps } from './pinnedProps';

/** The upper end of a list that stays where it is, while the rest of the list moves over it. */
export function Pinned({ scrollY, height, children }: PinnedProps) {
  const translateY = scrollY.interpolate({ inputRange: [0, height], outputRange: [0, height], extrapolate: 'clamp' });
  return <Animated.View style={[styles.area, { height, transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
});
