import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { useMerchantPromo } from '@/store/merchant/merchantScreen';
import { useCampaigns, useMerchantCoupons } from '@/store/merchant/merchantState';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { OffersCampaigns } from './OffersCampaigns';
import { OffersCartCouponCard } from './OffersCartCouponCard';
import { OffersCoupons } from './OffersCoupons';

/** All that is cheaper at a merchant: by itself, from an amount on, and with a coupon. */
export function MerchantOffersScreen() {
  const { merchantId } = useRouteParams<'MerchantOffers'>();
  const campaigns = useCampaigns(merchantId);
  const cartCoupons = useMerchantPromo(merchantId);
  const coupons = useMerchantCoupons(merchantId);
  return (
    <View GREY_100 style={styles.screen}>
      <CustomNavigationBar
        transparent
        statusBar={{ hidden: true }}
        leftButton={<Icon name="Close" testID="close_button" onPress={NavigationService.back} />}
      />
      <ScrollView contentContainerStyle={styles.offers}>
        {campaigns.length > 0 && <OffersCampaigns campaigns={campaigns} />}
        {cartCoupons.length > 0 && <OffersCartCouponCard coupons={cartCoupons} />}
        {coupons.length > 0 && <OffersCoupons coupons={coupons} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  offers: { gap: 24, paddingTop: 8, paddingHorizontal: 16, paddingBottom: bottomSpace + 24 },
});
