import { put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { confirmDishes, removeGuestOrDish, reopenCart } from '@/effects/groupOrder/changeCart';
import { createCart } from '@/effects/groupOrder/createCart';
import { sendEarlyDishes, showOwnDishes } from '@/effects/groupOrder/groupBasket';
import { hearNews } from '@/effects/groupOrder/hearNews';
import { joinCart, joinOnceSignedIn } from '@/effects/groupOrder/joinCart';
import { leave } from '@/effects/groupOrder/leaveCart';
import { refreshCart, reopenAfterCancel } from '@/effects/groupOrder/readCart';
import { sendChange, sendDishes, takeBackDishes } from '@/effects/groupOrder/sendDishes';
import { debounced, every, latest, leading } from '@/effects/watch';
import { getCartOfHost } from '@/model/groupOrder/groupCart';
import { build } from '@/platform/build';
import { sessionEnds } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { changeNavigationState, changeNetworkState } from '@/store/app/actions';
import { resetBasket } from '@/store/basket/actions';
import {
  clearGroupOrder,
  createGroupOrder,
  getGroupOrder,
  guestConfirmDishes,
  handleGroupOrderNotification,
  hostBackToReview,
  hostRemoveGuestOrDish,
  joinGroupOrder,
  removeOrLeaveGroupOrder,
  requestRemoveOrLeave,
  syncDataGroupOrder,
  updateGroupOrder,
} from '@/store/groupOrder/actions';
import { cartChanges, selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { cancelOrder } from '@/store/order/actions';

/** Screens, pushes and a return to the app often ask for the cart at the same time. */
const QUIET_PERIOD = build.environment === 'development' ? 500 : 1000;

export function* groupOrderWatcher() {
  yield* leading(createGroupOrder, alertOnFailure(createCart));
  yield* latest(joinGroupOrder.request, joinOnceSignedIn);
  yield* leading(joinGroupOrder, alertOnFailure(joinCart));
  yield* debounced(QUIET_PERIOD, getGroupOrder.request, refreshCart);
  yield* every(changeNavigationState, followSteps);
  yield* latest(changeNetworkState, followNetwork);
  yield* latest([createGroupOrder.success, joinGroupOrder.success], sendEarlyDishes);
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
  yield* every(cancelOrder.success, reopenAfterCancel);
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

/** At the end of the session the group's dishes leave the phone. */
function* endWithSession() {
  if (yield* select(selectGroupOrderCart)) yield* put(resetBasket.request());
  yield* put(clearGroupOrder());
}
