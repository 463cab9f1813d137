import { call } from 'typed-redux-saga';
import { appota } from '@/effects/payment/appota';
import { momo } from '@/effects/payment/momo';
import { payByCard } from '@/effects/payment/payByCard';
import { payThrough, type Wallet } from '@/effects/payment/payThrough';
import { bookings, orders, type Purchase } from '@/effects/payment/purchases';
import { showReturned } from '@/effects/payment/showReturned';
import { vnpay } from '@/effects/payment/vnpay';
import { vnpayWallet } from '@/effects/payment/vnpayWallet';
import { zaloPay } from '@/effects/payment/zaloPay';
import { latest } from '@/effects/watch';
import type { Payable } from '@/model/payment/params';
import { initZPDK } from '@/platform/vendors/zaloPay';
import { requestEWalletPayment } from '@/store/payment/actions';

/** Payments through a wallet or a card gateway's page. */
export function* walletWatcher() {
  yield* call(initZPDK);
  yield* servePayments(orders);
  yield* servePayments(bookings);
  yield* latest(requestEWalletPayment, through(orders, appota));
}

function* servePayments<Paid extends Payable>(purchase: Purchase<Paid>) {
  const { actions } = purchase;
  yield* latest(actions.requestCardPaymentProcess, (paid) => payByCard(purchase, paid));
  yield* latest(actions.requestMomoPaymentProcess, through(purchase, momo));
  yield* latest(actions.requestZaloPaymentProcess, through(purchase, zaloPay));
  yield* latest(actions.requestVnpPaymentProcess, through(purchase, vnpay));
  yield* latest(actions.requestVnpwPaymentProcess, through(purchase, vnpayWallet));
}

/** Some wallets don't return by a link and can still report later that the payment succeeded. */
const through = <Paid extends Payable>(purchase: Purchase<Paid>, wallet: Wallet) =>
  function* (paid: Paid) {
    if (yield* payThrough(purchase, wallet, paid)) return;
    if (wallet.hearLate && (yield* wallet.hearLate(paid))) yield* showReturned(purchase, paid);
  };
