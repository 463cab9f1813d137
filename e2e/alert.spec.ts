import { expect, test } from './test';

test('an alert goes only by its button', async ({ page, context, desk }) => {
  await context.clearPermissions();
  await desk('network', 'failingPath', 'service-availability');
  await desk('network', 'failure', '500');
  await page.goto('/');

  const alert = page.getByRole('alertdialog');
  await expect(alert).toHaveCount(1);
  await page.touchscreen.tap(20, 20);
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(alert).toBeHidden();
});
