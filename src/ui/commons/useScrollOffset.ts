import { useEffect, useEffectEvent } from 'react';
import type { Animated } from 'react-native';

/** Calls back with the scroll position. For motion use the animated value itself. */
export function useScrollOffset(scrollY: Animated.Value, tell: (offset: number) => void) {
  const listen = useEffectEvent(tell);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => listen(value));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);
}
