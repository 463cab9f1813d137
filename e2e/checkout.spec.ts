/*
 * Tests the checkout with a basket of two dishes, which the hook signs in for, fills and opens
 * before each test. A test starts on the checkout screen with a total of 127.000đ and works
 * against the shared steps of the page and the switches of the desk. The desk brings about lost
 * and late answers, a sold-out dish, a dead network or an ended session. What was really ordered
 * is read from the server, through the desk's log or the list of orders, and not from the screen.
 */
import type { Route } from '@playwright/test';
import { expect, openAsLan, stopClock, test } from './test';

test.beforeEach(async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('merchant?merchantId=com-tam-co-ut');
  for (const dish of ['Cơm tấm sườn bì chả', 'Cơm tấm sườn non']) {
    await page.getByTestId('merchant_dish_card').filter({ hasText: dish }).first().click();
    const add = page.getByRole('button', { name: /^Add ?· / });
    await add.click();
    // The dish has to close before the loop goes on, or the next card would be looked for while
    // the first dish is still open.
    await expect(add).toBeHidden();
  }
  await page.getByRole('button', { name: /^Checkout · / }).click();
});

test('a meal is ordered once and for the total of the checkout, also when the answer is lost', async ({ page, desk, request, baseURL }) => {
  // The total grows in two parts: the other address adds 4.000đ and the toggle 15.000đ, so
  // 127.000đ becomes 146.000đ. The last test of the file shows the toggle alone, with 142.000đ.
  const total = page.getByTestId('total_price');
  await expect(total).toHaveText('127.000đ');
  await page.getByTestId('address').click();
  await page.getByRole('button', { name: /^Work / }).click();
  await expect(page.getByText('Are you sure your address is correct?')).toBeVisible();
  await page.getByTestId('d2d_toggle').click();
  await expect(total).toHaveText('146.000đ');

  // Has to be set before the press, since it decides how the answer to the order comes back. The
  // double click adds a second cause for a repeated order.
  await desk('network', 'costlyAnswer', 'with 500');
  await page.getByTestId('order_button').dblclick();
  await page.getByText('Deliver to this address').click();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  await expect(page.getByTestId('146.000đ')).toBeVisible();

  // The log is fetched once, without retries, so it is read after the rider screen has appeared.
  // One POST proves that neither the double click nor the failed answer led to a second order.
  const log: readonly { readonly method: string; readonly path: string }[] = await (await request.get(`${baseURL}/desk/log`)).json();
  expect(log.filter(({ method, path }) => method === 'POST' && path === '/v3/users/lan/orders')).toHaveLength(1);
});

test('the second press on “Checkout” meets the order button, and orders nothing', async ({ page }) => {
  const order = page.getByTestId('order_button');
  await expect(order).toBeEnabled();
  await page.getByRole('button', { name: 'Back' }).click();
  // The route handler is the promise's own resolve function, so the first request for a price is
  // caught and stays unanswered until `continue()`. With `times: 1`, later requests pass. It has
  // to be in place before “Checkout” is tapped.
  const price = new Promise<Route>((hold) => page.route('**/preorders', hold, { times: 1 }));
  await stopClock(page);
  await page.getByRole('button', { name: /^Checkout · / }).tap();
  const answer = await price;
  // The wait for the price uses up 600 ms of page time, so the order button becomes ready late.
  // The pause before the next tap counts from the price on the screen.
  await page.clock.runFor(600);
  await answer.continue();
  await expect(page.getByTestId('total_price')).toHaveText('127.000đ');
  // A person’s pace: a browser ignores faster presses by itself.
  await page.clock.runFor(400);
  // `force` skips the wait for a button that can be pressed, so the tap lands right now. That it
  // ordered nothing shows two lines on: the normal click still finds the button and is what leads
  // to the rider screen.
  await order.tap({ force: true });
  await page.clock.resume();
  await order.click();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
});

test('an order leaves the basket, though the page is loaded anew while it is placed', async ({ page, desk, request, baseURL }) => {
  const lan = { phone: '+84901234567', password: 'phobo123' };
  // The `request` fixture shares no session with the page, so it logs in by itself and can count
  // orders while the page still waits for its answer.
  const { token } = await (await request.post(`${baseURL}/v3/auth/users/login`, { data: lan })).json();
  const countOrders = async () => {
    const answer = await request.get(`${baseURL}/v3/users/lan/orders?status=ONGOING`, { headers: { 'x-access-token': token } });
    return (await answer.json()).docs.length;
  };
  await desk('network', 'costlyAnswer', 'after 75 seconds');
  await page.getByTestId('order_button').click();
  // The order must have reached the server before the reload. Reloading earlier could cut off the
  // request, and there would be no order to tell about.
  await expect.poll(countOrders).toBe(1);
  await page.reload();
  await page
    .getByRole('alertdialog', { name: /^Your order went through a moment ago/ })
    .getByRole('button')
    .click();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('You have 1 ongoing order')).toBeVisible();
  await expect(page.getByTestId('cart_badge')).toHaveText('4');
});

test('a reload at the checkout changes nothing of the order', async ({ page }) => {
  const total = page.getByTestId('total_price');
  await page.getByTestId('d2d_toggle').click();
  await page.getByText('Any note for store?').click();
  await page.getByRole('textbox').fill('Allergic to peanuts');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByText('ADD COUPON').click();
  await page.getByRole('textbox').fill('FREESHIP');
  await page.getByText('Apply', { exact: true }).click();
  await expect(page.getByTestId('coupon')).toHaveText('FREESHIP');
  // `textContent()` reads once and doesn't retry, so the price must have settled first. An enabled
  // button is the sign of that here.
  await expect(page.getByTestId('order_button')).toBeEnabled();
  const price = (await total.textContent()) ?? '';
  await page.reload();
  await expect(page.getByText('Allergic to peanuts')).toBeVisible();
  await expect(page.getByTestId('d2d_toggle')).toBeChecked();
  await expect(total).toHaveText(price);
});

test('what can’t be ordered is said at its line, and mended there', async ({ page, desk }) => {
  const order = page.getByTestId('order_button');
  // Lets the first price arrive before the refusal is switched on, so that the toggle below is
  // what brings the refusal up.
  await expect(page.getByTestId('total_price')).toHaveText('127.000đ');
  await desk('checkout', 'refusal', 'first dish sold out');
  // Each change that affects the price has the basket checked.
  await page.getByTestId('d2d_toggle').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('button', { name: /Cơm tấm sườn bì chả.*Item is sold out/ })).toBeVisible();
  await expect(order).toBeDisabled();

  // With the refusal lifted, deleting the refused line is enough: its message goes, and the button
  // comes back without a reload.
  await desk('checkout', 'refusal', 'nothing');
  await page.getByTestId('delete_icon').first().click();
  await expect(page.getByText('Item is sold out')).toBeHidden();
  await expect(order).toBeEnabled();

  // A failed price check blocks the order just as a refusal does, but the way out is to ask again,
  // not to change the basket.
  await desk('network', 'isOffline', true);
  await page.getByTestId('d2d_toggle').click();
  const again = page.getByRole('button', { name: 'TRY AGAIN' });
  await expect(again).toBeVisible();
  await expect(order).toBeDisabled();
  await desk('network', 'isOffline', false);
  await again.click();
  await expect(order).toBeEnabled();
});

test('the second press on “×” meets the next dish, and leaves it there', async ({ page }) => {
  const remove = page.getByTestId('delete_icon');
  await expect(page.getByTestId('total_price')).toHaveText('127.000đ');
  await stopClock(page);
  await remove.first().click();
  // One dish is left, and the next click falls on its “×” with no page time in between. That click
  // has to be ignored.
  await expect(remove).toHaveCount(1);
  await remove.click();
  await page.clock.runFor(1000);
  // After a second of page time the button works again. Removing the last dish asks first, so the
  // dialog proves that the dish was still there; “Cancel” keeps it.
  await remove.click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
});

test('a session that ends at the checkout is told once, and leads to the sign-in', async ({ page, desk }) => {
  const order = page.getByTestId('order_button');
  await expect(order).toBeEnabled();
  await desk('account', 'endSessions');
  await desk('account', 'endTokens');
  // Another request may notice the end of the session before the press does.
  await order.dispatchEvent('click');
  // The locator is strict: two dialogs at the same time would make the next check fail.
  const dialog = page.getByRole('alertdialog');
  await expect(dialog).toContainText('Login session expired');
  await dialog.getByRole('button', { name: 'Ok' }).click();
  await page.getByText('Phone number', { exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Phone number' })).toBeFocused();
});

test('the total is read out when it changes, not when the checkout opens', async ({ page }) => {
  await expect(page.getByTestId('total_price')).toHaveText('127.000đ');
  await page.getByRole('button', { name: 'Back' }).click();
  /** A screen reader says what changes inside a live region. */
  const said = await page.evaluateHandle(() => {
    const texts: (string | null)[] = [];
    const listen = (changes: readonly MutationRecord[]) => {
      // The search starts at the parent of what changed, so a text node counts by the element
      // around it. A change to the direct children of the live region itself is left out. The
      // expected list holds 157.000đ and then 142.000đ, the discount being 15.000đ, and no
      // 127.000đ from the opening.
      for (const { target } of changes) if (target.parentElement?.closest('[aria-live]')) texts.push(target.textContent);
    };
    new MutationObserver(listen).observe(document, { subtree: true, characterData: true, childList: true });
    return texts;
  });
  await page.getByRole('button', { name: /^Checkout · / }).click();
  await expect(page.getByTestId('total_price')).toHaveText('127.000đ');
  await page.getByTestId('d2d_toggle').click();
  await expect(page.getByTestId('total_price')).toHaveText('142.000đ');
  // The price without the discount changes, too.
  expect(await said.jsonValue()).toEqual(['157.000đ', '142.000đ']);
});
