import type { Order } from '@/model/order/order';
import { selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

/** Whether the customer has placed the order; the guests of a group order only look on. */
export function useIsHost(order?: Partial<Pick<Order, 'userId' | 'groupCartId'>>) {
  const userId = useSelector(selectUserId);
  return order !== undefined && userId === (order.userId ?? (order.groupCartId ? undefined : userId));
}
