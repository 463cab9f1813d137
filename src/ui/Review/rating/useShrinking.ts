import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isMotionUnwanted, settle } from '@/ui/commons/motion';

/** A length that shrinks to half once there is a rating. */
export function useShrinking(length: number, isSmall: boolean) {
  const [share] = useState(() => new Animated.Value(isSmall ? 0.5 : 1));
  useEffect(() => {
    const duration = isMotionUnwanted() ? 0 : 250;
    Animated.timing(share, { toValue: isSmall ? 0.5 : 1, duration, easing: settle, useNativeDriver: false }).start();
  }, [share, isSmall]);
  return share.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
}
