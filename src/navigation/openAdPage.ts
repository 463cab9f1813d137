import { isPageAddress } from '@/platform/addresses';
import { NavigationService } from './NavigationService';

/** Advertisements may open web pages, but no screens of the app. */
export function openAdPage(link: string) {
  if (isPageAddress(link)) NavigationService.openUrl(link);
}
