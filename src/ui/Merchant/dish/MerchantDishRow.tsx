import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { KeywordHighlighter } from '@/ui/Merchant/card/KeywordHighlighter';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { DishPrices } from './DishPrices';
import { MerchantDishTitle } from './MerchantDishTitle';
import { SoldOutVeil } from './SoldOutVeil';

type Props = {
  readonly item: DishRecord;
  readonly isLast?: boolean;
  /** The quantity in the basket. */
  readonly selectedQuantity?: number;
  /** The searched text, highlighted in the name and the description. */
  readonly highlightText?: string;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** A dish in a menu, with its picture, description and price. */
export function MerchantDishRow({ item, isLast = false, selectedQuantity = 0, highlightText, onPressItem }: Props) {
  const { description, isSoldOut, thumbnailImageUrl } = item;
  const isChosen = selectedQuantity > 0;
  return (
    <DataTouchable testID="merchant_dish_card" disabled={!onPressItem} data={item} onPress={onPressItem} style={[styles.row, !isLast && styles.line]}>
      {isChosen && (
        <>
          <View MINT_500 style={styles.bar} />
          <Text title3Med MINT_500 style={styles.quantity}>{`${selectedQuantity}x`}</Text>
        </>
      )}
      <View testID="merchant_dish_item" style={styles.words}>
        <MerchantDishTitle item={item} highlightText={highlightText} isBasket={isChosen} />
        {description ? (
          <Text title4Reg GREY_600 GREY_400={isSoldOut} testID={description} style={styles.description}>
            {highlightText ? <KeywordHighlighter textToHighlight={description} searchWords={[highlightText]} /> : description}
          </Text>
        ) : null}
        <View style={styles.facts}>
          <OrderCount item={item} />
          <DishPrices item={item} />
        </View>
      </View>
      {thumbnailImageUrl ? (
        <MerchantImage uri={thumbnailImageUrl} type="small" style={styles.picture}>
          {isSoldOut && <SoldOutVeil />}
        </MerchantImage>
      ) : null}
    </DataTouchable>
  );
}

function OrderCount({ item: { totalOrders } }: { readonly item: DishRecord }) {
  if (!useSelector(selectCanShowRatingFeature) || !totalOrders) return null;
  return (
    <View style={styles.orders}>
      <Icon name="BasketSimpleOutline" width={11} height={12} fill={ColorPalette.GREY_600} />
      <Text caption2Reg GREY_600>
        {totalOrders}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 20, backgroundColor: ColorPalette.WHITE },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: ColorPalette.GREY_200 },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 6 },
  quantity: { marginRight: 6 },
  words: { flex: 1 },
  description: { marginTop: 7 },
  facts: { marginTop: 16 },
  orders: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  picture: { width: 88, height: 88, marginLeft: 12, borderRadius: 4 },
});
