import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const visits = createWaiters<string>();

/**
 * Opens a web page until it reaches an address that contains one of these texts, for example after a form was sent.
 * Returns that address, or undefined when the customer closes the page before.
 */
export const visitPage = (uri: string, until: readonly string[]) =>
  visits.wait((visitId) => {
    NavigationService.navigate('WebView', { uri, until, visitId });
    return NavigationService.getCurrentScreenName() === 'WebView';
  });

/** Called by the screen that shows the page. */
export const endVisit = visits.answer;
