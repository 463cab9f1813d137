import { page } from '@/platform/screen/page';
import { keepForRun, readForRun } from './runStorage';

/** Stores texts over a reload of the page, until its tab is closed. */
export const readPageText = readForRun;
export const writePageText = keepForRun;

const [visit] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];

/** Whether the page was reloaded, or opened by going back in the history. On the desk the app can't know: the desk clears the storage when it restarts the app. */
export const isReloaded = () => page !== window.top || visit?.type !== 'navigate';
