import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { seenRiderTracking } from '@/store/order/actions';

/** Shows the rider on the map; nothing where there is no map yet. */
export function useOpenTracking(orderId: string) {
  const dispatch = useDispatch();
  if (!NavigationService.canOpen('OrderTracking')) return undefined;
  return () => {
    dispatch(seenRiderTracking({ orderId }));
    NavigationService.navigate('OrderTracking', { orderId });
  };
}
