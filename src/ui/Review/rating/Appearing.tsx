import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { glide } from '@/ui/commons/motion';

type Props = { readonly from?: number; readonly style?: StyleProp<ViewStyle>; readonly children: ReactNode };

/** Moves its content up into place when it appears. */
export function Appearing({ from = 64, style, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => glide(progress, 1, 320).start(), [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
