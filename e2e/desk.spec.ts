/*
 * Tests how the desk and the app act on each other. The first two tests work the desk through its
 * fixture and watch the app fill the page. The block at the end opens the desk's own page, where
 * the app runs in a frame, and presses the desk's buttons as a person would. There, `page` finds
 * what is on the desk and `app` what is inside the frame, so the two can't be mixed up.
 */
import { expect, openAsLan, test, waitForCustomer } from './test';

test('what marketing sends from the desk lies over the app until it is answered', async ({ page, desk }) => {
  await page.goto('/');
  // The app has to be up before the message is sent, since the message is meant to appear over a
  // running screen.
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await desk('vendors', 'sendMessage');

  const message = page.getByRole('dialog', { name: 'What’s for lunch?' });
  await expect(message).toBeVisible();
  await message.getByRole('button', { name: 'Later' }).click();
  await expect(message).toBeHidden();
});

test('a customer who is signed in over another one’s open order comes home, to their own running orders', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  // The kind is chosen first, because the orders placed after it are meant to have it.
  await desk('order', 'kind', 'own rider');
  for (let count = 0; count < 2; count += 1) await desk('order', 'place');
  await openLink('orderstatus?orderId=order-61');
  await expect(page.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
  // The order of the first customer is still open on the screen here. Nothing in the test goes
  // back: the app itself has to leave it and show the new customer's count, 1 for this one and
  // then 2, the orders placed above, for the first one again.
  await desk('phone', 'customer', 'minh');
  await desk('phone', 'signIn');
  await expect(page.getByText('You have 1 ongoing order')).toBeVisible();
  await desk('phone', 'customer', 'lan');
  await desk('phone', 'signIn');
  await expect(page.getByText('You have 2 ongoing orders')).toBeVisible();
});

test.describe('beside the phone', () => {
  // The desk needs a wide screen and a mouse, so these options replace those of a phone for this
  // block alone.
  test.use({ isNewPhone: true, viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('a person at the desk signs a customer in, brings an order to the door, cuts the line and starts over', async ({ page }) => {
    await page.goto('/desk');
    const app = page.frameLocator('#app');
    const press = (name: string) => page.getByRole('button', { name }).click();
    await app.getByText('Later, let me explore the food first.').click();
    await expect(app.getByText('Phở Hai Bà').first()).toBeVisible();

    await press('Sign in');
    await waitForCustomer(app, 'Nguyễn Thị Lan');
    await press('Place the order');
    await press('Show it on the phone');
    await expect(app.getByRole('heading', { name: 'We are looking for a rider' })).toBeVisible();
    // Each press moves the order on by one step, and its news must show before the next press. The
    // four steps have to stay in this order.
    for (const news of ['The shop has accepted it', 'A rider is on the way', 'The rider has the food', 'It’s at the door']) {
      await press('Next step');
      await expect(page.getByText(news)).toBeVisible();
    }
    await expect(app.getByTestId('Reorder')).toBeVisible();
    // The order has arrived by now, so the desk has to answer with a reason instead of taking the
    // rider away.
    await press('The rider gives it back');
    await expect(page.getByText('This order has no rider to withdraw.')).toBeVisible();

    await page.getByRole('searchbox').fill('cut line');
    // The switch and the button have the same name but different roles. The button is there while
    // the switch is on, so both are checked again after “Start over”.
    const cut = page.getByRole('checkbox', { name: 'No network' });
    await cut.click();
    await expect(page.getByRole('button', { name: 'No network' })).toBeVisible();
    await press('Start over');
    await expect(cut).not.toBeChecked();
    await expect(page.getByRole('button', { name: 'No network' })).toBeHidden();
    await waitForCustomer(app, 'Nguyễn Thị Lan');
  });

  test('a code is on the desk as soon as it is sent, and a new phone has no customer', async ({ page }) => {
    await page.goto('/desk');
    const app = page.frameLocator('#app');
    await app.getByText('Phone number', { exact: true }).click();
    await app.getByRole('textbox', { name: 'Phone number' }).fill('0912345678');
    await app.getByRole('button', { name: 'Continue' }).click();
    // Nothing is reloaded or pressed on the desk: the code has to turn up there by itself once the
    // app has asked for it.
    await expect(page.getByText('Code for 0912345678')).toBeVisible();
    await page.getByRole('button', { name: 'Start as a new phone' }).click();
    await expect(app.getByText('Later, let me explore the food first.')).toBeVisible();
  });
});
