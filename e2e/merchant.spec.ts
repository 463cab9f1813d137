/*
 * Checks the merchant's page together with the screens around it: menu, search, address, web pages
 * and checkout. Most tests stack screens with openLink and then go back, to see that a screen
 * below has kept its state and that only the one in front reacts. Failing or late answers are
 * arranged through desk or a page route before the link that triggers them. The checkout tests
 * compare totals, since the amount tells which way of delivery is in force.
 */
import type { Route } from '@playwright/test';
import { expect, test } from './test';

test('a menu and the bar of its parts lead each other, and a dish is found without its accents', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();

  // The wheel scrolls what lies under the pointer, so the pointer has to be over the menu first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 400);
  const sides = page.getByRole('tab', { name: 'Sides' });
  await sides.click();
  await expect(page.getByRole('heading', { name: 'Sides' })).toBeInViewport();
  // The press itself scrolls the menu. The tab has to stay selected after that movement, not just
  // at the moment of the press.
  await expect(sides).toHaveAttribute('aria-selected', 'true');

  await page.mouse.move(180, 500);
  // Far more than was scrolled down, so the menu ends at its top wherever the tab had taken it.
  await page.mouse.wheel(0, -5000);
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeInViewport();

  await page.getByTestId('button_search').click();
  await expect(page.getByRole('button', { name: 'Cancel' })).toHaveCount(1);
  await page.getByPlaceholder('Search the menu').fill('pho bo');
  // “pho bo” has to match “Phở bò viên”, and the menu has to bring the dish into view, not just
  // contain it.
  await expect(page.getByText('Phở bò viên', { exact: true }).last()).toBeInViewport();
  await page.getByPlaceholder('Search the menu').fill('pizza');
  await expect(page.getByText('Ops! No matching result found')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByPlaceholder('Search the menu')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeInViewport();
});

test('a merchant opened from another shows its own menu, and says so when it has gone', async ({ page, desk, openLink }) => {
  const open = (merchantId: string) => openLink(`merchant?merchantId=${merchantId}`);
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();

  await desk('network', 'failingPath', 'stores/che-moi');
  // The failure is switched on only after the first merchant has loaded, and off again before the
  // retry is pressed. Left on, the retry would fail too.
  await desk('network', 'failure', '500');
  await open('che-moi');
  const retry = page.getByRole('button', { name: 'TRY AGAIN' });
  await expect(retry).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await desk('network', 'failure', 'none');
  await retry.click();
  await expect(page.getByText('Chè Mợi', { exact: true }).last()).toBeVisible();
  // A count of zero is stricter than being hidden: no card of the merchant opened before may be
  // left in the document.
  await expect(page.getByTestId('merchant_dish_card').filter({ hasText: 'Phở tái' })).toHaveCount(0);

  await open('gone');
  await expect(page.getByRole('alert')).toHaveText('Merchant is not available');
  await page.getByRole('button', { name: 'GO BACK' }).click();
  // This heading belongs to home. Three merchants were opened one after another, yet a single GO
  // BACK passes over the earlier ones.
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
});

test('a page that stays open follows the clock and the address', async ({ page, desk, openLink }) => {
  // Set before the app loads, so that the merchant has a closing time from its first answer on.
  await desk('merchant', 'isOpenDayAndNight', false);
  // The clock has to be installed before the visit, so that the page's timers are under the test's
  // control from the start.
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await openLink('merchant?merchantId=banh-cuon-sap-dong');
  const status = page.getByTestId('profile_status');
  await expect(status).toContainText('Closing soon');
  // The format is minutes and seconds, so this is 25 minutes. The status has to change without a
  // reload.
  await page.clock.fastForward('25:00');
  await expect(status).toHaveText('Closed');

  // The pattern leaves the distance open, so the same locator finds the text before and after it
  // changes from 2.5km to 2.4km.
  const whereabouts = page.getByText(/km .*15 Trần Bạch Đằng/);
  await expect(whereabouts).toContainText('2.5km');
  await openLink('address');
  await page.getByPlaceholder("What's your location?").fill('ben thanh');
  await page.getByText('Bến Thành Market').click();
  await page.getByTestId('confirm_button').click();
  await expect(whereabouts).toContainText('2.4km');
});

test('home asks for an address only once it is in front', async ({ page, openLink }) => {
  await page.addInitScript(() => {
    // Neither callback is ever called, so the position stays unknown: not found, but not refused
    // either. The script runs before the app's own, which therefore sees only this version.
    navigator.geolocation.getCurrentPosition = () => undefined;
  });
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('Select Location')).toBeVisible();
  await openLink('merchant?merchantId=pho-hai-ba');
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();
  // Ten seconds pass while the merchant is in front. A question that ignored the screen would
  // appear over the menu by then.
  await page.clock.fastForward('00:10');
  const question = page.getByText('Where are you now?');
  await expect(question).toBeHidden();
  await page.goBack();
  await expect(question).toBeVisible();
});

test('the way back is that of the screen in front', async ({ page, openLink, baseURL }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByTestId('button_search').click();
  const search = page.getByPlaceholder('Search the menu');
  await expect(search).toBeVisible();

  await openLink(`web/${baseURL.replace('//', '//pages.zorbin.')}/pages/help`);
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  // Escape closes the menu search when that is in front. Here a web page covers it, so the key
  // must leave the search alone: it takes one step back to see it again, and a second one to close
  // it.
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(search).toBeVisible();
  await page.goBack();
  await expect(search).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Recommended Menu' })).toBeVisible();
});

test('the self-pickup that a guest has chosen stays after the sign-in at the checkout, and for the next one', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  const croissant = page.getByTestId('merchant_dish_card').filter({ hasText: 'Croissant bơ' }).first();
  await openLink('merchant?merchantId=lo-banh-co-mai');
  await croissant.waitFor();
  // The link finds the shop's page open.
  await openLink('merchant?merchantId=lo-banh-co-mai&isPickupType=true');
  await croissant.click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
  const checkout = page.getByRole('button', { name: /^Checkout · / });
  await checkout.click();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  await desk('phone', 'signIn');
  await expect(page.getByText(/^You have .* coins$/)).toBeVisible();
  await expect(page.getByTestId('total_price')).toHaveText('42.000đ');

  // After a reload the checkout may not know the merchant yet.
  await page.route('**/stores/lo-banh-co-mai?*', (route) => route.abort(), { times: 1 });
  // The route aborts a single request, so only the first attempt to load the merchant fails. The
  // self-pickup has to be shown all the same.
  await page.reload();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  // A screen of another merchant opens above the checkout. It must not replace the merchant for
  // which the self-pickup was chosen.
  await openLink('reply?merchantId=pho-hai-ba');
  await page.getByText('Ratings and Reviews').waitFor();
  await page.goBack();
  await page.getByText('+ Add item').click();
  await checkout.click();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  // 42.000đ is the total with self-pickup. In the next test the same croissant comes to 101.000đ
  // with “Door To Door”, so a lost choice would change this amount.
  await expect(page.getByTestId('total_price')).toHaveText('42.000đ');
});

test('a checkout keeps “Door To Door” and the self-pickup while shops open above it, or fail to', async ({ page, desk, openLink }) => {
  const bakery = 'merchant?merchantId=lo-banh-co-mai';
  const croissant = page.getByTestId('merchant_dish_card').filter({ hasText: 'Croissant bơ' }).first();
  const total = page.getByTestId('total_price');
  const order = page.getByTestId('order_button');
  /** A link leads on from the bakery to another shop, and the bakery's answer comes late. Then the customer goes back to the checkout. */
  async function lookElsewhere() {
    // The question mark limits the pattern to the record itself and leaves out addresses that
    // continue below it.
    const record = /stores\/lo-banh-co-mai\?/;
    const answer = async (route: Route) => {
      // The bakery's answer is held until the other shop's dishes are on screen, which makes it
      // late on every run.
      await expect(page.getByText('Phở tái').first()).toBeVisible();
      await route.continue();
    };
    await page.route(record, answer, { times: 1 });
    // Both waits start before the link is opened. Started later, they could miss a request that
    // had already gone out.
    const [asked, answered] = [page.waitForRequest(record), page.waitForResponse(record)];
    await openLink(bakery);
    // The bakery has to have asked before the next link opens, or there would be no answer to come
    // late.
    await asked;
    await openLink('merchant?merchantId=pho-hai-ba');
    await answered;
    // One step back is enough after two links, because the second shop takes the place of the
    // first.
    await page.goBack();
  }
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await openLink(bakery);
  await croissant.click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
  await page.getByTestId('cart_count').waitFor();
  await page.goBack();
  await openLink('basket?merchantId=lo-banh-co-mai');
  await page.getByTestId('d2d_toggle').click();
  await expect(total).toHaveText('101.000đ');
  await lookElsewhere();
  // The late answer belongs to the shop of this checkout, but it came while another was in front.
  // It must neither block the order nor reset the delivery.
  await expect(order).toBeEnabled();
  await expect(total).toHaveText('101.000đ');

  await desk('network', 'failingPath', 'stores/lo-banh-co-mai');
  await desk('network', 'failure', '500');
  await openLink(bakery);
  await expect(page.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await page.goBack();
  await expect(order).toBeEnabled();
  await expect(total).toHaveText('101.000đ');
  await desk('network', 'failure', 'none');

  // This link does carry a choice, so it may change the checkout below: 101.000đ becomes 42.000đ.
  await openLink(`${bakery}&isPickupType=true`);
  await expect(croissant).toBeVisible();
  await page.goBack();
  await expect(total).toHaveText('42.000đ');
  await lookElsewhere();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  await expect(total).toHaveText('42.000đ');

  // Another screen lies between the checkout and its shop.
  await openLink('address');
  await expect(page.getByText('Select Location')).toBeVisible();
  await openLink(bakery);
  await expect(croissant).toBeVisible();
  // Two steps this time, one from the bakery and one from the address screen, which stays in
  // between.
  await page.goBack();
  await page.goBack();
  await expect(page.getByText('Pick up at the restaurant')).toBeVisible();
  await expect(total).toHaveText('42.000đ');
});
