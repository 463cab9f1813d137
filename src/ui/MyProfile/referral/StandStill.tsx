import type { ReactNode } from 'react';
import { Animated } from 'react-native';

type Props = { readonly scrollY: Animated.Value; readonly children: ReactNode };

/** The top of a scrolling page, which stays in place while the rest scrolls over it. */
export const StandStill = ({ scrollY, children }: Props) => (
  <Animated.View style={{ transform: [{ translateY: scrollY }] }}>{children}</Animated.View>
);
