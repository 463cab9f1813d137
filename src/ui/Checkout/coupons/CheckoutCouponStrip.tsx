import { useEffect } from 'react';
import type { Coupon } from '@/model/coupon/coupon';
import { openAboveCheckout } from '@/navigation/openAboveCheckout';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { getCoupons } from '@/store/coupon/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { useChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { useOrderCoupon } from '@/ui/Coupon/useOrderCoupon';
import { CouponStrip } from './CouponStrip';

const from = 'Basket';

/** The coupons that can be used at this merchant. */
export function CheckoutCouponStrip({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { coupons, isApplied, use, cancel } = useOrderCoupon();

  const deliveryType = useChosenDeliveryType(merchantId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: delivery and self-pickup have different coupons.
  useEffect(() => {
    if (isLoggedIn) dispatch(getCoupons.request(merchantId));
  }, [dispatch, isLoggedIn, merchantId, deliveryType]);

  function takeCoupon({ code, enabled }: Coupon) {
    if (!isLoggedIn) return openAboveCheckout('Login');
    if (enabled === false) return sendEvent('Select Preorder Coupon', { isEnabled: false, from, couponCode: code });
    if (isApplied(code)) {
      cancel();
      return sendEvent('Deselect Preorder Coupon', { from });
    }
    use(code);
    sendEvent('Select Preorder Coupon', { from, couponCode: code });
  }
  return <CouponStrip coupons={coupons} isApplied={isApplied} from={from} onPress={takeCoupon} />;
}
