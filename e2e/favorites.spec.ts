/*
 * Drives the favourites in a browser: a merchant is removed and restored, a second page fails and
 * is asked for again, a tall screen loads on without scrolling, and a pressed button keeps the
 * focus while it waits. `desk` changes what the service does from outside the page, and `openLink`
 * then leads to the screen under test. A failure, delay or refusal therefore has to be set before
 * the link or press that is meant to meet it. Rows are counted by their `nav_favorite` hearts.
 */
import { expect, openAsLan, scrollTo, stopClock, test } from './test';

test('a merchant leaves the favourites, comes back by the message, and stays when the service refuses', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await openLink('favoritemerchant');
  await expect(page.getByRole('heading', { name: 'My Favorites' })).toBeVisible();
  const hearts = page.getByTestId('nav_favorite');
  await expect(hearts).toHaveCount(3);

  await stopClock(page);
  // The second press of the double click may neither take out another merchant nor undo the first:
  // three hearts become two.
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

test('favourites that don’t come leave those that are there, and come when they are asked for again', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'customer', 'minh');
  await desk('phone', 'signIn');
  await desk('network', 'failingPath', 'page=2');
  await desk('network', 'failure', '404');
  await openLink('favoritemerchant');
  const hearts = page.getByTestId('nav_favorite');
  await expect(hearts).toHaveCount(10);
  await scrollTo(hearts.last());
  // This retry still meets the 404, so the button has to return and the ten hearts have to stay
  // before the failure is lifted.
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(hearts).toHaveCount(10);
  await desk('network', 'failure', 'none');
  await page.getByRole('button', { name: 'Try again' }).click();
  // `nth` counts from zero, so this is the eleventh heart, the first one beyond the ten.
  await expect(hearts.nth(10)).toBeAttached();
});

test('a list that ends above the edge of a large screen goes on by itself', async ({ page, desk, openLink }) => {
  await page.setViewportSize({ width: 768, height: 1600 });
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'customer', 'minh');
  await desk('phone', 'signIn');
  await openLink('favoritemerchant');
  await expect(page.getByTestId('nav_favorite').nth(10)).toBeAttached();
});

test('the keyboard stays on a button that waits for the service', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await desk('network', 'delay', 3000);
  await openLink('merchant?merchantId=com-tam-co-ut');
  // The button's name changes with its state, so the locator is built anew for each name.
  const heart = (name: string) => page.getByRole('button', { name }).first();
  await heart('Remove from favorites').press('Enter');
  await expect(heart('Save to favorites')).toBeFocused();

  await desk('order', 'place');
  await openLink('orderstatus?orderId=order-61');
  const reload = page.getByRole('button', { name: 'Reload' });
  await reload.press('Enter');
  await expect(reload).toBeDisabled();
  await expect(reload).toBeFocused();
  await expect(reload).toBeEnabled();
  await expect(reload).toBeFocused();
});
