import { StyleSheet } from 'react-native';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { getLocalizePromotionTagLabel, type MerchantCoupon, type MerchantDiscount, type MerchantPromoTier } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { InfoLine } from './InfoLine';

type Props = {
  readonly merchantId: string;
  /** The merchant's campaigns. */
  readonly discounts: readonly MerchantDiscount[];
  /** The coupons that can be used now. */
  readonly coupons: readonly MerchantCoupon[];
  readonly cartCoupons: readonly MerchantPromoTier[];
  readonly needBottomLine: boolean;
};

/** The merchant's best offer, and a button to the others. */
export function DiscountOfferInfo({ merchantId, discounts, coupons, cartCoupons, needBottomLine }: Props) {
  const [campaign] = discounts;
  const name = campaign ? getLocalizePromotionTagLabel(campaign.name, getCurrentLocale()) : (coupons[0] ?? cartCoupons[0])?.name;
  if (!name) return null;
  return (
    <>
      <Touchable onPress={() => NavigationService.navigate('MerchantOffers', { merchantId })} style={styles.row}>
        <Icon name={campaign ? 'PromoIcon' : 'Coupon'} width={24} height={24} fill={ColorPalette.ORANGE_900} />
        <Text title4Reg ORANGE_900 numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text title4Reg MINT_400>
          {translate('merchant_offers_see_more')}
        </Text>
      </Touchable>
      {needBottomLine && <InfoLine />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  name: { flex: 1 },
});
