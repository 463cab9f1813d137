import { setStringAsync } from 'expo-clipboard';
import { translate } from '@/i18n/translate';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';

/** Copies a text to the clipboard. If the phone or browser doesn't allow it, tells the customer and returns false. */
export async function copyText(text: string) {
  // In a browser it returns false or throws, on a phone it only throws.
  const isCopied = await setStringAsync(text).catch(() => false);
  if (!isCopied) showToast(translate('common.error_title'), 2000, LOW_TOAST);
  return isCopied;
}
