import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getExpiryDate } from '@/model/coupon/coupon';
import type { MerchantCoupon } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Coupons that can be used at the checkout. */
export const OffersCoupons = ({ coupons }: { readonly coupons: readonly MerchantCoupon[] }) => (
  <View>
    <View style={styles.title}>
      <Picture name="offers_coupon" width={32} />
      <Text title3Med GREY_950 role="heading" style={styles.words}>
        {translate('merchant_offers_modal_coupon_title')}
      </Text>
    </View>
    {coupons.map((coupon) => (
      <OffersCouponItem key={coupon.id} coupon={coupon} />
    ))}
  </View>
);

function OffersCouponItem({ coupon }: { readonly coupon: MerchantCoupon }) {
  const expiry = getExpiryDate(coupon);
  const open = () => NavigationService.navigate('CouponDetail', { coupon, isStack: true, showButton: false, hiddenStatusbar: true });
  return (
    <DataTouchable onPress={open} style={styles.row}>
      <View WHITE style={styles.ticket}>
        <View MINT_400 style={styles.edge} />
        <View style={styles.name}>
          <Text title4Med GREY_950 numberOfLines={expiry ? 1 : 2}>
            {coupon.name}
          </Text>
          {expiry ? <Text overline1Reg GREY_500>{`${translate('coupon.expired_at')} ${expiry}`}</Text> : null}
        </View>
        <View style={styles.code}>
          <Text captionMed MINT_600 numberOfLines={2} style={styles.codeText}>
            {coupon.code}
          </Text>
        </View>
      </View>
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  title: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  words: { flexShrink: 1 },
  row: { height: 62, justifyContent: 'center', borderRadius: 8 },
  ticket: { height: 50, flexDirection: 'row', borderRadius: 8, overflow: 'hidden' },
  edge: { width: 6 },
  name: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  code: {
    width: 96,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: ColorPalette.GREY_300,
  },
  codeText: { textAlign: 'center' },
});
