import { put, race, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { CommonError, isGone, toFailure } from '@/model/errors';
import { type GroupCart, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { groupOrderService } from '@/services/GroupOrderService';
import { clearGroupOrder, type Leaving, removeOrLeaveGroupOrder, requestRemoveOrLeave } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { emptyGroupBasket } from './groupBasket';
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
  const cart = yield* select(selectGroupOrderCart);
  let answer: GroupCart | null;
  try {
    // By the time of a late answer the customer may have joined another group order, which goes on.
    const { left = null, isOver } = yield* race({ left: leaveCart(cart, forceLeave), isOver: take(clearGroupOrder.type) });
    if (isOver) throw CommonError.CANCELLED;
    answer = left;
    yield* put(removeOrLeaveGroupOrder.success(answer, question));
    yield* put(requestRemoveOrLeave.success(answer, question));
  } catch (error) {
    yield* put(removeOrLeaveGroupOrder.failure(toFailure(error), question));
    yield* put(requestRemoveOrLeave.failure(toFailure(error), question));
    throw error;
  }
  if (answer?.orderId) return yield* goToOrder(answer, answer.orderId);
  if (cart && clearCart) yield* emptyGroupBasket(cart.merchantId);
  if (goBack) NavigationService.dismiss('GroupOrderReview');
}
