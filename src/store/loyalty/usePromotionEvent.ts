import { useEffect } from 'react';
import { useIsLoggedIn } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPromotionEventDetail } from '@/store/loyalty/actions';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';

/** An event with what the customer has done in it, read anew whenever that may have changed. */
export function usePromotionEvent(eventId: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const load = () => void dispatch(getPromotionEventDetail.request(eventId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what an event counts belongs to whoever is signed in.
  useEffect(() => {
    dispatch(getPromotionEventDetail.request(eventId));
  }, [dispatch, eventId, isLoggedIn]);
  return { ...useSelector((state) => selectPromotionEvent(state, eventId)), reload: load };
}
