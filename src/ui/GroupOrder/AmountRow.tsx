import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type BasketLine, getTotalQuantity } from '@/model/basket/basket';
import { getPriceText } from '@/model/price';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = {
  readonly label: string;
  readonly amount: number;
  readonly sign?: '' | '+ ' | '- ';
  readonly isDiscount?: boolean;
};

export const AmountRow = ({ label, amount, sign = '', isDiscount = false }: Props) => (
  <View style={styles.row}>
    <Text title4Reg GREY_700 ORANGE_900={isDiscount} style={styles.label}>
      {label}
    </Text>
    <Text title4Med GREY_950 ORANGE_900={isDiscount}>
      {sign + getPriceText(amount)}
    </Text>
  </View>
);

export function SubtotalRow({ dishes, amount }: { readonly dishes: readonly BasketLine[]; readonly amount: number }) {
  const quantity = getTotalQuantity(dishes);
  return <AmountRow label={translate(quantity > 1 ? 'group_order.subtotal_plural' : 'group_order.subtotal', { quantity })} amount={amount} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingTop: 12 },
  label: { flexShrink: 1 },
});
