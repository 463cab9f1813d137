import { expect, test } from './test';

test('an alert goes only by its button', async ({ page, baseURL }) => {
  const set = (field: string, value: string) => page.request.post(`${baseURL}/desk/controls/network/${field}`, { data: { value } });
  await set('failingPath', 'configs/user');
  await set('failure', '500');
  await page.goto('/');

  const alert = page.getByRole('alertdialog');
  await expect(alert).toHaveCount(1);
  await page.touchscreen.tap(20, 20);
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(alert).toBeHidden();
});
