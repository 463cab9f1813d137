/*
 * Plays a whole group order between two browser contexts, the host's and a guest's, from the
 * invitation to the cancelled order. The host signs in by the desk and the guest by the form, and
 * the invitation travels through the host's clipboard. After that, nearly every step is taken on
 * one phone and checked on the other, so the steps build on each other and can't be reordered. The
 * desk adds a third member near the end, who never confirms.
 */
import type { Browser, Page } from '@playwright/test';
import { passOnboarding } from './passOnboarding';
import { expect, openLogin, test, waitForCustomer, waitForToast } from './test';

test.use({ permissions: ['geolocation', 'notifications', 'clipboard-read', 'clipboard-write'] });

/** Opens the app on a second phone. */
async function openPhone(browser: Browser) {
  // A context has its own storage, so the guest can be another customer than the host. The script
  // is added before the page exists, because it has to run ahead of the app's own code.
  const context = await browser.newContext();
  await context.addInitScript(passOnboarding);
  return context.newPage();
}

/**
 * Signs in by the form, since the desk would change the customer on the host's phone too. The name
 * on the profile shows that the sign-in is through before Back is pressed.
 */
async function signInAsMinh(page: Page) {
  await page.goto('/');
  await openLogin(page);
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0907654321');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill('banhmi123');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByText('Trần Quang Minh')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
}

async function choose(page: Page, dish: string) {
  await page.getByText(dish, { exact: true }).first().click();
  await page.getByRole('button', { name: /^Add/ }).click();
}

/**
 * Looks only inside the dialog, because a button behind it can have the same name, as with the
 * host's Remove.
 */
const answer = (page: Page, button: string) => page.getByRole('dialog').getByRole('button', { name: button, exact: true }).click();

test('friends order together from two phones, and each sees what the other does', async ({ page: host, browser, desk }) => {
  // Triples the time limit, as two phones go through a long chain of steps here.
  test.slow();
  await host.goto('/');
  await expect(host.getByText('Phở Hai Bà').first()).toBeVisible();
  // The desk signs in all running phones, so the host has to sign in before the guest's phone starts.
  await desk('phone', 'customer', 'thao');
  await desk('phone', 'signIn');
  await waitForCustomer(host, 'Lê Phương Thảo');
  await host.getByText('Phở Hai Bà').first().click();
  await host.getByText('Create', { exact: true }).click();
  await host.getByText('Copy invite link').click();
  await waitForToast(host, 'Invite link copied');
  // The toast is awaited first, because the clipboard is written asynchronously and could still
  // hold something else.
  const invitation = await host.evaluate(() => navigator.clipboard.readText());

  const phone = await openPhone(browser);
  await signInAsMinh(phone);
  // The tokens are stored a moment after the customer is signed in.
  await expect.poll(async () => JSON.stringify(await phone.context().storageState({ indexedDB: true }))).toContain('"secret"');
  // This loads the page anew and drops what was only in memory, so the guest stays signed in by
  // the stored tokens alone.
  await phone.goto(invitation);
  await expect(phone.getByText('Group order of Lê Phương Thảo')).toBeVisible();

  await host.getByRole('button', { name: 'View group order' }).last().click();
  await choose(phone, 'Phở tái');
  await expect(host.getByText('Subtotal (1 item)')).toBeVisible();
  await host.getByRole('button', { name: 'Clear' }).click();
  await answer(host, 'Delete');
  await expect(host.getByText('Subtotal (1 item)')).toBeHidden();
  await phone.getByRole('button', { name: 'View group order' }).last().click();
  // Two, for the host and the guest: clearing the guest's dish puts that member back to choosing.
  await expect(phone.getByText('Choosing item...')).toHaveCount(2);

  await host.getByRole('button', { name: 'Remove', exact: true }).click();
  await answer(host, 'Remove');
  await expect(phone.getByRole('dialog')).toContainText('The host has removed you from this group order');
  await answer(phone, 'OK');
  await expect(phone.getByText('Create', { exact: true })).toBeVisible();

  // The link works again, also in another tab.
  const guest = await phone.context().newPage();
  // Only the page is closed. Its context lives on with the stored sign-in, so the new tab needs no
  // login.
  await phone.close();
  await guest.goto(invitation);
  await expect(guest.getByText('Group order of Lê Phương Thảo')).toBeVisible();
  await choose(guest, 'Phở nạm gầu');
  await guest.getByRole('button', { name: 'View group order' }).last().click();
  await guest.getByRole('button', { name: 'Confirm items' }).click();
  await answer(guest, 'CONFIRM');
  await expect(guest.getByText('Items confirmed!')).toBeVisible();
  // The host never pressed Confirm, yet counts as confirmed: one guest's confirmation makes 2 of
  // 2, and a third member then makes it 2 of 3.
  await expect(host.getByText('2/2 members have confirmed their items')).toBeVisible();

  // A friend who hasn't confirmed can't hold up the order, but the host is asked.
  await desk('groupOrder', 'friend', 'khoa');
  await desk('groupOrder', 'join');
  await expect(host.getByText('2/3 members have confirmed their items')).toBeVisible();
  await host.getByRole('button', { name: 'Check out' }).click();
  await answer(host, 'Continue');
  await expect(guest.getByText('Just a moment')).toBeVisible();
  // Phones' browsers load a page anew by themselves.
  await host.reload();
  await expect(host.getByRole('button', { name: 'ORDER', exact: true })).toBeEnabled();
  await host.getByRole('button', { name: 'Back' }).click();
  // Leaving the checkout has to release the guest from waiting, even though the host's page was
  // reloaded in between.
  await expect(guest.getByText('Items confirmed!')).toBeVisible();
  await host.getByRole('button', { name: 'Check out' }).click();
  await answer(host, 'Continue');
  await host.getByRole('button', { name: 'ORDER', exact: true }).click();
  // The host already has an unfinished order at this merchant.
  await host.getByRole('alertdialog').getByRole('button', { name: 'Yes, order again.' }).click();
  await expect(guest.getByText('Split bill now')).toBeVisible();
  await expect(host.getByText('Split bill now')).toBeVisible();

  // A cancelled order leaves no bill to split.
  await host.getByText('Cancel Order', { exact: true }).click();
  await host.getByRole('button', { name: 'Cancel order', exact: true }).click();
  await host.getByRole('button', { name: 'Close' }).last().click();
  await expect(host.getByText('CANCELLED')).toBeVisible();
  await expect(host.getByText('Split bill now')).toBeHidden();
});
