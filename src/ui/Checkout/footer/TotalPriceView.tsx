import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** What will be charged, beside what it would be without discounts. */
export function TotalPriceView() {
  const { grandTotalPrice, originalGrandTotalPrice = grandTotalPrice } = useSelector(selectValidatedOrder) ?? {};
  const isDiscounted = grandTotalPrice !== originalGrandTotalPrice;
  return (
    <View aria-live="polite" style={styles.total}>
      {isDiscounted && originalGrandTotalPrice !== undefined ? (
        <Text captionStrike GREY_500>
          {getPriceText(originalGrandTotalPrice)}
        </Text>
      ) : (
        <Text captionReg GREY_600>
          {translate('order_total')}
        </Text>
      )}
      <Text title2Bold GREY_950 testID="total_price" numberOfLines={1} adjustsFontSizeToFit>
        {grandTotalPrice === undefined ? '–' : getPriceText(grandTotalPrice)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1 },
});
