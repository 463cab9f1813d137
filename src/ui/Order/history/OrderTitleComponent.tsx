import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { getPaidText } from '@/model/payment/display';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly order: Order; readonly isCancelled?: boolean };

/** The merchant's name, with the number of dishes and the price below. */
export function OrderTitleComponent({ order, isCancelled = false }: Props) {
  const count = order.dishes.reduce((sum, { quantity = 1 }) => sum + quantity, 0);
  const facts = [
    order.groupCartId && translate('group_order.title'),
    getPaidText(order.grandTotalPrice, order.payment),
    translate('dish_count', { count }),
  ].filter(Boolean);
  return (
    <View style={styles.title}>
      <Text title3Reg GREY_950 GREY_500={isCancelled} numberOfLines={1}>
        {order.fromName}
      </Text>
      <Text captionMed GREY_600 GREY_400={isCancelled} numberOfLines={1}>
        {facts.join('  •  ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { gap: 12, paddingRight: 16 },
});
