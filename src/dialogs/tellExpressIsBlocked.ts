import { translate } from '@/i18n/translate';
import { build } from '@/platform/build';
import { tellInDialog } from '@/platform/messages/tellInDialog';

/** Tells a customer that the service refuses their parcels, and whom to ask. */
export const tellExpressIsBlocked = (phonenumber: string) =>
  tellInDialog({
    image: 'img_cat_tear',
    title: translate('express.unable_to_access_zorbin_express'),
    subtitle: [
      translate('express.your_account_has_been_banned'),
      translate('express.please_refer_to'),
      '',
      translate('express.hotline', { phonenumber }),
      translate('express.email', { email: build.expressEmail }),
    ].join('\n'),
    button: translate('common.got_it'),
  });
