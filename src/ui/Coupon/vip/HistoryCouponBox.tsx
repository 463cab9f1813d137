import { getHistoryVizaRirCoupons, getMoreHistoryVizaRirCoupons } from '@/store/coupon/actions';
import { selectMyVizaRirHistory } from '@/store/coupon/myVizaRirState';
import { useDispatch, useSelector } from '@/store/hooks';
import { SavedCoupons } from './SavedCoupons';

/** All coupons that the customer has ever saved, including partners' codes. */
export function HistoryCouponBox() {
  const dispatch = useDispatch();
  const load = () => void dispatch(getHistoryVizaRirCoupons.request());
  return <SavedCoupons list={useSelector(selectMyVizaRirHistory)} load={load} getMore={getMoreHistoryVizaRirCoupons.request} />;
}
