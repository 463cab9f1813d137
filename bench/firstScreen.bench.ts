import { test } from 'vitest';
import { openBrowser } from './browser';
import { median, report } from './report';

const TRIES = 7;

test('the way to the first screen', async () => {
  const app = await measure('dist/web');
  const bare = await measure('dist/bare');
  report('JavaScript before the first screen (Brotli)', app.kilobytes, 'KB', 400);
  report('first screen, processor slowed 4 times', app.milliseconds, 'ms');
  report('  a page with the same libraries and no app', bare.milliseconds, 'ms');
  report('  the app against that page', app.milliseconds / bare.milliseconds, 'x', 1.3);
});

async function measure(folder: string) {
  const browser = await openBrowser(folder);
  const times: number[] = [];
  let kilobytes = 0;
  for (let round = 0; round < TRIES; round += 1) {
    await browser.withPage(4, async (page) => {
      kilobytes = 0;
      page.on('requestfinished', async (request) => {
        if (request.resourceType() === 'script') kilobytes += (await request.sizes()).responseBodySize / 1024;
      });
      await page.goto(browser.address, { waitUntil: 'commit' });
      const time = await page.waitForFunction(() => {
        const root = document.getElementById('root');
        return root?.textContent?.trim() && performance.now();
      });
      times.push(Number(await time.jsonValue()));
    });
  }
  await browser.close();
  return { kilobytes, milliseconds: median(times) };
}
