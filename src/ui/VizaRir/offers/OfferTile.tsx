import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getExpiryDate } from '@/model/coupon/coupon';
import { isOutOfStock, type VizaRirCoupon } from '@/model/coupon/vizaRir';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { reduceSpace } from '@/utils/text';

type OfferTileProps = {
  readonly data: VizaRirCoupon;
  readonly isVip: boolean;
  readonly isClaimed: boolean;
  readonly onPress: () => void;
};

type Props = OfferTileProps & {
  readonly imageUrl?: string;
  readonly width: number;
  readonly imageHeight: number;
  /** The opacity of the picture when the deal is out of stock. */
  readonly fadedOpacity: number;
};

/** A deal in the hub. It is locked for customers who aren't VIPs, and marked when it is saved or out of stock. */
export function OfferTile({ data, isVip, isClaimed, onPress, imageUrl, width, imageHeight, fadedOpacity }: Props) {
  const isGone = !isClaimed && isOutOfStock(data);
  const expiry = getExpiryDate(data);
  return (
    <Touchable onPress={onPress} style={{ width }}>
      <NetworkImage
        uri={imageUrl}
        default={{ image: 'img_coupon_default' }}
        style={[styles.picture, { width, height: imageHeight, opacity: isGone ? fadedOpacity : 1 }]}
      />
      {!isVip && (
        <View MINT_400 style={[styles.lock, { top: imageHeight - 32 }]}>
          <Icon name="Lock" width={18} height={18} fill={ColorPalette.WHITE} />
        </View>
      )}
      <Text body1Med GREY_900 GREY_400={isGone} style={styles.name}>
        {reduceSpace(data.name, '\n')}
      </Text>
      <View style={styles.facts}>
        {expiry ? (
          <Text overline1Reg GREY_800 GREY_400={isGone}>
            {`${translate('vip.exp')}: ${expiry}`}
          </Text>
        ) : null}
        {isClaimed ? <SavedTag /> : isGone && <GoneTag />}
      </View>
    </Touchable>
  );
}

const SavedTag = () => (
  <View MINT_50 style={styles.tag}>
    <Text overline1Med MINT_500>
      {translate('vip.saved_coupon')}
    </Text>
  </View>
);

const GoneTag = () => (
  <View ORANGE_50 style={styles.tag}>
    <Text overline1Med ORANGE_900>
      {translate('vip.out_stock')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: 8 },
  lock: {
    position: 'absolute',
    right: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  name: { marginTop: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4, marginTop: 6 },
  tag: { height: 16, paddingHorizontal: 4, borderRadius: 4 },
});
