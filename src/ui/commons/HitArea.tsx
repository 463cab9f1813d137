import type { Insets } from 'react-native';

/** On phones `hitSlop` itself enlarges the touch area. */
export const HitArea = (_: { hitSlop: Insets | number }) => null;
