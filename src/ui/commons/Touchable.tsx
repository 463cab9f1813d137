import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { HitArea } from './HitArea';
import { type ColorSwitches, readTokens } from './tokens';

/** Phones hear what a touchable is by its `accessibilityRole` alone; every other view takes `role`. */
export type TouchableProps = Omit<ComponentProps<typeof TouchableOpacity>, 'role'> & ColorSwitches;

/** `<Touchable MINT_400 style={styles.button} onPress={pay}>`: whatever can be pressed. It dims under the finger. */
export function Touchable({ style, children, ...properties }: TouchableProps) {
  const { tokens, others } = readTokens(properties, 'backgroundColor');
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} {...others} style={[tokens, style]}>
      {others.hitSlop && !others.disabled ? <HitArea hitSlop={others.hitSlop} /> : null}
      {children}
    </TouchableOpacity>
  );
}
