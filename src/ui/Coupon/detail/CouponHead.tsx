import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Coupon, getExpiryDate } from '@/model/coupon/coupon';
import { Text } from '@/ui/commons/Text';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CARD_OVERLAP } from './layout';

/** The card with the code, the name and the expiry date. */
export function CouponHead({ coupon, isVoucher }: { readonly coupon: Coupon; readonly isVoucher: boolean }) {
  const { code, name } = coupon;
  const expiry = getExpiryDate(coupon);
  return (
    <View WHITE style={[styles.card, isVoucher && styles.voucher]}>
      {code ? (
        <View MINT_400 style={styles.code}>
          <Text title4Med WHITE selectable style={styles.centred}>
            {code}
          </Text>
        </View>
      ) : null}
      <Text title2Bold GREY_950 role="heading" style={styles.centred}>
        {name}
      </Text>
      {expiry ? (
        <Text body1Reg GREY_600 style={styles.centred}>
          {`${translate('coupon_detail_valid_date')} ${expiry}`}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Shadows.type2,
    alignItems: 'center',
    gap: 12,
    marginTop: -CARD_OVERLAP,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderRadius: 4,
  },
  voucher: { paddingVertical: 32 },
  code: { maxWidth: '100%', paddingHorizontal: 16, paddingVertical: 5, borderRadius: 16 },
  centred: { textAlign: 'center' },
});
