/*
 * Tries the shared building blocks on the app's kit page: toasts, failed screens, pictures,
 * answers, text fields and button labels. Each test starts from a fresh load and opens the section
 * it needs. Where something disappears or repeats by itself, the page's clock is stopped or
 * installed first, so that time passes only as the test moves it.
 */
import { expect, stopClock, test } from './test';

test.beforeEach(({ page }) => page.goto('/?kit'));

test('a toast gives way to the next one, and its button does what it says', async ({ page }) => {
  // Leaves out an alert that contains "Email", so the count below is of toasts alone.
  const toast = page.getByRole('alert').filter({ hasNotText: 'Email' });
  await page.getByText('Controls').click();
  await stopClock(page);
  await page.getByText('In the middle').click();
  await page.getByText('With a button').click();
  // The clock stands still, so the first toast can't have run out: one is left because the second
  // took its place.
  await expect(toast).toHaveCount(1);
  await page.getByRole('button', { name: 'Mở' }).click();
  await expect(toast).toHaveText('Đã mở');
  await page.clock.runFor(3000);
  await expect(toast).toBeHidden();
});

test('a screen that failed says that the connection is lost, and tries again when it is back', async ({ page }) => {
  await page.getByText('States').click();
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
  await page.getByText('Lose the connection').click();
  await expect(page.getByText('Please check your network and try again!').first()).toBeVisible();
  // Nothing is tried again while the connection is lost; the retry has to wait for its return.
  await expect(page.getByText('Đang thử lại')).toBeHidden();
  await stopClock(page);
  await page.getByText('Find it again').click();
  await expect(page.getByText('Yay! Network connection is back!')).toBeInViewport();
  await expect(page.getByText('Đang thử lại')).toBeVisible();
  // The failed screen stays in place while the retry is running.
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
});

test('the news of a connection that was lost for a moment can be read', async ({ page }) => {
  await page.getByText('States').click();
  await stopClock(page);
  await page.getByText('Lose the connection').click();
  await page.clock.runFor(1000);
  await page.getByText('Find it again').click();
  // The news still has to be in view after 4.5 seconds and gone after 1.5 more, six in total.
  await page.clock.runFor(4500);
  await expect(page.getByText('Yay! Network connection is back!')).toBeInViewport();
  await page.clock.runFor(1500);
  await expect(page.getByText('Yay! Network connection is back!')).not.toBeInViewport();
});

test('a picture that fails is asked for again, as often as allowed', async ({ page }) => {
  const requests: string[] = [];
  page.on('request', (request) => request.url().endsWith('none.webp') && requests.push(request.url()));
  // Installed before the section opens, so that the picture's retry timers belong to this clock.
  await page.clock.install();
  await page.getByText('States').click();
  // Each call moves the clock on by three seconds, so polling makes the retries come due without a
  // real wait.
  const countLater = async () => {
    await page.clock.runFor(3000);
    return requests.length;
  };
  await expect.poll(countLater).toBe(2);
  await countLater();
  // Two more rounds add nothing: the first request and one retry are all.
  expect(await countLater()).toBe(2);
});

test('an answer opens below its question and goes again', async ({ page }) => {
  await page.getByText('Controls').click();
  const question = page.getByText('Phí giao hàng được tính thế nào?');
  const answer = page.getByText('Phí tùy vào quãng đường');
  await question.click();
  await expect(answer).toBeVisible();
  await question.click();
  // A count of zero asks that the answer is gone from the page, not just hidden.
  await expect(answer).toHaveCount(0);
});

test('a note that is opened again goes on at its end', async ({ page }) => {
  await page.getByText('Controls').click();
  const note = page.getByRole('textbox', { name: 'Ghi chú' });
  // Focus without a click leaves the caret to the field itself. The typed word lands at the end
  // only if the caret was put there.
  await note.focus();
  await page.keyboard.type(' nhé');
  await expect(note).toHaveValue('Gọi trước khi giao nhé');
});

test('everything that can be pressed has a label', async ({ page }) => {
  // Matches an accessible name that is empty or only blanks.
  const nameless = page.getByRole('button', { name: /^\s*$/ });
  for (const section of ['Bars', 'States', 'Overlays', 'Videos', 'Controls']) {
    await page.getByRole('button', { name: section, exact: true }).click();
    await expect(nameless).toHaveCount(0);
  }
  // The country button is in Controls, so that section has to come last in the loop.
  await page.getByText('Việt Nam (+84)').click();
  await expect(page.getByRole('menu')).toBeVisible();
  await expect(nameless).toHaveCount(0);
});
