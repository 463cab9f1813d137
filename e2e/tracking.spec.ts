/*
 * Follows orders and parcels from the desk to the door. Each test starts at home with a signed-in
 * customer, and the desk then plays the restaurant and the rider: it places an order and moves it
 * on step by step, while the page is checked in between. `openMap` takes an order to the point
 * where its rider is on the map, and one more step from there ends the delivery with a dialog.
 */
import type { Page } from '@playwright/test';
import { type Desk, expect, test } from './test';

/** The first order that is placed at the desk. */
const ORDER = 'orderstatus?orderId=order-61';

test.beforeEach(async ({ page, desk }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
});

type Fixtures = { readonly page: Page; readonly desk: Desk; readonly openLink: (link: string) => Promise<void> };

/** Places an order, and opens the map once its rider brings the food. */
async function openMap({ page, desk, openLink }: Fixtures, kind: string) {
  // The kind has to be set before the order is placed. The link in `ORDER` fits because the
  // service is reset for each test, so this must be the test's first order.
  await desk('order', 'kind', kind);
  await desk('order', 'place');
  await openLink(ORDER);
  // The order's screen has to be there before the steps begin. The reload after the third step
  // then fetches the final state, whatever the screen has noticed by itself.
  await expect(page.getByTestId('reload')).toBeVisible();
  for (let step = 0; step < 3; step += 1) await desk('order', 'step');
  await page.getByTestId('reload').click();
  await page.getByTestId('rider_location').click();
  await expect(page.getByTestId('marker_rider')).toBeInViewport();
}

test('the map shows the whole way, follows the rider also after a lost line, and ends at the door', async ({ page, desk, openLink }) => {
  await openMap({ page, desk, openLink }, 'cooked later');
  for (const marker of ['marker_from', 'marker_to']) await expect(page.getByTestId(marker)).toBeInViewport();

  await desk('tracking', 'cutFeeds');
  const rider = page.getByTestId('marker_rider');
  // Measured after the feeds are cut, so that a later change shows the rider moving again. Only
  // `x` is compared, so the rider has to move sideways.
  const before = await rider.boundingBox();
  await expect.poll(async () => (await rider.boundingBox())?.x).not.toBe(before?.x);
  await desk('order', 'step');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByTestId('Reorder')).toBeVisible();
});

test('the rider arrives while the customer writes: the words stay, and Back leads to the order', async ({ page, desk, openLink }) => {
  await openMap({ page, desk, openLink }, 'own rider');
  await page.getByTestId('rider_chat').last().click();
  const field = page.getByPlaceholder('Enter message');
  await field.fill('I’m at the blue gate');

  await desk('order', 'step');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  // The dialog has to be gone before the typing goes on, since the keys are meant for the field
  // behind it.
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // Adds to the text key by key. `fill` would replace it, and so hide that the first words were
  // lost.
  await field.pressSequentially(', by the tree');
  await expect(field).toHaveValue('I’m at the blue gate, by the tree');
  // The map was open before the chat, but after the arrival Back has to show the finished order,
  // with its button to reorder.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('Reorder')).toBeVisible();
});

test('the rider of a lunch is followed on after a look at the rider of a parcel', async ({ page, desk, openLink }) => {
  await openMap({ page, desk, openLink }, 'own rider');

  await desk('express', 'send');
  // Two steps give the parcel a rider who can be seen on the map.
  for (let step = 0; step < 2; step += 1) await desk('express', 'step');
  await openLink('OngoingOrderHistoryContainer');
  await page.getByTestId('order_history_item').filter({ hasText: 'Express' }).click();
  await page.getByTestId('rider_location').click();
  await expect(page.getByTestId('marker_rider')).toBeInViewport();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Close' }).click();

  // This is the lunch's fourth step, after the three in `openMap`. Its dialog must appear although
  // the parcel's rider was the last one to be watched.
  await desk('order', 'step');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByTestId('Reorder')).toBeVisible();
});

test('25 past orders come page by page, and one of them is ordered again', async ({ page, openLink }) => {
  await openLink('orderhistory');
  const cards = page.getByTestId('order_history_item');
  await expect(cards.first()).toBeVisible();
  await expect(async () => {
    // The wheel acts on what is under the mouse, so the mouse has to be over the list. Each round
    // scrolls once and waits at most 500 ms for the 25 cards, because further pages load only
    // after more scrolling.
    await page.mouse.move(150, 400);
    await page.mouse.wheel(0, 3000);
    await expect(cards).toHaveCount(25, { timeout: 500 });
  }).toPass();
  await page.getByText('Reorder').last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reorder' }).click();
  await expect(page.getByTestId('order_history_item').first()).toBeHidden();
  await expect(page.getByText('Phở Hai Bà').last()).toBeVisible();
});

test('running orders stand in a sheet that leads to each of them', async ({ page, desk, openLink }) => {
  await desk('order', 'kind', 'own rider');
  await desk('order', 'place');
  await desk('order', 'place');
  await openLink('ongoingorderhistorycontainer');
  // Looks inside the dialog only, so cards on a screen behind it don't count.
  const rows = page.getByRole('dialog').getByTestId('order_history_item');
  await expect(rows).toHaveCount(2);
  await rows.first().click();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
});
