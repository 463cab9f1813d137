import { useState } from 'react';
import type { Animated } from 'react-native';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';

/** From this scroll position on, the fixed bar is visible enough to be pressed. */
const TOUCHABLE_FROM = 50;

/** Whether the fixed bar has replaced the one on the merchant's picture. */
export function useIsCollapsed(scrollY: Animated.Value) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  useScrollOffset(scrollY, (offset) => setIsCollapsed(offset >= TOUCHABLE_FROM));
  return isCollapsed;
}
