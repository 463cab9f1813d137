import type { Action } from '@reduxjs/toolkit';
import type { ExpressBooking } from '@/model/express/booking';
import type { Order } from '@/model/order/order';
import type { CardPayTypes, PaymentTypes } from '@/model/payment/method';
import type { Payable } from '@/model/payment/params';
import type { RouteName } from '@/navigation/routes';
import { expressService } from '@/services/ExpressService';
import { orderService } from '@/services/OrderService';
import { order as placing } from '@/store/checkout/actions';
import { createBooking } from '@/store/express/actions';
import { orderPayment } from '@/store/payment/actions';
import type { PaymentActions } from '@/store/payment/createPaymentActions';
import { expressPayment } from '@/store/payment/expressPayment';
import { addBooking, findBooking, toParcelSale } from '../../service/express/express';
import { addOrder, findOrder, toSale } from '../../service/order/order';
import { startPayment } from '../../service/payment/payment';
import { sketchBooking } from '../../service/seed/bookings';
import { sketchOrder } from '../../service/seed/orders';

/** What minh can buy: an order or a parcel, so that a test can run for both. */
export type Sale<Paid extends Payable = Payable> = {
  readonly name: string;
  readonly actions: Pick<PaymentActions<Paid>, 'payPgSuccess' | 'payPgFail' | 'closePaymentView' | 'leavePaymentView'>;
  /** These actions end its checkout. */
  readonly done: { readonly type: string };
  readonly givenUp: { readonly type: string };
  /** The screen that shows it. */
  readonly screen: RouteName;
  readonly getStatus: (id: string) => string | undefined;
  /** Has the service create it; the returned action starts its payment. */
  readonly place: (method: PaymentTypes, payOption?: CardPayTypes) => Promise<{ readonly placed: Paid; readonly pay: Action }>;
};

export const food: Sale<Order> = {
  name: 'an order',
  actions: orderPayment,
  done: placing.success,
  givenUp: placing.failure,
  screen: 'OrderStatus',
  getStatus: (id) => findOrder(id)?.status,
  async place(method, payOption) {
    const order = addOrder(sketchOrder('minh', { merchantId: 'pho-hai-ba', dishes: '0x2', payment: { method, payOption } }));
    order.paymentParams = startPayment(toSale(order));
    const placed = await orderService.getOrder('minh', order.id);
    return { placed, pay: orderPayment.requestPayment.request(placed) };
  },
};

export const parcel: Sale<ExpressBooking> = {
  name: 'a parcel',
  actions: expressPayment,
  done: createBooking.success,
  givenUp: createBooking.failure,
  screen: 'ExpressBookingStatusScreen',
  getStatus: (id) => findBooking(id)?.status,
  async place(method, payOption) {
    const booking = addBooking(sketchBooking('minh', { to: 'bitexco', payment: { method, payOption } }));
    booking.paymentParams = startPayment(toParcelSale(booking));
    const placed = await expressService.getBooking(booking.id);
    return { placed, pay: expressPayment.requestPayment.request(placed) };
  },
};
