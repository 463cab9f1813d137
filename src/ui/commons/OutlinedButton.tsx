import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { ColorPalette } from './theme';

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** The quiet one beside `AnimatedButton`: for what a person may do, not what the screen is for. */
export const OutlinedButton = ({ text, onPress, style, textStyle }: Props) => (
  <Touchable onPress={onPress} style={[styles.button, style]}>
    <Text title3Med MINT_400 style={[styles.text, textStyle]}>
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
    borderRadius: 4,
  },
  text: { textAlign: 'center' },
});
