import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { ColorPalette } from './theme';

type Props = Omit<TouchableProps, 'children'> & { readonly text: string; readonly textStyle?: StyleProp<TextStyle> };

/** A less prominent button than `AnimatedButton`, for secondary actions. */
export const OutlinedButton = ({ text, textStyle, style, ...properties }: Props) => (
  <Touchable {...properties} style={[styles.button, properties.disabled && styles.disabled, style]}>
    <Text title3Med MINT_400 GREY_300={Boolean(properties.disabled)} style={[styles.text, textStyle]}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 200,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: ColorPalette.MINT_400,
    borderRadius: 8,
  },
  disabled: { borderColor: ColorPalette.GREY_300 },
  text: { textAlign: 'center' },
});
