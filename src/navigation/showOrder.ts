import { NavigationService } from './NavigationService';
import { paymentPages } from './routes/payment';

/** Whether the customer is paying: what ends meanwhile stands among the ongoing orders, and mustn't close that screen. */
export const isPaying = () => (NavigationService.getCurrentScreenName() ?? '') in paymentPages;

/** An order opens directly above home, so that the way back doesn't lead to its payment. Another payment that lies below stays open. */
function leaveCheckout(checkout: 'Basket' | 'ExpressCheckoutScreen') {
  if (NavigationService.getOpenRoutes().some(({ name }) => name in paymentPages)) NavigationService.dismiss(checkout);
  else NavigationService.navigate('Home');
}

export function showOrder(orderId: string) {
  if (isPaying()) return;
  leaveCheckout('Basket');
  NavigationService.navigate('OrderStatus', { orderId });
}

export function showBooking(bookingId: string) {
  if (isPaying()) return;
  leaveCheckout('ExpressCheckoutScreen');
  NavigationService.navigate('ExpressBookingStatusScreen', { bookingId });
}
