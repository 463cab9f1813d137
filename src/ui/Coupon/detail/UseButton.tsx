import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Coupon } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { useOrderCoupon } from '@/ui/Coupon/useOrderCoupon';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';

type Props = { readonly coupon: Coupon; readonly from?: string; readonly isExpress?: boolean };

/** Applies the coupon to the order or parcel at the checkout, or removes it, and returns there. */
export function UseButton({ coupon: { code, enabled = true }, from, isExpress }: Props) {
  const { use, cancel, ...coupon } = useOrderCoupon(isExpress);
  const isApplied = coupon.isApplied(code);

  function press() {
    if (!enabled) return sendEvent('Select CouponDetail Coupon', { isEnabled: false, from, couponCode: code });
    if (isApplied) {
      cancel();
      sendEvent('Deselect CouponDetail Coupon', { from });
    } else {
      use(code);
      sendEvent('Select CouponDetail Coupon', { from, couponCode: code });
    }
    if (from === 'Basket' || isExpress) NavigationService.back();
    else NavigationService.dismiss('Coupon');
  }

  return (
    <ButtonArea>
      {isApplied ? (
        <OutlinedButton text={translate('button.use_later')} onPress={press} style={styles.outlined} />
      ) : (
        <AnimatedButton text={translate('button.use')} disabled={!enabled} forceTouchable onPress={press} />
      )}
    </ButtonArea>
  );
}

const styles = StyleSheet.create({
  outlined: { borderRadius: 8 },
});
