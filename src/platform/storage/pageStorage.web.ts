import { keepForRun, readForRun } from './runStorage';

/** Stores texts over a reload of the page, until its tab is closed. */
export const readPageText = readForRun;
export const writePageText = keepForRun;

const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];

/** Whether the page was reloaded, or opened by going back in the history. Frames don't know: the desk clears the storage when it restarts the app. */
export const isReloaded = () => window !== window.top || visit?.type !== 'navigate';
