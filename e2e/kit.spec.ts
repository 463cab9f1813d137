import { expect, test } from './test';

test.beforeEach(({ page }) => page.goto('/?kit'));

test('a toast gives way to the next one, and its button does what it says', async ({ page }) => {
  await page.getByText('Controls').tap();
  await page.getByText('In the middle').tap();
  await page.getByText('With a button').tap();
  await expect(page.getByRole('alert')).toHaveCount(1);
  await page.getByRole('button', { name: 'Mở' }).tap();
  await expect(page.getByRole('alert')).toHaveText('Đã mở');
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a screen that failed says that the connection is lost, and tries again when it is back', async ({ page }) => {
  await page.getByText('States').tap();
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
  await page.getByText('Lose the connection').tap();
  await expect(page.getByText('Please check your network and try again!').first()).toBeVisible();
  await expect(page.getByText('Đang thử lại')).toBeHidden();
  await page.getByText('Find it again').tap();
  await expect(page.getByText('Yay! Network connection is back!')).toBeInViewport();
  await expect(page.getByText('Đang thử lại')).toBeVisible();
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
});

test('the news of a connection that was lost for a moment can be read', async ({ page }) => {
  await page.clock.install();
  await page.getByText('States').tap();
  await page.getByText('Lose the connection').tap();
  await page.clock.runFor(1000);
  await page.getByText('Find it again').tap();
  await page.clock.runFor(4500);
  await expect(page.getByText('Yay! Network connection is back!')).toBeInViewport();
  await page.clock.runFor(1500);
  await expect(page.getByText('Yay! Network connection is back!')).not.toBeInViewport();
});

test('a picture that fails is asked for again, as often as allowed', async ({ page }) => {
  const requests: string[] = [];
  page.on('request', (request) => request.url().endsWith('none.webp') && requests.push(request.url()));
  await page.clock.install();
  await page.getByText('States').tap();
  for (const count of [1, 2, 2]) {
    await expect.poll(() => requests.length).toBe(count);
    await page.waitForTimeout(100);
    await page.clock.runFor(3000);
  }
});

test('an answer opens below its question and goes again', async ({ page }) => {
  await page.getByText('Controls').tap();
  const question = page.getByText('Phí giao hàng được tính thế nào?');
  const answer = page.getByText('Phí tùy vào quãng đường');
  await question.tap();
  await expect(answer).toBeVisible();
  await question.tap();
  await expect(answer).toHaveCount(0);
});
