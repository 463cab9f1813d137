import { call, put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import type { Purchase } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { isGone, isUnpaid, type Payable } from '@/model/payment/params';
import { alert } from '@/platform/alert';

/** As the service has it now. Nothing when that can't be found out. */
function* readPurchase<Paid extends Payable>({ read }: Purchase<Paid>, { userId, id }: Paid) {
  try {
    return yield* apiCall(read, userId, id);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    return undefined;
  }
}

/** A wallet or a page says that it has paid. That is a hint: the purchase is finished unless the service has no such thing any more. */
export function* finishPayment<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const current = (yield* readPurchase(purchase, paid)) ?? paid;
  if (!isGone(current)) return yield* put(purchase.actions.requestPayment.success(current, paid));
  yield* purchase.freeCheckout();
  yield* tellNotPaid();
}

export const tellNotPaid = () => call(alert, { message: translate('alert.message.payment_returned') });

/**
 * Ends a payment that doesn't seem to have succeeded. The service has the last word: only what still waits for its money is deleted,
 * what is paid after all is finished, and what can't be read is left alone and shown.
 */
export function* cancelPayment<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const known = yield* readPurchase(purchase, paid);
  const current = known && isUnpaid(known) ? yield* deleteUnpaid(purchase, known) : known;
  if (current && !isGone(current) && !isUnpaid(current)) return yield* put(purchase.actions.requestPayment.success(current, paid));
  yield* purchase.freeCheckout();
  if (!current || !isGone(current)) purchase.show(paid.id);
}

/** The money may come at the last moment: then the service refuses. */
function* deleteUnpaid<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  try {
    yield* apiCall(purchase.deleteUnpaid, paid.userId, paid.id);
    return { ...paid, status: 'DELETED' };
  } catch {
    return yield* readPurchase(purchase, paid);
  }
}
