import { useEffect } from 'react';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectHomeRefreshTimestamp } from '@/store/home/homeScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPromotionEventDetail } from '@/store/loyalty/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';

/** An event with what the customer has done in it, read anew whenever that may have changed. */
export function usePromotionEvent(eventId: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const known = useSelector((state) => selectPromotionEvent(state, eventId));
  // Each delivered order adds to it, and counts here too.
  const spending = useSelector(selectLoyaltyProfile)?.totalAcummulatedPoints;
  const refreshedAt = useSelector(selectHomeRefreshTimestamp);
  const reload = () => void dispatch(getPromotionEventDetail.request(eventId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other orders, each delivered one counts, and a pull on home asks for all anew.
  useEffect(reload, [eventId, isLoggedIn, spending, refreshedAt]);
  return { ...known, reload };
}
