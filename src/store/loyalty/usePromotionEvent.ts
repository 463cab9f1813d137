import { useEffect } from 'react';
import type { RootState } from '@/store';
import { useIsLoggedIn } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPromotionEventDetail } from '@/store/loyalty/actions';
import { selectPromotionEvent } from '@/store/loyalty/promotionEvents';

/** The order that the customer has followed last, once it is there. */
const selectLatestDelivery = ({ orders: { latestOrderId, byId } }: RootState) =>
  latestOrderId !== null && byId[latestOrderId]?.status === 'DELIVERED' ? latestOrderId : null;

/** An event with what the customer has done in it, read anew whenever that may have changed. */
export function usePromotionEvent(eventId: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const known = useSelector((state) => selectPromotionEvent(state, eventId));
  const isComplete = known.event !== null && known.event.count >= known.event.total;
  const delivered = useSelector(selectLatestDelivery);
  const counted = isComplete || known.error ? null : delivered;

  const reload = () => void dispatch(getPromotionEventDetail.request(eventId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other orders, and each delivered one counts.
  useEffect(reload, [eventId, isLoggedIn, counted]);
  return { ...known, reload };
}
