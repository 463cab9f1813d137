import { expect, test } from './test';

test('what marketing sends from the desk lies over the app until it is answered', async ({ page, desk }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('vendors', 'sendMessage');

  const message = page.getByRole('dialog', { name: 'What’s for lunch?' });
  await expect(message).toBeVisible();
  await message.getByRole('button', { name: 'Later' }).click();
  await expect(message).toBeHidden();
});

test('the desk gives the app a new phone, and turns its switches back with the seed data', async ({ page, desk }) => {
  await desk('merchant', 'refusesFavorites', true);
  await page.goto('/desk');
  const app = page.frameLocator('#app');
  await expect(app.getByText('Phở Hai Bà').first()).toBeVisible();
  await page.getByRole('button', { name: 'Start as a new phone' }).click();
  await expect(app.getByText('Later, let me explore the food first.')).toBeVisible();

  const refuses = page.getByRole('checkbox', { name: 'Favourites can’t be changed' });
  await expect(refuses).toBeChecked();
  await page.getByRole('button', { name: 'Put the seed data back' }).click();
  await expect(refuses).not.toBeChecked();
});
