import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { ColorPalette } from './theme';
import { readTokens, type TextSwitches } from './tokens';

/**
 * `<Text title3Med GREY_900 ORANGE_900={isDiscounted}>`: what is written later wins. Black, and as large as drawn.
 * A word inside it that keeps the look of the others is React Native's own `Text`.
 */
export function Text({ style, ...properties }: TextProps & TextSwitches) {
  const { tokens, others } = readTokens(properties, 'color');
  return <NativeText allowFontScaling={false} {...others} style={[styles.text, tokens, style]} />;
}

const styles = StyleSheet.create({
  text: { color: ColorPalette.BLACK, fontFamily: 'Roboto-Regular', fontSize: 14 },
});
