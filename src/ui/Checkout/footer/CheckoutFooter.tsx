import { NavigationService } from '@/navigation/NavigationService';
import { openAboveCheckout } from '@/navigation/openAboveCheckout';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsServiceAvailable, selectPaymentCard } from '@/store/app/appScreen';
import { selectIsCashRefused } from '@/store/checkout/canOrder';
import { selectIsCheckoutLoading, selectValidatedOrder } from '@/store/checkout/checkout';
import { resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { selectPaymentPromotions } from '@/store/payment/payment';
import { CouponButton } from './CouponButton';
import { FooterPanel } from './FooterPanel';
import { OrderButton } from './OrderButton';
import { OrderObstacle } from './OrderObstacle';
import { PaymentMethodButton } from './PaymentMethodButton';
import { TotalPriceView } from './TotalPriceView';

type Props = { readonly merchantId: string; readonly onRetry: () => void };

/** The payment method, the price and the order button. */
export function CheckoutFooter({ merchantId, onRetry }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isServiceAvailable = useSelector(selectIsServiceAvailable);
  const isDisabled = useSelector(selectIsCheckoutLoading) || !isServiceAvailable;
  const { grandTotalPrice, originalGrandTotalPrice } = useSelector(selectValidatedOrder) ?? {};
  const open = (route: 'Payment' | 'Coupon') => () => (isLoggedIn ? NavigationService.navigate(route) : openAboveCheckout('Login'));
  return (
    <FooterPanel
      obstacle={<OrderObstacle merchantId={merchantId} onRetry={onRetry} />}
      paymentMethod={
        <PaymentMethodButton
          method={useSelector(selectPaymentMethodType)}
          card={useSelector(selectPaymentCard)}
          isRefused={useSelector(selectIsCashRefused)}
          disabled={isDisabled}
          onPress={open('Payment')}
        />
      }
      coupon={
        <CouponButton
          code={useSelector(selectAppliedCouponCode)}
          disabled={isDisabled}
          onPress={open('Coupon')}
          onRemove={() => void dispatch(resetCoupon())}
        />
      }
      total={<TotalPriceView total={grandTotalPrice} original={originalGrandTotalPrice} />}
      button={<OrderButton merchantId={merchantId} />}
      hasPromotions={useSelector(selectPaymentPromotions).length > 0}
    />
  );
}
