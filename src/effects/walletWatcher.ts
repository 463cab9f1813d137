import { call, race, take } from 'typed-redux-saga';
import { appota } from '@/effects/payment/appota';
import { showReturnedOrder } from '@/effects/payment/endPayment';
import { momo } from '@/effects/payment/momo';
import { payThrough, type Wallet } from '@/effects/payment/payThrough';
import { bookings, orders, type Purchase } from '@/effects/payment/purchases';
import { hearLatePayment, vnpay } from '@/effects/payment/vnpay';
import { vnpayWallet } from '@/effects/payment/vnpayWallet';
import { zaloPay } from '@/effects/payment/zaloPay';
import { latest } from '@/effects/watch';
import type { Order } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';
import { initZPDK } from '@/platform/vendors/zaloPay';
import { orderPayment, requestEWalletPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';

/** Payments that lead through a wallet, for orders and parcels alike. */
export function* walletWatcher() {
  yield* call(initZPDK);
  yield* latest(orderPayment.requestMomoPaymentProcess, through(orders, momo));
  yield* latest(orderPayment.requestZaloPaymentProcess, through(orders, zaloPay));
  yield* latest(orderPayment.requestVnpPaymentProcess, payOrderThroughVnpay);
  yield* latest(orderPayment.requestVnpwPaymentProcess, through(orders, vnpayWallet));
  yield* latest(requestEWalletPayment, through(orders, appota));

  yield* latest(expressPayment.requestMomoPaymentProcess, through(bookings, momo));
  yield* latest(expressPayment.requestZaloPaymentProcess, through(bookings, zaloPay));
  yield* latest(expressPayment.requestVnpPaymentProcess, through(bookings, vnpay));
  yield* latest(expressPayment.requestVnpwPaymentProcess, through(bookings, vnpayWallet));
}

const through =
  <Paid extends Payable>(purchase: Purchase<Paid>, wallet: Wallet) =>
  (paid: Paid) =>
    payThrough(purchase, wallet, paid);

/** VNPAY names no order: money that comes after the end can only be for the last one, until a parcel is paid there. */
function* payOrderThroughVnpay(order: Order) {
  const isPaid = yield* payThrough(orders, vnpay, order);
  if (isPaid) return;
  const { isPaidLate } = yield* race({ isPaidLate: call(hearLatePayment), isOver: take(expressPayment.requestVnpPaymentProcess.type) });
  if (isPaidLate) yield* showReturnedOrder(order.userId, order.id);
}
