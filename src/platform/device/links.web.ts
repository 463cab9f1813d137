import { isPageAddress, mayLeaveApp } from '@/platform/addresses';
import { alert } from '@/platform/messages/alert';
import { page } from '@/platform/screen/page';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import { reduceNationalCode } from '@/utils/phoneNumber';

/** `/?link=zorbin%3A%2F%2Finbox` starts the app with a link. It is opened once, not again after a reload. */
export async function getInitialUrl() {
  const link = new URLSearchParams(location.search).get('link');
  if (link) history.replaceState(history.state, '', '/');
  return link;
}

/** In a browser links are opened from the desk. */
export const onUrl = (listener: (url: string) => void) => onVendorEvent('link', listener);

export async function openOutside(url: string) {
  if (isPageAddress(url)) window.open(url, '_blank', 'noopener');
  else if (mayLeaveApp(url)) page.location.href = url;
  // Most computers can't call, and show nothing then.
  if (page !== window && url.startsWith('tel:')) await alert({ message: reduceNationalCode(url.slice(4)) });
}
