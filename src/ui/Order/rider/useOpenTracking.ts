import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { seenRiderTracking } from '@/store/order/actions';

/** Returns a function that shows the rider of an order or a parcel on the map. */
export function useOpenTracking(id: string, isParcel = false) {
  const dispatch = useDispatch();
  return () => {
    dispatch(seenRiderTracking({ orderId: id }));
    if (isParcel) NavigationService.navigate('ExpressBookingTrackingScreen', { bookingId: id });
    else NavigationService.navigate('OrderTracking', { orderId: id });
  };
}
