import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { ShrinkingText } from '@/ui/commons/ShrinkingText';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** In đồng; undefined while unknown. */
type Props = { readonly total?: number; readonly original?: number };

/** The final price, and the price without discounts if that differs. */
export const TotalPriceView = ({ total, original = total }: Props) => (
  <View aria-live="polite" style={styles.total}>
    {original !== undefined && total !== original ? (
      <Text captionStrike GREY_500>
        {getPriceText(original)}
      </Text>
    ) : (
      <Text captionReg GREY_600>
        {translate('order_total')}
      </Text>
    )}
    <ShrinkingText title2Bold GREY_950 testID="total_price">
      {total === undefined ? '–' : getPriceText(total)}
    </ShrinkingText>
  </View>
);

const styles = StyleSheet.create({
  total: { flexGrow: 1 },
});
