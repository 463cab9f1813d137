/*
 * Pays for orders and parcels by card, wallet and cash, including payments that are closed,
 * cancelled or overtaken by another screen. Most tests go through openCheckout, which chooses the
 * method and installs the clock that orderAgain later moves on. The card or wallet page runs in a
 * frame, where payAtGateway pays and returns; pay also expects the new order to open. Where timing
 * matters, sendOrder holds the order back until the test releases it.
 */
import type { Page, Route } from '@playwright/test';
import { fillParcel } from './fillParcel';
import { changeLanguage, type Desk, expect, openAsLan, test } from './test';

type Fixtures = { readonly page: Page; readonly desk: Desk; readonly openLink: (link: string) => Promise<void> };

async function openCheckout({ page, desk, openLink }: Fixtures, method: string) {
  await openAsLan(page, desk);
  await openLink('basket?merchantId=pho-hai-ba');
  await page.getByTestId('payment_method').click();
  // The saved payments come first, and are called after their methods too.
  await page.getByRole('radio', { name: method }).last().click();
  await page.getByTestId('confirm_button').click();
  // Compares only the last four characters, as a saved card is shown shortened: “**** **** ****
  // 4321” gives “4321”, and “Cash” stays whole.
  await expect(page.getByTestId('payment_method')).toContainText(method.slice(-4));
  // Installed once the checkout is ready. From here on orderAgain can let a second pass without
  // really waiting.
  await page.clock.install();
}

/** A second press within a second would be ignored. */
async function orderAgain(page: Page) {
  await page.clock.runFor(1000);
  await page.getByTestId('order_button').click();
}

/** The page on which a card or a wallet pays. */
const getGateway = (page: Page) => page.frameLocator('iframe');

async function payAtGateway(page: Page) {
  await getGateway(page)
    .getByRole('button', { name: /^Pay \d/ })
    .click();
  await getGateway(page).getByRole('button', { name: 'Back to ZORBIN' }).click();
}

async function pay(page: Page) {
  await payAtGateway(page);
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
}

test('a saved card pays, also after its page was closed without paying', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, '**** **** **** 4321');
  await page.getByTestId('order_button').click();
  await expect(getGateway(page).getByText('**** **** **** 4321')).toBeVisible();
  await page.getByTestId('close_button').click();
  await expect(page.locator('iframe')).toBeHidden();
  // The first press was moments ago, so the second goes through orderAgain and not straight to the
  // button.
  await orderAgain(page);
  await pay(page);
});

test('a payment goes on when the phone changes its language', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, '**** **** **** 4321');
  await page.getByTestId('order_button').click();
  await expect(getGateway(page).getByText('**** **** **** 4321')).toBeVisible();
  await changeLanguage(page, 'vi');
  await expect(page.locator('html')).toHaveAttribute('lang', 'vi');
  // The frame has to survive the change of language. The payment that was begun in it is finished
  // here, not started again.
  await payAtGateway(page);
  await expect(page.getByRole('heading', { name: /đang tìm tài xế/i })).toBeVisible();
});

test('a checkout that opens during the question or the payment of another one begins anew', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, '**** **** **** 4321');
  await page.getByTestId('address').click();
  // Choosing another address makes the checkout ask whether to deliver there.
  await page.getByRole('button', { name: /^Work / }).click();
  await page.getByTestId('order_button').click();
  const question = page.getByText('Deliver to this address');
  await expect(question).toBeVisible();
  // The question is still open when another merchant's page covers it. The new checkout has to
  // start with a question of its own and react to its own ORDER button.
  await openLink('merchant?merchantId=tra-sua-may');
  await page.getByText(/^Checkout · /).click();
  await orderAgain(page);
  await question.click();
  const card = getGateway(page).getByText('**** **** **** 4321');
  await expect(card).toBeVisible();

  // Now a payment is under way instead. Opening the first merchant's checkout has to end it, and
  // the customer orders and answers once more.
  await openLink('basket?merchantId=pho-hai-ba');
  await expect(page.locator('iframe')).toBeHidden();
  await orderAgain(page);
  await question.click();
  await pay(page);
  // The order that opens has to be the one from the last checkout, not from the one whose payment
  // was dropped.
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
});

test('a new card pays, and is there for the next order', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, 'VISA / MASTER');
  await page.getByTestId('order_button').click();
  await pay(page);
  // Another merchant's checkout shows that the new card was kept for the customer, not just for
  // the order it paid.
  await openLink('basket?merchantId=tra-sua-may');
  await expect(page.getByTestId('payment_method')).toContainText('2468');
});

test('a wallet pays, also after the payment was cancelled in it', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, 'ZaloPay');
  await page.getByTestId('order_button').click();
  await getGateway(page).getByRole('button', { name: 'Cancel' }).click();
  await getGateway(page).getByRole('button', { name: 'Back to ZORBIN' }).click();
  // The cancelled payment is reported in a dialog, which has to be answered before ORDER can be
  // pressed again.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByTestId('close_button')).toBeHidden();
  await orderAgain(page);
  await pay(page);
  // The second payment succeeded, so the message about the first must not return.
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('an order that the store cancels before its customer is back from the wallet opens, and says so', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, 'ZaloPay');
  await page.getByTestId('order_button').click();
  await getGateway(page)
    .getByRole('button', { name: /^Pay \d/ })
    .click();
  const back = getGateway(page).getByRole('button', { name: 'Back to ZORBIN' });
  // The button to go back appears after the payment. Waiting for it makes sure that the store
  // cancels an order that has been paid.
  await expect(back).toBeVisible();
  await desk('order', 'cancelByMerchant');
  await back.click();
  await expect(page.getByText('The store has cancelled your order')).toBeVisible();
  await expect(page.getByText('What you’ve paid goes back')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('cart_badge')).toBeVisible();
});

/** Presses ORDER. The order reaches the service when the test lets it go on. */
async function sendOrder(page: Page) {
  // Resolving with the route leaves the request hanging until the caller continues it. Only one
  // request is held, so a later order goes straight through.
  const request = new Promise<Route>((hold) => page.route('**/users/lan/orders', hold, { times: 1 }));
  await page.getByTestId('order_button').click();
  return request;
}

test('a payment that begins while another screen is in front can be seen and ended', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, 'ZaloPay');
  const order = await sendOrder(page);
  await openLink('inbox');
  await expect(page.getByText('Notifications', { exact: true })).toBeVisible();
  // The order is released only once the inbox is in front, so the wallet has to open above a
  // screen that isn't the checkout.
  await order.continue();
  // The wallet gives no result, so the app can't tell how the payment ended. It has to keep
  // showing that it is processing, with a way to end it.
  await getGateway(page).getByRole('button', { name: 'Close the wallet without a word' }).click();
  const veil = page.getByText('Payment is processing in ZaloPay');
  await expect(veil).toBeVisible();
  await page.getByTestId('close_button').click();
  await expect(veil).toBeHidden();

  await openLink('basket?merchantId=tra-sua-may');
  await orderAgain(page);
  await pay(page);
});

test('an order whose answer comes late opens above what the customer is writing by then', async ({ page, desk, openLink }) => {
  await openCheckout({ page, desk, openLink }, 'Cash');
  // Cash needs no gateway, so the order's screen opens as soon as the held request is answered.
  const order = await sendOrder(page);
  await openLink('sendbird-chat?channelId=chat-order-50-rider-hung');
  const message = page.getByPlaceholder('Enter message');
  await message.fill('Tomorrow at noon?');
  await order.continue();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  // The order has opened above the chat without replacing it, so one step back finds the unsent
  // text.
  await page.goBack();
  await expect(message).toHaveValue('Tomorrow at noon?');
});

test('a parcel is paid by card, also after the page was closed without paying', async ({ page, desk, openLink }) => {
  await fillParcel({ page, desk, openLink });
  await page.getByTestId('payment_method').click();
  await page.getByRole('radio', { name: '**** **** **** 4321' }).click();
  await page.getByTestId('confirm_button').click();
  await expect(page.getByTestId('payment_method')).toHaveAccessibleName('VISA / MASTER 4321');
  // The first round closes the page unpaid and the second pays. The frame has to go in both, but
  // the booking form has to stay usable after the first.
  for (const isPaid of [false, true]) {
    await page.getByTestId('book_button').click();
    await expect(getGateway(page).getByText('**** **** **** 4321')).toBeVisible();
    if (isPaid) await payAtGateway(page);
    else await page.getByTestId('close_button').last().click();
    await expect(page.locator('iframe')).toBeHidden();
  }
  // The form goes only after the paid round; the second press in the loop relied on it still being
  // there.
  await expect(page.getByTestId('book_button')).toBeHidden();
  await openLink('express');
  await page.getByTestId('booking_history_button').click();
  await expect(page.getByTestId('booking_history_item').first()).toContainText('Looking for rider');
});
