import { translate } from '@/i18n/translate';
import { build } from '@/platform/build';
import { openDialog } from '@/platform/dialog';

/** To customers whose parcels the service refuses: why, and whom they can ask. */
export const tellExpressIsBlocked = (phonenumber: string) =>
  openDialog({
    image: 'img_cat_tear',
    title: translate('express.unable_to_access_zorbin_express'),
    subtitle: [
      translate('express.your_account_has_been_banned'),
      translate('express.please_refer_to'),
      '',
      translate('express.hotline', { phonenumber }),
      translate('express.email', { email: build.expressEmail }),
    ].join('\n'),
    confirmButtonTitle: translate('common.got_it'),
    isCommonHorizontalStyle: true,
    tone: 'positive',
  });
