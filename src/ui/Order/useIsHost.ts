import type { Order } from '@/model/order/order';
import { selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

/** Whether the customer has placed the order. Guests of a group order can only see it. */
export const useIsHost = (order?: Pick<Order, 'userId'>) => useSelector(selectUserId) === order?.userId && order !== undefined;
