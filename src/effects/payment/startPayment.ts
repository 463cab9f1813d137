import { put } from 'typed-redux-saga';
import { countFailedPayment } from '@/effects/payment/countFailedPayment';
import { cancelPayment } from '@/effects/payment/endPayment';
import type { Purchase } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import { isUnpaid, type Payable } from '@/model/payment/params';
import { PAYMENT_FAILED } from '@/model/payment/results';
import { alert } from '@/platform/messages/alert';
import { captureException } from '@/platform/vendors/crashReports';

/** Starts the payment of what has just been ordered. */
export function* startPayment<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const { actions, ways, freeCheckout } = purchase;
  yield* put(actions.setPaymentInProgress(paid));
  // An earlier attempt may have paid it already.
  if (!isUnpaid(paid)) return yield* put(actions.requestPayment.success(paid, paid));

  const way = paid.payment && ways[paid.payment.method];
  if (!way) {
    // The unpaid purchase isn't deleted here: the service lets it expire.
    yield* fail(purchase, paid, PAYMENT_FAILED.NO_MATCH_METHOD);
    return yield* freeCheckout();
  }
  try {
    yield* put(way(paid));
  } catch (error) {
    captureException(error);
    yield* fail(purchase, paid, PAYMENT_FAILED.EXCEPTION_START_PROCESS);
    yield* cancelPayment(purchase, paid);
  }
}

function* fail<Paid extends Payable>({ isExpress, actions }: Purchase<Paid>, paid: Paid, reason: string) {
  yield* put(actions.requestPayment.failure(reason, paid));
  if (!isExpress) countFailedPayment(paid, reason);
  void alert({ message: translate('alert.message.error') });
}
