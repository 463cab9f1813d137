import { View as NativeView, type ViewProps } from 'react-native';
import { type ColorSwitches, readTokens } from './tokens';

/** `<View WHITE MINT_50={isSelected}>`: a colour switched on fills the background, the last one wins. */
export function View({ style, ...properties }: ViewProps & ColorSwitches) {
  const { tokens, others } = readTokens(properties, 'backgroundColor');
  return <NativeView {...others} style={[tokens, style]} />;
}
