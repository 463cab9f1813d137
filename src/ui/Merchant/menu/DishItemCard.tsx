import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { useCanShowRatingFeature } from '@/store/app/configs';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { extractTestProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { capitalizeFirstLetter } from '@/utils/text';
import { DishPrices } from './DishPrices';
import { SoldOutVeil } from './SoldOutVeil';

const WIDTH = (DeviceInitialWidth - 48) / 2;

type Props = {
  readonly item: DishRecord;
  /** How many of it are in the basket. */
  readonly selectedQuantity?: number;
  readonly onPressItem?: (dish: DishRecord) => void;
};

/** A dish with a large picture. */
export function DishItemCard({ item, selectedQuantity = 0, onPressItem }: Props) {
  const { name, isSoldOut, thumbnailImageUrl, totalOrders } = item;
  const isChosen = selectedQuantity > 0;
  const canShowOrders = useCanShowRatingFeature();
  return (
    <Touchable testID="dish_item_card" activeOpacity={0.7} disabled={!onPressItem} onPress={() => onPressItem?.(item)} style={styles.card}>
      {thumbnailImageUrl ? (
        <MerchantImage uri={thumbnailImageUrl} type="small" style={styles.picture}>
          {canShowOrders && totalOrders ? (
            <View BLACK_BACKGROUND_TRANSPARENT_24 style={styles.badge}>
              <Icon name="BasketSimpleOutline" width={11} height={12} fill={ColorPalette.WHITE} />
              <Text caption2Reg WHITE>
                {totalOrders}
              </Text>
            </View>
          ) : null}
          {isSoldOut && <SoldOutVeil />}
        </MerchantImage>
      ) : null}
      <View style={styles.words}>
        {isChosen && <Text title3Med MINT_500>{`${selectedQuantity}x`}</Text>}
        <View style={styles.facts}>
          <Text title3Reg title3Med={isChosen} GREY_950 GREY_400={isSoldOut} numberOfLines={2} {...extractTestProps({ testID: 'dish_name' })}>
            {capitalizeFirstLetter(name)}
          </Text>
          <View>
            <DishPrices item={item} />
          </View>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, marginBottom: 24 },
  picture: {
    width: WIDTH - 2,
    height: WIDTH - 2,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ColorPalette.BLACK_BORDER_RGB2,
  },
  badge: {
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
  words: { flexDirection: 'row', gap: 6, marginTop: 8 },
  facts: { flex: 1, gap: 8 },
});
