import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import type { RouteName } from '@/navigation/routes';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { testProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly discountedTotalPrice?: number; readonly totalPrice?: number; readonly from: RouteName };

/** The final price, and the price without discounts. Left out when the final price isn't known. */
export function OrderTotalRow({ discountedTotalPrice, totalPrice = discountedTotalPrice, from }: Props) {
  const price = getPriceText(discountedTotalPrice);
  if (!price) return null;
  return (
    <View style={styles.row}>
      <Text title3Med GREY_950 style={styles.title}>
        {translate('order_total')}
      </Text>
      {totalPrice !== discountedTotalPrice && <OldPrice GREY_500 text={getPriceText(totalPrice)} />}
      <Text title3Med GREY_950 {...testProps(from, price)}>
        {price}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
  title: { flex: 1 },
});
