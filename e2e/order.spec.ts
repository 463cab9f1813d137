/*
 * Follows an order after it has been placed: its progress, its rider, cancelling it and ordering
 * the same again. Before each test the customer is signed in and an order is placed at the desk,
 * so ORDER leads to a fresh one. Tests move it on with desk steps, or intercept requests to change
 * or delay what the app receives.
 */
import type { Route } from '@playwright/test';
import { expect, stopClock, test, waitForToast } from './test';

// Each step of an order is pushed to the phone.
test.use({ permissions: ['geolocation', 'notifications'] });

/** The first order that is placed at the desk. */
const ORDER = 'orderstatus?orderId=order-61';

test.beforeEach(async ({ page, desk }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  // The kind has to be set before the order is placed, since the steps that follow are those of an
  // order with its own rider.
  await desk('order', 'kind', 'own rider');
  await desk('order', 'place');
});

test('an order is followed from the search for a rider to the door', async ({ page, desk, openLink }) => {
  await openLink(ORDER);
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  // Two steps lead from the search to the placing of the order, a third to the delivery and a
  // fourth to the door. The test with the odd bill takes three to stop at the delivery.
  for (let step = 0; step < 2; step += 1) await desk('order', 'step');
  await expect(page.getByRole('heading', { name: 'We are placing your order' })).toBeVisible();
  await expect(page.getByTestId('rider_name')).toHaveText('Trần Thị Thu');
  await expect(page.getByTestId('Cancel Order')).toBeHidden();
  await desk('order', 'step');
  await expect(page.getByRole('heading', { name: 'Rider is starting delivery' })).toBeVisible();
  await desk('order', 'step');
  await expect(page.getByTestId('Reorder')).toBeVisible();
  await waitForToast(page, 'Delivered');
  await expect(page.getByTestId('rider_name')).toBeHidden();
});

test('“Need help?” calls only when the second press on ORDER is over', async ({ page, openLink }) => {
  const help = page.getByTestId('Need help?');
  // With the clock stopped, the button's waiting time passes only when the test moves it on,
  // however slow the machine is.
  await stopClock(page);
  await openLink(ORDER);
  // The screen needs a running clock to open.
  await expect(async () => {
    // Each attempt advances the page by a tenth of a second and then looks briefly. The screen is
    // thus caught soon after it opens, while the button is still disabled.
    await page.clock.runFor(100);
    await expect(help).toBeVisible({ timeout: 100 });
  }).toPass();
  await expect(help).toBeDisabled();
  await page.clock.runFor(2000);
  await expect(help).toBeEnabled();
});

test('an order under way shows its rider, whatever its bill and dishes lack', async ({ page, desk, openLink }) => {
  for (let step = 0; step < 3; step += 1) await desk('order', 'step');
  // The pattern ends with the order's number, so only the order itself is altered and not
  // addresses below it. The real answer is fetched first, which keeps all other fields true to the
  // service.
  await page.route(/orders\/order-61$/, async (route) => {
    const response = await route.fetch();
    const { dishes, ...order } = await response.json();
    const [first, second] = dishes;
    const odd = {
      dishes: [null, { ...first, quantity: null, options: 'none' }, second],
      deliveryFeeDetails: null,
      serviceSurcharge: 'none',
      toAddress: null,
    };
    // The odd fields are spread last and so win over the real ones. The second dish is left whole,
    // to show that broken neighbours don't take it down with them.
    await route.fulfill({ response, json: { ...order, ...odd } });
  });
  await openLink(ORDER);
  await expect(page.getByRole('heading', { name: 'Rider is starting delivery' })).toBeVisible();
  await expect(page.getByTestId('rider_phone')).toBeVisible();
  await expect(page.getByText('Phở bò viên')).toBeVisible();
  // A missing value that is printed instead of left out would appear as one of these words.
  await expect(page.getByText(/null|undefined|NaN/)).toBeHidden();
});

test('a customer who goes back during “Reorder” keeps the basket and the self-pickup of the checkout below', async ({ page, openLink }) => {
  const bakery = 'lo-banh-co-mai';
  await openLink(`merchant?merchantId=${bakery}`);
  await page.getByTestId('merchant_dish_card').filter({ hasText: 'Croissant bơ' }).first().click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
  await page.getByTestId('cart_count').waitFor();
  await page.goBack();
  await openLink(`basket?merchantId=${bakery}`);
  await expect(page.getByTestId('order_button')).toBeEnabled();
  await openLink(`merchant?merchantId=${bakery}&isPickupType=true`);
  await page.getByTestId('cart_count').waitFor();
  await page.goBack();
  const total = page.getByTestId('total_price');
  await expect(total).toHaveText('42.000đ');

  await openLink('orderstatus?orderId=order-47');
  // The promise's resolve function serves as the route handler. The request therefore hangs, and
  // its route is handed to the test, which decides when it goes on.
  const menu = new Promise<Route>((hold) => page.route(`**/stores/${bakery}?*`, hold, { times: 1 }));
  await page.getByTestId('Reorder').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reorder' }).click();
  const answer = await menu;
  // The customer leaves while the menu is still being fetched. Its answer must then neither open
  // another screen nor touch the basket and the self-pickup.
  await page.goBack();
  const answered = page.waitForResponse(`**/stores/${bakery}?*`);
  await answer.continue();
  await answered;
  await expect(page.getByTestId('order_button')).toBeVisible();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  await expect(total).toHaveText('42.000đ');
});

test('a customer cancels, says why, and goes back for the same again', async ({ page, openLink }) => {
  await openLink(ORDER);
  await page.getByTestId('Cancel Order').click();
  // Names are otherwise compared without regard to case, and “Cancel Order” would match as well.
  await page.getByRole('button', { name: 'Cancel order', exact: true }).click();
  await page.getByRole('radio', { name: 'Other reasons' }).click();
  // The keys go to whatever has the focus, so choosing “Other reasons” has to put the cursor into
  // its field.
  await page.keyboard.type('Trời mưa to quá');
  await page.getByRole('button', { name: 'Cancel Order' }).last().click();
  await expect(page.getByText('CANCELLED')).toBeVisible();
  await page.getByTestId('Reorder').click();
  // There already is a basket at this merchant.
  await page.getByRole('dialog').getByRole('button', { name: 'Reorder' }).click();
  await expect(page.getByText('Phở tái').last()).toBeVisible();
});
