import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

/** Fades in and out in an endless loop, for the grey placeholders of loading content. */
export function Pulsing({ style, ...properties }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, easing: Easing.inOut(Easing.ease), useNativeDriver: true });
    const motion = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    motion.start();
    return () => motion.stop();
  }, [opacity]);
  return <Animated.View {...properties} style={[style, { opacity }]} />;
}
