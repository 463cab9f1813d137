import { put, type SagaGenerator } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import type { ExpressBooking } from '@/model/express/booking';
import type { Order } from '@/model/order/order';
import type { PaymentTypes } from '@/model/payment/method';
import type { Payable } from '@/model/payment/params';
import { showBooking, showOrder } from '@/navigation/showOrder';
import { expressService } from '@/services/ExpressService';
import { orderService } from '@/services/OrderService';
import { order as placing } from '@/store/checkout/actions';
import { createBooking, getOngoingBookings } from '@/store/express/actions';
import { orderPayment, requestEWalletPayment } from '@/store/payment/actions';
import type { PaymentActions } from '@/store/payment/createPaymentActions';
import { expressPayment } from '@/store/payment/expressPayment';

/** What can be paid for: an order or a parcel. Both are paid by the same rules, but stored and shown in different places. */
export type Purchase<Paid extends Payable> = {
  readonly isExpress: boolean;
  readonly actions: PaymentActions<Paid>;
  /** The action that starts the payment, for each payment method. */
  readonly ways: Ways<Paid>;
  readonly checkout: 'Basket' | 'ExpressCheckoutScreen';
  /** The screen above the checkout on which the customer chooses how to pay. */
  readonly chooser: 'Payment' | 'ExpressChoosePaymentScreen';
  /** Loads the purchase as the service has it now. */
  readonly read: (userId: string, id: string) => Promise<Paid>;
  /** The service refuses this for a paid purchase. */
  readonly deleteUnpaid: (userId: string, id: string) => Promise<unknown>;
  readonly show: (paid: Paid) => void;
  /** Ends the checkout's loading state after a failed payment. */
  readonly freeCheckout: () => SagaGenerator<unknown>;
};

type Ways<Paid> = Partial<Record<PaymentTypes, (paid: Paid) => { readonly type: string }>>;

function getCommonWays<Paid extends Payable>(actions: PaymentActions<Paid>) {
  const { requestPayment, requestCardPaymentProcess, requestMomoPaymentProcess } = actions;
  const isDone = (paid: Paid) => requestPayment.success(paid, paid);
  return {
    CASH: isDone,
    VTP: isDone,
    CARD: requestCardPaymentProcess,
    ONEPAY_CC: requestCardPaymentProcess,
    ONEPAY_AP: requestCardPaymentProcess,
    MOMO(paid) {
      if (!paid.paymentParams) throw new Error('MoMo says nothing of its payment');
      return paid.paymentParams.isReAuth ? requestMomoPaymentProcess(paid) : isDone(paid);
    },
    ZALO: actions.requestZaloPaymentProcess,
    VNP: actions.requestVnpPaymentProcess,
    VNPW: actions.requestVnpwPaymentProcess,
  } satisfies Ways<Paid>;
}

export const orders: Purchase<Order> = {
  isExpress: false,
  actions: orderPayment,
  ways: { ...getCommonWays(orderPayment), ZALOPAY_NAPAS: orderPayment.requestCardPaymentProcess, APPOTA: requestEWalletPayment },
  checkout: 'Basket',
  chooser: 'Payment',
  read: orderService.getOrder,
  deleteUnpaid: orderService.cancelPayment,
  show: showOrder,
  freeCheckout: () => put(placing.failure(CommonError.CANCELLED)),
};

const bookingWays = getCommonWays(expressPayment);

export const bookings: Purchase<ExpressBooking> = {
  isExpress: true,
  actions: expressPayment,
  ways: { ...bookingWays, CASH_BY_RECIPIENT: bookingWays.CASH, POSTPAID: bookingWays.CASH },
  checkout: 'ExpressCheckoutScreen',
  chooser: 'ExpressChoosePaymentScreen',
  read: (_, id) => expressService.getBooking(id),
  deleteUnpaid: (_, id) => expressService.cancelBooking(id, 'Cancel Payment'),
  show: showBooking,
  *freeCheckout() {
    yield* put(createBooking.failure(CommonError.CANCELLED));
    yield* put(getOngoingBookings.request());
  },
};
