import { expect, test } from './test';

test('coins buy a gift once, and an order that crosses a tier is celebrated once', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await expect(page.getByTestId('cart_badge')).toHaveText('4');
  await openLink('loyalty');
  await expect(page.getByRole('heading', { name: 'Silver' })).toBeVisible();
  await expect(page.getByText('Order 140.000đ more to become Gold')).toBeVisible();

  await page.getByText('20.000đ off any order').click();
  await expect(page.getByText('You will have 3.003 coins left')).toBeVisible();
  await page.getByRole('button', { name: 'Claim' }).dblclick();
  await expect(page.getByText('You will receive your gift in 1 minute')).toBeVisible();
  await expect(page.getByText('3.003', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  await page.getByText('20.000đ off any order').click();
  await expect(page.getByText('This reward can only be claimed once')).toBeVisible();
  await page.getByRole('button', { name: "I'll be back" }).click();
  await page.goBack();

  await desk('loyalty', 'deliver');
  await openLink('loyalty');
  const news = page.getByRole('dialog', { name: 'You’ve reached Gold' });
  await expect(news).toBeVisible();
  // The service can't be told: the customer goes on all the same.
  await desk('network', 'failingPath', '/acknowledge');
  await desk('network', 'failure', '500');
  await page.keyboard.press('Escape');
  await expect(news).toBeHidden();
  await expect(page.getByText('3.203', { exact: true }).filter({ visible: true }).first()).toBeVisible();
});

test('all events are on one page, and lead where they say', async ({ page, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await openLink('eventhub?title=Playground');
  await expect(page.getByRole('heading', { name: 'Playground' }).first()).toBeVisible();
  await page.getByText('How to earn coins').click();
  await expect(page.frameLocator('iframe').getByText('Every 1.000đ that you pay earns a coin.')).toBeVisible();
  await page.goBack();
  await page.getByText('Phở week').click();
  await expect(page.getByRole('heading', { name: 'Phở Hai Bà' })).toBeVisible();
});
