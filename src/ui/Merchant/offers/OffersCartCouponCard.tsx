import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MerchantPromoTier } from '@/model/merchant/merchant';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { OffersCard } from './OffersCard';

/** Discounts on whole baskets, from a minimum price on. */
export const OffersCartCouponCard = ({ coupons }: { readonly coupons: readonly MerchantPromoTier[] }) => (
  <OffersCard title={translate('merchant_offers_cart_coupon_title')} picture="img_drovak_lying_down" pictureWidth={100} overlap={18}>
    {coupons.map(({ code, name }, index) => (
      <View key={code}>
        {index > 0 && <DividerLine type="inset" />}
        <Text title4Reg GREY_800 numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
    ))}
  </OffersCard>
);

const styles = StyleSheet.create({
  name: { paddingHorizontal: 16, paddingVertical: 14 },
});
