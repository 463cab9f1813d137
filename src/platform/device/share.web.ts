import { translate } from '@/i18n/translate';
import { showToast } from '@/platform/messages/toast';
import { TOAST_ABOVE_BUTTON } from '@/platform/messages/toastPlace';
import { copyText } from './clipboard';
import type { ShareOptions } from './shareOptions';

/** If false, `share` only copies. */
export const hasShareSheet = typeof navigator.share === 'function';

/** Opens the browser's share sheet; if there is none, copies the text and the link. */
export async function share({ title, message, url, urls = url ? [url] : [] }: ShareOptions) {
  const files = await Promise.all(urls.filter(isPicture).map(toFile));
  const link = urls.find((one) => !isPicture(one));
  const content = { title, text: message, url: link, files: files.length > 0 ? files : undefined };
  if (navigator.canShare?.(content)) {
    return navigator.share(content).then(
      () => true,
      (error: Error) => {
        // The customer has closed the sheet.
        if (error.name === 'AbortError') return false;
        throw error;
      },
    );
  }
  const isCopied = await copyText([message, link].filter(Boolean).join('\n'));
  if (isCopied) showToast(translate('alert.title.coupon_copied'), 2000, TOAST_ABOVE_BUTTON);
  return isCopied;
}

const isPicture = (url: string) => url.startsWith('data:');

async function toFile(url: string, index: number) {
  const picture = await (await fetch(url)).blob();
  return new File([picture], `zorbin-${index + 1}.${picture.type.split('/')[1]}`, { type: picture.type });
}
