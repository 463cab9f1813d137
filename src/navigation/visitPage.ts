import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const visits = createWaiters<string>();

/**
 * Opens a web page, and waits until it reaches an address on the same host whose path ends with one of these texts, as after a form was sent.
 * Gives that address, or nothing when the page was closed before.
 */
export const visitPage = (uri: string, until: readonly string[]) =>
  visits.wait((visitId) => NavigationService.open('WebView', { uri, until, visitId }));

/** Called by the screen that shows the page. */
export const endVisit = visits.answer;
