import { translate } from '@/i18n/translate';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';

/** Asked before a host deletes a group order, or a guest leaves it. */
export const confirmGroupEnd = (isHost: boolean) =>
  confirmInDialog({
    title: translate(isHost ? 'group_order.action.delete_group' : 'group_order.action.leave_group_title'),
    subtitle: translate(isHost ? 'group_order.action.delete_group_desc' : 'group_order.action.leave_group_desc'),
    confirm: translate(isHost ? 'alert.button.delete' : 'group_order.action.leave_button'),
    cancel: translate(isHost ? 'cancel_button' : 'group_order.action.stay_button'),
    isDestructive: true,
  });
