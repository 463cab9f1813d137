import { StyleSheet } from 'react-native';
import type { CollectionItem } from '@/model/home/collectionItem';
import { useMerchant } from '@/store/merchant/merchantScreen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { PartnerMark } from '@/ui/Merchant/card/PartnerMark';
import { SoldOutVeil } from '@/ui/Merchant/dish/SoldOutVeil';
import { getDeals, OfferRow, RatingRow } from './CollectionCardParts';

type Props = { readonly data: CollectionItem; readonly onPress: (data: CollectionItem) => void; readonly storeId?: string };

/** The smallest card for a merchant. */
export function CompactMerchantCard({ data, onPress, storeId = '' }: Props) {
  const { name, isPartner, isSoldOut, thumbnailImageUrl, imageUrl } = data;
  const deals = getDeals(data, useMerchant(storeId));
  const hasDeals = deals.length > 0;
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(data)} style={styles.card}>
      <MerchantImage uri={thumbnailImageUrl ?? imageUrl} type="small" resizeMode="cover" style={styles.picture} />
      <Text title4Reg GREY_950 numberOfLines={2} style={styles.name}>
        {isPartner && <PartnerMark style={styles.partner} />}
        {name}
      </Text>
      <RatingRow rating={data.rating} />
      <OfferRow data={data} deals={deals} hasTag={hasDeals} hasPrice={!hasDeals} />
      {isSoldOut && <SoldOutVeil />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 88 },
  picture: { width: 88, height: 88, borderRadius: 8, borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB },
  name: { marginTop: 8 },
  partner: { marginRight: 4, transform: [{ translateY: 2 }] },
});
