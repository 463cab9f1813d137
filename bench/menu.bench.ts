/*
 * Opens a merchant with a large menu through a link, and measures how soon the menu can be used
 * and how long the page is blocked meanwhile. Each round has a page of its own, which first shows
 * home and settles, then opens the link and finally scrolls the menu that is open.
 */
import type { Page } from '@playwright/test';
import { test } from 'vitest';
import { passOnboarding } from '../e2e/passOnboarding';
import { openBrowser } from './browser';
import { findLongestTask } from './longestTask';
import { median, report } from './report';
import { scrollThrough } from './scrollThrough';

const TRIES = 5;
const merchantId = 'bach-vi-quan';

test('a menu of 1,000 dishes', async () => {
  const browser = await openBrowser('dist/web');
  await browser.desk('phone', 'link', `zorbin://merchant?merchantId=${merchantId}`);

  const usable: number[] = [];
  const opening: number[] = [];
  const scrolling: number[] = [];
  for (let round = 0; round < TRIES; round += 1) {
    await browser.withPage(2, async (page) => {
      await page.addInitScript(passOnboarding);
      await page.goto(browser.address);
      await page.getByText('Phở Hai Bà').first().waitFor();
      // By then the code that loads in advance has come too.
      await page.waitForTimeout(3000);
      // One opening gives two numbers: the wait for the menu is stored from within the work whose
      // longest task is being traced.
      opening.push(
        await findLongestTask(page, async () => {
          await browser.desk('phone', 'openLink');
          usable.push(await waitForMenu(page));
        }),
      );
      scrolling.push(await findLongestTask(page, () => scrollThrough(page)));
    });
  }
  await browser.close();

  report('a menu of 1,000 dishes, processor slowed twice', median(usable), 'ms', 720);
  report('  longest blocked moment while it opens', median(opening), 'ms', 50);
  report('  longest blocked moment while it scrolls', median(scrolling), 'ms', 75);
});

/** The time from the service's answer until the menu is visible and the page reacts. */
const waitForMenu = (page: Page) =>
  page.evaluate(async (id) => {
    const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
    // Looks once per frame, so the wait itself hardly occupies the thread being measured.
    while (!document.querySelector('[data-testid=dish_item_card]')) await nextFrame();
    // A frame's callback runs before that frame is painted, so the second one comes only after the
    // page had a chance to paint the card.
    for (let frame = 0; frame < 2; frame += 1) await nextFrame();
    const answer = performance.getEntriesByType('resource').find(({ name }) => name.includes(`/stores/${id}`)) as PerformanceResourceTiming;
    // Both times count from the start of the page load. An answer that ended at 4,000 and a menu
    // ready at 4,650 give 650 ms.
    return performance.now() - answer.responseEnd;
  }, merchantId);
