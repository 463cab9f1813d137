import { Animated, StyleSheet } from 'react-native';
import { follow } from '@/ui/commons/motion';
import type { PinnedProps } from './pinnedProps';

/** The top of a list, which stays in place while the rest scrolls over it. */
export function Pinned({ scrollY, height, children }: PinnedProps) {
  const translateY = follow(scrollY, [0, height], [0, height]);
  return <Animated.View style={[styles.area, { height, transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
});
