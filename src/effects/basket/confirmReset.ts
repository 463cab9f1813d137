import { translate } from '@/i18n/translate';
import { ask } from '@/platform/messages/ask';

/** Asks before the basket is emptied for another merchant, or for other dishes. */
export const confirmResetCurrentBasketPromise = (merchantName: string, message = translate('alert.message.reset_basket', { merchantName })) =>
  ask({
    title: translate('alert.title.start_new_cart'),
    message,
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
  });
