import type { Order } from '@/model/order/order';
import { isCheckoutOpen } from './isCheckoutOpen';
import { type Arguments, NavigationService } from './NavigationService';
import { paymentPages } from './routes/payment';

const isPaymentPage = (name = '') => name in paymentPages;

/** Whether the customer is paying: what ends meanwhile stands among the ongoing orders, and mustn't close that screen. */
export const isPaying = () => isPaymentPage(NavigationService.getCurrentScreenName());

/** From its checkout the way back leads home, and not to the payment. What has opened above it meanwhile stays, and so does another payment below. */
function leaveCheckout(checkout: 'Basket' | 'ExpressCheckoutScreen') {
  const isOtherPaid = NavigationService.getOpenRoutes().some(({ name }) => isPaymentPage(name));
  if (NavigationService.isInFront(checkout) && !isOtherPaid) NavigationService.navigate('Home');
  else NavigationService.dismiss(checkout);
}

/** A late answer brings no news to a customer who has seen the order and gone on. Another order may be in front. */
function openAbove<Name extends 'OrderStatus' | 'ExpressBookingStatusScreen'>(name: Name, ...params: Arguments<Name>) {
  if (!NavigationService.isOpen(name, ...params)) NavigationService.push(name, ...params);
}

export function showOrder({ id: orderId, merchantId }: Pick<Order, 'id' | 'merchantId'>) {
  if (isPaying()) return;
  // The customer may be at the checkout of another shop by now.
  if (isCheckoutOpen(merchantId)) leaveCheckout('Basket');
  openAbove('OrderStatus', { orderId });
}

export function showBooking({ id: bookingId }: { readonly id: string }) {
  if (isPaying()) return;
  leaveCheckout('ExpressCheckoutScreen');
  openAbove('ExpressBookingStatusScreen', { bookingId });
}
