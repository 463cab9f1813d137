import { ScrollView, StyleSheet } from 'react-native';
import { IMerchantType } from '@/model/merchant/merchant';
import { showModal } from '@/platform/actionSheet';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useMerchantRating, useMerchantType } from '@/store/merchant/merchantState';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { RatingReasonSheet } from './RatingReasonSheet';

/** What customers praise a merchant for. */
export function HighlightReasonTags({ merchantId }: { readonly merchantId: string }) {
  const canShow = useSelector(selectCanShowRatingFeature);
  const isInHouseStore = useMerchantType(merchantId) === IMerchantType.KVS;
  const reasons = useMerchantRating(merchantId)?.reasons ?? [];
  if (!canShow || isInHouseStore || reasons.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.tags}>
      {reasons.map((reason) => (
        <Touchable key={reason.id} GREY_100 activeOpacity={1} onPress={() => showModal(<RatingReasonSheet reason={reason} />)} style={styles.tag}>
          <Image source={reason.imgUrl} style={styles.picture} />
          <Text captionMed GREY_600 numberOfLines={1}>
            {reason.count ? `${reason.message} (${reason.count})` : reason.message}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 32, marginVertical: 8 },
  tags: { gap: 4, paddingHorizontal: 12 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 30 },
  picture: { width: 18, height: 18 },
});
