/*
 * Fills, changes and empties baskets the way customers with one or several of them do, and follows
 * them through reloads, lost connections and the way back. Dishes are added by `addFirstDish` in a
 * shop that a link has opened. The checkout can lie below such a shop, so many steps check what it
 * shows once the shop is left. `desk` decides which customer signs in.
 */
import type { Page } from '@playwright/test';
import { expect, openAsLan, test, waitForCustomer, waitForToast } from './test';

/**
 * Needs an open shop. It ends with the press on Add and doesn't wait for the basket, so callers
 * check the count or the question that follows.
 */
async function addFirstDish(page: Page) {
  await page.getByTestId('merchant_dish_card').first().click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
}

test('baskets wait at several stores, also after the page was loaded anew', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);

  await openLink('merchant?merchantId=com-tam-co-ut');
  await addFirstDish(page);
  await expect(page.getByTestId('cart_count')).toHaveText('1');
  await expect(page.getByText('1x').first()).toBeVisible();
  await page.reload();
  // The count has to come back after the reload without another press.
  await expect(page.getByTestId('cart_count')).toHaveText('1');
  await page.goBack();
  await page.getByRole('button', { name: 'Basket list, 5' }).click();

  await page.getByRole('button', { name: /^Cơm Tấm Cô Út 117 .* 1 item$/ }).waitFor();
  await page.getByText('Edit', { exact: true }).click();
  await page.getByRole('checkbox', { name: 'Phở Hai Bà' }).click();
  await page.getByRole('checkbox', { name: 'Trà Sữa Mây' }).click();
  await page.getByText('Clear (2)').click();
  // `exact` keeps this from matching “Clear (2)”: it is the answer to the question, which comes
  // after the choice.
  await page.getByText('Clear', { exact: true }).click();
  await waitForToast(page, '2 baskets cleared');
  // The number after the name sets the rows of the basket list apart from other buttons that name
  // the same shop.
  await expect(page.getByRole('button', { name: /^(Phở Hai Bà|Trà Sữa Mây) \d+ / })).toBeHidden();
});

test('one basket is looked over, kept by the phone, and begun anew elsewhere', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  // The customer is chosen before signing in, and the name is awaited, so that the dishes below go
  // into the right basket.
  await desk('phone', 'customer', 'minh');
  await desk('phone', 'signIn');
  await waitForCustomer(page, 'Trần Quang Minh');

  await openLink('merchant?merchantId=com-tam-co-ut');
  await addFirstDish(page);
  await page.getByRole('button', { name: 'Basket, 1 Item' }).click();
  await page.getByRole('button', { name: 'One more' }).click();
  await page.getByText('2 Items').waitFor();
  await page.reload();
  await expect(page.getByTestId('cart_count')).toHaveText('2');
  await openLink('merchant?merchantId=bach-vi-quan');
  await page.getByText('Bách Vị Quán').first().waitFor();
  await addFirstDish(page);
  // This customer keeps one basket at a time, so a dish from another shop first asks whether the
  // old one may go.
  await expect(page.getByText('Would you like to clear the current cart at Cơm Tấm Cô Út')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await page.getByRole('button', { name: 'Basket, 1 Item' }).click();
  // One less than one is none: the basket disappears instead of staying with 0 items.
  await page.getByRole('button', { name: 'One less' }).click();
  await expect(page.getByRole('button', { name: /^Basket, / })).toBeHidden();
});

test('at the checkout the price comes back with the line, and each way out of it leads back to it', async ({ page, desk, openLink, context }) => {
  await openAsLan(page, desk);
  // Opened first so that it lies below the checkout. The last Back of this test has to arrive
  // here.
  await openLink('address');
  await expect(page.getByText('Select Location')).toBeVisible();
  await openLink('basket?merchantId=pho-hai-ba');
  const order = page.getByTestId('order_button');
  await expect(order).toBeEnabled();

  await context.setOffline(true);
  // Another way of delivery needs another price, which can't be fetched without a connection.
  await page.getByTestId('d2d_toggle').click();
  await expect(page.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await context.setOffline(false);
  // TRY AGAIN isn't pressed. The return of the connection alone has to bring the price.
  await expect(order).toBeEnabled();

  await page.getByTestId('address').click();
  await page.getByRole('button', { name: /Bitexco/ }).click();
  await expect(page.getByTestId('address')).toContainText('Bitexco');

  await page.getByText('Any note for store?').click();
  await page.getByRole('textbox').fill('Allergic to peanuts');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByText('+ Add item').click();
  await page.getByText(/^Checkout · /).click();
  await expect(order).toBeEnabled();
  // The note was written before the trip to the shop and has to survive it.
  await expect(page.getByText('Allergic to peanuts')).toBeVisible();
  await page.goBack();
  // The way back goes from the checkout to the shop, and from there straight to the address page.
  // The checkout from which the shop was opened isn't met a second time.
  await page.getByText(/^Checkout · /).waitFor();
  await page.goBack();
  await expect(page.getByText('Select Location')).toBeVisible();
});

test('a basket that is emptied in the shop above its checkout is missed only there', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('basket?merchantId=pho-hai-ba');
  const order = page.getByTestId('order_button');
  await expect(order).toBeEnabled();
  await page.getByText('+ Add item').click();
  await addFirstDish(page);
  await page.getByTestId('cart_count').click();
  await page.getByText('Clear', { exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByTestId('cart_count')).toBeHidden();
  // The checkout below has lost its basket, but mustn't say so while the shop is in front.
  await expect(page.getByText('Your basket is empty')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  // The alert comes once the checkout is in front again, and its button also leaves the checkout,
  // which has nothing left to order.
  await page.getByRole('alertdialog', { name: 'Your basket is empty' }).getByRole('button').click();
  await expect(order).toBeHidden();
});

test('a customer with one basket adds a dish from a checkout that was loaded anew', async ({ page, desk, openLink }) => {
  await desk('phone', 'customer', 'minh');
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await desk('phone', 'signIn');
  await waitForCustomer(page, 'Trần Quang Minh');
  await openLink('merchant?merchantId=com-tam-co-ut');
  await addFirstDish(page);
  await page.getByText(/^Checkout · /).click();
  await expect(page.getByTestId('order_button')).toBeEnabled();
  // After the reload the checkout has to find its shop and basket again, without the pages that
  // led to it.
  await page.reload();
  await page.getByText('+ Add item').click();
  await addFirstDish(page);
  // One dish from before the reload and one after it make 2, so both are in the same basket.
  await expect(page.getByTestId('cart_count')).toHaveText('2');
});

test('the only basket is begun anew in a shop above its checkout, which then shows the new one', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await openLink('merchant?merchantId=lo-banh-co-mai');
  await addFirstDish(page);
  await page.getByTestId('cart_count').waitFor();
  await page.goBack();
  // The link names no shop, so the checkout has to take the only basket there is.
  await openLink('basket');
  await expect(page.getByTestId('order_button')).toBeEnabled();
  // Opens the shop for pickup while the checkout lies below it. Going back shows that the checkout
  // follows the change.
  await openLink('merchant?merchantId=lo-banh-co-mai&isPickupType=true');
  await page.getByTestId('cart_count').waitFor();
  await page.goBack();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();

  await openLink('merchant?merchantId=bach-vi-quan');
  await page.getByText('Bách Vị Quán').first().waitFor();
  await addFirstDish(page);
  await page.getByText('Ok', { exact: true }).click();
  await expect(page.getByTestId('cart_count')).toBeVisible();
  // The basket that this checkout was opened for is gone. It has to show the new one, with
  // delivery and its own price, instead of an empty page.
  await page.goBack();
  await expect(page.getByText('Deliver to', { exact: true })).toBeVisible();
  await expect(page.getByTestId('total_price')).toHaveText('71.500đ');
});
