/*
 * Draws a separating band and below it a title row with an optional description. A missing or
 * blank title leaves just the band, and then the description and the press handler are ignored.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { reduceSpace } from '@/utils/text';

type Props = {
  readonly title?: string;
  readonly description?: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onPress?: () => void;
};

/** The title above a section, or only the separating band. */
export function SectionHeader({ title, description, containerStyle, onPress }: Props) {
  // A title made only of spaces counts as missing, hence the `trim` in the check. The text shown
  // is the one from `reduceSpace`, not the trimmed one.
  const words = reduceSpace(title);
  if (!words.trim()) {
    return (
      <View style={styles.untitled}>
        <SectionSeparator />
      </View>
    );
  }
  // Without a handler the row is a plain `View` that does not react to touch, and the arrow
  // depends on the same condition.
  const Row = onPress ? Touchable : View;
  return (
    <View>
      <SectionSeparator />
      <Row onPress={onPress} style={[styles.row, containerStyle]}>
        <View style={styles.words}>
          <Text title2Bold GREY_950 numberOfLines={2} role="heading">
            {words}
          </Text>
          {description ? (
            <Text body1Reg GREY_600 numberOfLines={1}>
              {description}
            </Text>
          ) : null}
        </View>
        {onPress && <Icon name="Arrow" fill={ColorPalette.GREY_800} />}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  untitled: { paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 12 },
  words: { flex: 1, gap: 2 },
});
