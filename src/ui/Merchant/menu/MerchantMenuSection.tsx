import { ScrollView, StyleSheet } from 'react-native';
import type { MenuGroup } from '@/model/merchant/menu';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';

type Props = { readonly groups: readonly MenuGroup[]; readonly onMenuItemPress: (index: number) => void };

const PADDING = 8;
const LETTER_WIDTH = 6.6;

/** A card is as wide as its longest word, which would be broken otherwise. */
const getWidth = (title: string) => Math.max(72, Math.max(...title.split(' ').map(({ length }) => length)) * LETTER_WIDTH + 2 * PADDING);

/** Cards that lead to the parts of a large menu. */
export const MerchantMenuSection = ({ groups, onMenuItemPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.cards}>
    {groups.map(({ title, iconUrl, index }) => (
      <Touchable GREY_50 key={`menu-item-${index}`} onPress={() => onMenuItemPress(index)} style={[styles.card, { width: getWidth(title) }]}>
        <Text overline1Med GREY_950 numberOfLines={3}>
          {title}
        </Text>
        <NetworkImage uri={iconUrl} style={styles.icon} />
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { backgroundColor: ColorPalette.WHITE },
  cards: { paddingVertical: 16, paddingHorizontal: 12 },
  card: { ...Shadows.black02, height: 104, justifyContent: 'space-between', marginHorizontal: 4, padding: PADDING, borderRadius: 8 },
  icon: { width: 40, height: 40 },
});
