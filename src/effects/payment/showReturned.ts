import { put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { tellNotPaid } from '@/effects/payment/endPayment';
import type { Purchase } from '@/effects/payment/purchases';
import { CommonError, isPassing, toFailure } from '@/model/errors';
import { isGone, type Payable } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';
import { getMyStatus } from '@/store/account/actions';

/**
 * The customer comes back from a wallet with something that isn't being paid here any more: it is shown as the service has it.
 * Anybody can send such a link, so it ends no payment. Tells whether the service knows this purchase.
 */
export function* showReturned<Paid extends Payable>(purchase: Purchase<Paid>, { userId, id }: Pick<Payable, 'userId' | 'id'>) {
  try {
    if (isGone(yield* apiCall(purchase.read, userId, id))) {
      yield* tellNotPaid();
      return true;
    }
    purchase.show(id);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    if (!isPassing(toFailure(error))) return false;
    // All that is under way stands there, and is asked for again.
    NavigationService.navigate('OngoingOrderHistoryContainer');
  }
  // What is paid by now leaves the basket, and counts as under way.
  yield* put(getMyStatus());
  return true;
}
