import { isPageAddress, mayLeaveApp } from './addresses';
import { onOutside } from './outside';

/** `/?link=zorbin%3A%2F%2Finbox` stands for a link of the app. The address itself may be "/" again by now. */
export async function getInitialUrl() {
  const [opening] = performance.getEntriesByType('navigation');
  return opening ? new URL(opening.name).searchParams.get('link') : null;
}

/** In a browser the desk opens them. */
export const onUrl = (listener: (url: string) => void) => onOutside('link', listener);

export async function openOutside(url: string) {
  if (isPageAddress(url)) window.open(url, '_blank', 'noopener');
  else if (mayLeaveApp(url)) location.href = url;
}
