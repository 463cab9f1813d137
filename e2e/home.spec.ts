import { expect, test } from './test';

test('a customer sees where to eat nearby, and reads about a merchant before its menu', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByText('8.2K+ orders').click();
  await expect(page.getByRole('dialog', { name: 'Store Rating' })).toBeVisible();
  await page.getByTestId('close_button').click();

  await page.getByRole('button', { name: 'Information' }).click();
  await expect(page.getByRole('heading', { name: 'Opening Hours' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('8.2K+ orders')).toBeVisible();
});
