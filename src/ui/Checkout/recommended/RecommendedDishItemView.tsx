import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DishRecord } from '@/model/merchant/dish';
import { Icon } from '@/ui/commons/Icon';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { DishPrices } from '@/ui/Merchant/dish/DishPrices';
import { MerchantDishTitle } from '@/ui/Merchant/dish/MerchantDishTitle';
import { SoldOutVeil } from '@/ui/Merchant/dish/SoldOutVeil';

type Props = {
  readonly item: DishRecord;
  readonly onPressItem: (dish: DishRecord, quickAdd: boolean) => void;
  readonly style?: StyleProp<ViewStyle>;
};

/** A recommended dish, with a button that adds it at once. */
export function RecommendedDishItemView({ item, onPressItem, style }: Props) {
  const { name, thumbnailImageUrl, isSoldOut } = item;
  return (
    <View WHITE style={style}>
      <Touchable testID="merchant_dish_card_recommended" onPress={() => onPressItem(item, false)} style={styles.card}>
        {thumbnailImageUrl ? (
          <MerchantImage uri={thumbnailImageUrl} type="small" style={styles.picture}>
            {isSoldOut && <SoldOutVeil />}
          </MerchantImage>
        ) : null}
        <View testID="merchant_dish_item_recommended" style={styles.words}>
          <MerchantDishTitle item={item} isRecommended />
          <View>
            <DishPrices item={item} />
          </View>
        </View>
      </Touchable>
      <Touchable
        MINT_400
        accessibilityLabel={`${translate('icon.more')}: ${name}`}
        hitSlop={16}
        onPress={() => onPressItem(item, true)}
        style={styles.button}
      >
        <Icon name="UnionBold" width={14} height={14} fill={ColorPalette.WHITE} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row' },
  picture: {
    width: 96,
    height: 96,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    borderLeftWidth: 1,
    borderLeftColor: ColorPalette.BLACK_BORDER_RGB,
  },
  words: { flex: 1, justifyContent: 'space-between', paddingTop: 12, paddingBottom: 8, paddingLeft: 12, paddingRight: 12 },
  button: { position: 'absolute', right: 12, bottom: 12, width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
