import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';

/** An envelope that shakes now and then, to draw attention. */
export function MovingLetter() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionUnwanted()) return;
    const to = (toValue: number) => Animated.timing(turn, { toValue, duration: 110, easing: Easing.inOut(Easing.ease), useNativeDriver: true });
    const motion = Animated.loop(Animated.sequence([Animated.delay(2200), to(-1), to(1), to(-1), to(1), to(0)]));
    motion.start();
    return () => motion.stop();
  }, [turn]);
  return (
    <Animated.View style={{ transform: [{ rotate: turn.interpolate({ inputRange: [-1, 1], outputRange: ['-9deg', '9deg'] }) }] }}>
      <Picture name="verify_email" width={54} />
    </Animated.View>
  );
}
