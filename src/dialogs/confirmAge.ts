import { translate } from '@/i18n/translate';
import { ask } from '@/platform/ask';

/** Before a basket takes what is sold to adults only. */
export const confirmAge = () =>
  ask({
    title: translate('alert.title.confirm_your_age'),
    message: translate('alert.message.confirm_your_age'),
    confirm: translate('alert.button.confirm_your_age'),
    cancel: translate('alert.button.cancel'),
  });
