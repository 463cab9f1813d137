import { confirmGroupEnd } from '@/dialogs/confirmGroupEnd';
import { translate } from '@/i18n/translate';
import { type BasketLine, getTotalQuantity } from '@/model/basket/basket';
import { areAllConfirmed, type GroupCart, type GroupCartMember, GroupCartStatus, UserCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { showDishDetail } from '@/store/basket/actions';
import { guestConfirmDishes, hostRemoveGuestOrDish, removeOrLeaveGroupOrder } from '@/store/groupOrder/actions';
import { useDispatch } from '@/store/hooks';
import { useBasket } from '@/ui/Basket/useBasket';

const from = 'GroupOrderReview';

/** The actions of the host and the guests on the review. It asks before everything that can't be undone. */
export function useReviewActions(cart: GroupCart, isHost: boolean) {
  const dispatch = useDispatch();
  const { id: groupCartId, merchantId } = cart;
  const basket = useBasket(merchantId, { from });
  const cancel = translate('cancel_button');
  const track = (name: string, properties: object = {}) => sendEvent(name, { groupCartId, ...properties }, { alsoBraze: true });

  async function leave(forceLeave: boolean) {
    if (!(await confirmGroupEnd(isHost))) return;
    dispatch(removeOrLeaveGroupOrder.request({ forceLeave, goBack: true, clearCart: true }));
    track(`${isHost ? 'Remove' : 'Leave'} Group Order`, { forceLeave });
  }

  async function removeMember({ userId, name }: GroupCartMember) {
    const isConfirmed = await confirmInDialog({
      title: translate('group_order.action.remove_member', { user: name }),
      subtitle: translate('group_order.action.remove_member_desc'),
      confirm: translate('alert.button.remove'),
      cancel,
      isDestructive: true,
    });
    if (!isConfirmed) return;
    dispatch(hostRemoveGuestOrDish.request({ userId }));
    track('Remove Guest From Group Order', { guestId: userId });
  }

  async function removeDish({ userId }: GroupCartMember, dish: BasketLine) {
    const title = translate('group_order.action.remove_dish');
    if (!(await confirmInDialog({ title, confirm: translate('alert.button.delete'), cancel, isDestructive: true }))) return;
    // The host's own dish leaves the basket too, or the next change would bring it back.
    if (isHost && userId !== cart.userId) {
      dispatch(hostRemoveGuestOrDish.request({ userId, dish }));
      track('Remove Guest Dishes From Group Order', { guestId: userId, dishId: dish.id, dishName: dish.name });
    } else basket.remove(dish);
  }

  const editDish = (item: BasketLine) =>
    dispatch(showDishDetail({ from, merchantId, item, dishId: item.id, uniqueId: item.uniqueId, isBasket: true, isGroupOrder: true }));

  async function confirmDishes() {
    const isConfirmed = await confirmInDialog({
      title: translate('group_order.action.confirm_item_title'),
      subtitle: translate('group_order.action.confirm_item_desc'),
      confirm: translate('confirm_button'),
      cancel,
    });
    if (!isConfirmed) return;
    dispatch(guestConfirmDishes.request());
    track('Confirm Selection For Group Order');
  }

  async function checkOut() {
    const isAllConfirmed = cart.status !== GroupCartStatus.CREATED || areAllConfirmed(cart);
    const isAgreed =
      isAllConfirmed ||
      (await confirmInDialog({
        title: translate('group_order.action.force_checkout'),
        subtitle: translate('group_order.action.force_checkout_desc'),
        confirm: translate('group_order.action.continue_button'),
        cancel,
      }));
    if (!isAgreed) return;
    NavigationService.navigate('Basket', { merchantId });
    const members = cart.groupUserDish;
    track('Start Checking Out Group Order', {
      totalMembers: members.length,
      totalMembersConfirmed: members.filter(({ status }) => status === UserCartStatus.CONFIRMED).length,
      users: members.map(({ userId, status, dishes }) => ({ userId, status, dishesCount: getTotalQuantity(dishes) })),
      isAllConfirmed,
    });
  }

  return { leave, removeMember, removeDish, editDish, confirmDishes, checkOut };
}
