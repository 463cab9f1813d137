/*
 * Checks that screens stay usable when they are very low, very narrow, or turned after the start.
 * The sizes are set by the tests, before the page loads or while it is open, and the proof is
 * geometric: whether a button is wholly in view, where an edge lies, whether two parts share a
 * line.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openAsLan, test } from './test';

const onItsSide = { width: 568, height: 320 };
const upright = { width: 375, height: 812 };

/** Scrolls as far as a person can, and presses. */
async function pressBelow(page: Page, button: Locator) {
  await button.waitFor();
  await page.mouse.move(onItsSide.width / 2, onItsSide.height / 2);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    // The whole button has to be visible before the tap, since tap scrolls by itself and would
    // hide that a person can't get there.
    await expect(button).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  await button.tap();
}

test.describe('on a phone on its side', () => {
  test.use({ isNewPhone: true, viewport: onItsSide, permissions: ['geolocation', 'notifications'] });

  test('a new customer gets past the first screens', async ({ page }) => {
    // The browser has been granted these permissions and would say so. An answer of undecided
    // brings up the first screens all the same.
    await page.addInitScript(() => {
      const undecided = { state: 'prompt', addEventListener() {} };
      Object.defineProperty(navigator, 'permissions', { value: { query: async () => undecided } });
    });
    await page.goto('/');
    await pressBelow(page, page.getByText('Later, let me explore the food first.'));
    await pressBelow(page, page.getByRole('button', { name: 'Continue' }));
    await expect(page.getByText('167 Bắc Nam')).toBeVisible();
  });
});

test('after a start on its side and a turn, everything is in reach', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  // The reload makes the app start at a width of 568; the turn to 375 comes only when the gifts
  // are drawn.
  await page.setViewportSize(onItsSide);
  await page.reload();
  await page.getByTestId('cart_badge').waitFor();
  await openLink('gifthub');
  const gifts = page.getByRole('button', { name: 'Claim', exact: true });
  // Without any button, Math.max would give minus infinity below, and the check would pass on an
  // empty screen.
  await gifts.first().waitFor();
  await page.setViewportSize(upright);
  const findEnd = () => gifts.evaluateAll((buttons) => Math.max(...buttons.map((button) => button.getBoundingClientRect().right)));
  await expect.poll(findEnd).toBeLessThan(upright.width);
});

test('the way to the checkout stays one line on the narrowest phone', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await page.setViewportSize({ width: 280, height: 653 });
  await openLink('merchant?merchantId=pho-hai-ba');
  const price = page.getByTestId('cart_price');
  await expect(price).toBeInViewport({ ratio: 1 });
  const [title, end] = [await page.getByTestId('cart_button_title').boundingBox(), await price.boundingBox()];
  // Equal top edges mean that the price hasn't slipped to a line beneath the title.
  expect(end?.y).toBe(title?.y);
});
