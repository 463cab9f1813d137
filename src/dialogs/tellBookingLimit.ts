import { translate } from '@/i18n/translate';
import { tellInDialog } from '@/platform/messages/tellInDialog';

/** Shown when the customer has reached the limit of ongoing parcels. */
export const tellBookingLimit = (count: number) =>
  tellInDialog({
    title: translate('express.cant_book_a_new_delivery_yet'),
    subtitle: translate('express.you_can_have_up_to_count_deliveries_at_a_time', { count }),
    button: translate('alert.title.gotIt'),
  });
