import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { turnTo } from '@/model/order/tracking';
import { glide } from '@/ui/commons/motion';

type Props = { readonly heading: number; readonly children: ReactNode };

/** Turns its content to a direction, always the short way. */
export function Turning({ heading, children }: Props) {
  const angle = useRef(heading);
  const [turn] = useState(() => new Animated.Value(heading));
  useEffect(() => {
    angle.current = turnTo(angle.current, heading);
    glide(turn, angle.current, 1000).start();
  }, [heading, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
