import { StyleSheet } from 'react-native';
import { getOptionText, getOriginalPriceText, getTotalPriceText } from '@/model/merchant/dish';
import type { OrderedDish } from '@/model/order/order';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export function DishItem({ dish }: { readonly dish: OrderedDish }) {
  const { name, quantity, options, memo, isDiscounted } = dish;
  const optionText = getOptionText(options);
  return (
    <View style={styles.row}>
      <Text title4Med MINT_600 style={styles.count}>
        {quantity ? `${quantity}x` : ''}
      </Text>
      <View style={styles.detail}>
        <Text title4Med GREY_950 numberOfLines={2} testID={name}>
          {name}
        </Text>
        {optionText !== '' && (
          <Text captionReg GREY_600 numberOfLines={2} testID={optionText}>
            {optionText}
          </Text>
        )}
        {memo ? (
          <Text captionReg GREY_500 numberOfLines={3} testID="dish_memo">
            {`> ${memo}`}
          </Text>
        ) : null}
      </View>
      <View style={styles.prices}>
        {isDiscounted && <OldPrice GREY_500 text={getOriginalPriceText(dish)} />}
        <Text body1Reg GREY_950>
          {getTotalPriceText(dish)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  count: { minWidth: 24 },
  detail: { flex: 1, gap: 2 },
  prices: { alignItems: 'flex-end' },
});
