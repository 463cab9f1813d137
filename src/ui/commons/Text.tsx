import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { joinTexts } from './joinTexts';
import { ColorPalette } from './theme';
import { readTokens, type TextSwitches } from './tokens';

/**
 * `<Text title3Med GREY_900 ORANGE_900={isDiscounted}>`: later properties override earlier ones. Black by default, and not scaled by the phone.
 * For a word inside it with the same style, use React Native's own `Text`, around a single text.
 */
export function Text({ style, children, ...properties }: TextProps & TextSwitches) {
  const { tokens, others } = readTokens(properties, 'color');
  return (
    <NativeText allowFontScaling={false} {...others} style={[styles.text, tokens, style]}>
      {joinTexts(children)}
    </NativeText>
  );
}

const styles = StyleSheet.create({
  text: { color: ColorPalette.BLACK, fontFamily: 'Roboto-Regular', fontSize: 14 },
});
