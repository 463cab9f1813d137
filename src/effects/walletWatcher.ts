import { call, type SagaGenerator } from 'typed-redux-saga';
import { appota } from '@/effects/payment/appota';
import { showReturnedOrder } from '@/effects/payment/endPayment';
import { momo } from '@/effects/payment/momo';
import { payThrough, type Wallet } from '@/effects/payment/payThrough';
import { bookings, orders, type Purchase } from '@/effects/payment/purchases';
import { hearLateVnpay, vnpay } from '@/effects/payment/vnpay';
import { vnpayWallet } from '@/effects/payment/vnpayWallet';
import { hearLateZaloPay, zaloPay } from '@/effects/payment/zaloPay';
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
  yield* latest(orderPayment.requestZaloPaymentProcess, throughKit(zaloPay, hearLateZaloPay));
  yield* latest(orderPayment.requestVnpPaymentProcess, throughKit(vnpay, hearLateVnpay));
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

/** A wallet that comes back by no link may still say later that it has paid. */
const throughKit = (wallet: Wallet, hearLate: (order: Order) => SagaGenerator<boolean>) =>
  function* (order: Order) {
    if (yield* payThrough(orders, wallet, order)) return;
    if (yield* hearLate(order)) yield* showReturnedOrder(order.userId, order.id);
  };
