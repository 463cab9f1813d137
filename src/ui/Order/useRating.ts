import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { makeRateData } from '@/model/review/reviewRequest';
import { useDispatch } from '@/store/hooks';
import { showReview, showReviewFromOrderHistory } from '@/store/review/actions';

/** Lets the customer rate an order; nothing when it waits for no rating. One in a list is looked at anew first. */
export function useRating(order: Order, { isListed = false } = {}) {
  const dispatch = useDispatch();
  const reviews = makeRateData(order);
  if (!isFinished(order) || reviews.length === 0) return undefined;
  return () => void dispatch(isListed ? showReviewFromOrderHistory({ orderId: order.id }) : showReview({ orderId: order.id, reviews }));
}
