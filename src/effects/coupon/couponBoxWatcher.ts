import { select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import { getDocs } from '@/model/page';
import { couponService } from '@/services/CouponService';
import { selectPosition } from '@/store/address/address';
import { getCouponBox, getUserThirdPartyVouchers } from '@/store/coupon/actions';

export function* couponBoxWatcher() {
  yield* latest(getCouponBox, loadCouponBox);
  yield* latest(getUserThirdPartyVouchers, loadVouchers);
}

function* loadCouponBox() {
  const coupons = getDocs(yield* apiCall(couponService.getCouponBox, yield* select(selectPosition)));
  const ofType = (wanted: string) => coupons.filter(({ type }) => type === wanted);
  return { myCoupons: ofType('PERSONAL'), offers: [...ofType('MERCHANT'), ...ofType('MASS')] };
}

function* loadVouchers() {
  const vouchers = getDocs(yield* apiCall(couponService.getUserThirdPartyVouchers, yield* select(selectPosition)));
  // One without its promotion has nothing to show.
  return vouchers.filter(({ promotion }) => promotion);
}
