import { put, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { GroupOrderEventType, getCartOfHost } from '@/model/groupOrder/groupCart';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { type GroupOrderNews, getGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';

/**
 * Another member has changed the cart: loads it again, and tells the customer who came or left.
 * That the cart is over shows when it is read, also to customers who get no pushes. News of another cart is outdated.
 */
export function* hearNews({ eventType, users: [user = ''], cartId }: GroupOrderNews) {
  const cart = yield* select(selectGroupOrderCart);
  if (cart?.id !== cartId) return;
  yield* put(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet: true }));
  if (eventType === GroupOrderEventType.GUEST_JOINED) showToast(translate('group_order.toast_message.user_joined', { user }), 3000, LOW_TOAST);
  if (eventType === GroupOrderEventType.GUEST_LEAVE) showToast(translate('group_order.toast_message.user_left', { user }), 3000, LOW_TOAST);
}
