import { useState } from 'react';
import type { Animated } from 'react-native';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';

/** Scrolled this far, the bar that stays can be seen well enough to be pressed. */
const TOUCHABLE_FROM = 50;

/** Whether the bar that stays at the top has taken over from the one on the merchant's picture. */
export function useIsCollapsed(scrollY: Animated.Value) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  useScrollOffset(scrollY, (offset) => setIsCollapsed(offset >= TOUCHABLE_FROM));
  return isCollapsed;
}
