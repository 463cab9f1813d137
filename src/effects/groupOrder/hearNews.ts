import { delay, put, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { GroupOrderEventType, getCartOfHost } from '@/model/groupOrder/groupCart';
import { openDialog } from '@/platform/dialog';
import { showToast } from '@/platform/toast';
import { LOW_TOAST } from '@/platform/toastPlace';
import { type GroupOrderNews, getGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { leaveReview } from './readCart';

const { GUEST_JOINED, GUEST_LEAVE, HOST_REMOVE_GUEST, HOST_DELETE } = GroupOrderEventType;

/** Another member has changed the cart: loads it again, and tells the customer when that concerns them. News of another cart is outdated. */
export function* hearNews({ eventType, users: [user = ''], cartId }: GroupOrderNews) {
  const cart = yield* select(selectGroupOrderCart);
  if (cart?.id !== cartId) return;
  yield* put(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet: true }));
  if (eventType === GUEST_JOINED) showToast(translate('group_order.toast_message.user_joined', { user }), 3000, LOW_TOAST);
  if (eventType === GUEST_LEAVE) showToast(translate('group_order.toast_message.user_left', { user }), 3000, LOW_TOAST);
  if (eventType === HOST_REMOVE_GUEST) tellEnd(translate('group_order.toast_message.be_removed'));
  if (eventType === HOST_DELETE) {
    yield* delay(500);
    tellEnd(translate('group_order.toast_message.group_order_cancelled'));
  }
}

function tellEnd(title: string) {
  leaveReview();
  void openDialog({ title, confirmButtonTitle: translate('common.ok') });
}
