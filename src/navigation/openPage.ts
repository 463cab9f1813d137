import { formalizeDeeplink, isAppDeeplink } from './links';
import { NavigationService } from './NavigationService';

/** Opens an event's address: a web page inside the app, or one of the app's own links. */
export function openPage(address: string) {
  const link = formalizeDeeplink(address);
  if (isAppDeeplink(link)) NavigationService.openUrl(link);
  else NavigationService.navigate('WebView', { uri: link });
}
