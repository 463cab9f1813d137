import { translate } from '@/i18n/translate';
import { ask } from '@/platform/messages/ask';

/** Asked before a dish for adults is added to a basket. */
export const confirmAge = () =>
  ask({
    title: translate('alert.title.confirm_your_age'),
    message: translate('alert.message.confirm_your_age'),
    confirm: translate('alert.button.confirm_your_age'),
    cancel: translate('alert.button.cancel'),
  });
