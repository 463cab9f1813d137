import { StyleSheet } from 'react-native';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useMerchantPromo } from '@/store/merchant/merchantScreen';
import { useCampaigns, useMerchantCoupons, useMerchantInfo } from '@/store/merchant/merchantState';
import { View } from '@/ui/commons/View';
import { GroupOrderEntry } from '@/ui/GroupOrder/GroupOrderEntry';
import { COVER_OVERLAP } from '@/ui/Merchant/layout';
import { HighlightReasonTags } from '@/ui/Merchant/rating/HighlightReasonTags';
import { MerchantRatingSummary } from '@/ui/Merchant/rating/MerchantRatingSummary';
import { DeliveryInfo } from './DeliveryInfo';
import { DiscountOfferInfo } from './DiscountOfferInfo';
import { MerchantInfoCard } from './MerchantInfoCard';

/** The information about a merchant above its menu. */
export function MerchantProfile({ merchantId }: { readonly merchantId: string }) {
  const merchant = useMerchantInfo(merchantId);
  const hasRating = useSelector(selectCanShowRatingFeature);
  const coupons = useMerchantCoupons(merchantId);
  const campaigns = useCampaigns(merchantId);
  const cartCoupons = useMerchantPromo(merchantId);
  if (!merchant) return null;
  const { deliveryType, provideCoupon = false, provideDiscount = false } = merchant;
  return (
    <View>
      <View WHITE style={styles.ground} />
      <MerchantInfoCard merchant={merchant} />
      <View style={!hasRating && styles.end}>
        <GroupOrderEntry merchant={merchant} />
        <DeliveryInfo type={deliveryType} needBottomLine={provideCoupon || provideDiscount || hasRating} />
        <DiscountOfferInfo merchantId={merchantId} discounts={campaigns} coupons={coupons} cartCoupons={cartCoupons} needBottomLine={hasRating} />
        <MerchantRatingSummary merchantId={merchantId} />
        <HighlightReasonTags merchantId={merchantId} />
      </View>
      <View GREY_200 style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: COVER_OVERLAP, right: 0, bottom: 0, left: 0 },
  end: { paddingBottom: 8 },
  band: { height: 8 },
});
