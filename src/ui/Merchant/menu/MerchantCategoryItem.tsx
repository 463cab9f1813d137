import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { MenuGroup } from '@/model/merchant/menu';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';

type Props = {
  readonly group: MenuGroup;
  readonly isSelected: boolean;
  /** In the grid; in the bar it lies on white. */
  readonly isFilled?: boolean;
  readonly onPress: (index: number) => void;
  /** Tells how far from the left it begins. */
  readonly onCategoryItemLayout?: (index: number, x: number) => void;
};

/** Leads to one part of the menu. */
export const MerchantCategoryItem = ({ group: { index, title, iconUrl }, isSelected, isFilled = false, onPress, onCategoryItemLayout }: Props) => (
  <Touchable
    WHITE
    GREY_100={isFilled}
    MINT_50={isSelected}
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={() => onPress(index)}
    onLayout={onCategoryItemLayout && (({ nativeEvent }) => onCategoryItemLayout(index, nativeEvent.layout.x))}
    style={styles.chip}
  >
    {iconUrl ? <Image source={iconUrl} style={styles.icon} /> : null}
    <Text title4Med GREY_800 MINT_800={isSelected} numberOfLines={1}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  chip: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, marginHorizontal: 4, borderRadius: 16 },
  icon: { width: 24, height: 24 },
});
