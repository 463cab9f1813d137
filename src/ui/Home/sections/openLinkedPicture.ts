import type { LinkedPicture } from '@/model/home/fixedSections';
import { NavigationService } from '@/navigation/NavigationService';
import { openAdPage } from '@/navigation/openAdPage';
import { sendEvent } from '@/platform/vendors/analytics';

const ADVERTISEMENT = 'advertisement';

/** Opens the link of a picture. An advertisement opens outside the app. */
export function openLinkedPicture({ type, link, title }: LinkedPicture, event: string, from: string) {
  sendEvent(event, { type: type === ADVERTISEMENT ? 'ads' : type, link, title });
  if (type === ADVERTISEMENT) openAdPage(link);
  else if (type === 'WEB') NavigationService.navigate('WebView', { uri: link });
  else NavigationService.parseAndOpenRootUrl(link, from);
}
