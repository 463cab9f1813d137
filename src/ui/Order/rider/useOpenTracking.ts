import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { seenRiderTracking } from '@/store/order/actions';

/** Returns a function that shows the rider of an order or a parcel on the map; undefined if that screen doesn't exist. */
export function useOpenTracking(id: string, isParcel = false) {
  const dispatch = useDispatch();
  if (!NavigationService.canOpen(isParcel ? 'ExpressBookingTrackingScreen' : 'OrderTracking')) return undefined;
  return () => {
    dispatch(seenRiderTracking({ orderId: id }));
    if (isParcel) NavigationService.navigate('ExpressBookingTrackingScreen', { bookingId: id });
    else NavigationService.navigate('OrderTracking', { orderId: id });
  };
}
