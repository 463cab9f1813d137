import { type Insets, View } from 'react-native';

/** Browsers measure the layer's place from inside the button's border. */
const BORDER = 1;

/** Browsers ignore `hitSlop`, so this invisible layer enlarges the touch area. */
export function HitArea({ hitSlop }: { readonly hitSlop: Insets | number }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  return <View style={{ position: 'absolute', top: -top - BORDER, right: -right - BORDER, bottom: -bottom - BORDER, left: -left - BORDER }} />;
}
