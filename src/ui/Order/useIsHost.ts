import type { Order } from '@/model/order/order';
import { selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

/** Whether the customer has placed the order. Guests of a group order can only see it. */
export function useIsHost(order?: Partial<Pick<Order, 'userId' | 'groupCartId'>>) {
  const userId = useSelector(selectUserId);
  return order !== undefined && userId === (order.userId ?? (order.groupCartId ? undefined : userId));
}
