import { expect, test } from './test';

test('a merchant leaves the favourites, comes back by the message, and stays when the service refuses', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await openLink('favoritemerchant');
  await expect(page.getByRole('heading', { name: 'My Favorites' })).toBeVisible();
  const hearts = page.getByTestId('nav_favorite');
  await expect(hearts).toHaveCount(3);

  await hearts.first().dblclick();
  await expect(hearts).toHaveCount(2);
  await page.getByText('Undo').click();
  await expect(page.getByText('Store added to My Favorites')).toBeVisible();
  await expect(hearts).toHaveCount(3);

  await desk('merchant', 'refusesFavorites', true);
  await hearts.first().click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(hearts).toHaveCount(3);
});
