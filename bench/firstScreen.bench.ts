import type { Page } from '@playwright/test';
import { test } from 'vitest';
import { openBrowser, openLastingBrowser, slow } from './browser';
import { median, report } from './report';

const ROUNDS = 15;
const SLOWED_BY = 4;

const anyButton = '[role=button]';
/** A button with a picture, which only the loaded home has. */
const offer = '[role=button]:has(img)';

type Start = { readonly milliseconds: number; readonly kilobytes: number };

test('the way to the first screen that a customer can use', async () => {
  const app = await openBrowser('dist/web');
  const bare = await openBrowser('dist/bare');
  const known = await openLastingBrowser();
  const again = async (address: string, selector: string) => {
    const page = await known.newPage();
    await slow(page, SLOWED_BY);
    const result = await start(page, address, selector);
    await page.close();
    return result;
  };
  await visit(await known.newPage(), app.address);

  const first: Start[] = [];
  const firstBare: Start[] = [];
  const next: Start[] = [];
  const nextBare: Start[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    firstBare.push(await bare.withPage(SLOWED_BY, (page) => start(page, bare.address, anyButton)));
    first.push(await app.withPage(SLOWED_BY, (page) => start(page, app.address, anyButton)));
    nextBare.push(await again(`${bare.address}/?home`, offer));
    next.push(await again(app.address, offer));
  }
  await known.close();
  await app.close();
  await bare.close();

  report('JavaScript before the first screen (Brotli)', middle(first, 'kilobytes'), 'KB', 300);
  compare('first start, until a customer can sign up', first, firstBare, 2.1);
  compare('next start, until what home offers can be opened', next, nextBare, 2.1);
});

const middle = (starts: readonly Start[], field: keyof Start) => median(starts.map((one) => one[field]));

/** The limit leaves room for a slow machine, on which the same start takes up to a fifth longer than on a fast one. */
function compare(what: string, starts: readonly Start[], bare: readonly Start[], limit: number) {
  report(what, middle(starts, 'milliseconds'), 'ms');
  report('  a page that draws the same screen without the app', middle(bare, 'milliseconds'), 'ms');
  // Each start is compared with the one right after it, because both are slowed by the same other programs.
  const ratios = starts.map(({ milliseconds }, round) => milliseconds / (bare[round]?.milliseconds ?? 0));
  report('  against that page', median(ratios), 'x', limit);
}

/** A first visit, which passes the onboarding and waits until the browser has cached the code. */
async function visit(page: Page, address: string) {
  await page.goto(address);
  await page.getByText('Let me explore the food first').click();
  await page.locator(offer).first().waitFor();
  await page.waitForTimeout(3500);
  await page.close();
}

/** Opens the page, and measures the time until an element that matches `selector` can be pressed. */
async function start(page: Page, address: string, selector: string): Promise<Start> {
  const scripts: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script') scripts.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });

  await page.addInitScript(tellWhenUsable, selector);
  const usable = page.waitForEvent('console', (message) => message.text().startsWith('usable'));
  await page.goto(address, { waitUntil: 'commit' });
  const milliseconds = Number((await usable).text().split(' ')[1]);
  const bytes = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0);
  return { milliseconds, kilobytes: bytes / 1024 };
}

/** Runs in the page and reports through the console, because polling from outside would slow the page down. */
function tellWhenUsable(selector: string) {
  const look = () => {
    const canReach = (wanted: Element) => {
      const { x, y, width, height } = wanted.getBoundingClientRect();
      return wanted.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    };
    if ([...document.querySelectorAll(`#root ${selector}`)].some(canReach)) console.log('usable', performance.now());
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
