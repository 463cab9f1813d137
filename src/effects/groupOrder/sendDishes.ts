import { race, select, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { CommonError, type Failure, isPassing, toFailure } from '@/model/errors';
import { findMember, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { toOrderDish } from '@/model/merchant/dish';
import { groupOrderService } from '@/services/GroupOrderService';
import { selectUserId } from '@/store/account/auth';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearGroupOrder, guestConfirmDishes, removeOrLeaveGroupOrder, updateGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectIsConfirming, selectIsGuestAlreadyConfirmed } from '@/store/groupOrder/groupOrder';
import { readCart } from './readCart';

/** A sending that is under way takes the change along. If it fails, the customer is told, and the app tries again later. */
export function* sendChange() {
  try {
    yield* answerTo(updateGroupOrder, undefined);
  } catch (error) {
    // A refusal is told when the dishes leave the basket.
    if (isPassing(toFailure(error))) alertFailure(error);
  }
}

/** A confirmation brings all dishes itself, and a group order that is over needs none. */
const sendingEnds = [guestConfirmDishes, clearGroupOrder, removeOrLeaveGroupOrder.success].map(({ type }) => type);

export function* sendDishes() {
  const { answer = null, isOver } = yield* race({ answer: sendUntilUnchanged(), isOver: take(sendingEnds) });
  if (isOver) throw CommonError.CANCELLED;
  return answer;
}

/** Dishes can be chosen during a request. Sending ends only when the group has what the basket holds. */
function* sendUntilUnchanged() {
  // A confirmation that is under way brings older dishes, which would replace these.
  if (yield* select(selectIsConfirming)) yield* take([guestConfirmDishes.success.type, guestConfirmDishes.failure.type]);
  const cart = yield* select(selectGroupOrderCart);
  if (!cart) return null;
  const userId = yield* getUserId();
  if (cart.userId !== userId) {
    if (yield* select(selectIsGuestAlreadyConfirmed)) throw translate('group_order.action.is_already_confirmed_title');
    if (cart.status !== GroupCartStatus.CREATED) throw translate('group_order.action.is_already_processing_title');
  }
  while (true) {
    const lines = yield* select(selectBasketLines, cart.merchantId);
    const answer = yield* apiCall(groupOrderService.updateGroupOrder, cart, { userId, dishes: toOrderDishes(lines) });
    if (lines === (yield* select(selectBasketLines, cart.merchantId))) return answer;
  }
}

export const toOrderDishes = (lines: readonly BasketLine[]) => lines.map(toOrderDish).filter(({ dishId }) => dishId);

/** Dishes that the group has refused leave the basket, and the customer reads why. */
export function* takeBackDishes(failure: Failure) {
  const held = yield* select(selectGroupOrderCart);
  if (isPassing(failure) || !held) return;
  const chosen = yield* select(selectBasketLines, held.merchantId);
  yield* readCart(null);
  const cart = yield* select(selectGroupOrderCart);
  const userId = yield* select(selectUserId);
  // A guest has just read that the group order is over.
  if (!cart && held.userId !== userId) return;
  // After a confirmation whose answer was lost, the group refuses dishes that it has.
  const taken = findMember(cart, userId)?.dishes ?? [];
  if (JSON.stringify(toOrderDishes(taken)) !== JSON.stringify(toOrderDishes(chosen))) alertFailure(failure);
}
