import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { checkCoupon, getCoupons, refreshCoupons, resetCoupon } from '@/store/coupon/actions';
import { useDispatch, useSelector } from '@/store/hooks';

/** The coupon of the order that is being prepared: what there is to choose from, and what a choice does. */
export function useOrderCoupon() {
  const dispatch = useDispatch();
  const merchantId = useSelector(selectCheckoutMerchantId);
  return {
    merchantId,
    load: () => void dispatch(getCoupons.request(merchantId)),
    refresh: () => void dispatch(refreshCoupons(merchantId)),
    use: (code: string) => void dispatch(checkCoupon.request({ code })),
    cancel: () => void dispatch(resetCoupon()),
  };
}
