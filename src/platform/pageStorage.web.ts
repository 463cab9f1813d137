/** Texts that outlast a reload of the page and go with it. */
export const readPageText = (key: string) => sessionStorage.getItem(key);
export const writePageText = (key: string, text: string) => sessionStorage.setItem(key, text);

const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];

/** Whether the visit goes on: the page was loaded anew, or come back to. In the desk's frame it does until the desk starts the app anew. */
export const isReloaded = () => window !== window.top || visit?.type !== 'navigate';
