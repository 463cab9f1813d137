import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { View } from './View';

type Props = {
  readonly count?: number;
  readonly max?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  /** Added when the limit is reached. */
  readonly warningStyle?: StyleProp<TextStyle>;
};

/** Shows "12/150" at the right edge of a text box. */
export function TextCounter({ count = 0, max = 150, style, textStyle, warningStyle }: Props) {
  const isFull = count >= max;
  return (
    <View style={[styles.area, style]}>
      <Text caption2Reg GREY_600 RED_400={isFull} style={[textStyle, isFull && warningStyle]}>
        {count}/{max}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
});
