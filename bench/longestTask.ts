import type { Page } from '@playwright/test';

type TraceEvent = {
  readonly name: string;
  readonly pid: number;
  readonly tid: number;
  readonly ts: number;
  /** The working time of the thread in microseconds. */
  readonly tdur?: number;
};

const BEGIN = 'work begins';

/** The longest time for which the page didn't react, in milliseconds of its own working time, so that other programs don't matter. */
export async function findLongestTask(page: Page, work: () => Promise<unknown>) {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser.');
  await browser.startTracing(page, { categories: ['blink.user_timing', 'toplevel', 'disabled-by-default-devtools.timeline'] });
  // The browser needs a moment until it records.
  await page.waitForTimeout(500);
  await page.evaluate((name) => performance.mark(name), BEGIN);
  await work();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: readonly TraceEvent[] };

  const begin = traceEvents.find(({ name }) => name === BEGIN);
  const tasks = traceEvents.filter(
    ({ name, pid, tid, ts }) => name === 'RunTask' && begin && pid === begin.pid && tid === begin.tid && ts > begin.ts,
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
