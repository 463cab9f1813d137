import { select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { getUserId } from '@/effects/requireUserId';
import { CommonError, isInternalError } from '@/model/errors';
import { GroupCartStatus, GroupOrderError, removeFromCart, UserCartStatus } from '@/model/groupOrder/groupCart';
import { groupOrderService } from '@/services/GroupOrderService';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import type { Removal } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectHasUnsentDishes } from '@/store/groupOrder/groupOrder';
import { toOrderDishes } from './sendDishes';

export function* confirmDishes() {
  const cart = yield* requireCart();
  const userId = yield* getUserId();
  // Dishes that haven't been sent yet are confirmed with the rest.
  const isBehind = yield* select(selectHasUnsentDishes);
  const dishes = isBehind ? toOrderDishes(yield* select(selectBasketLines, cart.merchantId)) : undefined;
  return yield* apiCall(groupOrderService.updateGroupOrder, cart, { userId, dishes, status: UserCartStatus.CONFIRMED });
}

/** Based on the newest cart, so that dishes which other members have just chosen aren't lost. */
export function* removeGuestOrDish(removal: Removal) {
  const held = yield* requireCart();
  for (let attempt = 1; ; attempt += 1) {
    const cart = yield* apiCall(groupOrderService.getGroupOrder, held);
    try {
      return yield* apiCall(groupOrderService.hostRemoveUserOrDish, held, removeFromCart(cart, removal));
    } catch (error) {
      const isOutdated = isInternalError(error) && error.errors?.[0]?.code === GroupOrderError.GROUP_CART_OUTDATED;
      if (!isOutdated || attempt === 2) throw error;
    }
  }
}

export function* reopenCart() {
  const cart = yield* requireCart();
  return yield* apiCall(groupOrderService.hostRemoveUserOrDish, cart, { updatedCount: cart.updatedCount, status: GroupCartStatus.CREATED });
}

function* requireCart() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart) throw CommonError.CANCELLED;
  return cart;
}
