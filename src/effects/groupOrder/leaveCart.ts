import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { isGone, toFailure } from '@/model/errors';
import { type GroupCart, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { groupOrderService } from '@/services/GroupOrderService';
import { resetBasket } from '@/store/basket/actions';
import { clearGroupOrder, type Leaving, removeOrLeaveGroupOrder, requestRemoveOrLeave } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { goToOrder } from './readCart';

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

export function* leave(question: Leaving | null) {
  const { forceLeave, goBack, clearCart } = question ?? {};
  const isStillThere = NavigationService.markScreen();
  let answer: GroupCart | null;
  try {
    answer = yield* leaveCart(yield* select(selectGroupOrderCart), forceLeave);
    yield* put(removeOrLeaveGroupOrder.success(answer, question));
    yield* put(requestRemoveOrLeave.success(answer, question));
  } catch (error) {
    yield* put(removeOrLeaveGroupOrder.failure(toFailure(error), question));
    yield* put(requestRemoveOrLeave.failure(toFailure(error), question));
    throw error;
  }
  if (answer?.orderId) return yield* goToOrder(answer.orderId);
  if (clearCart) yield* put(resetBasket.request());
  if (goBack && isStillThere()) NavigationService.back();
}
