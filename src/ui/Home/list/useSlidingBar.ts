import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { glide } from '@/ui/commons/motion';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';

/** A finger that rests isn't quite still. */
const LEAST_MOVE = 5;

/** Slides a bar over a list out of sight while the customer goes down, and back on the way up. It stays on the first screenful. */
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
