import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { makeRateData } from '@/model/review/reviewRequest';
import { useDispatch } from '@/store/hooks';
import { showReview, showReviewFromOrderHistory } from '@/store/review/actions';

/** Returns a function that opens the rating of an order; undefined if there is nothing to rate. An order in a list is loaded again first. */
export function useRating(order: Order, { isListed = false } = {}) {
  const dispatch = useDispatch();
  const reviews = makeRateData(order);
  if (!isFinished(order) || reviews.length === 0) return undefined;
  return () => void dispatch(isListed ? showReviewFromOrderHistory({ orderId: order.id }) : showReview({ orderId: order.id, reviews }));
}
