/*
 * Tests the sections of home that change by themselves: the flash sale with its countdown, the
 * merchants that load on, and those of earlier orders. Sale slots are given to the desk in minutes
 * of the day, reckoned from the real time, while Playwright's clock moves only the page's time.
 * The service and the phone can thus disagree about whether a sale is on, and the recorded
 * requests show how often the page asks.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './test';

// This sets the zone of the page only. `getMinute` runs outside the browser and adds the seven
// hours itself.
test.use({ timezoneId: 'Asia/Ho_Chi_Minh' });

const HOUR = 60;
/** The current minute of the day in the city. A sale can't pass midnight, so shortly before there is no time for two. */
function getMinute() {
  // At 20:00 UTC the minutes are 1200 + 420 = 1620, and the remainder by 1440 is 180, which is
  // 03:00 in the city.
  const minute = Math.floor(Date.now() / 60_000 + 7 * HOUR) % (24 * HOUR);
  // The latest slot in these tests ends at `minute + 39`, so forty minutes are enough to keep it
  // within the day.
  test.skip(minute >= 24 * HOUR - 40, 'The day is nearly over.');
  return minute;
}

/**
 * Returns the live array, which goes on filling. Call it before the page is opened, or early
 * requests are missed.
 */
function countReloads(page: Page) {
  const reloads: string[] = [];
  page.on('request', (request) => request.url().includes('/views/flash-sale') && reloads.push(request.url()));
  return reloads;
}

test('a flash sale ends in front of the customer, who reads when the next one begins', async ({ page, desk }) => {
  const reloads = countReloads(page);
  const minute = getMinute();
  await desk('home', 'saleSlots', [{ start: 0, end: minute + 3 }]);
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('timer')).toContainText('00:0');
  // The next slot has to be in place before the clock jumps, because the page asks as soon as the
  // sale ends.
  await desk('home', 'saleSlots', [{ start: minute + 20, end: minute + 30 }]);
  await page.clock.fastForward('03:00');
  await expect(page.getByText(/^starts at \d\dh\d\d$/)).toBeVisible();
  expect(reloads).toHaveLength(1);
});

test('a phone whose clock is ahead asks for the sale now and then, not without pause', async ({ page, desk }) => {
  const reloads = countReloads(page);
  const minute = getMinute();
  await desk('home', 'saleSlots', [
    { start: 0, end: minute + 10 },
    { start: minute + 30, end: minute + 35 },
  ]);
  // Fifteen minutes ahead, the phone is past the end at `minute + 10` while the service still
  // reports that sale as running. The timer therefore stands at zero.
  await page.clock.install({ time: Date.now() + 15 * 60_000 });
  await page.goto('/');
  await expect(page.getByRole('timer')).toHaveText('00:00:00');
  for (let turn = 0; turn < 3; turn += 1) {
    // The wait begins before the clock moves, or a quick answer could be missed.
    const answer = page.waitForResponse(/views\/flash-sale/);
    await page.clock.fastForward('00:31');
    await answer;
  }
  expect(reloads).toHaveLength(3);
});

test('a flash sale whose time comes behind a shop is asked for on the way back, and only once', async ({ page, desk }) => {
  const reloads = countReloads(page);
  const minute = getMinute();
  // Lets the time pass while the shop covers home. It needs an announced sale on home to begin
  // with.
  const visitShop = async (time: string) => {
    await expect(page.getByText(/^starts at \d\dh\d\d$/)).toBeVisible();
    await page.getByText('Phở Hai Bà').first().click();
    await page.getByTestId('merchant_dish_card').first().waitFor();
    await page.clock.fastForward(time);
    await page.goBack();
  };
  await desk('home', 'saleSlots', [
    { start: minute + 10, end: minute + 20 },
    { start: minute + 30, end: minute + 36 },
  ]);
  await page.clock.install();
  await page.goto('/');
  // By the service's word this one is off, though its time has come.
  await visitShop('12:00');
  await expect.poll(() => reloads.length).toBe(1);
  await visitShop('00:01');
  await page.clock.fastForward('08:00');
  await desk('home', 'saleSlots', [{ start: 0, end: minute + 39 }]);
  // The page's clock is 20 minutes and a second ahead by now, and ten more minutes pass the second
  // start at `minute + 30`. That gives the second request; the short visit before gave none.
  await visitShop('10:00');
  await expect(page.getByRole('timer')).toBeVisible();
  expect(reloads).toHaveLength(2);
});

test('a home that doesn’t fill the screen loads on by itself, and waits for a press when that fails', async ({ page, desk }) => {
  const pages: string[] = [];
  page.on('request', (request) => request.url().includes('/views/merchants') && pages.push(request.url()));
  await page.route(/\/v3\/views\?/, async (route) => {
    const view = await (await route.fetch()).json();
    const nearby = view.components.at(-1);
    // Keeps one merchant of the last section, the only section left, so home ends above the edge
    // of the screen.
    nearby.dataBody.docs.splice(1);
    await route.fulfill({ json: { ...view, components: [nearby] } });
  });
  await desk('network', 'failingPath', 'views/merchants');
  await desk('network', 'failure', '500');
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'TRY AGAIN' });
  await expect(retry).toBeVisible();
  // One request only: after a failure the list doesn't ask again until the button is pressed.
  expect(pages).toHaveLength(1);
  await desk('network', 'failure', 'none');
  await retry.click();
  await expect(page.getByTestId('distance').nth(5)).toBeAttached();
});

test('a customer finds the merchants of earlier orders, also beside a damaged record', async ({ page, desk }) => {
  await page.route(/\/v3\/views\?/, async (route) => {
    const view = await (await route.fetch()).json();
    // Puts two broken records after the first one of each section and removes nothing: a null, and
    // a card whose schedule is a number.
    for (const { dataBody } of view.components) dataBody.docs.splice(1, 0, null, { itemType: 'Merchant Card', properties: { weeklySchedule: 7 } });
    await route.fulfill({ json: view });
  });
  await page.goto('/');
  await expect(page.getByText('Food', { exact: true })).toBeVisible();
  await desk('phone', 'signIn');
  await page
    .getByRole('button', { name: /Last ordered on \d\d\/\d\d/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: 'Information' })).toBeVisible();
});
