import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { Screen } from '@/ui/commons/Screen';
import { NoOngoingOrders } from './NoOngoingOrders';
import { useUnderWay } from './useUnderWay';

/** For links: opens the first ongoing order, or else the first ongoing parcel. */
export function OngoingOrderStatusContainer() {
  const { orderIds, bookingIds, isLoading, hasNone } = useUnderWay();
  const orderId = isLoading ? undefined : orderIds[0];
  const bookingId = isLoading ? undefined : bookingIds[0];
  // Another link may have opened a screen above this one. The order then waits until the customer comes back.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    if (orderId) NavigationService.replace('OrderStatus', { orderId });
    else if (bookingId) NavigationService.replace('ExpressBookingStatusScreen', { bookingId });
  }, [isInFront, orderId, bookingId]);
  return hasNone ? <NoOngoingOrders /> : <Screen isLoading />;
}
