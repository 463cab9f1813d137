/*
 * Follows coupons from the box where a customer finds them to the price they change. The first
 * test opens the box signed out, signs in from the desk, and walks through the details, the other
 * rewards and the stores of a coupon. The second tries a code that the order is too small for,
 * then applies a coupon that fits and takes it off again. The price on the screen is the measure
 * at every stage of the checkout.
 */
import { expect, scrollTo, test, waitForToast } from './test';

test('a customer finds the coupons that are theirs, what they take, and where they can be used', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await openLink('couponbox');
  await expect(page.getByText('Please log in first')).toBeVisible();
  // Signing in from the desk fills the box that is already open; the link isn't opened a second
  // time.
  await desk('phone', 'signIn');

  await expect(page.getByText('Happy birthday')).toBeVisible();
  // The short list leaves this coupon out, which shows that “View all” really adds something.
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

  await scrollTo(page.getByText('Phở Hai Bà: 20.000đ off'));
  // Counts from zero, so this is the sixth “Use” on the page. It depends on the order of the
  // coupons in the box: adding or moving one changes which coupon is used.
  await page.getByRole('button', { name: 'Use' }).nth(5).click();
  await waitForToast(page, 'Coupon code copied!');
  await expect(page.getByText('Stores for this coupon')).toBeVisible();
  await expect(page.getByText('Phở Hai Bà', { exact: true }).last()).toBeVisible();
});

test('a coupon lowers the price at the checkout, and one that the order can’t have says why', async ({ page, desk }) => {
  // The customer is chosen before the sign-in further down, which then signs in this one.
  await desk('phone', 'customer', 'minh');
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await desk('phone', 'signIn');
  await page.getByText('Phở tái', { exact: true }).first().click();
  await page.getByRole('button', { name: /^Add/ }).last().click();
  await page.getByText(/^Checkout · /).click();

  const chooser = page.getByText('ADD COUPON');
  await chooser.click();
  await page.getByPlaceholder('Enter coupon code').fill('tieclon');
  await page.getByRole('button', { name: 'Apply' }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Add food for 835.000đ');
  await alert.getByRole('button').click();
  // The refused code has to leave the price as it was. It is the base for the steps below: 76.500đ
  // less 15.000đ gives 61.500đ, and removing the coupon gives 76.500đ again.
  await expect(page.getByText('76.500đ')).toBeVisible();

  await chooser.click();
  await page.getByText('15.000đ off the delivery').last().click();
  // The details must be open before “Use” is looked for. `last()` takes whatever is last at that
  // moment, which could otherwise be a button of the list.
  await page.getByText('Coupon Details').waitFor();
  await page.getByRole('button', { name: 'Use', exact: true }).last().click();
  await expect(page.getByText('61.500đ')).toBeVisible();

  await page.getByText('FREESHIP').last().click();
  await page.getByRole('button', { name: 'Cancel' }).last().click();
  await page.getByTestId('close_button').last().click();
  await expect(page.getByText('76.500đ')).toBeVisible();
});
