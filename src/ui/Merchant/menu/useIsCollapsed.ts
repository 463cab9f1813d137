import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** Scrolled this far, the bar that stays can be seen well enough to be pressed. */
const TOUCHABLE_FROM = 50;

/** Whether the bar that stays at the top has taken over from the one on the merchant's picture. */
export function useIsCollapsed(scrollY: Animated.Value) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  useEffect(() => {
    const id = scrollY.addListener(({ value }) => setIsCollapsed(value >= TOUCHABLE_FROM));
    return () => scrollY.removeListener(id);
  }, [scrollY]);
  return isCollapsed;
}
