import { put, race, select, take } from 'typed-redux-saga';
import { alertFailure, alertOnFailure } from '@/effects/alertOnFailure';
import { answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { createCart } from '@/effects/groupOrder/createCart';
import { sendBasket, showOwnDishes } from '@/effects/groupOrder/groupBasket';
import { hearNews } from '@/effects/groupOrder/hearNews';
import { joinCart, joinOnceSignedIn } from '@/effects/groupOrder/joinCart';
import { leaveCart } from '@/effects/groupOrder/leaveCart';
import { goToOrder, readCart, refreshCart } from '@/effects/groupOrder/readCart';
import { getUserId } from '@/effects/requireUserId';
import { every, latest, leading, settled } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { CommonError, type Failure, isInternalError, isPassing, toFailure } from '@/model/errors';
import {
  findMember,
  type GroupCart,
  GroupCartStatus,
  GroupOrderError,
  getCartOfHost,
  removeFromCart,
  UserCartStatus,
} from '@/model/groupOrder/groupCart';
import { toOrderDish } from '@/model/merchant/dish';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { build } from '@/platform/build';
import { groupOrderService } from '@/services/GroupOrderService';
import { sessionEnds } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { changeNavigationState, changeNetworkState } from '@/store/app/actions';
import { resetBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import {
  clearGroupOrder,
  createGroupOrder,
  getGroupOrder,
  guestConfirmDishes,
  handleGroupOrderNotification,
  hostBackToReview,
  hostRemoveGuestOrDish,
  joinGroupOrder,
  type Leaving,
  type Removal,
  removeOrLeaveGroupOrder,
  requestRemoveOrLeave,
  syncDataGroupOrder,
  updateGroupOrder,
} from '@/store/groupOrder/actions';
import {
  cartChanges,
  selectGroupOrderCart,
  selectHasUnsentDishes,
  selectIsConfirming,
  selectIsGuestAlreadyConfirmed,
} from '@/store/groupOrder/groupOrder';
import { cancelOrder } from '@/store/order/actions';

/** Screens, pushes and a return to the app often ask for the cart at the same time. */
const QUIET_PERIOD = build.environment === 'development' ? 500 : 1000;

export function* groupOrderWatcher() {
  yield* leading(createGroupOrder, alertOnFailure(createCart));
  yield* latest(joinGroupOrder.request, joinOnceSignedIn);
  yield* leading(joinGroupOrder, alertOnFailure(joinCart));
  yield* settled(QUIET_PERIOD, getGroupOrder.request, refreshCart);
  yield* every(changeNavigationState, followSteps);
  yield* latest(changeNetworkState, followNetwork);
  yield* latest([createGroupOrder.success, joinGroupOrder.success], sendBasket);
  yield* latest(getGroupOrder.success, showOwnDishes);

  yield* every(syncDataGroupOrder, sendChange);
  yield* leading(updateGroupOrder, sendDishes);
  yield* latest(guestConfirmDishes, alertOnFailure(confirmDishes));
  yield* latest(hostRemoveGuestOrDish, alertOnFailure(removeGuestOrDish));
  yield* latest(hostBackToReview, alertOnFailure(reopenCart));
  yield* latest(
    cartChanges.map(({ success }) => success),
    () => refreshCart(null),
  );
  yield* latest(updateGroupOrder.failure, takeBackDishes);
  yield* latest(guestConfirmDishes.failure, () => refreshCart(null));

  yield* latest([removeOrLeaveGroupOrder.request, requestRemoveOrLeave.request], alertOnFailure(leave));
  yield* every(handleGroupOrderNotification, hearNews);
  yield* latest(cancelOrder.success, recheck);
  yield* latest(sessionEnds, endWithSession);
}

/** The screens that show or change the group order, and the dialogs over them. */
const ownScreens: readonly unknown[] = ['Merchant', 'Dish', 'DishNew', 'GroupOrderReview', 'BasketsListScreen', 'ModalDialog'];

/** The other members may have changed the cart, or the host may have ordered. */
function* followSteps({ currentRouteName }: ReturnType<typeof changeNavigationState>['payload']) {
  const cart = yield* select(selectGroupOrderCart);
  if (cart && ownScreens.includes(currentRouteName)) yield* put(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet: true }));
}

/** Dishes that were chosen without a line go to the group as soon as there is one. */
function* followNetwork(isConnected: boolean) {
  if (isConnected && (yield* select(selectUserId))) yield* put(getGroupOrder.request(null));
}

/** A sending that is under way takes the change along. If it fails, the customer is told, and the app tries again later. */
function* sendChange() {
  try {
    yield* answerTo(updateGroupOrder, undefined);
  } catch (error) {
    // A refusal is told when the dishes leave the basket.
    if (isPassing(toFailure(error))) alertFailure(error);
  }
}

/** A confirmation brings all dishes itself, and a group order that is over needs none. */
const sendingEnds = [guestConfirmDishes, clearGroupOrder, removeOrLeaveGroupOrder.success].map(({ type }) => type);

function* sendDishes() {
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

const toOrderDishes = (lines: readonly BasketLine[]) => lines.map(toOrderDish).filter(({ dishId }) => dishId);

/** Dishes that the group has refused leave the basket, and the customer reads why. */
function* takeBackDishes(failure: Failure) {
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

function* confirmDishes() {
  const cart = yield* requireCart();
  const userId = yield* getUserId();
  // Dishes that haven't been sent yet are confirmed with the rest.
  const isBehind = yield* select(selectHasUnsentDishes);
  const dishes = isBehind ? toOrderDishes(yield* select(selectBasketLines, cart.merchantId)) : undefined;
  return yield* apiCall(groupOrderService.updateGroupOrder, cart, { userId, dishes, status: UserCartStatus.CONFIRMED });
}

/** Based on the newest cart, so that dishes which other members have just chosen aren't lost. */
function* removeGuestOrDish(removal: Removal) {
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

function* reopenCart() {
  const cart = yield* requireCart();
  return yield* apiCall(groupOrderService.hostRemoveUserOrDish, cart, { updatedCount: cart.updatedCount, status: GroupCartStatus.CREATED });
}

function* requireCart() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart) throw CommonError.CANCELLED;
  return cart;
}

function* leave(question: Leaving | null) {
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

/** When an order is cancelled, the group can get its cart back. */
function* recheck({ groupCartId }: Order) {
  if (groupCartId) yield* readCart(null);
}

/** At the end of the session the group's dishes leave the phone. */
function* endWithSession() {
  if (yield* select(selectGroupOrderCart)) yield* put(resetBasket.request());
  yield* put(clearGroupOrder());
}
