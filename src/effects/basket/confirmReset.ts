import { translate } from '@/i18n/translate';
import { ask } from '@/platform/ask';

/** Asks before the one basket is begun anew at another merchant, or with other dishes. */
export const confirmResetCurrentBasketPromise = (merchantName: string, message = translate('alert.message.reset_basket', { merchantName })) =>
  ask({
    title: translate('alert.title.start_new_cart'),
    message,
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
  });
