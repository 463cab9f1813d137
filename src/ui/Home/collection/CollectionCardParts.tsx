import { StyleSheet } from 'react-native';
import type { CollectionItem } from '@/model/home/collectionItem';
import { getLocalizePromotionTagLabel, type MerchantDoc, type MerchantRecord } from '@/model/merchant/merchant';
import { getPriceText } from '@/model/price';
import { getLanguages } from '@/platform/device/locale';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { InlinePromotionTag } from '@/ui/Merchant/card/InlinePromotionTag';

type Deals = NonNullable<MerchantDoc['bestDeals']>;
const none: Deals = [];

/** The deals of the item or, for dishes of the in-house store, of its branch. */
export const getDeals = ({ bestDeals = none }: CollectionItem, store?: MerchantRecord | null) =>
  bestDeals.length > 0 ? bestDeals : (store?.bestDeals ?? none);

export function RatingRow({ rating }: Pick<CollectionItem, 'rating'>) {
  const canShowRating = useSelector(selectCanShowRatingFeature);
  if (!canShowRating || !rating?.score) return null;
  return (
    <View style={styles.rating}>
      <Icon name="Star" isRepeated width={14} height={14} fill={ColorPalette.RATING_STAR} />
      <Text captionReg GREY_800>
        {rating.score}
      </Text>
      {rating.totalRatings ? (
        <Text caption2Reg GREY_500>
          {`(${rating.totalRatings})`}
        </Text>
      ) : null}
    </View>
  );
}

type OfferProps = {
  readonly data: CollectionItem;
  readonly deals: Deals;
  readonly hasTag: boolean;
  readonly hasPrice: boolean;
  readonly isKessaMarket?: boolean;
};

/** The discount of an item, or its price. */
export function OfferRow({ data, deals: [deal], hasTag, hasPrice, isKessaMarket }: OfferProps) {
  const price = getPriceText(data.price);
  const label = deal && getLocalizePromotionTagLabel(deal.label, getLanguages()[0]);
  return (
    <>
      {hasTag && (label || isKessaMarket) && <InlinePromotionTag label={label} isKessaMarket={isKessaMarket} data={data} style={styles.tag} />}
      {hasPrice && price ? (
        <Text title3Med GREY_950 style={styles.price}>
          {price}
        </Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  rating: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 4 },
  tag: { marginTop: 4, marginRight: 4 },
  price: { marginTop: 8 },
});
