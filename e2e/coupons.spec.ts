import { expect, test } from './test';

test('a customer finds the coupons that are theirs, what they take, and where they can be used', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Restaurants near you' })).toBeVisible();
  await openLink('couponbox');
  await expect(page.getByText('Please log in first')).toBeVisible();
  await desk('phone', 'signIn');

  await expect(page.getByText('Happy birthday')).toBeVisible();
  await expect(page.getByText('Sorry for the late delivery')).toBeHidden();
  await page.getByRole('button', { name: 'View all' }).click();
  await expect(page.getByText('Sorry for the late delivery')).toBeVisible();

  await page.getByText('Happy birthday').click();
  await expect(page.getByText('SINHNHAT50')).toBeVisible();
  await expect(page.getByText('For food from 200.000đ')).toBeVisible();
  await page.goBack();

  await page.getByRole('tab', { name: 'Other rewards' }).click();
  await page.getByText('Sao Mai Cinema').click();
  await expect(page.getByText('Show the code at the ticket desk')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: 'ZORBIN coupons' }).click();

  await page.getByText('Phở Hai Bà: 20.000đ off').scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Use' }).nth(5).click();
  await expect(page.getByText('Coupon code copied!')).toBeVisible();
  await expect(page.getByText('Stores for this coupon')).toBeVisible();
  await expect(page.getByText('Phở Hai Bà', { exact: true }).last()).toBeVisible();
});
