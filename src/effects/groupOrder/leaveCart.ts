import { put } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { isGone, toFailure } from '@/model/errors';
import { type GroupCart, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { groupOrderService } from '@/services/GroupOrderService';
import { clearGroupOrder } from '@/store/groupOrder/actions';

const { COMPLETED, DELETED } = GroupCartStatus;

/** A host deletes the cart, a guest leaves it. One that has ended or can't be found counts as left. */
export function* leaveCart(cart: GroupCart | null, isForced?: boolean) {
  if (!cart || cart.status === COMPLETED || cart.status === DELETED) return null;
  try {
    return yield* apiCall(groupOrderService.removeOrLeaveGroupOrder, cart, isForced);
  } catch (error) {
    if (isGone(toFailure(error))) return null;
    throw error;
  }
}

/** Leaves the old group order before a new one begins. If that fails, the customer stays in the old one. */
export function* changeGroup(cart: GroupCart | null) {
  yield* leaveCart(cart);
  yield* put(clearGroupOrder());
}
