/*
 * Measures two presses over an open menu: the one that opens a dish and the one that adds it to
 * the basket. All rounds share one page and one basket, so the number of the round serves both as
 * the place of the dish and as the count expected afterwards.
 */
import type { Page } from '@playwright/test';
import { test } from 'vitest';
import { passOnboarding } from '../e2e/passOnboarding';
import { openBrowser } from './browser';
import { findLongestTask } from './longestTask';
import { median, report } from './report';

const TRIES = 9;

test('a dish goes into the basket over a menu of 1,000 dishes', async () => {
  const browser = await openBrowser('dist/web');
  await browser.desk('phone', 'link', 'zorbin://merchant?merchantId=bach-vi-quan');

  const openings: number[] = [];
  const answers: number[] = [];
  await browser.withPage(4, async (page) => {
    await page.addInitScript(passOnboarding);
    await page.goto(browser.address);
    await page.getByText('Phở Hai Bà').first().waitFor();
    // Signing in comes before the menu opens, and the pause keeps its work out of the first
    // measurement.
    await browser.desk('phone', 'signIn');
    await page.waitForTimeout(3000);
    await browser.desk('phone', 'openLink');
    for (let round = 0; round < TRIES; round += 1) {
      openings.push(await openDish(page, round));
      answers.push(await addDish(page, round));
    }
  });
  await browser.close();

  report('a press on a dish of that menu, slowed four times', median(openings), 'ms');
  report('a press on "Add" over that menu, slowed four times', median(answers), 'ms', 220);
});

const getButton = (page: Page) => page.getByRole('button', { name: /^Add ?· / });

async function openDish(page: Page, place: number) {
  const dish = page.getByTestId('merchant_dish_card').nth(place);
  // Scrolling happens before the trace begins, so it isn't counted as part of the press.
  await dish.scrollIntoViewIfNeeded();
  return findLongestTask(page, async () => {
    await dish.click();
    await getButton(page).waitFor();
  });
}

async function addDish(page: Page, place: number) {
  // Lets the work of opening the dish end, which would otherwise fall into this measurement.
  await page.waitForTimeout(1000);
  return findLongestTask(page, async () => {
    await getButton(page).click();
    // The press counts as answered when the basket shows the new number. Round 0 waits for 1 and
    // round 8 for 9, which needs each earlier round to have added exactly one dish.
    await page
      .getByTestId('cart_count')
      .getByText(String(place + 1))
      .waitFor();
  });
}
