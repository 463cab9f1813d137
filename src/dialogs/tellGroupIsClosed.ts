import { translate } from '@/i18n/translate';
import { tellInDialog } from '@/platform/messages/tellInDialog';

/** Tells a guest that their dishes can't be changed any more: they have confirmed them, or the host is checking out. */
export const tellGroupIsClosed = (hasConfirmed: boolean) =>
  tellInDialog({
    title: translate(hasConfirmed ? 'group_order.action.is_already_confirmed_title' : 'group_order.action.is_already_processing_title'),
    subtitle: translate(hasConfirmed ? 'group_order.action.is_already_confirmed_desc' : 'group_order.action.is_already_processing_desc'),
  });
