import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { OldPrice } from '@/ui/commons/OldPrice';
import { ShrinkingText } from '@/ui/commons/ShrinkingText';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** In đồng; undefined while unknown. */
type Props = { readonly total?: number; readonly original?: number };

/** The final price, and the price without discounts if that differs. */
export function TotalPriceView({ total, original = total }: Props) {
  const price = getPriceText(total);
  return (
    <View {...useLiveText(price || undefined)} style={styles.total}>
      {original !== undefined && total !== original ? (
        <OldPrice GREY_500 text={getPriceText(original)} />
      ) : (
        <Text captionReg GREY_600>
          {translate('order_total')}
        </Text>
      )}
      <ShrinkingText title2Bold GREY_950 testID="total_price">
        {price || '–'}
      </ShrinkingText>
    </View>
  );
}

const styles = StyleSheet.create({
  total: { flexGrow: 1 },
});
