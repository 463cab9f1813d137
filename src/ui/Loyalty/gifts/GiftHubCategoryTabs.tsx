import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { useDispatch, useSelector } from '@/store/hooks';
import { getCategories } from '@/store/loyalty/actions';
import { selectGiftHub } from '@/store/loyalty/giftHubState';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  /** Null for all categories. */
  readonly selected: string | null;
  readonly onSelect: (category: string | null) => void;
};

/** The choice of a category. If the categories fail to load, only "all" is shown. */
export function GiftHubCategoryTabs({ selected, onSelect }: Props) {
  const dispatch = useDispatch();
  const { data, isLoading } = useSelector(selectGiftHub).categories;
  useEffect(() => void dispatch(getCategories.request()), [dispatch]);
  if (isLoading && !data) return null;

  const categories = Object.entries(data ?? {})
    .map(([key, category]) => ({ key, title: getOwnText(category), imageUrl: category.imageUrl }))
    .filter(({ title }) => title);
  return (
    <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[{ key: null, title: translate('gifthub.categories.all'), imageUrl: undefined }, ...categories].map(({ key, title, imageUrl }) => {
        const isSelected = key === selected;
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            hitSlop={2}
            onPress={() => onSelect(key)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <NetworkImage uri={imageUrl} default={key === null ? { image: 'gift_category_all' } : {}} style={styles.picture} />
            <Text title4Med GREY_700 MINT_700={isSelected}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, padding: 16 },
  tab: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 6,
    paddingRight: 14,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
    borderRadius: 20,
  },
  selected: { borderColor: ColorPalette.MINT_400, backgroundColor: ColorPalette.MINT_50 },
  picture: { width: 28, height: 28, borderRadius: 14 },
});
