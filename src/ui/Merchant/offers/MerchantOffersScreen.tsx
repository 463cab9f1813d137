import { ScrollView, StyleSheet } from 'react-native';
import { useMerchantPromo } from '@/store/merchant/merchantScreen';
import { useCampaigns, useMerchantCoupons } from '@/store/merchant/merchantState';
import { bottomSpace } from '@/ui/commons/layout';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { OffersCampaigns } from './OffersCampaigns';
import { OffersCartCouponCard } from './OffersCartCouponCard';
import { OffersCoupons } from './OffersCoupons';

/** All offers of a merchant: discounts on dishes, discounts on whole baskets, and coupons. */
export function MerchantOffersScreen() {
  const { merchantId } = useRouteParams<'MerchantOffers'>();
  const campaigns = useCampaigns(merchantId);
  const cartCoupons = useMerchantPromo(merchantId);
  const coupons = useMerchantCoupons(merchantId);
  return (
    <Screen leave="Close" hasLine={false} containerStyle={styles.ground}>
      <ScrollView contentContainerStyle={styles.offers}>
        {campaigns.length > 0 && <OffersCampaigns campaigns={campaigns} />}
        {cartCoupons.length > 0 && <OffersCartCouponCard coupons={cartCoupons} />}
        {coupons.length > 0 && <OffersCoupons coupons={coupons} />}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  offers: { gap: 24, paddingTop: 8, paddingHorizontal: 16, paddingBottom: bottomSpace + 24 },
});
