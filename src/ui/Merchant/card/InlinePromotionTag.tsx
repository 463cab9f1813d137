import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getPriceText } from '@/model/price';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { DishDiscountInfo } from './DishDiscountInfo';

/** A dish with a discount. Lists use different names for the price before it. */
type DiscountedDish = {
  readonly price?: number;
  readonly originPrice?: number;
  readonly originalPrice?: number;
  readonly discountType?: string;
  readonly discountValue?: number;
};

type Props = {
  readonly label?: string | null;
  readonly isHighlight?: boolean;
  readonly onPress?: () => void;
  /** For the in-house store: shows the dish's price instead of the label. */
  readonly isKessaMarket?: boolean;
  readonly data?: DiscountedDish;
  readonly style?: StyleProp<ViewStyle>;
};

/** A short label for a discount. */
export function InlinePromotionTag({ label, isHighlight = false, onPress, isKessaMarket, data, style }: Props) {
  if (isKessaMarket) return data ? <Prices {...data} /> : null;
  const tag = (
    <View BROWN_50 GREEN_50={isHighlight} style={[styles.tag, style]}>
      <Text captionMed BROWN_900 GREEN_900={isHighlight} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
  return onPress ? <Touchable onPress={onPress}>{tag}</Touchable> : tag;
}

function Prices({ price, originalPrice, originPrice = originalPrice, discountType, discountValue }: DiscountedDish) {
  const now = getPriceText(price);
  if (!now) return null;
  return (
    <View>
      <View style={styles.discount}>
        <DishDiscountInfo type={discountType} value={discountValue} />
        <OldPrice GREY_500 numberOfLines={1} style={styles.before} text={getPriceText(originPrice)} />
      </View>
      <Text title4Reg numberOfLines={1}>
        {now}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', maxWidth: '100%', padding: 4, borderRadius: 4 },
  discount: { flexDirection: 'row', alignItems: 'center' },
  before: { flexShrink: 1, textAlign: 'right' },
});
