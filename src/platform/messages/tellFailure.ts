import { translate } from '@/i18n/translate';
import { showToast, type ToastOptions } from './toast';
import { LOW_TOAST } from './toastPlace';

/** For a press that fails on the phone itself, which gives no reason. */
export const tellFailure = (place: ToastOptions = LOW_TOAST) => showToast(translate('common.error_title'), 2000, place);
