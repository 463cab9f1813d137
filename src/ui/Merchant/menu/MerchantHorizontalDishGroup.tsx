import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import type { MenuGroup } from '@/model/merchant/menu';
import { Icon } from '@/ui/commons/Icon';
import { LongList } from '@/ui/commons/list/LongList';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { DishGridItem } from '@/ui/Merchant/dish/DishGridItem';
import type { OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';

const HEIGHT = 232;
const CARD_WIDTH = 124;
const GAP = 12;
/** Of a larger group only this many are shown, with a button to all of them. */
const MOST_DISHES = 24;
const FIRST_DISHES = 20;

type Props = {
  readonly group: MenuGroup;
  readonly orderedDishes: OrderedDishes;
  readonly onPressItem?: (dish: DishRecord) => void;
  /** Without this, all dishes are shown here. */
  readonly onPressSeeAll?: (index: number) => void;
};

/** A group of the menu as one row of cards. */
export function MerchantHorizontalDishGroup({ group: { data, index }, orderedDishes, onPressItem, onPressSeeAll }: Props) {
  const isCut = onPressSeeAll !== undefined && data.length > MOST_DISHES;
  const cells = isCut ? [...data.slice(0, FIRST_DISHES), null] : data;
  return (
    <View WHITE style={styles.strip}>
      <LongList
        horizontal
        rows={cells}
        getKey={(dish) => dish?.id ?? 'all'}
        getType={(dish) => (dish ? 'dish' : 'all')}
        estimateSize={() => CARD_WIDTH + GAP}
        renderRow={(dish) =>
          dish ? (
            <View style={styles.card}>
              <DishGridItem item={dish} width={CARD_WIDTH} selectedQuantity={orderedDishes.get(dish.id)} onPressItem={onPressItem} />
            </View>
          ) : (
            <SeeAll onPress={() => onPressSeeAll?.(index)} />
          )
        }
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const SeeAll = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable GREY_100 onPress={onPress} style={styles.seeAll}>
    <Icon name="Forward" fill={ColorPalette.MINT_400} />
    <Text title4Reg MINT_400 style={styles.words}>
      {translate('mart_horizontal_see_more')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  strip: { height: HEIGHT },
  cards: { paddingLeft: GAP },
  card: { marginRight: GAP },
  seeAll: {
    width: 114,
    height: 124,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginRight: GAP,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: ColorPalette.BLACK_BORDER_RGB2,
  },
  words: { textAlign: 'center' },
});
