import type { Page } from '@playwright/test';
import { test } from 'vitest';
import { openBrowser, slow } from './browser';
import { median, report } from './report';

const ROUNDS = 9;
const SLOWED_BY = 4;

const anyButton = '[role=button]';
const merchant = '[role=button]:has([data-testid="Phở Hai Bà"])';
const anyText = '[dir=auto]';

type Start = { readonly milliseconds: number; readonly work: number; readonly kilobytes: number };

test('the way to the first screen that a customer can use', async () => {
  const app = await openBrowser('dist/web');
  const bare = await openBrowser('dist/bare');
  const plain: Start[] = [];
  const first: Start[] = [];
  const next: Start[] = [];
  await app.withPage(1, async (known) => {
    await visit(known, app.address);
    // In turns: whatever else this machine does slows all of them alike.
    for (let round = 0; round < ROUNDS; round += 1) {
      plain.push(await bare.withPage(SLOWED_BY, (page) => start(page, bare.address, anyText)));
      first.push(await app.withPage(SLOWED_BY, (page) => start(page, app.address, anyButton)));
      const page = await known.context().newPage();
      await slow(page, SLOWED_BY);
      next.push(await start(page, app.address, merchant));
      await page.close();
    }
  });
  await app.close();
  await bare.close();

  const middle = (starts: readonly Start[], field: keyof Start) => median(starts.map((one) => one[field]));
  report('JavaScript before the first screen (Brotli)', middle(first, 'kilobytes'), 'KB', 400);
  report('the same libraries and no app, slowed 4 times', middle(plain, 'milliseconds'), 'ms');
  report('  first start, until a customer can sign up', middle(first, 'milliseconds'), 'ms');
  report('  next start, until a merchant can be opened', middle(next, 'milliseconds'), 'ms');
  report('    its work against that page', middle(next, 'work') / middle(plain, 'work'), 'x');
  report('    the first start’s work against that page', middle(first, 'work') / middle(plain, 'work'), 'x', 1.3);
});

/** A first visit, past the onboarding and with time to keep what it has learnt. */
async function visit(page: Page, address: string) {
  await page.goto(address);
  await page.getByText('Let me explore the food first').click();
  await page.locator(merchant).waitFor();
  await page.waitForTimeout(3500);
  await page.goto('about:blank');
}

/** Opens the page, until a finger reaches the first of what `selector` names. */
async function start(page: Page, address: string, selector: string): Promise<Start> {
  const session = await page.context().newCDPSession(page);
  // The time that the page itself has worked: what other programs take doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scripts: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script') scripts.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });

  await page.addInitScript(tellWhenUsable, selector);
  const told = page.waitForEvent('console', (message) => message.text().startsWith('usable'));
  await page.goto(address, { waitUntil: 'commit' });
  const milliseconds = Number((await told).text().split(' ')[1]);
  const { metrics } = await session.send('Performance.getMetrics');
  const work = metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  const bytes = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0);
  return { milliseconds, work, kilobytes: bytes / 1024 };
}

/** Runs in the page, which tells it through its console: a question from outside would cost it more than its own start. */
function tellWhenUsable(selector: string) {
  const look = () => {
    const wanted = document.querySelector(`#root ${selector}`);
    const { x = 0, y = 0, width = 0, height = 0 } = wanted?.getBoundingClientRect() ?? {};
    if (wanted?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) console.log('usable', performance.now());
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
