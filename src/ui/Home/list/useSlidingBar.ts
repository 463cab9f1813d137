import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { glide } from '@/ui/commons/motion';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';

/** Smaller moves are ignored, because a resting finger trembles. */
const LEAST_MOVE = 5;

/** Hides the bar while the customer scrolls down, and shows it while they scroll up. At the top of the list it always stays. */
export function useSlidingBar(scrollY: Animated.Value, height: number, isFixed: boolean) {
  const [slide] = useState(() => new Animated.Value(0));
  const last = useRef({ y: 0, isShown: true });

  useScrollOffset(scrollY, (y) => {
    const { current } = last;
    const way = current.y - y;
    current.y = y;
    if (isFixed || (y >= DeviceInitialHeight && Math.abs(way) <= LEAST_MOVE)) return;
    const isShown = y < DeviceInitialHeight || way > 0;
    if (isShown === current.isShown) return;
    current.isShown = isShown;
    glide(slide, isShown ? 0 : -height, 300).start();
  });
  return slide;
}
