import { translate } from '@/i18n/translate';
import { ask } from '@/platform/messages/ask';

/** Asks before the basket is emptied for another merchant, or for other dishes. A host whose group order goes with it reads that too. */
export const confirmResetCurrentBasketPromise = (message: string, isGroupDeleted: boolean) =>
  ask({
    title: translate('alert.title.start_new_cart'),
    message: isGroupDeleted ? `${message}\n${translate('group_order.action.delete_for_all_desc')}` : message,
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
  });
