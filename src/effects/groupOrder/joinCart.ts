import { call, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { CommonError } from '@/model/errors';
import { findMember, type GroupCart } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { groupOrderService } from '@/services/GroupOrderService';
import { withId } from '@/services/withId';
import { selectUserId } from '@/store/account/auth';
import { changeNavigationState } from '@/store/app/actions';
import { selectBasketItemsCount, selectHeldLines } from '@/store/basket/merchantBasket';
import { getGroupOrder, joinGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { findAfterLoss } from './findAfterLoss';
import { beginGroupBasket, readOwnLines } from './groupBasket';
import { changeGroup } from './leaveCart';

type Question = Parameters<typeof joinGroupOrder.request>[0];

/** A guest who follows an invitation has to sign in first, and joins afterwards. Leaving the login without signing in declines the invitation. */
export function* joinOnceSignedIn(invitation: Question) {
  if (yield* select(selectUserId)) return;
  do yield* take(changeNavigationState.type);
  while (NavigationService.isInFront('Login'));
  if (yield* select(selectUserId)) yield* put(joinGroupOrder.request(invitation));
}

export function* joinCart({ merchantId, hostId, cartId }: Question) {
  const userId = yield* requireUserId();
  openMerchant(merchantId);
  sendEvent('Start Joining Group Order', { merchantId, hostId, groupCartId: cartId }, { alsoBraze: true });

  const tellJoined = () => sendEvent('Already Joined Group Order', {}, { alsoBraze: true });
  const held = yield* select(selectGroupOrderCart);
  if (held?.id === cartId && findMember(held, userId)) {
    tellJoined();
    // There is nothing to join, and the basket may hold dishes that the group doesn't have yet.
    throw CommonError.CANCELLED;
  }
  let own: readonly BasketLine[] = yield* readOwnLines(merchantId);
  const current = held ?? (yield* loadCurrent(userId));
  if (current?.id === cartId && findMember(current, userId)) {
    tellJoined();
    yield* beginGroupBasket(current, own, false);
    return current;
  }
  const other = current && current.id !== cartId ? current : null;
  // It goes on if the customer declines.
  if (other && !held) yield* put(getGroupOrder.success(other, null));
  if (other || own.length > 0) {
    yield* askFirst(other, merchantId);
    own = yield* select(selectHeldLines, merchantId);
  }
  if (other) yield* changeGroup(other);
  const joined = yield* addMember({ merchantId, hostId, cartId }, userId);
  yield* beginGroupBasket(joined, own, own.length > 0);
  return joined;
}

/** When a link has started the app, the customer's current group order hasn't been loaded yet. */
function* loadCurrent(userId: string) {
  try {
    return yield* apiCall(groupOrderService.getCurrentGroupOrder, userId);
  } catch (error) {
    // The app's own reading has given way to this one.
    yield* put(getGroupOrder.request(null));
    throw error;
  }
}

function* addMember({ merchantId, hostId, cartId }: Question, userId: string) {
  try {
    return withId(cartId)(yield* apiCall(groupOrderService.updateGroupOrder, { id: cartId, merchantId, userId: hostId }, { userId }));
  } catch (error) {
    const found = yield* findAfterLoss(error, userId);
    if (found?.id === cartId) return found;
    // The service may know of a group order that this phone doesn't.
    yield* put(getGroupOrder.request(null));
    throw error;
  }
}

function openMerchant(merchantId: string) {
  if (!NavigationService.isInFront('Merchant', { merchantId }))
    NavigationService.reset([{ name: 'Home' }, { name: 'Merchant', params: { merchantId } }]);
}

/** Another group order, or what is in the basket, is given up only if the customer agrees. */
function* askFirst(other: GroupCart | null, merchantId: string) {
  sendEvent('Confirm Joining Group Order', other ? { leaveOldGroup: true } : { needResetBasket: true }, { alsoBraze: true });
  const host = findMember(other, other?.userId)?.name ?? '';
  const isHost = other?.userId === (yield* select(selectUserId));
  const hasBasket = other !== null && (yield* select(selectBasketItemsCount, merchantId)) > 0;
  const losses = [isHost && translate('group_order.action.delete_group_desc'), hasBasket && translate('checkout.remove_last_item_confirmation.desc')];
  const isConfirmed = yield* call(confirmInDialog, {
    title: other ? translate('group_order.action.join_another_group', { host }) : translate('group_order.action.join_anyway_title'),
    subtitle: losses.filter(Boolean).join('\n'),
    confirm: translate('group_order.action.join_button'),
    cancel: translate('cancel_button'),
  });
  if (!isConfirmed) throw CommonError.CANCELLED;
}
