/*
 * Lets a customer and a rider write to each other, and checks what each of them sees. The customer
 * uses the app, while the rider is either a second page of the desk or is played by calls to
 * `desk`. Before each test the customer is signed in, and most tests then open the same
 * conversation by its link. Lost connections, failed messages, a payment and the end of an order
 * are brought about in between.
 */
import type { Locator, Page } from '@playwright/test';
import { passOnboarding } from './passOnboarding';
import { expect, scrollTo, test, waitForCustomer } from './test';

/** Lan's conversation with the rider of yesterday's order, who has left a raincoat. */
const CHAT = 'sendbird-chat?channelId=chat-order-50-rider-hung';

// This list replaces an inherited one instead of adding to it, so the geolocation is named again
// beside the notifications.
test.use({ permissions: ['geolocation', 'notifications'] });

test.beforeEach(async ({ page, desk }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await waitForCustomer(page, 'Nguyễn Thị Lan');
});

/**
 * Works on any page that has the message field open. It doesn't wait for the message to arrive, so
 * several calls in a row test the order of sending.
 */
async function write(phone: Page, text: string) {
  await phone.getByPlaceholder('Enter message').fill(text);
  await phone.getByRole('button', { name: 'Send', exact: true }).click();
}

/** Types until the sign is visible, because it disappears after a pause in typing. */
async function typeUntilSeen(field: Locator, sign: Locator) {
  await expect(async () => {
    // Each attempt types one more letter, so the field ends with an unknown number of them.
    // Callers replace the text or send it as it is.
    await field.press('a');
    await expect(sign).toBeVisible({ timeout: 1000 });
  }).toPass();
}

test('customer and rider see each other type, read and answer, on every phone, also after a lost line', async ({
  page,
  desk,
  openLink,
  browser,
  baseURL,
}) => {
  // A page made from `browser` has a context of its own and shares no storage with the customer's
  // phone.
  const rider = await browser.newPage({ baseURL, viewport: { width: 900, height: 700 } });
  await rider.goto('/desk/page/riders.html');
  await openLink(CHAT);
  await expect(page.getByText('Can I pick it up tomorrow?')).toBeVisible();

  await rider.getByRole('button', { name: 'Nguyễn Thị Lan' }).first().click();
  await typeUntilSeen(page.getByPlaceholder('Enter message'), rider.getByText('Nguyễn Thị Lan is typing…'));
  // `fill` replaces the letters that were typed for the sign.
  await page.getByPlaceholder('Enter message').fill('Sure');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(rider.getByRole('listitem').filter({ hasText: 'Sure' })).toBeVisible();
  await expect(page.getByText('Read', { exact: true })).toBeVisible();

  await typeUntilSeen(rider.getByLabel('Write as the rider'), page.getByText('Nguyễn Văn Hùng is typing...'));
  // The next messages are written right after the cut, so they have to wait for the new connection
  // and keep their order.
  await desk('chat', 'cutConnections');
  await write(page, 'One');
  await write(page, 'Two');
  // Sends the letters that were left in the rider's field, so that a message of the other side
  // falls among those of the customer.
  await rider.getByLabel('Write as the rider').press('Enter');
  await write(page, 'Three');
  // `allTextContents` doesn't wait, so the last message has to be there before the list is read.
  await expect(rider.getByRole('listitem').last()).toHaveText('Three');
  const texts = await rider.getByRole('listitem').allTextContents();
  // Other messages are filtered out. The comparison then fails if one of the three is missing,
  // doubled or out of order.
  expect(texts.filter((text) => ['One', 'Two', 'Three'].includes(text))).toEqual(['One', 'Two', 'Three']);

  const otherPhone = await browser.newPage({ baseURL });
  // Added before the page is opened, because it only takes effect at a load.
  await otherPhone.addInitScript(passOnboarding);
  await otherPhone.goto('/');
  await expect(otherPhone.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'signIn');
  await openLink(CHAT);
  // This phone wasn't there when the message was written, so it has to fetch it from the
  // conversation's past.
  await expect(otherPhone.getByText('Three')).toBeVisible();
  await otherPhone.close();
  await rider.close();
});

test('a customer who reads older messages sees the own new one', async ({ page, desk, openLink }) => {
  await openLink(CHAT);
  await expect(page.getByText('Can I pick it up tomorrow?')).toBeVisible();
  await desk('chat', 'riderSays', 'Still here');
  // Fifteen messages push the older ones out of sight, so that there is something to scroll back
  // to.
  for (let count = 0; count < 15; count += 1) await desk('chat', 'write');
  await expect(page.getByText('Still here')).toHaveCount(15);
  await scrollTo(page.getByText('Can I pick it up tomorrow?'));
  await expect(page.getByRole('button', { name: 'To the newest message' })).toBeVisible();
  await write(page, 'On my way');
  // Being in the document isn't enough: the list has to leave the old messages and scroll to the
  // new one.
  await expect(page.getByText('On my way')).toBeInViewport();
});

test('a press on the words below a message that wasn’t sent sends it again', async ({ page, desk, openLink }) => {
  await openLink(CHAT);
  await expect(page.getByText('Can I pick it up tomorrow?')).toBeVisible();
  await page.getByPlaceholder('Enter message').fill('The gate code is 2580');
  // The first call makes sending fail, the second one below ends that, so the retry can succeed.
  await desk('chat', 'mute');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  const retry = page.getByText('Failed. Tap to retry.');
  await expect(retry).toBeVisible();
  await desk('chat', 'mute');
  await retry.click();
  await expect(page.getByText('Read', { exact: true })).toBeVisible();
  // The message that went through must not keep the words of its failure.
  await expect(retry).toBeHidden();
});

test('a photo is sent, seen as large as the screen, saved and deleted', async ({ page, openLink }) => {
  await openLink(CHAT);
  await page.getByRole('button', { name: 'Add a photo or video' }).click();
  // The wait starts before the press that opens the file chooser, and likewise for the download
  // below.
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('menuitem', { name: 'Photo library' }).click();
  await (await choosing).setFiles('src/assets/icon.png');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  // Screen readers hear the answer, and who has written it.
  await expect(page.getByRole('alert').getByText('Hùng: I can see it now, thank you!')).toBeVisible();

  await page.getByRole('img', { name: 'Photo' }).last().click();
  const saving = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save to phone' }).click();
  // The saved file gets a plain name that ends in `.jpg`, although a PNG was chosen.
  expect((await saving).suggestedFilename()).toMatch(/^[\w-]+\.jpg$/);
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  // The question has its own Delete button, so the search is limited to the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByPlaceholder('Enter message')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Photo' })).toHaveCount(0);
});

test('a rider who writes during a payment takes nothing away', async ({ page, desk, openLink }) => {
  await openLink('basket?merchantId=pho-hai-ba');
  await page.getByTestId('payment_method').click();
  await page.getByRole('radio', { name: '**** **** **** 4321' }).click();
  await page.getByTestId('confirm_button').click();
  await page.getByTestId('order_button').click();
  // The payment runs in a frame with a document of its own, which `page` locators don't look into.
  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByText('**** **** **** 4321')).toBeVisible();

  await desk('chat', 'riderSays', 'Your raincoat or mine?');
  await desk('chat', 'write');
  // Opens the conversation on top of the payment that has been started.
  await page.getByRole('alert').getByRole('button', { name: 'See' }).click();
  await expect(page.getByText('Your raincoat or mine?').last()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // The payment has to be where it was left. A frame that was closed on the way would have no
  // button to press.
  await gateway.getByRole('button', { name: /^Pay \d/ }).click();
  await gateway.getByRole('button', { name: 'Back to ZORBIN' }).click();
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
});

test('the end of an order archives its conversation in front of the customer', async ({ page, desk, openLink }) => {
  // The kind is set before the order is placed, so that it applies to this order.
  await desk('order', 'kind', 'own rider');
  await desk('order', 'place');
  await openLink('orderstatus?orderId=order-61');
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  await desk('order', 'step');
  await desk('order', 'step');
  // Brings the two steps onto the screen, after which the chat with the rider can be opened.
  await page.getByTestId('reload').click();
  await page.getByTestId('rider_chat').click();
  await write(page, 'I’m at the blue gate');
  await expect(page.getByText('Got it. I’ll write to you when I’m there.')).toBeVisible();
  // The chat stays open during the last three steps. It has to turn into an archived one without
  // being loaded again.
  for (let step = 0; step < 3; step += 1) await desk('order', 'step');
  await expect(page.getByText('You can’t send new messages to an archived chat')).toBeVisible();
  await expect(page.getByPlaceholder('Enter message')).toBeHidden();
});
