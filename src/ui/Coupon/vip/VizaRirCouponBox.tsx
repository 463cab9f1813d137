import { getMoreMyKivZorbinCoupons, getMyVizaRirPartnerCoupons, getMyVizaRirZorbinCoupons } from '@/store/coupon/actions';
import { selectMyVizaRirZorbinCoupons } from '@/store/coupon/myVizaRirState';
import { useDispatch, useSelector } from '@/store/hooks';
import { SavedCoupons } from './SavedCoupons';

/** The service's own coupons that were saved in the event. */
export function VizaRirCouponBox() {
  const dispatch = useDispatch();
  const load = (eventId: string) => {
    dispatch(getMyVizaRirZorbinCoupons.request(eventId));
    // Not shown here, but needed to mark partners' offers as saved.
    dispatch(getMyVizaRirPartnerCoupons.request(eventId));
  };
  return <SavedCoupons list={useSelector(selectMyVizaRirZorbinCoupons)} load={load} getMore={getMoreMyKivZorbinCoupons.request} />;
}
