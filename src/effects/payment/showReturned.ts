import { call, put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import type { Purchase } from '@/effects/payment/purchases';
import { translate } from '@/i18n/translate';
import { CommonError, isPassing, toFailure } from '@/model/errors';
import { isGone, type Payable } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import { isPaying } from '@/navigation/showOrder';
import { alert } from '@/platform/messages/alert';
import { getMyStatus } from '@/store/account/actions';

/**
 * The customer comes back from a wallet, but the payment is no longer under way here: shows the purchase as the service has it.
 * Such a link can come from anywhere, so it never ends a payment. Returns whether the service knows the purchase.
 */
export function* showReturned<Paid extends Payable>(purchase: Purchase<Paid>, { userId, id }: Pick<Payable, 'userId' | 'id'>) {
  try {
    const paid = yield* apiCall(purchase.read, userId, id);
    if (isGone(paid)) {
      yield* call(alert, { message: translate('alert.message.payment_late') });
      return true;
    }
    purchase.show(paid);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    if (!isPassing(toFailure(error))) return false;
    // The purchase can't be loaded now. This screen lists all ongoing ones and loads them again.
    if (!isPaying()) NavigationService.navigate('OngoingOrderHistoryContainer');
  }
  // A purchase that is paid by now leaves the basket and counts as ongoing.
  yield* put(getMyStatus());
  return true;
}
