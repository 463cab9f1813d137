/*
 * Drives the customer's own pages in a browser: their details, sharing choices, account deletion
 * and the invitation of a friend. The tests enter through openMyPage, which has the desk sign a
 * customer in and ends on My Page, and each goes its own way from there. What the screen shows is
 * not always proof enough, so the sharing test reads the record at the desk and the address test
 * follows the link from the outbox. Two tests step between the app and the service, one to hold a
 * request and one to alter an answer.
 */
import type { Page, Route } from '@playwright/test';
import { type Desk, expect, fillSignUp, readOutbox, test, waitForCustomer, waitForToast } from './test';

// The list replaces a configured one instead of adding to it, so geolocation is named beside the
// clipboard rights, which the invitation test needs for reading the copied link.
test.use({ permissions: ['geolocation', 'clipboard-read', 'clipboard-write'] });

/** Opens the customer's own page from home. */
async function openMyPage(page: Page, desk: Desk, customer: string, name: string) {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('phone', 'customer', customer);
  await desk('phone', 'signIn');
  // My Page is pressed only once the app knows the customer; sooner, it could open as it looks for
  // a guest.
  await waitForCustomer(page, name);
  await page.getByRole('button', { name: 'My Page' }).click();
}

/** On the profile; its form shows the day as well. */
const birthday = (page: Page) => page.getByRole('button', { name: 'Date of birth' });

const save = (page: Page) => page.getByRole('button', { name: 'Save' }).click();

test('a customer changes their details, and confirms a new address by mail', async ({ page, context, desk }) => {
  await openMyPage(page, desk, 'minh', 'Trần Quang Minh');
  await page.getByText('Verify your email').click();

  await page.getByRole('button', { name: /^Name/ }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Minh & Co.');
  // With 10 characters this name is far below the limit of 100, so it is refused for what it
  // contains, not for its length.
  await save(page);
  await expect(page.getByRole('alertdialog')).toContainText('A name has up to 100 letters');
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await page.getByRole('textbox', { name: 'Name' }).fill('Minh Béo');
  await save(page);

  await page.getByText('30/04/1996').click();
  // A date field takes the ISO order whatever the screen shows: 1995-12-24 goes in, and 24/12/1995
  // is read back.
  await page.getByLabel('Date of birth').fill('1995-12-24');
  await save(page);
  await expect(birthday(page)).toContainText('24/12/1995');

  await page.getByText('minh@zorbin.example').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('minh.beo@zorbin.example');
  await save(page);
  await expect(page.getByText('VERIFY EMAIL')).toBeVisible();
  // The mail's link opens in a second page of the same context, so the profile stays open behind
  // it with its old state.
  const mailbox = await context.newPage();
  await mailbox.goto((await readOutbox(page)).link ?? '');
  await expect(mailbox.getByRole('heading', { name: 'Your email is confirmed' })).toBeVisible();
  await mailbox.close();
  await page.bringToFront();
  // Coming to the front need not raise this event in a driven browser, so it is sent by hand. The
  // label must then go without a reload.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('VERIFY EMAIL')).toBeHidden();

  // A click fails when several elements match, and more than one screen can have a Back button;
  // the last in the document is taken.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByTestId('profile_card')).toContainText('Minh Béo');
});

test('the choice with whom to share is kept, however fast the customer leaves', async ({ page, desk }) => {
  await openMyPage(page, desk, 'minh', 'Trần Quang Minh');
  await page.getByText('Information Sharing').click();
  await page.getByRole('switch', { name: 'Phở Hai Bà' }).click();
  await page.getByRole('switch', { name: 'Cơm Tấm Cô Út' }).click();
  // Nothing waits for the switches to be saved before leaving, which is the case under test.
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Reads the record at the desk, since a switch that only moved on the screen would prove
  // nothing.
  const readChoices = async () => {
    const customers = await (await page.request.get('/desk/customers')).json();
    const { infoSharing } = customers.find(({ id }: { id: string }) => id === 'minh').settings;
    return [infoSharing['pho-hai-ba'].value, infoSharing['com-tam-co-ut'].value];
  };
  // One press on each switch must end in off and on, so both directions are covered. Polling gives
  // requests still under way time to arrive.
  await expect.poll(readChoices).toEqual([false, true]);
});

test('a deleted account is gone, whichever way back is pressed', async ({ page, desk }) => {
  await openMyPage(page, desk, 'minh', 'Trần Quang Minh');
  await page.getByTestId('profile_card').click();
  await page.getByText('Delete Account').click();
  await page.getByRole('button', { name: 'Delete my account now' }).click();
  // The handler is the promise's own resolve function, so the request is caught and left without
  // an answer until the test continues it. It is set before Remove is pressed, and it catches one
  // request only.
  const deletion = new Promise<Route>((hold) => page.route('**/v3/users/minh', hold, { times: 1 }));
  await page.getByText('Remove', { exact: true }).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // The progress bar shows that the deletion has begun, so this step back falls in the middle of
  // it.
  await page.goBack();
  await (await deletion).continue();
  await expect(page.getByText('We are sorry to see you go!')).toBeVisible();
  // The body's text includes hidden elements, so the phone number may not linger in a covered
  // screen either.
  await expect(page.locator('body')).not.toContainText('0907654321');

  await page.goBack();
  await page.getByRole('button', { name: 'My Page' }).click();
  await expect(page.getByTestId('profile_card')).toContainText('Sign in');
});

test('a friend signs up by a customer’s link, and both find their coupons', async ({ page, browser, desk }) => {
  await openMyPage(page, desk, 'lan', 'Nguyễn Thị Lan');
  await page.getByText('Invite friend').click();
  await page.getByRole('button', { name: 'COPY' }).click();
  await waitForToast(page, 'Copied');
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // A context of its own shares no storage with the first, so the friend arrives as a stranger
  // while the inviter stays signed in.
  const context = await browser.newContext();
  const friend = await context.newPage();
  await friend.goto(link);
  await friend.getByText('Phone number', { exact: true }).click();
  await fillSignUp(friend);
  await friend.getByRole('button', { name: 'Complete' }).click();
  await friend.getByRole('button', { name: 'My Page' }).click();
  await friend.getByText('Coupon Box').click();
  await expect(friend.getByText('For a new friend: 25.000đ off orders from 80.000đ').first()).toBeVisible();
  await context.close();

  await desk('referral', 'order');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByText('Coupon Box').click();
  await expect(page.getByText('Thank you for inviting a friend: 50.000đ off orders from 100.000đ')).toBeVisible();
});

test.describe('west of Vietnam', () => {
  // On 30 April 1996 Los Angeles was seven hours behind UTC. A birthday read as midnight UTC would
  // be 17:00 on 29 April there, and the profile would show the wrong day.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a birthday stays the same day, and a gender that only the service knows stays as it is', async ({ page, desk }) => {
    // Set before the page opens, so that the first reading of the customer already carries the
    // unknown gender. The rest of the real answer is kept.
    await page.route('**/v3/users/minh', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { ...(await response.json()), gender: 'UNTOLD' } });
    });
    await openMyPage(page, desk, 'minh', 'Trần Quang Minh');
    await page.getByTestId('profile_card').click();
    await page.getByText('30/04/1996').click();
    await expect(page.getByLabel('Date of birth')).toHaveValue('1996-04-30');
    // Saves the day untouched, so a shift on the way out or back would show here.
    await save(page);
    await expect(birthday(page)).toContainText('30/04/1996');

    await page.getByText('-Select-').first().click();
    // An unknown value selects none of the choices, and Save stays disabled, so opening the form
    // can't overwrite it.
    await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  });
});
