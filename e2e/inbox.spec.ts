/*
 * Follows the new mark of messages that are opened in two ways, from the inbox and from a push.
 * The coupon loses its mark on return within the same visit, while the pushed receipt is checked
 * after a new load of the page. Before that load the test waits until the service has been told of
 * both, or the marks could come back.
 */
import { expect, test, waitForCustomer, waitForToast } from './test';

test.use({ permissions: ['geolocation', 'notifications'] });

test('a message is opened from the inbox, another from its push, and both count as seen at the next visit', async ({ page, desk }) => {
  const openInbox = () => page.getByRole('button', { name: 'Inbox' }).click();
  // Titles aren't unique: after the push two receipts share one, so rows and marks are counted.
  const row = (title: string) => page.getByRole('button').filter({ hasText: title });
  const newMark = (title: string) => row(title).getByRole('img', { name: 'New message' });
  const coupon = '30.000đ off your first order';
  const receipt = 'Your receipt from Phở Hai Bà';

  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await waitForCustomer(page, 'Nguyễn Thị Lan');
  await openInbox();
  await expect(newMark(coupon)).toBeVisible();
  await row(coupon).click();
  await page.getByRole('button', { name: 'Copy the code' }).click();
  await waitForToast(page, 'Copied!');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(newMark(coupon)).toBeHidden();

  await expect(newMark(receipt)).toHaveCount(1);
  await desk('marketing', 'sendToInbox');
  await expect(newMark(receipt)).toHaveCount(2);
  await desk('marketing', 'openFromPush');
  await page.getByRole('button', { name: 'See the order' }).click();
  await expect(page.getByRole('button', { name: 'Reorder' })).toBeVisible();

  const readCalls = async () => (await page.request.get('/desk/calls')).text();
  // Splitting gives one piece more than there are matches, so three pieces mean two reported
  // impressions.
  await expect.poll(async () => (await readCalls()).split('logContentCardImpression').length).toBe(3);
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await openInbox();
  await expect(row(receipt)).toHaveCount(2);
  // Only the pushed receipt was opened, so the other one keeps its mark.
  await expect(newMark(receipt)).toHaveCount(1);
  await expect(newMark(coupon)).toBeHidden();
});
