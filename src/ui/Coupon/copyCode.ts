import { translate } from '@/i18n/translate';
import { copyText } from '@/platform/device/clipboard';
import { showToast } from '@/platform/messages/toast';
import { TOAST_ABOVE_BUTTON } from '@/platform/messages/toastPlace';

export async function copyCode(code: string) {
  if (await copyText(code)) showToast(translate('alert.title.coupon_code_copied'), 3000, TOAST_ABOVE_BUTTON);
}
