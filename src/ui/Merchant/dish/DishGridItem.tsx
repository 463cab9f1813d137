import { Text as NativeText, StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { capitalizeFirstLetter } from '@/utils/text';
import { DishPrices } from './DishPrices';
import { SoldOutVeil } from './SoldOutVeil';

type Props = {
  readonly item: DishRecord;
  readonly width: number;
  readonly type?: 'SMALL' | 'MEDIUM' | 'LARGE';
  /** The quantity in the basket. */
  readonly selectedQuantity?: number;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** A dish as a card: its picture as wide as the card, its name and prices below. */
export function DishGridItem({ item, width, type = 'SMALL', selectedQuantity = 0, onPressItem }: Props) {
  const { name, isSoldOut, imageUrl, thumbnailImageUrl, totalOrders } = item;
  const canShowOrders = useSelector(selectCanShowRatingFeature);
  const isChosen = selectedQuantity > 0;
  const isMedium = type === 'MEDIUM';
  const isLarge = type === 'LARGE';
  return (
    <Touchable testID="dish_item_card" activeOpacity={0.7} disabled={!onPressItem} onPress={() => onPressItem?.(item)} style={{ width }}>
      <MerchantImage uri={thumbnailImageUrl || imageUrl} type="small" style={[styles.picture, { height: width }]}>
        {canShowOrders && totalOrders ? <OrderCount count={totalOrders} /> : null}
        {isSoldOut && <SoldOutVeil />}
      </MerchantImage>
      <Text
        captionReg
        title5Med={isChosen}
        title4Reg={isMedium}
        title4Med={isMedium && isChosen}
        title3Reg={isLarge}
        title3Med={isLarge && isChosen}
        GREY_950
        GREY_400={isSoldOut}
        numberOfLines={2}
        style={styles.name}
        testID="dish_name"
      >
        {isChosen && <NativeText style={styles.quantity}>{`${selectedQuantity}x `}</NativeText>}
        {capitalizeFirstLetter(name)}
      </Text>
      <DishPrices item={item} />
    </Touchable>
  );
}

const OrderCount = ({ count }: { readonly count: string }) => (
  <View BLACK_BACKGROUND_TRANSPARENT_24 style={styles.orders}>
    <Icon name="BasketSimpleOutline" width={11} height={12} fill={ColorPalette.WHITE} />
    <Text caption2Reg WHITE>
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, borderColor: ColorPalette.BLACK_BORDER_RGB2 },
  orders: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderTopLeftRadius: 8,
  },
  name: { marginVertical: 8 },
  quantity: { color: ColorPalette.MINT_500 },
});
