/*
 * Covers how the app starts and recovers: finding the customer's place, following links, loading
 * anew, and going on when a connection, a script or a browser feature fails. Conditions are mostly
 * set before the first visit, through init scripts, routes or the desk, because the app meets them
 * while it loads. A failure is then lifted and TRY AGAIN pressed, or the way back is walked, to
 * show that the customer isn't stuck. The last groups change the device itself, to a new phone and
 * to a computer.
 */
import { changeLanguage, expect, test } from './test';

test('the app finds out where the customer is, and remembers it', async ({ page, context }) => {
  await page.goto('/');
  await expect(page.getByText('167 Bắc Nam')).toBeVisible();
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();

  // Without the permission the browser can't supply the place again, so the address after the
  // reload must have been remembered.
  await context.clearPermissions();
  await page.reload();
  await expect(page.getByText('167 Bắc Nam')).toBeVisible();
});

test('a page that is loaded anew shows the dish that was open, on the way that led there', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').waitFor();
  await openLink('merchant?merchantId=com-tam-co-ut');
  await page.getByTestId('merchant_dish_card').first().click();
  const add = page.getByRole('button', { name: /^Add ?· / });
  await expect(add).toBeVisible();
  // Only the address and what the browser stored outlive a reload. The two steps back must still
  // pass the menu and then home, as if nothing had happened.
  await page.reload();
  await expect(add).toBeVisible();
  await page.goBack();
  await expect(add).toBeHidden();
  await expect(page.getByTestId('merchant_dish_card').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByText('167 Bắc Nam')).toBeVisible();
  // Home must not keep the query of a screen that was left, or the next reload would open that
  // screen again.
  expect(new URL(page.url()).search).toBe('');
});

test('a browser that tells nothing of its permissions finds the customer all the same', async ({ page }) => {
  // Init scripts run before the page's own, so the app never sees the real object.
  await page.addInitScript(() => Object.defineProperty(navigator, 'permissions', { value: undefined }));
  await page.goto('/');
  await expect(page.getByText('167 Bắc Nam')).toBeVisible();
});

test('screens open though the browser has closed the page’s message channels, as iPhones do in the background', async ({ page }) => {
  await page.addInitScript(() => {
    // Messages on a channel now vanish without an error. Work that is handed on through one, as
    // some schedulers do, would never be done.
    MessagePort.prototype.postMessage = () => undefined;
  });
  await page.goto('/');
  await page.getByText('167 Bắc Nam').click();
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();
});

test('a record that a screen can’t draw is asked for again when the customer tries again', async ({ page }) => {
  await page.route(/stores\/pho-hai-ba\?/, async (route) => {
    const response = await route.fetch();
    const fields = Object.keys(await response.json());
    // Keeps the names of the fields but empties their values: {"name": "x"} becomes {"name": {}}.
    // The answer arrives as a success and fails only when it is drawn.
    await route.fulfill({ response, json: Object.fromEntries(fields.map((name) => [name, {}])) });
  });
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
  // From here on the service answers as usual, but the spoilt record may still be in memory.
  // Trying again must ask for it anew and not just draw it again.
  await page.unrouteAll();
  await page.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(page.getByTestId('merchant_dish_card').first()).toBeVisible();
});

test('a link to what no longer exists says so, and leads back', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').waitFor();
  const links = {
    'collections/gone': 'This collection isn’t there any more.',
    'subhome/gone': 'This service isn’t here yet.',
    'vizarir?eventId=gone': 'This event is over.',
    'dish?merchantId=gone&dishId=gone': 'This store has left ZORBIN.',
  };
  for (const [link, words] of Object.entries(links)) {
    await openLink(link);
    await expect(page.getByText(words)).toBeVisible();
    await page.getByRole('button', { name: 'GO BACK' }).click();
    // Waits until the message is gone, so the next link starts from the screen below.
    await expect(page.getByText(words)).toBeHidden();
  }
  // The same screen without an event still opens, so it is the unknown event that is reported
  // above, not the screen.
  await openLink('vizarir');
  await expect(page.getByText('What is BEST KIV?').first()).toBeVisible();
});

test('without a connection there is still a way in', async ({ page, context }) => {
  await context.clearPermissions();
  // Requests to the service fail as they would without a network, while the app's own files still
  // load.
  await context.route('**/v3/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText('Where should we deliver?')).toBeVisible();
  await page.getByRole('button', { name: 'Enter location manually' }).click();
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();
  // Each visit to home asks again while there is no address.
  await page.goBack();
  await expect(page.getByText('Where are you now?')).toBeVisible();
});

test('a version that is too old only loads the page anew', async ({ page, desk }) => {
  // Set before the visit, because the demand has to be there as the app starts.
  await desk('app', 'configs', { app: { minVersion: '99.0.0', appLink: { iOS: '', android: '' } } });
  await page.goto('/');
  const demand = page.getByRole('alertdialog', { name: 'Update is required.' });
  // The load event shows that the page itself was loaded anew. The wait starts along with the
  // press, so a quick load isn't missed.
  await Promise.all([page.waitForEvent('load'), demand.getByRole('button', { name: 'Update now' }).click()]);
  // Loading again doesn't raise the version, so the demand returns and home stays out of reach.
  await expect(demand).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeHidden();
});

test('a link opens its screen above home, and the way back leads home', async ({ page, openLink }) => {
  // Encoded, so that the inner link stays a single value: its colon and slashes become %3A%2F%2F.
  await page.goto(`/?link=${encodeURIComponent('zorbin://address')}`);
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();
  // The page was opened straight on this link, yet a step back must find home below it and not
  // leave the app.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();

  // The same link again, this time while the app is running and after its screen was closed once.
  await openLink('address');
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();
});

test('another language of the phone changes every screen in its place', async ({ page }) => {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').click();
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();

  // There is no reload in between: the open screen has to change where it is, and home, which lay
  // beneath it, as well.
  await changeLanguage(page, 'vi-VN');
  await expect(page.getByRole('heading', { name: 'Chọn địa chỉ' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Cả phố đều mê' })).toBeVisible();
});

test('a screen whose code doesn’t come says so, and tries again', async ({ page, context }) => {
  // Home's own code isn't among these scripts, so home can be used and the failure comes with the
  // next screen.
  const code = '**/lazy-*.js';
  await context.route(code, (route) => route.abort());
  await page.goto('/');
  await page.getByText('167 Bắc Nam').click();
  await expect(page.getByText('Uh-oh! Something went wrong!')).toBeVisible();
  // The script can be had again before the press, so trying again must fetch it anew and not
  // repeat the failure that was remembered.
  await context.unroute(code);
  await page.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(page.getByRole('heading', { name: 'Select Location' })).toBeVisible();
});

test.describe('on a new phone', () => {
  test.use({ isNewPhone: true });

  test('the published app never asks for notifications, which reach no browser', async ({ page }) => {
    await page.addInitScript(() => Object.defineProperty(navigator, 'permissions', { value: undefined }));
    await page.route('**/index-*.js', async (route) => {
      const response = await route.fetch();
      // The settings are JSON inside a string of the script, so their quotes have a backslash
      // before them, which the pattern has to match as well. The name is kept by $1, and only the
      // value after it changes.
      const code = (await response.text()).replace(/(\\"environment\\":\\")development/, '$1production');
      await route.fulfill({ response, body: code });
    });
    await page.goto('/');
    await page.getByText('Later, let me explore the food first.').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    // Inbox is pressed right after Continue; a screen asking for notifications would stand in the
    // way.
    await page.getByRole('button', { name: 'Inbox' }).click();
    await expect(page.getByText('No Messages Yet')).toBeVisible();
  });
});

test.describe('at a computer', () => {
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('the published app opens a link in a frame, keeps its shop when the page is loaded anew, and goes back from it', async ({ page, baseURL }) => {
    // The local server answers for this address, so the app runs under a host that isn't the local
    // one.
    const site = 'https://zorbin.example';
    // The app's line to the desk stays open for as long as the page does.
    await page.route(`${site}/**`, async (route) =>
      route.fulfill({ response: await route.fetch({ url: route.request().url().replace(site, baseURL), timeout: 0 }) }),
    );
    await page.goto(`${site}/?link=${encodeURIComponent('zorbin://merchants/com-tam-co-ut')}`);
    // At this size the app is inside a frame, so its elements are sought there, while the address
    // checked below is the outer page's.
    const app = page.frameLocator('#phone');
    const dish = app.getByTestId('merchant_dish_card').first();
    await expect(dish).toBeVisible();
    // The link has been used up and the address no longer names the shop, so the reload must find
    // it elsewhere.
    await expect(page).toHaveURL(`${site}/`);
    await page.reload();
    await expect(dish).toBeVisible();
    await page.goBack();
    await expect(app.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
    // One step led from the shop to home, and the next must leave for the blank page the tab began
    // with. A surplus entry in the history would hold the customer here.
    await page.goBack();
    await expect(page).toHaveURL('about:blank');
  });
});
