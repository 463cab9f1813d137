import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { reduceSpace } from '@/utils/text';

type Props = {
  readonly title?: string;
  readonly description?: string;
  /** Makes the row lead somewhere. */
  readonly onPress?: () => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
};

/** Parts a section of home from the one before, and names it. */
export function SectionHeader({ title, description, onPress, containerStyle }: Props) {
  const shown = reduceSpace(title).trim();
  if (!shown) {
    return (
      <View style={styles.untitled}>
        <SectionSeparator />
      </View>
    );
  }
  return (
    <>
      <SectionSeparator />
      <Touchable accessibilityRole={onPress ? 'button' : 'none'} disabled={!onPress} onPress={onPress} style={[styles.row, containerStyle]}>
        <View style={styles.words}>
          <Text title2Bold GREY_950 role="heading" numberOfLines={2}>
            {shown}
          </Text>
          {description ? (
            <Text body1Reg GREY_600 numberOfLines={1}>
              {description}
            </Text>
          ) : null}
        </View>
        {onPress && <Icon name="ChevronRight" />}
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  untitled: { marginBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 2 },
});
