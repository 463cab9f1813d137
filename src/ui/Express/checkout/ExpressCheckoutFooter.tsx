import { translate } from '@/i18n/translate';
import { CommonError, getFailureText } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectPaymentCard } from '@/store/app/appScreen';
import { createBooking, resetExpressCoupon, retryEstimatedBooking } from '@/store/express/actions';
import { selectExpressAppliedCouponCode, selectExpressError, selectExpressIsLoading } from '@/store/express/express';
import { selectExpressOriginalPrice, selectExpressSubtotal } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectIsWalletUnknown } from '@/store/payment/methods';
import { CouponButton } from '@/ui/Checkout/footer/CouponButton';
import { FooterPanel } from '@/ui/Checkout/footer/FooterPanel';
import { ObstacleBand } from '@/ui/Checkout/footer/ObstacleBand';
import { PayButton } from '@/ui/Checkout/footer/PayButton';
import { PaymentMethodButton } from '@/ui/Checkout/footer/PaymentMethodButton';
import { TotalPriceView } from '@/ui/Checkout/footer/TotalPriceView';
import { useLostWallets } from '@/ui/Checkout/footer/useLostWallets';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { useExpressPaymentMethod } from '@/ui/Express/payment/useExpressPaymentMethod';

/** How the parcel is paid, what it costs, and the button that books it. */
export function ExpressCheckoutFooter() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const method = useExpressPaymentMethod();
  const canChoose = method !== 'POSTPAID';
  const isPricing = useSelector(selectExpressIsLoading);
  const choosePayment = () => NavigationService.navigate(isLoggedIn ? 'ExpressChoosePaymentScreen' : 'Login');
  const chooseCoupon = () => (isLoggedIn ? NavigationService.navigate('Coupon', { isExpress: true }) : NavigationService.navigate('Login'));
  return (
    <FooterPanel
      obstacle={<Obstacle />}
      paymentMethod={
        <PaymentMethodButton method={method} card={useSelector(selectPaymentCard)} isExpress onPress={canChoose ? choosePayment : undefined} />
      }
      coupon={
        <CouponButton
          code={useSelector(selectExpressAppliedCouponCode)}
          disabled={isPricing}
          onPress={chooseCoupon}
          onRemove={() => void dispatch(resetExpressCoupon())}
        />
      }
      total={<TotalPriceView total={useSelector(selectExpressSubtotal)} original={useSelector(selectExpressOriginalPrice)} />}
      button={
        <PayButton
          testID="book_button"
          text={translate('express.book')}
          isApplePay={method === 'ONEPAY_AP'}
          canPay={!useSelector(selectIsWalletUnknown) && !isPricing}
          onPress={() => void dispatch(createBooking.request())}
        />
      }
      hasPromotions={canChoose}
    />
  );
}

/** Shown when the price or the linked wallets failed to load, with "try again". */
function Obstacle() {
  const dispatch = useDispatch();
  const error = useSelector(selectExpressError);
  const failure = getFailureText(error);
  const readWallets = useLostWallets();
  const priceAnew = () => void dispatch(retryEstimatedBooking());
  useRetryOnReturn(priceAnew, error === CommonError.NETWORK_FAILED);
  if (failure) return <ObstacleBand text={failure} onRetry={priceAnew} />;
  if (readWallets) return <ObstacleBand text={translate('checkout.wallet_unknown')} onRetry={readWallets} />;
  return null;
}
