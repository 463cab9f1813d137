import type { LinkedPicture } from '@/model/home/fixedSections';
import { NavigationService } from '@/navigation/NavigationService';
import { openAdPage } from '@/navigation/openAdPage';
import { sendEvent } from '@/platform/vendors/analytics';

const ADVERTISEMENT = 'advertisement';

/** Opens what lies behind a picture. What an advertiser has paid for leads out of the app. */
export function openLinkedPicture({ type, link, title }: LinkedPicture, event: string, from: string) {
  sendEvent(event, { type: type === ADVERTISEMENT ? 'ads' : type, link, title });
  if (type === ADVERTISEMENT) openAdPage(link);
  else if (type === 'WEB') NavigationService.navigate('WebView', { uri: link });
  else NavigationService.parseAndOpenRootUrl(link, from);
}
