import { ScrollView, StyleSheet } from 'react-native';
import { IMerchantDishTypes, type MenuGroup } from '@/model/merchant/menu';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';

type Props = { readonly groups: readonly MenuGroup[]; readonly onMenuItemPress: (index: number) => void };

/** Cards that scroll to the groups of a large menu. */
export const MerchantMenuSection = ({ groups, onMenuItemPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.cards}>
    {groups.map(({ title, type, iconUrl, index }) => {
      const isRecommended = type === IMerchantDishTypes.recommended;
      return (
        <Touchable GREY_50 key={`menu-item-${index}`} onPress={() => onMenuItemPress(index)} style={[styles.card, isRecommended && styles.wide]}>
          <Text overline1Med GREY_950 numberOfLines={3}>
            {title}
          </Text>
          {isRecommended ? <Picture name="img_recommended" width={62} height={40} /> : <NetworkImage uri={iconUrl} style={styles.icon} />}
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { backgroundColor: ColorPalette.WHITE },
  cards: { paddingVertical: 16, paddingHorizontal: 12 },
  card: { ...Shadows.black02, width: 72, height: 104, justifyContent: 'space-between', marginHorizontal: 4, padding: 8, borderRadius: 8 },
  wide: { width: 100 },
  icon: { width: 40, height: 40 },
});
