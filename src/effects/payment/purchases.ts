import { put, type SagaGenerator } from 'typed-redux-saga';
import { cancelPayment, finishPayment } from '@/effects/payment/endPayment';
import type { Order } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';
import { order as placing } from '@/store/checkout/actions';
import { orderPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';

/** What is paid for, and how each payment of it may end. */
export type Purchase<Paid extends Payable> = {
  readonly isExpress: boolean;
  /** Where the customer chooses how to pay. */
  readonly chooser: 'Payment' | 'ExpressChoosePaymentScreen';
  readonly actions: Pick<typeof expressPayment, 'closePaymentView' | 'leavePaymentView'>;
  /** The money seems to be there. */
  readonly finish: (paid: Paid) => SagaGenerator<unknown>;
  /** There seems to be none. */
  readonly cancel: (paid: Paid) => SagaGenerator<unknown>;
  /** The customer has gone elsewhere in the app and may still be paying. */
  readonly leave: () => SagaGenerator<unknown>;
};

export const orders: Purchase<Order> = {
  isExpress: false,
  chooser: 'Payment',
  actions: orderPayment,
  finish: finishPayment,
  cancel: cancelPayment,
  leave: () => put(placing.failure('User left payment')),
};

export const bookings: Purchase<Payable> = {
  isExpress: true,
  chooser: 'ExpressChoosePaymentScreen',
  actions: expressPayment,
  finish: (booking) => put(expressPayment.requestPayment.success(booking, booking)),
  cancel: () => put(expressPayment.cancelPayment.request()),
  *leave() {},
};
