import { resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { createServer } from '../service/server';
import { median } from './report';

const program = {
  executablePath: process.env.CHROMIUM,
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    // Without this, an observed browser parses the whole program again for each error that a library throws and catches.
    '--js-flags=--no-enable-lazy-source-positions',
  ],
};

const phone = {
  viewport: { width: 375, height: 812 },
  hasTouch: true,
  isMobile: true,
  geolocation: { latitude: 10.7668822, longitude: 106.7255514 },
  permissions: ['geolocation'],
};

/** A browser that keeps its cache, like a customer's. Browsers from `openBrowser` start with an empty one. */
export const openLastingBrowser = () => chromium.launchPersistentContext('', { ...program, ...phone });

/** What the machine of the limits needs for `sortRecords`, in milliseconds. Faster ones are slowed more, so that all measure on the same imagined phone. */
const USUAL_TIME = 22;

/** Runs in the page: records are sorted, written as JSON, read and drawn. */
function sortRecords() {
  const records = Array.from({ length: 4000 }, (_, index) => ({ name: `Phở ${(index * 7919) % 4000}`, price: index * 1000 }));
  const sorted = records.toSorted((one, other) => (one.name < other.name ? -1 : 1));
  const read = JSON.parse(JSON.stringify(sorted)) as typeof records;
  const list = document.body.appendChild(document.createElement('ul'));
  for (const { name, price } of read.slice(0, 400)) list.appendChild(document.createElement('li')).textContent = `${name}: ${price}đ`;
  list.getBoundingClientRect();
  list.remove();
}

/** How long this machine needs for that: the middle of 25 runs, in the page's own working time, so that other programs hardly matter. */
async function timeMachine() {
  const browser = await chromium.launch(program);
  const page = await browser.newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const readClock = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
  };
  const times: number[] = [];
  for (let run = 0; run < 25; run += 1) {
    const start = await readClock();
    await page.evaluate(sortRecords);
    times.push((await readClock()) - start);
  }
  await browser.close();
  return median(times);
}
const machineTime = await timeMachine();
console.log(`this machine needs ${machineTime.toFixed()} ms for what takes ${USUAL_TIME} ms on the usual one`);

/** Makes the page's processor slower than the usual machine's by this factor. */
export async function slow(page: Page, times: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: Math.max(1, (times * USUAL_TIME) / machineTime) });
}

/** Opens pages of a built folder in phone size with a slower processor, served by the local service. */
export async function openBrowser(appFolder: string) {
  const server = await createServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch(program);

  return {
    address,
    /** Sets a field of an area at the desk, or presses one of its buttons. */
    desk: (area: string, control: string, value?: string) =>
      fetch(`${address}/desk/controls/${area}/${control}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ value }),
      }),
    async withPage<Result>(slowedBy: number, use: (page: Page) => Promise<Result>) {
      const context = await browser.newContext(phone);
      const page = await context.newPage();
      await slow(page, slowedBy);
      const result = await use(page);
      await context.close();
      return result;
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
