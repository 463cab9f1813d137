/*
 * Walks through the in-house store and the service home pages: choosing a branch, filling a
 * basket, searching the goods and moving from one service to another. Screens are opened over each
 * other with openLink and left with goBack, so each step back relies on the steps before it.
 */
import { expect, openAsLan, test } from './test';

test('the in-house store sells from the branch that the customer chooses, and keeps the basket', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);

  await openLink('subhome/KVM');
  await page.getByRole('button', { name: 'Select the store branch' }).click();
  // One branch has to be chosen already before the customer picks another.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await page.getByRole('radio', { name: 'Kessa Thảo Điền' }).click();
  await expect(page.getByTestId('branch_button')).toHaveText('Kessa Thảo Điền');

  await page.getByText('Snacks', { exact: true }).first().click();
  await page.getByText('Rice crackers').click();
  // The pattern accepts the label with or without a space before the dot, and leaves the amount
  // after it open.
  await page.getByRole('button', { name: /^Add ?· / }).click();
  await expect(page.getByText('1x Rice crackers')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('cart_count')).toHaveText('1');
  await page.goBack();
  await expect(page.getByTestId('cart_badge')).toHaveText('5');
  // The same 5 after a reload shows that the basket outlives the page's memory.
  await page.reload();
  await expect(page.getByTestId('cart_badge')).toHaveText('5');
});

test('the in-house store’s search completes what the store sells, and finds it', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await openLink('subhome/KVM');
  await page.getByRole('button', { name: 'Search for an item' }).click();
  const field = page.getByPlaceholder('Search for item here');
  await field.fill('kim');
  await page.getByRole('button', { name: 'Cabbage kimchi', exact: true }).click();
  await expect(field).toHaveValue('Cabbage kimchi');
  await expect(page.getByRole('button', { name: /^Cabbage kimchi.*đ/ })).toBeVisible();
  await field.fill('bun');
  await expect(page.getByRole('button', { name: 'Tuna roll', exact: true })).toBeVisible();
  // Without its accents this dish would fit “bun” as well. It must not be offered, because
  // suggestions come from what this store sells.
  await expect(page.getByRole('button', { name: 'Bún chả', exact: true })).toBeHidden();
});

test('each service is a place of its own, also when one leads to another', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('Mart', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'MART' })).toBeVisible();
  await expect(page.getByText('Greens').first()).toBeVisible();
  await openLink('subhome/ZRK');
  await expect(page.getByRole('heading', { name: 'ZORBIN KITCHEN' })).toBeVisible();
  await expect(page.getByText('Rice kitchen').first()).toBeVisible();
  // Greens was seen in Mart a moment ago, so it would be found here if that service still showed
  // through.
  await expect(page.getByText('Greens')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Kitchen', { exact: true })).toBeVisible();
});
