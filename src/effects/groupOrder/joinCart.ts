import { call, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { requireUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { findMember, type GroupCart } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { groupOrderService } from '@/services/GroupOrderService';
import { withId } from '@/services/withId';
import { selectUserId } from '@/store/account/auth';
import { changeNavigationState } from '@/store/app/actions';
import { selectHeldQuantity } from '@/store/basket/merchantBasket';
import { joinGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { selectMerchant } from '@/store/merchant/merchantScreen';
import { giveUpBasket } from './giveUpBasket';
import { changeGroup } from './leaveCart';

type Question = Parameters<typeof joinGroupOrder.request>[0];

/** A guest who follows an invitation has to sign in first, and joins afterwards unless the sign-in is cancelled. */
export function* joinOnceSignedIn(invitation: Question) {
  if (yield* select(selectUserId)) return;
  const isBack = NavigationService.markScreen();
  do yield* take(changeNavigationState.type);
  while (!isBack());
  if (yield* select(selectUserId)) yield* put(joinGroupOrder.request(invitation));
}

export function* joinCart({ merchantId, hostId, cartId }: Question) {
  const userId = yield* requireUserId();
  yield* openMerchant(merchantId);
  sendEvent('Start Joining Group Order', { merchantId, hostId, groupCartId: cartId }, { alsoBraze: true });

  // When a link has started the app, the customer's current group order hasn't been loaded yet.
  const held = (yield* select(selectGroupOrderCart)) ?? (yield* apiCall(groupOrderService.getCurrentGroupOrder, userId));
  if (held?.id === cartId && findMember(held, userId)) {
    sendEvent('Already Joined Group Order', {}, { alsoBraze: true });
    return held;
  }
  const other = held && held.id !== cartId ? held : null;
  yield* waitForBaskets();
  const hasBasket = (yield* select(selectHeldQuantity, merchantId)) > 0;
  if (other || hasBasket) yield* askFirst(other);
  if (other) yield* changeGroup(other);
  const joined = withId(cartId)(yield* apiCall(groupOrderService.updateGroupOrder, { id: cartId, merchantId, userId: hostId }, { userId }));
  if (hasBasket) yield* giveUpBasket(merchantId);
  return joined;
}

function* openMerchant(merchantId: string) {
  const isThere = NavigationService.getCurrentScreenName() === 'Merchant' && (yield* select(selectMerchant, merchantId));
  if (!isThere) NavigationService.reset([{ name: 'Home' }, { name: 'Merchant', params: { merchantId } }]);
}

/** Another group order, or what is in the basket, is given up only if the customer agrees. */
function* askFirst(other: GroupCart | null) {
  sendEvent('Confirm Joining Group Order', other ? { leaveOldGroup: true } : { needResetBasket: true }, { alsoBraze: true });
  const host = findMember(other, other?.userId)?.name ?? '';
  const isConfirmed = yield* call(confirmInDialog, {
    title: other ? translate('group_order.action.join_another_group', { host }) : translate('group_order.action.join_anyway_title'),
    confirm: translate('group_order.action.join_button'),
    cancel: translate('cancel_button'),
  });
  if (!isConfirmed) throw CommonError.CANCELLED;
}
