import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { makeRateData } from '@/model/review/reviewRequest';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { showReview } from '@/store/review/actions';

/** Lets the customer rate an order; nothing when it waits for no rating. */
export function useRating(order: Order) {
  const dispatch = useDispatch();
  const reviews = makeRateData(order);
  if (!isFinished(order) || reviews.length === 0 || !NavigationService.canOpen('RiderRatingScreen')) return undefined;
  return () => void dispatch(showReview({ orderId: order.id, reviews }));
}
