import { type Insets, View } from 'react-native';

/** Browsers ignore `hitSlop`, so this invisible layer enlarges the touch area. */
export function HitArea({ hitSlop }: { readonly hitSlop: Insets | number }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
