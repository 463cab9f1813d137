import { select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import type { GroupCart } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { openDialog } from '@/platform/messages/dialog';
import { selectUserId } from '@/store/account/auth';

const words = {
  deleted: 'group_order.toast_message.group_order_cancelled',
  removed: 'group_order.toast_message.be_removed',
} as const;

/** Closes the overview of a group order that is over for the customer, and tells guests what its host has done. */
export function* tellEnd({ userId: hostId }: GroupCart, end: keyof typeof words) {
  const userId = yield* select(selectUserId);
  // The session has ended, not the group order.
  if (!userId) return;
  NavigationService.dismiss('GroupOrderReview');
  if (hostId === userId) return;
  void openDialog({ title: translate(words[end]), confirmButtonTitle: translate('common.ok') });
}
