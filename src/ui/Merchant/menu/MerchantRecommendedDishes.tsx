import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { View } from '@/ui/commons/View';
import { DishItemCard } from './DishItemCard';
import type { OrderedDishes } from './orderedDishes';

type Props = {
  readonly items: readonly DishRecord[];
  readonly orderedDishes: OrderedDishes;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** The dishes that a merchant is proud of, two in a line. */
export const MerchantRecommendedDishes = ({ items, orderedDishes, onPressItem }: Props) => (
  <View WHITE testID="reommended_dish_card" style={styles.grid}>
    {items.map((item) => (
      <DishItemCard key={item.id} item={item} selectedQuantity={orderedDishes.get(item.id)} onPressItem={onPressItem} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: 16 },
});
