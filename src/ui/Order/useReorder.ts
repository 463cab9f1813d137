import { getReorderParams, type Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { requestReorder } from '@/store/order/actions';

/** Returns a function that closes the order's screen, and adds its dishes to the basket again. */
export function useReorder(order: Order) {
  const dispatch = useDispatch();
  return () => {
    if (!order.merchantId) return;
    NavigationService.back();
    dispatch(requestReorder(getReorderParams(order)));
  };
}
