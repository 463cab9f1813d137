import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const visits = createWaiters<string>();

/**
 * Opens a web page until it comes to a path that ends so, on the host where it began: a form that was sent for example.
 * Gives that address, or nothing when the page was closed before.
 */
export const visitPage = (uri: string, until: readonly string[]) =>
  visits.wait((visitId) => {
    NavigationService.navigate('WebView', { uri, until, visitId });
    return NavigationService.getCurrentScreenName() === 'WebView';
  });

/** Called by the screen that shows the page. */
export const endVisit = visits.answer;
