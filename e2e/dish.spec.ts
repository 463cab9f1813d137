/*
 * Tests the dish screen: required options, the note, the keyboard, and the limits on what may go
 * into the basket. Most tests reach a dish through the merchant's page or by a direct link, and
 * take the closing of the dish as the sign that it was added. The limits are tried from two sides,
 * by the quantity of one dish and by the number of running orders. A test in between opens a
 * merchant's offers and the long list of a brand's branches.
 */
import { expect, openAsLan, test } from './test';

test('a dish says what it needs, takes a note, and goes into the basket', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByText('Phở tái nạm gầu gân').first().click();
  await expect(page.getByRole('heading', { name: 'Phở tái nạm gầu gân' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Option Required' })).toBeDisabled();

  await page.getByRole('radio', { name: 'Large' }).click();
  const sides = page.getByRole('group', { name: 'Two sides' });
  await sides.getByText('Fried dough').click();
  // The group takes exactly two. Fried dough and an egg fill it, so herbs can't be added; with the
  // dough taken out, one side is missing and the dish can't be ordered; herbs make it two again.
  await sides.getByRole('button', { name: 'One more: Poached egg' }).click();
  await expect(sides.getByRole('button', { name: 'One more: More herbs' })).toBeDisabled();
  await sides.getByRole('button', { name: 'One less: Fried dough' }).click();
  await expect(page.getByRole('button', { name: 'Option Required' })).toBeDisabled();
  await sides.getByText('More herbs').click();

  await page.getByText('Any note for store?').click();
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeDisabled();
  await page.getByRole('textbox', { name: 'Note for Store' }).fill('  Ít hành ');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByText('Ít hành', { exact: true })).toBeVisible();

  // `exact` matters: without it the name would also match the “One more: …” buttons of the sides.
  // Two portions cost 200.000đ, so one with these options costs 100.000đ.
  await page.getByRole('button', { name: 'One more', exact: true }).click();
  await page.getByRole('button', { name: 'Add· 200.000đ' }).click();
  await expect(page.getByRole('tab', { name: 'Phở in broth' })).toBeInViewport();

  // A link to a dish that doesn't exist has to end in a message with a way back to the merchant,
  // not in an empty screen.
  await openLink('dish?merchantId=pho-hai-ba&dishId=nothing');
  await expect(page.getByText('Item is not available')).toBeVisible();
  await page.getByRole('button', { name: 'GO BACK' }).click();
  await expect(page.getByRole('tab', { name: 'Phở in broth' })).toBeInViewport();
});

test('a keyboard opens a dish, chooses its size, and goes on from its card', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  const card = page.getByTestId('dish_item_card').filter({ hasText: 'Phở tái nạm gầu gân' }).first();
  await card.press('Enter');
  const dish = page.getByRole('heading', { name: 'Phở tái nạm gầu gân' });
  await expect(dish).toBeVisible();
  const size = page.getByRole('radio', { name: 'Large' });
  await size.press('Space');
  await expect(size).toBeChecked();
  // One Tab has to leave the whole group of sizes and reach the first button of the sides.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: /^One more: / }).first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dish).toBeHidden();
  // The focus returns to the card that opened the dish, so a keyboard user goes on from the same
  // place. The second Escape must not take them away from the merchant.
  await expect(card).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(card).toBeInViewport();
});

// Runs the same test twice, signed out and signed in, as the limit has to hold for either basket.
// The first entry of a pair goes into the title, which keeps the two titles different.
for (const [basket, signsIn] of [
  ['the one basket', false],
  ['a basket of its own', true],
] as const) {
  test(`${basket} takes no more of a dish than one order may hold`, async ({ page, desk, openLink }) => {
    await page.goto('/');
    await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
    if (signsIn) await desk('phone', 'signIn');
    const open = () => openLink('dish?merchantId=pho-hai-ba&dishId=pho-hai-ba-5');
    await open();
    const more = page.getByRole('button', { name: 'One more', exact: true });
    // The quantity starts at 1, so two presses reach the limit of 3. The price agrees: 3 × 95.000đ
    // = 285.000đ.
    await more.click();
    await more.click();
    await expect(more).toBeDisabled();
    await expect(page.getByText('You can select only 3')).toBeVisible();
    await page.getByRole('button', { name: 'Add· 285.000đ' }).click();
    // Waits until the dish has closed. Otherwise the check after `open()` could still be looking
    // at the first visit instead of one that counts the 3 in the basket.
    await expect(more).toHaveCount(0);
    await open();
    await expect(page.getByRole('button', { name: 'Maximum Quantity' })).toBeDisabled();
  });
}

test('offers open from the merchant, and the branches of a brand page by page', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByText('See more').first().click();
  await expect(page.getByText('Applicable coupons for this store')).toBeVisible();
  await expect(page.getByText('HAIBA20')).toBeVisible();
  await page.getByTestId('close_button').click();

  await openLink('allbranchesmodal?merchantGroupId=ca-phe-san-ga&merchantName=Ga');
  await expect(page.getByText('Cà Phê Sân Ga - Lương Định Của').last()).toBeVisible();
  const farthest = page.getByText('Cà Phê Sân Ga - Kha Vạn Cân').last();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 500);
  // The farthest branch comes into the list after more scrolling, so the wheel is turned again
  // until it is in view. The short timeout keeps a failed try from holding up the next turn.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(farthest).toBeInViewport({ timeout: 300 });
  }).toPass();
  await farthest.click();
  await expect(page.getByText('Phin sữa đá').first()).toBeVisible();
});

test('too many orders keep a dish out of the basket only until one of them has ended', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  for (let count = 1; count <= 3; count += 1) await desk('order', 'place');
  // Leaving the home screen and coming back lets it show the orders that the desk has just placed.
  await page.getByRole('button', { name: 'My Page' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('ongoing orders')).toBeVisible();
  await openLink('dish?merchantId=pho-hai-ba&dishId=pho-hai-ba-5');
  const add = page.getByRole('button', { name: /^Add·/ });
  await add.click();
  await page.getByRole('alertdialog', { name: 'You have reached maximum number of order items.' }).getByRole('button').click();
  // One of the three orders ends while the dish stays open. The same button then has to work
  // without the dish being opened anew.
  await desk('order', 'cancelByMerchant');
  await add.click();
  await expect(add).toHaveCount(0);
});
