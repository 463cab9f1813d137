import { translate } from '@/i18n/translate';
import { openDialog } from '@/platform/dialog';

/** Before another parcel, while as many as may be are under way. */
export const tellBookingLimit = (count: number) =>
  openDialog({
    title: translate('express.cant_book_a_new_delivery_yet'),
    subtitle: translate('express.you_can_have_up_to_count_deliveries_at_a_time', { count }),
    confirmButtonTitle: translate('alert.title.gotIt'),
    isCommonHorizontalStyle: true,
    tone: 'positive',
  });
