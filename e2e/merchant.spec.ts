import { expect, test } from './test';

test('a menu and the bar of its parts lead each other, and a dish is found without its accents', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').click();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();

  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 400);
  const sides = page.getByRole('tab', { name: 'Ăn kèm' });
  await sides.click();
  await expect(page.getByRole('heading', { name: 'Ăn kèm' })).toBeInViewport();
  await expect(sides).toHaveAttribute('aria-selected', 'true');

  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, -5000);
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeInViewport();

  await page.getByTestId('button_search').click();
  await page.getByPlaceholder('Search the menu').fill('pho bo');
  await expect(page.getByText('Phở bò viên', { exact: true }).last()).toBeInViewport();
  await page.getByPlaceholder('Search the menu').fill('pizza');
  await expect(page.getByText('Ops! No matching result found')).toBeVisible();
  await page.goBack();
  await expect(page.getByPlaceholder('Search the menu')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeInViewport();
});

test('a merchant opened from another shows its own menu, and says so when it has gone', async ({ page, desk }) => {
  const open = async (merchantId: string) => {
    await desk('phone', 'link', `zorbin://merchant?merchantId=${merchantId}`);
    await desk('phone', 'openLink');
  };
  await page.goto('/');
  await page.getByText('Phở Hai Bà').click();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();

  await desk('network', 'failingPath', 'stores/che-moi');
  await desk('network', 'failure', '500');
  await open('che-moi');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeVisible();
  await page.goBack();
  await alert.getByRole('button').click();
  await desk('network', 'failure', 'none');
  await page.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(page.getByText('Chè Mợi', { exact: true }).last()).toBeVisible();
  await expect(page.getByText('Phở tái')).toHaveCount(0);

  await open('gone');
  await expect(page.getByRole('alert')).toHaveText('Merchant is not available');
  await page.getByRole('button', { name: 'GO BACK' }).click();
  await expect(page.getByRole('heading', { name: 'Restaurants near you' })).toBeVisible();
});

test('the way back is that of the screen in front', async ({ page, desk, baseURL }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').click();
  await page.getByTestId('button_search').click();
  const search = page.getByPlaceholder('Search the menu');
  await expect(search).toBeVisible();

  await desk('phone', 'link', `zorbin://web/${baseURL}/pages/help`);
  await desk('phone', 'openLink');
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(search).toBeVisible();
  await page.goBack();
  await expect(search).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();
});
