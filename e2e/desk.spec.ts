import { expect, test } from './test';

test('what marketing sends from the desk lies over the app until it is answered', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà')).toBeVisible();
  await page.request.post('/desk/controls/vendors/sendMessage', { data: {} });

  const message = page.getByRole('dialog', { name: 'What’s for lunch?' });
  await expect(message).toBeVisible();
  await message.getByRole('button', { name: 'Later' }).click();
  await expect(message).toBeHidden();
});
