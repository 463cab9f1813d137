import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { ListRow } from '@/ui/commons/list/ListRow';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { DishItem } from './DishItem';

/** The ordered dishes. A finished order already shows the merchant's name above. */
export const OrderDishes = ({ order }: { readonly order: Order }) => (
  <View>
    {!isFinished(order) && (
      <View style={styles.header}>
        <Text title2Bold GREY_950 role="heading">
          {translate('order_menu_title')}
        </Text>
        <Text body1Reg GREY_600 numberOfLines={1}>
          {order.fromName}
        </Text>
      </View>
    )}
    {order.dishes.map((dish) => (
      <ListRow key={dish.uniqueId || dish.id} item={dish} render={(one) => <DishItem dish={one} />} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
});
