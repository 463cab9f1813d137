import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { GroupCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { showModal } from '@/platform/messages/actionSheet';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { tellInDialog } from '@/platform/messages/tellInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUserId } from '@/store/account/auth';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { selectBasketItemsCount, selectHeldQuantity } from '@/store/basket/merchantBasket';
import { createGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectIsGroupOrderChanging, selectIsHostOfGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector, useStore } from '@/store/hooks';
import { GroupOrderInvitationSheet } from './GroupOrderInvitationSheet';

/** Returns a function that starts a group order at a merchant. It first asks before anything is lost, and then offers to invite friends. */
export function useCreateGroupOrder(merchantId: string) {
  const { dispatch, getState } = useStore();
  const cartId = useSelector(selectGroupOrderCart)?.id;
  const isChanging = useSelector(selectIsGroupOrderChanging);
  const isAsked = useRef(false);

  const invite = useEffectEvent(() => {
    const cart = selectGroupOrderCart(getState());
    // If creating one has failed, this may be a friend's group order that the customer has joined since.
    if (!isAsked.current || !cart || !selectIsHostOfGroupOrder(getState(), merchantId)) return;
    isAsked.current = false;
    const canInvite = cart.link || !selectGroupOrderFirebaseConfigs(getState()).useOneLink;
    // The last question may still be closing. Above any other screen the sheet would be in the way.
    const isStillThere = ['Merchant', 'ModalDialog'].includes(NavigationService.getCurrentScreenName() ?? '');
    if (canInvite && isStillThere) showModal(<GroupOrderInvitationSheet cart={cart} />, { hiddenNavigationBar: true, hiddenBottomSafeArea: true });
  });
  useEffect(() => {
    if (cartId && !isChanging) invite();
  }, [cartId, isChanging]);

  function create(shouldLeaveOrRemoveOldGroupOrder: boolean) {
    isAsked.current = true;
    dispatch(createGroupOrder.request({ merchantId, shouldLeaveOrRemoveOldGroupOrder }));
  }

  return async () => {
    track('Start Creating Group Order', { merchantId });
    const state = getState();
    const other = selectGroupOrderCart(state);
    if (!other) {
      if (selectHeldQuantity(state, merchantId) === 0) return create(false);
      track('Confirm Creating Group Order', { needResetBasket: true });
      const [title, confirm] = [translate('group_order.action.create_anyway_title'), translate('group_order.action.create_button')];
      if (await confirmInDialog({ title, confirm, cancel: translate('cancel_button') })) create(false);
    } else if (other.status === GroupCartStatus.PROCESSING && other.userId !== selectUserId(state)) {
      track('Create Group Order Failed', { reason: 'User is in another processing Group Order' });
      void tellInDialog({ title: translate('group_order.action.guest_can_not_leave') });
    } else {
      track('Confirm Creating Group Order', { leaveOldGroup: true });
      const [title, confirm] = [translate('group_order.action.create_another_group'), translate('group_order.action.agree_button')];
      const hasBasket = selectBasketItemsCount(state, merchantId) > 0;
      const subtitle = hasBasket ? translate('checkout.remove_last_item_confirmation.desc') : undefined;
      if (await confirmInDialog({ title, subtitle, confirm, cancel: translate('cancel_button') })) create(true);
    }
  };
}

const track = (name: string, properties: Parameters<typeof sendEvent>[1]) => sendEvent(name, properties, { alsoBraze: true });
