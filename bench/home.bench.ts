/*
 * Loads the built web app in a browser page, makes its home much longer, and measures how smoothly
 * that home scrolls. Routes set before the page opens rewrite the service's answers, so the app
 * receives more sections and pages than the service has. Two functions run inside the page, one
 * adding up layout shifts and the other looking for pictures that come too late, and their results
 * return through page.evaluate. Each round gives one number per measure, and the medians are
 * reported after the browser has closed.
 */
import type { Page } from '@playwright/test';
import { test } from 'vitest';
import { passOnboarding } from '../e2e/passOnboarding';
import type { HomeApiV3Response, HomePageResponse, ServerComponent } from '../src/model/home/serverView';
import { openBrowser } from './browser';
import { findLongestTask } from './longestTask';
import { median, report } from './report';
import { scrollThrough } from './scrollThrough';

const TRIES = 5;
const SECTIONS = 20;
/** With ten merchants each. */
const PAGES = 30;

test('a home of 20 sections and 300 merchants', async () => {
  const browser = await openBrowser('dist/web');
  const openHome = async (page: Page) => {
    // Init scripts and routes must be in place before goto, as they don't affect a document or a
    // request that came earlier.
    await page.addInitScript(passOnboarding);
    await page.addInitScript(countShifts);
    await enlargeHome(page);
    await page.goto(browser.address);
    await page.getByText('Phở Hai Bà').first().waitFor({ timeout: 120_000 });
    // By then the code that loads in advance has come too.
    await page.waitForTimeout(5000);
  };

  const tasks: number[] = [];
  const shifts: number[] = [];
  const latePictures: number[] = [];
  for (let round = 0; round < TRIES; round += 1) {
    await browser.withPage(4, async (page) => {
      await openHome(page);
      tasks.push(await findLongestTask(page, () => scrollThrough(page)));
      shifts.push(await page.evaluate(() => Number(document.documentElement.dataset.shift ?? 0)));
    });
    // A second page, because the first has already been scrolled and its pictures may have loaded
    // by then.
    await browser.withPage(4, async (page) => {
      await openHome(page);
      latePictures.push(await page.evaluate(countLatePictures));
    });
  }
  await browser.close();

  console.log('a home of 20 sections and 300 merchants, slowed four times');
  report('  longest blocked moment while it scrolls', median(tasks), 'ms', 120);
  report('  what moved by itself, in parts of the screen', median(shifts), '', 0.01);
  report('  pictures that were seen before they had come', median(latePictures), '', 0);
});

/** Repeats the sections of home and the merchants in the list at its end. */
async function enlargeHome(page: Page) {
  await page.route(/\/v3\/views\?/, async (route) => {
    const { components = [], ...view } = (await (await route.fetch()).json()) as HomeApiV3Response;
    // The second copy leaves out the first section, and the last one is kept for the end. With 12
    // components that gives 11 + 10 = 21, cut to 19, and the list makes 20.
    const sections = [...components.slice(0, -1), ...components.slice(1, -1)].slice(0, SECTIONS - 1);
    // The index keeps the ids of repeated sections apart.
    const repeated = [...sections, ...components.slice(-1)].map((section, index) => ({ ...section, globalId: `${section.globalId}-${index}` }));
    await route.fulfill({ json: { ...view, components: repeated.map(withPages) } });
  });
  await page.route(/\/v3\/views\/merchants/, async (route) => {
    const address = new URL(route.request().url());
    const number = Number(address.searchParams.get('page'));
    // Pages beyond the third are filled from the first three: page 4 asks for 2, page 5 for 3,
    // page 6 for 1. The answer then carries the number that the app asked for.
    address.searchParams.set('page', String(1 + (number % 3)));
    const { dataBody } = (await (await route.fetch({ url: address.href })).json()) as HomePageResponse;
    await route.fulfill({ json: { dataBody: { ...dataBody, page: number, pages: PAGES } } });
  });
}

/**
 * Only sections that say whether they can load more get 30 pages and a total of 300. The others
 * stay as they are.
 */
const withPages = (section: ServerComponent) =>
  section.metadata?.canLoadMore === undefined
    ? section
    : { ...section, metadata: { canLoadMore: true }, dataBody: { ...section.dataBody, pages: PAGES, total: PAGES * 10 } };

/** Runs in the page, and counts layout shifts with the browser's own measure. */
function countShifts() {
  new PerformanceObserver((list) => {
    // The sum is kept on the root element, where a later evaluate can read it. No variable of this
    // module is reachable from inside the page.
    const root = document.documentElement;
    const sum = list.getEntries().reduce((total, entry) => total + (entry as PerformanceEntry & { value: number }).value, 0);
    root.dataset.shift = String(Number(root.dataset.shift ?? 0) + sum);
  }).observe({ type: 'layout-shift' });
}

/** Runs in the page: scrolls like a customer, and checks each picture that becomes visible. */
async function countLatePictures() {
  const late = new Set<Element>();
  const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
  // Takes the div with the most hidden height as the list that scrolls.
  const list = [...document.querySelectorAll('div')].reduce((one, other) =>
    other.scrollHeight - other.clientHeight > one.scrollHeight - one.clientHeight ? other : one,
  );
  // 300 steps of 16 pixels, one per frame, cover up to 4,800 pixels.
  for (let step = 0; step < 300; step += 1) {
    list.scrollTop += 16;
    await nextFrame();
    for (const picture of document.images) {
      const { top, bottom, left, right } = picture.getBoundingClientRect();
      const isSeen = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
      // A set, so a picture that stays unfinished over several frames counts once.
      if (isSeen && !picture.complete) late.add(picture);
    }
  }
  return late.size;
}
