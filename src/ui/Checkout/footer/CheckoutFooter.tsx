import { useRef } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectIsCheckoutLoading } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { selectPaymentPromotions } from '@/store/payment/payment';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';
import { View } from '@/ui/commons/View';
import { CouponButton } from './CouponButton';
import { OrderButton } from './OrderButton';
import { OrderObstacle } from './OrderObstacle';
import { PaymentMethodButton } from './PaymentMethodButton';
import { PaymentPromotionTooltip } from './PaymentPromotionTooltip';
import { TotalPriceView } from './TotalPriceView';

type Props = { readonly merchantId: string; readonly onRetry: () => void };

/** How it is paid, what it costs, and the button that orders it. */
export function CheckoutFooter({ merchantId, onRetry }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View WHITE style={[styles.panel, { paddingBottom: bottom || 24 }]}>
      <OrderObstacle merchantId={merchantId} onRetry={onRetry} />
      <PaymentCouponRow />
      <View style={styles.orderRow}>
        <TotalPriceView />
        <OrderButton merchantId={merchantId} />
      </View>
    </View>
  );
}

function PaymentCouponRow() {
  const row = useRef<NativeView>(null);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isServiceAvailable = useSelector(selectIsServiceAvailable);
  const isDisabled = useSelector(selectIsCheckoutLoading) || !isServiceAvailable;
  const hasPromotions = useSelector(selectPaymentPromotions).length > 0;
  const open = (route: 'Payment' | 'Coupon') => () => NavigationService.navigate(isLoggedIn ? route : 'Login');
  return (
    <View ref={row} style={styles.row}>
      <PaymentMethodButton disabled={isDisabled} onPress={open('Payment')} />
      <View GREY_200 style={styles.divider} />
      <CouponButton disabled={isDisabled} onPress={open('Coupon')} />
      <ZRTooltip
        target={row}
        isVisible={hasPromotions && NavigationService.canOpen('Payment')}
        isAbove
        alignment="leading"
        duration={3000}
        content={<PaymentPromotionTooltip />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...Shadows.black06Top, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ColorPalette.BLACK_BORDER_RGB2 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, height: 32 },
  orderRow: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
