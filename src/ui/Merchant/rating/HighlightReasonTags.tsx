import { ScrollView, StyleSheet } from 'react-native';
import { getWordedReasons, IMerchantType } from '@/model/merchant/merchant';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useMerchantRating, useMerchantType } from '@/store/merchant/merchantState';
import { RatingReasonChip } from '@/ui/Review/RatingReasonChip';

/** The most frequent reasons for good ratings of a merchant. */
export function HighlightReasonTags({ merchantId }: { readonly merchantId: string }) {
  const canShow = useSelector(selectCanShowRatingFeature);
  const isInHouseStore = useMerchantType(merchantId) === IMerchantType.KVS;
  const reasons = getWordedReasons(useMerchantRating(merchantId)?.reasons);
  if (!canShow || isInHouseStore || reasons.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.tags}>
      {reasons.map((reason) => (
        <RatingReasonChip key={reason.id} GREY_100 reason={reason} hitSlop={{ top: 6, bottom: 6 }} style={styles.tag} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 44, marginBottom: 4 },
  tags: { gap: 4, alignItems: 'center', paddingHorizontal: 12 },
  tag: { height: 32, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 30 },
});
