import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { getPriceText } from '@/model/price';
import { View } from '@/ui/commons/View';
import { DishDiscountInfo } from '@/ui/Merchant/card/DishDiscountInfo';
import { DishPriceText } from './DishPriceText';

/** The price of a dish; above it the old one and the discount. */
export function DishPrices({ item }: { readonly item: DishRecord }) {
  const { price, originalPrice = price, isDiscounted, discountType, discountValue, isSoldOut } = item;
  const now = getPriceText(price);
  if (!now) return null;
  return (
    <>
      {isDiscounted && (
        <View style={styles.discount}>
          <DishDiscountInfo type={discountType} value={discountValue} />
          <DishPriceText price={getPriceText(originalPrice)} isDiscount isSoldOut={isSoldOut} testID="original_price" />
        </View>
      )}
      <DishPriceText price={now} isSoldOut={isSoldOut} testID="discount_price" />
    </>
  );
}

const styles = StyleSheet.create({
  discount: { flexDirection: 'row', alignItems: 'center' },
});
