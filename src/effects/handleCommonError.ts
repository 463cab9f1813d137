import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { alert } from '@/platform/alert';

/** Tells the customer that the connection or the app itself has failed. A refusal of the service is left to the caller: false. */
export function handleCommonError(error: unknown) {
  if (error === CommonError.SESSION_ENDED || error === CommonError.CANCELLED) return true;
  if (error === CommonError.NETWORK_FAILED) void alert({ message: translate('internet_disconnected') });
  else if (typeof error === 'string' || error instanceof Error) {
    void alert({ title: translate('common.error_title'), message: translate('common.error_message') });
  } else return false;
  return true;
}
