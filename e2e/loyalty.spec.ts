/*
 * Drives the loyalty screens in a real browser: tiers, coins, gifts, event pages and a small game.
 * A test loads the app, either through openAsLan or as a plain visit, and then jumps between
 * screens with openLink. The desk fixture makes things happen from outside while the page stays
 * open, such as a delivery, a sign-in or a failing request. Balances are compared with fixed
 * amounts, so the steps within a test build on each other and can't be reordered.
 */
import { expect, openAsLan, test, waitForToast } from './test';

test('coins buy a gift once, and an order that crosses a tier is celebrated once', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('loyalty');
  await expect(page.getByRole('heading', { name: 'Silver' })).toBeVisible();
  await expect(page.getByText('Order 140.000đ more to become Gold')).toBeVisible();

  await page.getByText('20.000đ off any order').click();
  await expect(page.getByText('Step 1: Get gift')).toBeVisible();
  await page.getByRole('button', { name: 'Claim' }).click();
  await expect(page.getByText('You will have 3.003 coins left')).toBeVisible();
  // Two quick presses must buy one gift. The sheet has just promised 3.003 coins, and the balance
  // checked further down is still 3.003, so a second purchase would show up there as a lower
  // amount.
  await page.getByTestId('claim_button').dblclick();
  await waitForToast(page, 'You will receive your gift in 1 minute');
  // The next step finds its button by the name Claim, so the confirming button has to be gone
  // first.
  await expect(page.getByTestId('claim_button')).toBeHidden();
  await page.getByRole('button', { name: 'Claim' }).click();
  await expect(page.getByText('This reward can only be claimed once')).toBeVisible();
  await page.getByRole('button', { name: "I'll be back" }).click();
  await page.goBack();
  await expect(page.getByText('3.003', { exact: true }).first()).toBeVisible();
  await page.goBack();

  // The delivery adds 200 coins and lifts the customer over the line to Gold, so the next visit to
  // the screen has news to tell.
  await desk('loyalty', 'deliver');
  await openLink('loyalty');
  const news = page.getByRole('dialog', { name: 'You’ve reached Gold' });
  await expect(news).toBeVisible();
  // The notice closes even if the service can't be told.
  await desk('network', 'failingPath', '/acknowledge');
  await desk('network', 'failure', '500');
  await page.keyboard.press('Escape');
  await expect(news).toBeHidden();
  // 3.003 coins after the gift plus 200 for the delivered order make 3.203. The balance has to be
  // right although the acknowledgement failed.
  await expect(page.getByText('3.203', { exact: true }).first()).toBeVisible();
});

test('the tiers ask a guest to sign in, and then open on the customer’s own', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await openLink('tierbenefits');
  await expect(page.getByRole('alert')).toHaveText('You need to log in first');
  // No second link is opened after the sign-in. The screen that asked for it has to go on to the
  // customer's tier by itself.
  await desk('phone', 'signIn');
  await expect(page.getByText('Your current tier')).toBeInViewport();
});

test('all events are on one page, and lead where they say', async ({ page, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await openLink('eventhub?title=Playground');
  await expect(page.getByRole('heading', { name: 'Playground' }).first()).toBeVisible();
  await page.getByText('How to earn coins').click();
  await expect(page.frameLocator('iframe').getByText('Every 1.000đ that you pay earns a coin.')).toBeVisible();
  await page.goBack();
  await page.getByText('Phở week').click();
  await expect(page.getByRole('heading', { name: 'Phở Hai Bà' })).toBeVisible();
});

test('a full-screen page of the service knows the customer’s tier, and can be left without a connection', async ({
  page,
  context,
  baseURL,
  desk,
  openLink,
}) => {
  await openAsLan(page, desk);
  await openLink('loyalty');
  await expect(page.getByRole('heading', { name: 'Silver' })).toBeVisible();
  const address = `${baseURL.replace('localhost', 'pages.zorbin.localhost')}/pages/bridge?fullscreen=true`;
  // The address carries a query of its own. Unencoded, its question mark would be read as part of
  // the app's link.
  await openLink(`web/${encodeURIComponent(address)}`);
  const frame = page.frameLocator('iframe');
  await expect(frame.locator('#customer')).toContainText('"tierName": "Silver"');
  await frame.getByRole('link', { name: 'Help centre' }).click();
  await expect(frame.getByRole('heading', { name: 'How can we help?' })).toBeVisible();

  await context.setOffline(true);
  const error = page.getByText('Please check your network and try again!');
  await expect(error).toBeVisible();
  // The button is looked up in the app's own document, not in the frame. One press has to leave
  // the whole page, although the frame has moved on to the help centre.
  await page.getByTestId('nav_back').click();
  await expect(error).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Silver' })).toBeVisible();
});

test('a customer finds a gift in the shop, and it is theirs there too', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('loyalty/GiftHub');
  await expect(page.getByText('10.000đ off any order')).toBeVisible();
  await page.getByRole('tab', { name: 'Fun' }).click();
  await expect(page.getByText('10.000đ off any order')).toBeHidden();
  // The locator is evaluated anew at each use, so it counts two gifts here and one after the
  // claim. The exact name keeps out buttons that merely contain the word.
  const claims = page.getByRole('button', { name: 'Claim', exact: true });
  await expect(claims).toHaveCount(2);
  await claims.first().click();
  await page.getByTestId('claim_button').filter({ hasText: 'Claim' }).click();
  await expect(page.getByTestId('new_gift')).toBeVisible();
  await expect(claims).toHaveCount(1);

  await openLink('loyalty/CoinHistory');
  await expect(page.getByText('Order delivered').first()).toBeVisible();
  await page.getByRole('tab', { name: 'Used' }).click();
  await expect(page.getByText('-1.900', { exact: true })).toBeVisible();
});

test('who catches the ghost has its present in the coupon box', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  const ghost = page.getByTestId('flying_object');

  // The game is shown only on the screen that was open when its message came.
  await desk('game', 'fly');
  // Attached means present in the document, whether or not it can be seen at that moment of its
  // flight. The opposite check below is therefore strict: not even a hidden ghost may remain.
  await expect(ghost).toBeAttached();
  await openLink('couponbox');
  await expect(page.getByText('Your coupons')).toBeVisible();
  await expect(ghost).not.toBeAttached();

  // The first ghost went with the change of screen, so a new message is needed for this one.
  await desk('game', 'fly');
  // The toast can be pressed for three seconds only, so that press waits for it from the start.
  await Promise.all([page.getByText('Xem ngay').click(), ghost.tap()]);
  await expect(page.frameLocator('iframe').getByText('Its present is in your coupon box.')).toBeVisible();
});
