import { formalizeDeeplink, isAppDeeplink } from './links';
import { NavigationService } from './NavigationService';

/** Opens what the service has named for an event: a page in the app, or the place that a link of the app's own leads to. */
export function openPage(address: string) {
  const link = formalizeDeeplink(address);
  if (isAppDeeplink(link)) NavigationService.openUrl(link);
  else NavigationService.navigate('WebView', { uri: link });
}
