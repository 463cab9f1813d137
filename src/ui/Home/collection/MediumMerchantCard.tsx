import { StyleSheet } from 'react-native';
import type { CollectionItem } from '@/model/home/collectionItem';
import { getMerchantStatusText } from '@/model/merchant/availability';
import { applyDiscount } from '@/model/merchant/menu';
import { IMerchantAvailableType } from '@/model/merchant/merchant';
import { useMerchant } from '@/store/merchant/merchantScreen';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { PartnerMark } from '@/ui/Merchant/card/PartnerMark';
import { PromoBadge } from '@/ui/Merchant/card/PromoBadge';
import { SoldOutVeil } from '@/ui/Merchant/dish/SoldOutVeil';
import { getDeals, OfferRow, RatingRow } from './CollectionCardParts';

type Props = {
  readonly data: CollectionItem;
  readonly isWide?: boolean;
  readonly onPress: (data: CollectionItem) => void;
  /** The branch of the in-house store that sells the dish; its discounts count. */
  readonly storeId?: string;
};

/** A merchant of a collection under its picture; in the in-house store a dish. */
export function MediumMerchantCard({ data: item, isWide = false, onPress, storeId = '' }: Props) {
  const store = useMerchant(storeId);
  const discounts = store?.discounts?.items ?? [];
  const data = store && discounts.length > 0 ? applyDiscount(item, store) : item;
  const { name, isPartner, isAvailable, isSoldOut, isDiscounted = false, imageUrl, thumbnailImageUrl = imageUrl, promoTagUrl } = data;

  const deals = getDeals(item, store);
  const hasDeals = deals.length > 0 || (storeId !== '' && discounts.length === 0 && (item.itemInPromotes ?? []).length > 0);
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(data)} style={[styles.card, isWide && styles.wideCard]}>
      <MerchantImage uri={thumbnailImageUrl} type="small" resizeMode="cover" style={[styles.picture, isWide && styles.widePicture]}>
        {isAvailable === false && <Status availability={data.checkAvailability} />}
      </MerchantImage>
      <Text title3Reg GREY_950 numberOfLines={2} style={styles.name}>
        {isPartner && <PartnerMark style={styles.partner} />}
        {name}
      </Text>
      <RatingRow rating={data.rating} />
      <OfferRow data={data} deals={deals} hasTag={isDiscounted} hasPrice={!isDiscounted} isKessaMarket={storeId !== ''} />
      {!hasDeals && (data.provideDiscount || data.provideCoupon) && <PromoBadge uri={promoTagUrl} width={52} style={styles.badge} />}
      {isSoldOut && <SoldOutVeil />}
      {hasDeals && isDiscounted && <Picture name="promo_head" width={60} height={20} style={styles.badge} />}
    </Touchable>
  );
}

const Status = ({ availability = IMerchantAvailableType.MERCHANT_CLOSED }: { readonly availability?: IMerchantAvailableType }) => (
  <View BLACK_BACKGROUND_TRANSPARENT_60 style={styles.status}>
    <Text caption2Reg WHITE numberOfLines={1}>
      {getMerchantStatusText(availability)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { width: 148, marginLeft: 6, paddingLeft: 4, paddingTop: 4 },
  wideCard: { width: 304 },
  picture: { width: 144, height: 144, borderRadius: 8, borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB },
  widePicture: { width: 300, height: 170 },
  name: { marginTop: 8 },
  partner: { marginRight: 4, transform: [{ translateY: 2 }] },
  status: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', paddingVertical: 4 },
  badge: { position: 'absolute', top: 4, left: 4 },
});
