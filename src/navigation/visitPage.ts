import { NavigationService } from './NavigationService';

const visits = new Map<string, (url?: string) => void>();
let lastId = 0;

/**
 * Opens a web page until it comes to an address that holds one of these texts, a form that was sent for example.
 * Gives that address, or nothing when the page was closed before.
 */
export function visitPage(uri: string, until: readonly string[]) {
  return new Promise<string | undefined>((answer) => {
    lastId += 1;
    const visitId = String(lastId);
    visits.set(visitId, answer);
    NavigationService.navigate('WebView', { uri, until, visitId });
    if (NavigationService.getCurrentScreenName() !== 'WebView') endVisit(visitId);
  });
}

/** For the screen that shows the page. */
export function endVisit(visitId = '', url?: string) {
  visits.get(visitId)?.(url);
  visits.delete(visitId);
}
