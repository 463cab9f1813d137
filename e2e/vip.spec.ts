/*
 * Walks through the monthly VIP programme as a customer who isn't a VIP yet, as a VIP, and with a
 * service that fails. Each test waits for home before it turns to the desk for a sign-in or a
 * failure, and then opens the programme by its link. Saved deals are kept by the service, so the
 * second test can leave the programme, open it anew and still find its count.
 */
import { expect, test, waitForToast } from './test';

test('a customer learns what makes a VIP, and how far it is', async ({ page, desk, openLink }) => {
  // The customer is chosen before `signIn`, which names nobody itself. The other tests leave this
  // out and sign in whoever the service starts with.
  await desk('phone', 'customer', 'minh');
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await desk('phone', 'signIn');
  await openLink('vizarir?eventId=vip-month');
  await expect(page.getByText('/10 orders')).toBeVisible();
  await expect(page.getByRole('progressbar').first()).toHaveAttribute('aria-valuenow', '70');

  await page.getByRole('button', { name: 'Become a BEST KIV now' }).click();
  // Being visible isn't enough here: Playwright also calls a heading visible when it is far below
  // the edge of the window. Being in the viewport shows that the button has led there.
  await expect(page.getByRole('heading', { name: '3 steps to become a BEST KIV' })).toBeInViewport();

  await page.getByRole('tab', { name: 'Brand deals' }).click();
  await page.getByText('Sao Mai Cinema').last().click();
  await waitForToast(page, 'This deal is for BEST KIVs only');
  // This passes at once when there is no such button, so the toast is awaited first, as proof that
  // the deal has answered.
  await expect(page.getByRole('button', { name: 'Save coupon' })).toBeHidden();
  await page.goBack();

  await page.getByRole('button', { name: 'Order now' }).click();
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
});

test('a VIP is welcomed once, saves a deal, and finds it in the coupon box', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await desk('phone', 'signIn');
  await openLink('vizarir?eventId=vip-month');
  await expect(page.getByText('You can choose 3 coupons this month')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();

  await page.getByText('50.000đ off orders from 150.000đ').first().click();
  await page.getByRole('button', { name: 'Save coupon' }).click();
  await waitForToast(page, 'Saved! You can save 2 more this month.');
  // One of three coupons is used, which fits the toast's 2 more.
  await expect(page.getByText('1/3')).toBeVisible();
  await expect(page.getByText('Saved', { exact: true }).first()).toBeVisible();

  await page.getByRole('button', { name: 'Coupon box' }).click();
  await expect(page.getByText('50.000đ off orders from 150.000đ').last()).toBeVisible();
  await page.goBack();
  await page.goBack();
  await openLink('vizarir?eventId=vip-month');
  // The count shows that the programme has loaded again. Only then does it mean something that the
  // words below stand there exactly once, without a second welcome.
  await expect(page.getByText('1/3')).toBeVisible();
  await expect(page.getByText('You’re a BEST KIV', { exact: true })).toHaveCount(1);
});

test('who goes on right after saving a deal isn’t brought back', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await desk('phone', 'signIn');
  await openLink('vizarir?eventId=vip-month');
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByText('50.000đ off orders from 150.000đ').first().click();
  // The clock is installed before the deal is saved, because only timers that start afterwards
  // obey `runFor`. The timer that closes the deal must be one of them.
  await page.clock.install();
  await page.getByRole('button', { name: 'Save coupon' }).click();
  await waitForToast(page, 'Saved! You can save 2 more this month.');
  await openLink('couponbox');
  await expect(page.getByText('Your coupons')).toBeVisible();
  // The deal closes by itself three seconds after it was saved.
  await page.clock.runFor(3500);
  // The same check passed before the time ran on. Now it shows that the deal's late closing hasn't
  // taken the coupon box away.
  await expect(page.getByText('Your coupons')).toBeVisible();
});

test('a programme that can’t be shown says so, and comes with the next attempt', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  // The failure starts after home has loaded and is limited to this path, so that only the
  // programme is hit.
  await desk('network', 'failingPath', '/events/');
  await desk('network', 'failure', '500');
  await openLink('vizarir?eventId=vip-month');
  await expect(page.getByRole('alert')).toBeVisible();
  // The service has to work again before the button is pressed, as that press makes the new
  // attempt.
  await desk('network', 'failure', 'none');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('What is BEST KIV?').first()).toBeVisible();
});
