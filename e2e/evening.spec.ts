/*
 * Plays one long evening on a new phone, from signing up to deleting the account. The steps share
 * one page and one customer, and each starts on the screen where the one before it ended. They
 * can't be reordered or run alone: the rating needs the delivered order, and the farewell needs
 * the account. The desk moves the order on and gives the coins, while everything else goes through
 * the app.
 */
import { describeParcel } from './fillParcel';
import { expect, readOutbox, test, waitForToast } from './test';

// The permissions are granted beforehand, so no question of the browser gets in the way. Copying
// the invitation at the end needs the clipboard.
test.use({ isNewPhone: true, permissions: ['geolocation', 'notifications', 'clipboard-read', 'clipboard-write'] });

test('an evening with the app, from the sign-up to the farewell', async ({ page, desk }) => {
  // Triples the time limit, as this one test does the work of many.
  test.slow();
  // `last()` takes the later of several buttons with the same name, and `exact` keeps “Claim” or
  // “Use” from matching longer names.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const field = (name: string) => page.getByRole('textbox', { name });
  await page.goto('/');

  await test.step('a new customer signs up', async () => {
    await page.getByText('Phone number', { exact: true }).click();
    await field('Phone number').fill('0912345678');
    await press('Continue');
    await expect(field('Enter code')).toBeFocused();
    // The text goes to whatever has the focus, hence the check before it. The code is read once
    // the field is there, when it has been sent. No “Continue” follows: a full code has to lead on
    // to the name by itself.
    await page.keyboard.insertText((await readOutbox(page)).code ?? '');
    await field('Your full name').fill('Hoàng Gia Bảo');
    await press('Continue');
    await field('Password').fill('caolau99');
    await press('Continue');
    await field('Email').fill('bao@example.com');
    await press('Complete');
  });

  await test.step('orders a dish that they have searched for, with a coupon', async () => {
    await press('Search stores or products');
    // Typed without accents, and still expected to find “Phở tái”.
    await page.getByTestId('search_field').fill('pho tai');
    await page.getByTestId('search_field').press('Enter');
    await page.getByText('Phở tái', { exact: true }).first().click();
    await page.getByRole('button', { name: /^Add/ }).last().click();
    await page.getByText(/^Checkout · /).click();
    await expect(page.getByText('76.500đ')).toBeVisible();
    await page.getByText('ADD COUPON').click();
    await page.getByText('15.000đ off the delivery').last().click();
    // “Use” also stands in the list of coupons, so the details have to be open before the last one
    // is pressed.
    await page.getByText('Coupon Details').waitFor();
    await press('Use');
    await expect(page.getByText('61.500đ')).toBeVisible();
    await press('ORDER');
    await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  });

  await test.step('writes to the rider, and follows them on the map', async () => {
    // The order needs a rider before there is anyone to write to. The reload button fetches the
    // new state at once, so the test need not wait for the app to ask by itself.
    for (let step = 0; step < 2; step += 1) await desk('order', 'step');
    await page.getByTestId('reload').click();
    await page.getByTestId('rider_chat').click();
    await page.getByPlaceholder('Enter message').fill('Please ring twice.');
    await press('Send');
    await expect(page.getByText('Okay 👍')).toBeVisible();
    await page.goBack();
    await desk('order', 'step');
    await page.getByTestId('reload').click();
    await page.getByTestId('rider_location').click();
    await expect(page.getByTestId('marker_rider')).toBeInViewport();
    // No reload is pressed this time: the dialog has to come by itself when the food arrives.
    for (let step = 0; step < 2; step += 1) await desk('order', 'step');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
    await expect(page.getByTestId('Reorder')).toBeVisible();
    await page.getByTestId('nav_back').click();
  });

  await test.step('rates both the rider and the food', async () => {
    await page.getByTestId('rating-6-off').click();
    // The rider comes first and the food second; sending the first rating opens the second.
    await press('Submit');
    await page.getByTestId('like_button').click();
    await press('Submit Review');
    await waitForToast(page, 'Thank you so much!');
  });

  await test.step('claims a gift with coins', async () => {
    // The customer is new, so the desk gives the coins before the gift is claimed.
    await desk('loyalty', 'giveCoins');
    await press('Gifts');
    await page.getByText('10.000đ off any order').click();
    await press('Claim');
    await page.getByTestId('claim_button').filter({ hasText: 'Claim' }).click();
    await waitForToast(page, 'You will receive your gift in 1 minute');
    // Once claimed, the gift must not offer itself again. Going back twice then leaves the gift
    // and the list of gifts.
    await expect(page.getByTestId('claim_button')).toBeHidden();
    await page.goBack();
    await page.goBack();
  });

  await test.step('sends a parcel to a friend', async () => {
    await press('Parcels');
    // Both ends follow the same path, and the form must have both before the parcel can be
    // described.
    for (const [address, place] of [
      ['sender_address', 'Estella'],
      ['destination_address', 'Bitexco'],
    ] as const) {
      await page.getByTestId(address).click();
      await page.getByRole('textbox').last().fill(place);
      await page.getByText(new RegExp(place)).first().click();
      await page.getByTestId('confirm_button').click();
    }
    await describeParcel(page);
    await page.getByTestId('book_button').click();
    await expect(page.getByRole('heading', { name: 'Looking for a rider' })).toBeVisible();
    await page.getByTestId('close_button').last().click();
    await expect(page.getByText('ongoing order')).toBeVisible();
  });

  await test.step('invites a friend, and says goodbye', async () => {
    await press('My Page');
    await page.getByText('Invite friend').click();
    await press('COPY');
    await waitForToast(page, 'Copied');
    await page.goBack();
    await page.getByTestId('profile_card').click();
    await page.getByText('Delete Account').click();
    await press('Delete my account now');
    // A second confirmation comes before the account is gone. Going back from the farewell has to
    // lead to the home screen and not into the deleted profile.
    await page.getByText('Remove', { exact: true }).click();
    await expect(page.getByText('We are sorry to see you go!')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  });
});
