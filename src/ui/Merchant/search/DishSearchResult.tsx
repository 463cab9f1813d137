import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import type { MenuGroup } from '@/model/merchant/menu';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { bottomSpace } from '@/ui/commons/layout';
import { LongList } from '@/ui/commons/list/LongList';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { MerchantDishRow } from '@/ui/Merchant/dish/MerchantDishRow';
import { nothingOrdered, type OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';

type Props = {
  readonly groups: readonly MenuGroup[];
  readonly highlightText: string;
  readonly orderedDishes?: OrderedDishes;
  readonly cartToastHeight?: number;
  readonly onPressItem?: (dish: DishRecord) => void;
};

type Row = { readonly group: MenuGroup; readonly dish?: DishRecord };

/** The dishes that were found, in their groups of the menu. */
export function DishSearchResult({ groups, highlightText, orderedDishes = nothingOrdered, cartToastHeight = bottomSpace, onPressItem }: Props) {
  const rows = groups.flatMap((group): Row[] => [{ group }, ...group.data.map((dish) => ({ group, dish }))]);
  return (
    <View WHITE style={styles.result}>
      <LongList
        rows={rows}
        getKey={({ group, dish }) => `${group.index} ${dish?.id ?? ''}`}
        getType={({ dish }) => (dish ? 'dish' : 'title')}
        estimateSize={({ dish }) => (dish ? 150 : 36)}
        renderRow={({ group, dish }) =>
          dish ? (
            <MerchantDishRow
              item={dish}
              isLast={dish === group.data.at(-1)}
              highlightText={highlightText}
              selectedQuantity={orderedDishes.get(dish.id)}
              onPressItem={onPressItem}
            />
          ) : (
            <View GREY_100 style={styles.title}>
              <Text body1Bold GREY_950>
                {group.title}
              </Text>
            </View>
          )
        }
        {...dragHidesKeyboard}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: cartToastHeight }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  result: { flex: 1 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
});
