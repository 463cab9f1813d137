import { delay, race } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { isUnanswered, toFailure } from '@/model/errors';
import { groupOrderService } from '@/services/GroupOrderService';

/** How long to look, in milliseconds: the customer is waiting to read the failure. */
const LONGEST_LOOK = 5000;

/** After a lost answer the customer may be in the new group order all the same. Returns the one that the service knows. */
export function* findAfterLoss(error: unknown, userId: string) {
  if (!isUnanswered(toFailure(error))) return null;
  try {
    const { cart } = yield* race({ cart: apiCall(groupOrderService.getCurrentGroupOrder, userId), isLate: delay(LONGEST_LOOK) });
    return cart ?? null;
  } catch {
    return null;
  }
}
