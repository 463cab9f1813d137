import type { Order } from '@/model/order/order';
import { selectCheckoutMerchantId } from '@/store/checkout/checkoutRequest';
import { select } from './connection';
import { type Arguments, NavigationService } from './NavigationService';
import type { RouteParams } from './routes';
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

/** The customer may look at it already, or at another order. */
function openAbove<Name extends 'OrderStatus' | 'ExpressBookingStatusScreen'>(name: Name, ...params: Arguments<Name>) {
  if (!NavigationService.isInFront(name, ...params)) NavigationService.push(name, ...params);
}

const isOpen = (orderId: string) =>
  NavigationService.getOpenRoutes().some(
    ({ name, params }) => name === 'OrderStatus' && (params as { orderId?: string } | undefined)?.orderId === orderId,
  );

/** The checkout's route names its merchant while the screen is still loading, as after a reload. */
function isCheckoutOf(merchantId: string) {
  const { params } = NavigationService.getOpenRoutes().findLast(({ name }) => name === 'Basket') ?? {};
  return select((state) => selectCheckoutMerchantId(state, (params as RouteParams['Basket'])?.merchantId)) === merchantId;
}

export function showOrder({ id: orderId, merchantId }: Pick<Order, 'id' | 'merchantId'>) {
  if (isPaying()) return;
  // The customer may be at the checkout of another shop by now.
  if (isCheckoutOf(merchantId)) leaveCheckout('Basket');
  // A late answer brings no news to a customer who has seen the order and gone on.
  if (isOpen(orderId)) return;
  openAbove('OrderStatus', { orderId });
}

export function showBooking({ id: bookingId }: { readonly id: string }) {
  if (isPaying()) return;
  leaveCheckout('ExpressCheckoutScreen');
  openAbove('ExpressBookingStatusScreen', { bookingId });
}
