import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/ui/commons/motion';

type Props = {
  /** Views with a lower number appear first. */
  readonly order: number;
  readonly children: ReactNode;
};

/** Moves up into place, once. */
export function Rising({ order, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 800, delay: order * 120, easing: Easing.inOut(Easing.cubic), useNativeDriver }).start();
  }, [progress, order]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [80, 0] });
  return <Animated.View style={[styles.row, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ row: { alignSelf: 'stretch', alignItems: 'center' } });
