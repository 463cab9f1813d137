import type { Insets } from 'react-native';

/** Phones widen the area of a press by themselves. */
export const HitArea = (_: { hitSlop: Insets | number }) => null;
