import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { reopenAfterCancel } from '@/effects/groupOrder/readCart';
import type { Purchase } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { isGone, isUnpaid, type Payable } from '@/model/payment/params';
import { isPaying } from '@/navigation/showOrder';
import { alert } from '@/platform/messages/alert';
import { selectUserId } from '@/store/account/auth';

/** The purchase as the service has it now, or nothing when that can't be loaded. After a sign-out it is nothing for the next customer. */
function* readPurchase<Paid extends Payable>({ read }: Purchase<Paid>, { userId, id }: Paid) {
  if (userId !== (yield* select(selectUserId))) throw CommonError.SESSION_ENDED;
  try {
    return yield* apiCall(read, userId, id);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    return undefined;
  }
}

/**
 * Shows an order that was cancelled meanwhile: its page says by whom, and where the money goes. A parcel's page says nothing of money.
 * Returns whether it was one.
 */
function* showCancelled<Paid extends Payable>({ isExpress, show }: Purchase<Paid>, current: Paid) {
  if (isExpress || current.status !== 'CANCELED') return false;
  // No page may cover another payment, and a cancelled order isn't among the ongoing ones.
  if (isPaying()) yield* call(alert, { message: translate('alert.message.payment_late') });
  else show(current);
  yield* reopenAfterCancel(current);
  return true;
}

/** A wallet or page reports a successful payment. That is only a hint: if the service no longer has the purchase, it isn't finished. */
export function* finishPayment<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const current = (yield* readPurchase(purchase, paid)) ?? paid;
  if (!isGone(current)) return yield* put(purchase.actions.requestPayment.success(current, paid));
  yield* purchase.freeCheckout();
  if (yield* showCancelled(purchase, current)) return;
  yield* call(alert, { message: translate('alert.message.payment_returned') });
}

/**
 * Ends a payment that seems to have failed. The service decides: only a purchase that is still unpaid is deleted,
 * one that is paid after all is finished, and one that can't be loaded is kept and shown.
 */
export function* cancelPayment<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  const known = yield* readPurchase(purchase, paid);
  const current = known && isUnpaid(known) ? yield* deleteUnpaid(purchase, known) : known;
  if (current && !isGone(current) && !isUnpaid(current)) return yield* put(purchase.actions.requestPayment.success(current, paid));
  yield* purchase.freeCheckout();
  if (current && (yield* showCancelled(purchase, current))) return;
  if (!current || !isGone(current)) purchase.show(paid);
}

/** If the payment arrives at the last moment, the service refuses to delete the purchase. */
function* deleteUnpaid<Paid extends Payable>(purchase: Purchase<Paid>, paid: Paid) {
  try {
    yield* apiCall(purchase.deleteUnpaid, paid.userId, paid.id);
    return { ...paid, status: 'DELETED' };
  } catch {
    return yield* readPurchase(purchase, paid);
  }
}
