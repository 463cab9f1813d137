import { useEffect } from 'react';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectHomeRefreshTimestamp } from '@/store/home/homeScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPromotionEventDetail } from '@/store/loyalty/actions';
import { selectLoyaltyProfile } from '@/store/loyalty/loyalty';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';

/** An event and the customer's progress in it, loaded again whenever that may have changed. */
export function usePromotionEvent(eventId: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const known = useSelector((state) => selectPromotionEvent(state, eventId));
  // Grows with each delivered order, which may also count for the event.
  const spending = useSelector(selectLoyaltyProfile)?.totalAcummulatedPoints;
  const refreshedAt = useSelector(selectHomeRefreshTimestamp);
  const reload = () => void dispatch(getPromotionEventDetail.request(eventId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the progress changes with the customer and with each delivered order, and a pull on home loads all again.
  useEffect(reload, [eventId, isLoggedIn, spending, refreshedAt]);
  return { ...known, reload };
}
