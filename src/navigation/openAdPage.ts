import { isPageAddress } from '@/platform/addresses';
import { NavigationService } from './NavigationService';

/** An advertiser may send customers to pages of the web, but to no screen of the app. */
export function openAdPage(link: string) {
  if (isPageAddress(link)) NavigationService.openUrl(link);
}
