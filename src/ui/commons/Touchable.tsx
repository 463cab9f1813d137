import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { HitArea } from './HitArea';
import { keepFocus } from './keepFocus';
import { type ColorSwitches, readTokens } from './tokens';

keepFocus();

/** On phones touchables only support `accessibilityRole`; all other views use `role`. */
export type TouchableProps = Omit<ComponentProps<typeof TouchableOpacity>, 'role'> & ColorSwitches;

/** `<Touchable MINT_400 style={styles.button} onPress={pay}>`: an area that can be pressed. It dims while pressed. */
export function Touchable({ style, children, ...properties }: TouchableProps) {
  const { tokens, others } = readTokens(properties, 'backgroundColor');
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} {...others} style={[tokens, style]}>
      {others.hitSlop && !others.disabled ? <HitArea hitSlop={others.hitSlop} /> : null}
      {children}
    </TouchableOpacity>
  );
}
