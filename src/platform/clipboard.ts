import { setStringAsync } from 'expo-clipboard';
import { translate } from '@/i18n/translate';
import { showToast } from './toast';
import { LOW_TOAST } from './toastPlace';

/** Copies a text to the clipboard. If the phone or browser doesn't allow that, it tells the customer and returns false. */
export async function copyText(text: string) {
  const isCopied = await setStringAsync(text).catch(() => false);
  if (!isCopied) showToast(translate('common.error_title'), 3000, LOW_TOAST);
  return isCopied;
}
