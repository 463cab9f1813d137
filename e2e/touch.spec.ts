/*
 * Checks how screens react to fingers and keys in a real browser, signed in as Lan. The first test
 * opens one link after another in the same page and collects what `findUnfit` reports, so a single
 * failure names each unfit screen. The tap tests hold a network answer through a promise that
 * `page.route` fulfils with the route. The page then stays in its waiting state until the test
 * calls `continue`. Scripts for the page and routes have to be set before the step that needs
 * them.
 */
import type { Route } from '@playwright/test';
import { expect, openAsLan, stopClock, test, waitForToast } from './test';

/** Links to screens, each with a text that shows when it is complete. */
const screens = {
  address: 'Add other address',
  mypage: 'Payment Management',
  inbox: 'Messages',
  'search/merchant': 'What’s hot right now?',
  'search?keyword=pho&title=Pho': 'Best match',
  'merchants/com-tam-co-ut': 'Recommended Menu',
  'dish?merchantId=pho-hai-ba&dishId=pho-hai-ba-5': 'Note',
  'reply?merchantId=pho-hai-ba': 'Small portion',
  kessamarketscreen: 'KESSA MARKET',
  favoritemerchant: 'Trà Sữa Mây',
  infosharingscreen: 'You can change this preference anytime.',
  referral: 'How it works',
  basketslistscreen: 'Single order',
  couponbox: 'Your coupons',
  loyaltywallet: 'Coin history',
  gifthub: 'My gifts',
  coinhistory: 'Received',
  tierbenefits: 'FAQs',
  eventhub: 'GAME ZONE',
  'basket?merchantId=pho-hai-ba': 'People Also Order',
  expressrootscreen: 'Recent bookings',
  orders: 'Previous order',
};

/** Runs in the page: what can be pressed in front, and is too small, or has no name, or can't be reached with the keyboard. */
function findUnfit() {
  const all = document.querySelectorAll<HTMLElement>('a[href], [role=button], [role=link], [role=tab], [role=switch], [role=checkbox], [role=radio]');
  return [...all].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    // The middle of the element decides. Outside the window `elementFromPoint` gives null, which
    // no element contains, so what is scrolled away is skipped just like what lies under another
    // layer.
    const inFront = document.elementFromPoint(left + width / 2, top + height / 2);
    if (!element.contains(inFront) || element.ariaDisabled === 'true') return [];
    // Parts that stand out, such as an invisible layer, can be pressed too, and so can a label.
    const area = element.closest('label') ?? element;
    const parts = [area, ...area.querySelectorAll('*')].map((part) => part.getBoundingClientRect());
    // The width runs from the leftmost to the rightmost edge of the parts. An icon from 100 to 124
    // with a layer from 90 to 134 counts as 44 wide, not 24.
    const wide = Math.max(...parts.map(({ right }) => right)) - Math.min(...parts.map((part) => part.left));
    const high = Math.max(...parts.map(({ bottom }) => bottom)) - Math.min(...parts.map((part) => part.top));
    // The element's own label comes first, then those inside it in page order. Parts with neither
    // attribute give null, which the search for a name passes over.
    const labels = [element, ...element.querySelectorAll('[aria-label], [alt]')].map(
      (part) => part.getAttribute('aria-label') ?? part.getAttribute('alt'),
    );
    const name = element.textContent.trim() || labels.find(Boolean);
    // The limit of 43.5 accepts sizes that round to 44. A `tabIndex` of -1 means that Tab passes
    // the element by.
    const isFit = name && wide >= 43.5 && high >= 43.5 && element.tabIndex >= 0;
    return isFit ? [] : [`${name || element.outerHTML}: ${Math.round(wide)} × ${Math.round(high)}, tabIndex ${element.tabIndex}`];
  });
}

test('what can be pressed is large enough for a finger, has a name, and can be reached with the keyboard', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  const unfit: Record<string, readonly string[]> = { home: await page.evaluate(findUnfit) };
  for (const [link, text] of Object.entries(screens)) {
    await openLink(link);
    // While the screen slides in, most of it isn't in front yet.
    await expect(async () => (await page.getByText(text).last().elementHandle())?.waitForElementState('stable')).toPass();
    unfit[link] = await page.evaluate(findUnfit);
  }
  // Screens without findings are dropped first, so a failure prints just the links with something
  // to mend, and what was measured there.
  expect(Object.entries(unfit).filter(([, found]) => found.length > 0)).toEqual([]);
});

test('Tab leads to a dish above the basket’s bar', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('merchants/pho-hai-ba');
  const bar = page.getByRole('button', { name: /^Checkout · / });
  await expect(bar).toBeVisible();
  const dishes = page.getByTestId('merchant_dish_card');
  // `press` focuses the first dish before it sends the key, so Tab starts from there.
  await dishes.first().press('Tab');
  await expect(dishes.nth(1)).toBeFocused();
  // Focus can scroll the list, so both boxes are measured again until they fit. A dish at 500 with
  // a height of 120 ends at 620, which is fine for a bar that starts at 640.
  await expect(async () => {
    const [dish, edge] = [await dishes.nth(1).boundingBox(), await bar.boundingBox()];
    expect((dish?.y ?? 0) + (dish?.height ?? 0)).toBeLessThanOrEqual(edge?.y ?? 0);
  }).toPass();
});

/** Runs in the page. An iPhone’s browser counts each tap as the first one, and may say that the click comes from a mouse. */
function playIPhone() {
  // The real getter is kept before it is replaced, since other events than clicks still have to
  // tell their true pointer.
  const type = Object.getOwnPropertyDescriptor(PointerEvent.prototype, 'pointerType');
  // Browsers usually report 2 here for the second click of a double click. With 1 each time, the
  // app can't recognise a double tap by this number.
  Object.defineProperty(UIEvent.prototype, 'detail', { get: () => 1 });
  Object.defineProperty(PointerEvent.prototype, 'pointerType', {
    get() {
      return this.type === 'click' ? 'mouse' : type?.get?.call(this);
    },
  });
}

test('on an iPhone too, the second tap of a double tap presses nothing, but a label turns its switch', async ({ page, desk, openLink }) => {
  await page.addInitScript(playIPhone);
  await openAsLan(page, desk);
  await openLink('basket?merchantId=pho-hai-ba');
  const door = page.getByRole('switch', { name: 'Door To Door' });
  // The point counts from the label's top left corner, so the tap lands near its left edge instead
  // of in its middle. The browser follows a click on a label with one on its control, and that
  // second click has to count.
  await page
    .locator('label')
    .filter({ has: door })
    .tap({ position: { x: 2, y: 42 } });
  await expect(door).toBeChecked();

  await openLink('loyalty');
  await page.getByText('20.000đ off any order').click();
  // The claim is held, so a tap that wrongly counted would leave the spinner on the button, and
  // the check of its text would fail.
  const request = new Promise<Route>((hold) => page.route('**/claim', hold, { times: 1 }));
  await stopClock(page);
  await page.getByRole('button', { name: 'Claim' }).tap();
  // The clock stands still between taps, so the gaps are exact: the ignored tap comes 400 ms after
  // the first, and the one that counts comes at 600 ms. That is just 200 ms after the ignored tap,
  // which therefore mustn't start the wait anew.
  await page.clock.runFor(400);
  const claim = page.getByTestId('claim_button');
  await claim.tap();
  // During a claim a spinner replaces the text.
  await expect(claim).toHaveText('Claim');
  await page.clock.runFor(200);
  await claim.tap();
  await (await request).continue();
  await waitForToast(page, 'You will receive your gift in 1 minute');
});

test('the second tap counts when the first has met a screen that was still loading', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  // Set before the link opens, or the request could slip through. With `times: 1`, later price
  // requests go their normal way.
  const price = new Promise<Route>((hold) => page.route('**/preorders', hold, { times: 1 }));
  await openLink('basket?merchantId=pho-hai-ba');
  const answer = await price;
  const coupon = page.getByText('ADD COUPON');
  await (await coupon.elementHandle())?.waitForElementState('stable');
  // `force` skips Playwright's own checks, which could otherwise wait until the button is ready
  // and so miss the loading state.
  await coupon.tap({ force: true });
  await answer.continue();
  // The total shows that the answer has arrived. The next tap follows without a pause, so it would
  // be lost if the first one still counted as half of a double tap.
  await expect(page.getByTestId('total_price')).toHaveText('218.000đ');
  await coupon.tap();
  await expect(page.getByPlaceholder('Enter coupon code')).toBeVisible();
});
