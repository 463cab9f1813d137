import { Text as NativeText, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ColorPalette } from '@/ui/commons/theme';
import type { TextPart } from '@/utils/highlight';

type Props = { readonly parts: readonly TextPart[]; readonly highlightStyle?: StyleProp<TextStyle> };

/** For use inside a `Text`, whose style the parts inherit; marked parts are highlighted. */
export const TextParts = ({ parts, highlightStyle = styles.highlight }: Props) =>
  parts.map(({ text, isMarked }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: parts are identified by their position.
    <NativeText key={index} style={isMarked && highlightStyle}>
      {text}
    </NativeText>
  ));

const styles = StyleSheet.create({
  highlight: { color: ColorPalette.MINT_400 },
});
