import { StyleSheet, useWindowDimensions } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { View } from '@/ui/commons/View';
import { DishGridItem } from '@/ui/Merchant/dish/DishGridItem';
import type { OrderedDishes } from '@/ui/Merchant/dish/orderedDishes';

const GAP = 16;

type Props = {
  readonly items: readonly DishRecord[];
  readonly orderedDishes: OrderedDishes;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** The merchant's featured dishes, side by side. */
export function MerchantRecommendedDishes({ items, orderedDishes, onPressItem }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View WHITE testID="reommended_dish_card" style={styles.line}>
      {items.map((item) => (
        <DishGridItem
          key={item.id}
          item={item}
          width={(width - 3 * GAP) / 2}
          type="LARGE"
          selectedQuantity={orderedDishes.get(item.id)}
          onPressItem={onPressItem}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: GAP, paddingHorizontal: GAP, paddingBottom: 24 },
});
