import { expect, openAsLan, test } from './test';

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

/** Runs in the page: presses Back, and waits until the app has gone forward again. A second Back before that would leave the page. */
const pressInVain = () =>
  new Promise<void>((resolve) => {
    addEventListener('popstate', () => addEventListener('popstate', () => resolve(), { once: true }), { once: true });
    history.back();
  });

test('Back leaves an alert open, also at home', async ({ page, desk }) => {
  await openAsLan(page, desk);
  await desk('network', 'isOffline', true);
  await page.getByText('Parcels').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Network connection lost!');
  // From here on Back stays in the app.
  await expect.poll(() => page.evaluate(() => history.state?.place)).toBe(1);
  await page.evaluate(pressInVain);
  await page.evaluate(pressInVain);
  await expect(alert).toBeVisible();
  await alert.getByRole('button').click();
  await expect(alert).toBeHidden();
  await page.getByRole('button', { name: 'My Page' }).click();
  await page.goBack();
  await expect(page.getByText('Parcels')).toBeVisible();
});
