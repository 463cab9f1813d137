import { NavigationService } from './NavigationService';
import { RouteName } from './routes';

/** From wherever it was paid: the way back leads home. */
export function showOrder(orderId: string) {
  NavigationService.navigate(RouteName.Home);
  NavigationService.navigate(RouteName.OrderStatus, { orderId });
}

export function showBooking(bookingId: string) {
  NavigationService.navigate(RouteName.Home);
  NavigationService.navigate(RouteName.ExpressBookingStatusScreen, { bookingId });
}
