/*
 * Takes reviews from a delivered order to the merchant's public list. The tests that write a
 * review first run deliver, which signs the customer in and moves an order along through the desk,
 * and then openOrders. The rider is rated before the food, and the food's form shows only after
 * the rider's rating is sent. The guest's test writes nothing and compares the list on screen with
 * the service's own answer.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import sharp from 'sharp';
import { type Desk, expect, test, waitForToast } from './test';

/** Has an order delivered by Phở Hai Bà's own rider. */
async function deliver(page: Page, desk: Desk, customer: string) {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'customer', customer);
  await desk('phone', 'signIn');
  // The order is placed only after the sign-in shows on the page.
  await expect(page.getByText('Login')).toBeHidden();
  await desk('order', 'kind', 'own rider');
  await desk('order', 'place');
  // The steps are awaited one by one, because each moves the order on from where the last one left
  // it.
  for (let step = 0; step < 5; step += 1) await desk('order', 'step');
}

const openOrders = async (page: Page, openLink: (link: string) => Promise<void>) => {
  await openLink('orderhistory');
  await expect(page.getByText('My Orders')).toBeVisible();
};

/** A photo like one from a phone: large, rotated, and with its place stored in it. */
const takePhoto = (background: string) =>
  sharp({ create: { width: 3000, height: 2000, channels: 3, background } })
    .withExif({ IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '10/1 46/1 0/1' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();

/**
 * Adds one photo through the menu, as a customer would. It doesn't wait for the upload, so the
 * caller has to.
 */
async function addPhoto(page: Page, background: string) {
  await page.getByRole('button', { name: 'Add photos' }).click();
  // Waiting starts before the press that opens the chooser, or the event could be missed. It is
  // awaited only afterwards, since nothing would open the chooser otherwise.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('menuitem', { name: 'Photo Library' }).click();
  await (await chooser).setFiles({ name: 'IMG_0001.jpg', mimeType: 'image/jpeg', buffer: await takePhoto(background) });
}

test('after a delivery one rates the rider, then the food, with photos that all can open', async ({ page, desk, openLink, baseURL }) => {
  await deliver(page, desk, 'minh');
  await openOrders(page, openLink);
  await page.getByTestId('nav_back').last().click();

  await page.getByTestId('rating-6-off').click();
  await page.getByRole('checkbox', { name: 'Fast' }).click();
  await page.getByText('Leave feedbacks for the rider').click();
  await page.getByRole('textbox', { name: 'Write a review' }).fill('  Cảm ơn chị nhiều!  ');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Cảm ơn chị nhiều!', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).click();

  await page.getByTestId('like_button').click();
  await page.getByRole('checkbox', { name: 'Well packed' }).click();
  // The next photo is added only when the last one has its Clear button, so the count goes 1, 2, 3
  // and the red one ends up third.
  for (const [index, background] of ['orange', 'green', 'red'].entries()) {
    await addPhoto(page, background);
    await expect(page.getByRole('button', { name: 'Clear' })).toHaveCount(index + 1);
  }
  // The button shows its text again when all photos are uploaded.
  await page.getByText('Submit Review').click();
  await waitForToast(page, 'Thank you so much!');

  await openLink('reply?merchantId=pho-hai-ba');
  // The guest's test finds 16 reviews with photos; the one just sent makes 17.
  await expect(page.getByRole('button', { name: 'With Photos (17)' })).toBeVisible();
  await page.getByRole('button', { name: '3/3' }).first().click();
  await expect(page.getByText('3/3', { exact: true })).toBeVisible();
  const address = await page.getByRole('img', { name: '3/3' }).getAttribute('src');
  // Fetched from the test's own process, without the browser's session, so the photo has to open
  // for somebody who isn't signed in.
  const photo = await sharp(await (await fetch(address ?? baseURL)).arrayBuffer()).metadata();
  // Orientation 6 means a quarter turn, so 3000 by 2000 is seen as 2000 by 3000. Scaled to a
  // height of 1024, the width is 2000 × 1024 / 3000 = 682.7, rounded to 683.
  expect(photo).toMatchObject({ width: 683, height: 1024 });
  // No EXIF means that the place is gone. The orientation went with it, so the turn must be in the
  // pixels themselves, as the size above shows.
  expect(photo.exif).toBeUndefined();
  await page.getByTestId('close_button').last().click();
  await expect(page.getByText('Ratings and Reviews')).toBeVisible();
});

test('a rating that can’t be sent is kept, and sent from the order', async ({ page, desk, openLink, context }) => {
  await deliver(page, desk, 'lan');
  await openOrders(page, openLink);
  await page.getByRole('button', { name: 'Rate' }).first().click();
  await page.getByTestId('rating-3-off').click();
  await page.getByRole('checkbox', { name: 'Late' }).click();
  // The connection goes after the form is filled in, so only the sending fails.
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your review wasn’t sent')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByTestId('close_button').click();
  await context.setOffline(false);

  await page.getByRole('button', { name: 'Rate' }).first().click();
  // The tick was set before the failure and the form was closed since, so it must come from what
  // was kept.
  await expect(page.getByRole('checkbox', { name: 'Late' })).toBeChecked();
  await page.getByRole('button', { name: 'Submit' }).click();
  // The question about the food follows a rating that was accepted, so this shows that the second
  // try arrived.
  await expect(page.getByTestId('like_button')).toBeVisible();
  await expect(page.getByText('Your review wasn’t sent')).toBeHidden();
});

test('a guest reads all reviews of a merchant, or only those with photos', async ({ page, baseURL }) => {
  const answer = await fetch(`${baseURL}/v3/reviews/merchants/pho-hai-ba?page=3`);
  // The last review of page 3 is the goal for scrolling below, its day written as the screen
  // writes it.
  const oldest = dayjs((await answer.json()).docs.at(-1).createdAt).format('DD/MM/YYYY');

  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByText('See reviews').click();
  // Matches texts that are a date and nothing else, so they can stand for the reviews when these
  // are counted.
  const dates = page.getByText(/^\d\d\/\d\d\/\d{4}$/);
  await expect(dates.first()).toBeVisible();
  // Checked after a date is visible; on a list still empty, a count of zero would prove nothing.
  await expect(page.getByRole('button', { name: 'Report abuse or spam' })).toHaveCount(0);

  // The next page loads near the end of the list.
  await page.mouse.move(180, 500);
  // The list grows as pages arrive, so one turn of the wheel may stop short. Each try scrolls
  // again and looks only briefly.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(page.getByText(oldest)).toBeVisible({ timeout: 200 });
  }).toPass();

  await page.getByRole('button', { name: 'With Photos (16)' }).click();
  await expect(dates).toHaveCount(16);
});
