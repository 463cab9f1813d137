import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

export type PinnedProps = { readonly scrollY: Animated.Value; readonly height: number; readonly children: ReactNode };
