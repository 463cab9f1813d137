import { expect, test } from './test';

test('a customer sees where to eat nearby', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà')).toBeVisible();
});
