import { put, race, select, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { getRefusalCode, refusal, toFailure } from '@/model/errors';
import { type GroupCart, GroupCartStatus, GroupOrderError } from '@/model/groupOrder/groupCart';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { groupOrderService } from '@/services/GroupOrderService';
import type { RootState } from '@/store';
import { getMyStatus } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { setLastOrderedAt } from '@/store/checkout/actions';
import {
  type AskedCart,
  clearGroupOrder,
  createGroupOrder,
  getGroupOrder,
  hostBackToReview,
  joinGroupOrder,
  removeOrLeaveGroupOrder,
  requestRemoveOrLeave,
  updateGroupOrder,
} from '@/store/groupOrder/actions';
import { cartChanges, selectGroupOrderCart, selectIsGroupOrderChanging, selectMustSendDishes } from '@/store/groupOrder/groupOrder';
import { emptyGroupBasket, takeCart } from './groupBasket';
import { tellEnd } from './tellEnd';

/** These change the cart and end in a newer one, which makes an answer that is still under way outdated. */
const newerQuestions = [...cartChanges, createGroupOrder, joinGroupOrder, removeOrLeaveGroupOrder, requestRemoveOrLeave].map(({ type }) => type);

/** Dishes that haven't been sent yet go first: reading the cart would remove them from the basket. */
export function* refreshCart(asked: AskedCart | null) {
  const isBehind = (yield* select(selectMustSendDishes)) && (yield* select(selectIsNetworkConnected));
  if (isBehind) yield* put(updateGroupOrder.request());
  else yield* readCart(asked);
}

/** Loads the given cart, else the one in the store, else the one that the service knows for the customer. */
export function* readCart(asked: AskedCart | null) {
  if (yield* select(selectIsGroupOrderChanging)) return;
  const before = yield* select((state: RootState) => state);
  try {
    const { cart, isOld } = yield* race({ cart: fetchCart(asked), isOld: take(newerQuestions) });
    if (isOld) return;
    if (!cart) throw refusal('GO not found');
    if (cart.status === GroupCartStatus.COMPLETED && cart.orderId) yield* goToOrder(cart, cart.orderId);
    else if (cart.status === GroupCartStatus.DELETED) throw refusal('GO is canceled');
    else yield* takeCart(cart, asked, before);
  } catch (error) {
    const held = yield* select(selectGroupOrderCart);
    const failure = toFailure(error);
    yield* put(getGroupOrder.failure(failure, asked));
    if (held && (yield* select(selectGroupOrderCart)) === null) {
      // Ends what is still being sent to it.
      yield* put(clearGroupOrder());
      yield* tellEnd(held, getRefusalCode(failure) === GroupOrderError.GROUP_CART_NOT_FOUND ? 'removed' : 'deleted');
    } else if (asked && !asked.isQuiet) alertFailure(error);
  }
}

function* fetchCart(asked: AskedCart | null) {
  const userId = yield* select(selectUserId);
  if (!userId) throw refusal('Not authorized');
  const held = yield* select(selectGroupOrderCart);
  // The customer may have changed to another group order since the question.
  const cart = held ?? (asked && { ...asked, id: asked.cartId });
  return cart ? yield* apiCall(groupOrderService.getGroupOrder, cart) : yield* apiCall(groupOrderService.getCurrentGroupOrder, userId);
}

/** After its unpaid order was cancelled, a group order goes on, and the guests can change their dishes again. After a paid one it is over. */
export function* reopenAfterCancel({ userId, groupCartId, canceledAt }: Pick<Order, 'userId' | 'groupCartId' | 'canceledAt'>) {
  if (!groupCartId) return;
  yield* readCart(null);
  const cart = yield* select(selectGroupOrderCart);
  if (cart?.id !== groupCartId || cart.userId !== userId || cart.status !== GroupCartStatus.PROCESSING) return;
  // On another phone the host may be paying for the group again by now.
  if (!canceledAt || cart.updatedAt <= canceledAt) yield* put(hostBackToReview.request());
}

/** The host has ordered for the group: the order opens if the customer is waiting for it, and the group's dishes leave the basket. */
export function* goToOrder({ merchantId }: GroupCart, orderId: string) {
  if (isWaitingForOrder(merchantId)) {
    yield* put(setLastOrderedAt());
    // Only the group's own screens give way. Below them a parcel may be half filled in.
    if (NavigationService.getCurrentScreenName() === 'Home') NavigationService.navigate('OrderStatus', { orderId });
    else NavigationService.replace('OrderStatus', { orderId });
  } else NavigationService.dismiss('GroupOrderReview');
  yield* put(getGroupOrder.failure('GO is completed', null));
  yield* emptyGroupBasket(merchantId);
  yield* put(clearGroupOrder());
  yield* put(getMyStatus());
}

/** Besides the screens of the group's shop. */
const waitingPlaces: readonly string[] = ['Home', 'BasketsListScreen', 'GroupOrderReview', 'OrderHistory', 'OngoingOrderHistoryContainer'];

/** A question doesn't count, but the screen below it. */
function isWaitingForOrder(merchantId: string) {
  const { name = '', params } = NavigationService.getOpenRoutes().findLast((route) => route.name !== 'ModalDialog') ?? {};
  return waitingPlaces.includes(name) || (params as { readonly merchantId?: string } | undefined)?.merchantId === merchantId;
}
