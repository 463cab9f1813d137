import type { ComponentPropsWithRef } from 'react';
import { View as NativeView } from 'react-native';
import { type ColorSwitches, readTokens } from './tokens';

/** `<View WHITE MINT_50={isSelected}>`: sets the background colour; the last one that is on wins. */
export function View({ style, ...properties }: ComponentPropsWithRef<typeof NativeView> & ColorSwitches) {
  const { tokens, others } = readTokens(properties, 'backgroundColor');
  return <NativeView {...others} style={[tokens, style]} />;
}
