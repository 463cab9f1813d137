import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { seenRiderTracking } from '@/store/order/actions';

/** Shows the rider of an order or a parcel on the map; nothing where there is no map yet. */
export function useOpenTracking(id: string, isParcel = false) {
  const dispatch = useDispatch();
  if (!NavigationService.canOpen(isParcel ? 'ExpressBookingTrackingScreen' : 'OrderTracking')) return undefined;
  return () => {
    dispatch(seenRiderTracking({ orderId: id }));
    if (isParcel) NavigationService.navigate('ExpressBookingTrackingScreen', { bookingId: id });
    else NavigationService.navigate('OrderTracking', { orderId: id });
  };
}
