import { NavigationService } from './NavigationService';

/** Opens an order directly above home, so that the way back doesn't lead to its payment. */
export function showOrder(orderId: string) {
  NavigationService.navigate('Home');
  NavigationService.navigate('OrderStatus', { orderId });
}

export function showBooking(bookingId: string) {
  NavigationService.navigate('Home');
  NavigationService.navigate('ExpressBookingStatusScreen', { bookingId });
}
