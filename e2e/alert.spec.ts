import { expect, test } from './test';

test('an alert goes only by its button', async ({ page }) => {
  await page.goto('/?kit');
  await page.getByText('Overlays').click();
  await page.getByText('System alert').click();

  const alert = page.getByRole('alertdialog');
  await expect(alert).toHaveCount(1);
  await page.touchscreen.tap(20, 20);
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: 'Sign out' }).click();
  await expect(alert).toBeHidden();
});
