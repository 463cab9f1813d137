import { put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { tellNotPaid } from '@/effects/payment/endPayment';
import type { Purchase } from '@/effects/payment/purchases';
import { CommonError, isPassing, toFailure } from '@/model/errors';
import { isGone, isUnpaid, type Payable } from '@/model/payment/params';
import { NavigationService } from '@/navigation/NavigationService';

type Returned = { readonly userId: string; readonly id: string; readonly hasRefused?: boolean };

/**
 * The customer comes back from a wallet with something that isn't being paid here any more: it is shown as the service has it.
 * When the app was closed meanwhile, the basket still holds what was ordered: then the order is finished only now.
 * Anybody can send such a link, so it ends no payment: a wallet that `hasRefused` only leaves the basket for another try.
 * Tells whether the service knows this purchase.
 */
export function* showReturned<Paid extends Payable>(purchase: Purchase<Paid>, { userId, id, hasRefused = false }: Returned) {
  let found: Paid;
  try {
    found = yield* apiCall(purchase.read, userId, id);
  } catch (error) {
    if (error === CommonError.SESSION_ENDED) throw error;
    if (!isPassing(toFailure(error))) return false;
    // All that is under way stands there, and is asked for again.
    NavigationService.navigate('OngoingOrderHistoryContainer');
    return true;
  }
  if (isGone(found)) yield* tellNotPaid();
  else if (!(hasRefused && isUnpaid(found)) && purchase.isInBasket && (yield* purchase.isInBasket(found)))
    yield* put(purchase.actions.requestPayment.success(found, found));
  else purchase.show(id);
  return true;
}
