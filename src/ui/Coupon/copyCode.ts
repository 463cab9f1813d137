import { translate } from '@/i18n/translate';
import { copyText } from '@/platform/device/clipboard';
import { showToast } from '@/platform/messages/toast';

/** Above the button at the lower edge. */
const TOAST = { toastContainer: { bottom: 100 } };

export async function copyCode(code: string) {
  if (await copyText(code)) showToast(translate('alert.title.coupon_code_copied'), 3000, TOAST);
}
