import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { appota } from '@/effects/payment/appota';
import { momo } from '@/effects/payment/momo';
import { payByCard } from '@/effects/payment/payByCard';
import { payThrough, type Wallet } from '@/effects/payment/payThrough';
import { bookings, orders, type Purchase } from '@/effects/payment/purchases';
import { showReturned } from '@/effects/payment/showReturned';
import { hearVnpayPaid, vnpay } from '@/effects/payment/vnpay';
import { vnpayWallet } from '@/effects/payment/vnpayWallet';
import { hearZaloPaid, zaloPay } from '@/effects/payment/zaloPay';
import { latest, latestPer } from '@/effects/watch';
import type { Payable } from '@/model/payment/params';
import { initZPDK } from '@/platform/vendors/zaloPay';
import { selectUserId } from '@/store/account/auth';
import { requestEWalletPayment } from '@/store/payment/actions';
import { selectAllInProgress } from '@/store/payment/payment';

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
  yield* latestPer(({ id }) => id, actions.requestZaloPaymentProcess, showLate(purchase, hearZaloPaid));
  yield* latestPer(({ id }) => id, actions.requestVnpPaymentProcess, showLate(purchase, hearVnpayPaid));
}

const through =
  <Paid extends Payable>(purchase: Purchase<Paid>, wallet: Wallet) =>
  (paid: Paid) =>
    payThrough(purchase, wallet, paid);

/** These wallets don't return by a link. They can report a payment after its screen has closed, also while the next purchase is paid. */
const showLate = <Paid extends Payable>(purchase: Purchase<Paid>, hearPaid: (paid: Payable) => SagaGenerator<void>) =>
  function* (paid: Paid) {
    yield* hearPaid(paid);
    const isUnderWay = (yield* select(selectAllInProgress)).some(({ id }) => id === paid.id);
    // The customer may have signed out since.
    const isOwn = paid.userId === (yield* select(selectUserId));
    if (isOwn && !isUnderWay) yield* showReturned(purchase, paid);
  };
