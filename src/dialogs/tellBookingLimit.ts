import { translate } from '@/i18n/translate';
import { openDialog } from '@/platform/dialog';

/** Shown when the customer has reached the limit of ongoing parcels. */
export const tellBookingLimit = (count: number) =>
  openDialog({
    title: translate('express.cant_book_a_new_delivery_yet'),
    subtitle: translate('express.you_can_have_up_to_count_deliveries_at_a_time', { count }),
    confirmButtonTitle: translate('alert.title.gotIt'),
    isCommonHorizontalStyle: true,
    tone: 'positive',
  });
