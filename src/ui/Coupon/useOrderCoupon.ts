import { isSameCode } from '@/model/coupon/coupon';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { checkCoupon, getCoupons, refreshCoupons, resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode, selectCoupons, useCouponsFilter } from '@/store/coupon/coupons';
import { applyExpressCoupon, resetExpressCoupon } from '@/store/express/actions';
import { selectExpressAppliedCouponCode } from '@/store/express/express';
import { useDispatch, useSelector } from '@/store/hooks';

/** The coupons for the order or parcel at the checkout, and a function that applies or removes one. */
export function useOrderCoupon(isExpress = false) {
  const dispatch = useDispatch();
  const merchantId = useSelector((state) => (isExpress ? null : selectCheckoutMerchantId(state)));
  const applied = useSelector((state) => (isExpress ? selectExpressAppliedCouponCode(state) : selectAppliedCouponCode(state)));
  const forOrder = useCouponsFilter();
  const forParcel = useSelector(selectCoupons);
  return {
    merchantId,
    coupons: isExpress ? forParcel : forOrder,
    isApplied: (code: string) => isSameCode(code, applied),
    load: () => void dispatch(getCoupons.request(merchantId)),
    refresh: () => void dispatch(refreshCoupons(merchantId)),
    use: (code: string) => void dispatch(isExpress ? applyExpressCoupon({ code }) : checkCoupon.request({ code })),
    cancel: () => void dispatch(isExpress ? resetExpressCoupon() : resetCoupon()),
  };
}
