/*
 * Checks what home shows of a merchant, and above all how the app uses the browser's history, so
 * that Back closes a screen, returns to the top of home or leaves the app. The tests start at
 * `/desk/outbox` where they need a page before the app, and arriving there again proves that Back
 * has left. Playwright's `goBack` skips no entries, so `playSafari` and `playChrome` wrap
 * `pushState` and put a `pressBack` on the window that imitates each browser's rule. Both rely on
 * the `place` number that the app keeps in `history.state`.
 */
import { expect, openAsLan, test } from './test';

test('a customer sees where to eat nearby, and reads about a merchant before its menu', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().click();
  await page.getByText('8.2K+ orders').click();
  await expect(page.getByRole('dialog', { name: 'Store Rating' })).toBeVisible();
  await page.getByTestId('close_button').click();

  await page.getByRole('button', { name: 'Information' }).click();
  await expect(page.getByRole('heading', { name: 'Opening Hours' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('8.2K+ orders')).toBeVisible();
});

test('Back first leads up to the top, and then out of the app', async ({ page }) => {
  await page.goto('/desk/outbox');
  await page.goto('/');
  const food = page.getByRole('button', { name: 'Food', exact: true });
  await expect(food).toBeInViewport();
  // The `y` is measured from the edge of the viewport, so it returns to its first value only when
  // the list is exactly at the top again.
  const findHeight = async () => (await food.boundingBox())?.y;
  const height = await findHeight();
  // The history grows when the app adds an entry of its own, which is the sign that Back will be
  // caught.
  const countEntries = () => page.evaluate(() => history.length);
  const entries = await countEntries();
  // The wheel acts on whatever lies below the mouse, so the mouse has to be over the list first.
  await page.mouse.move(180, 600);
  // The rest of home may not be laid out yet.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(food).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  // From here on Back stays in the app.
  await expect.poll(countEntries).toBeGreaterThan(entries);
  let moves = 0;
  // This event also fires for steps within the same document, so it counts the app's moves through
  // its history.
  page.on('framenavigated', () => (moves += 1));
  await page.goBack();
  await expect.poll(findHeight).toBe(height);
  // The app keeps its place in the history until the list has arrived: the browser went back, forward, and back for good.
  await expect.poll(() => moves).toBeGreaterThanOrEqual(3);
  await page.goBack();
  await expect(page).toHaveURL('/desk/outbox');
});

test('Back leaves the app at once when home begins anew for another address', async ({ page, desk }) => {
  await page.goto('/desk/outbox');
  await openAsLan(page, desk);
  const food = page.getByRole('button', { name: 'Food', exact: true });
  await page.mouse.move(180, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(food).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  const address = page.getByTestId('nav_address');
  // The list is far down when the address changes. The new one starts at the top, so a single Back
  // has to be enough to leave.
  await address.click();
  await page.getByRole('button', { name: /Bitexco/ }).click();
  await expect(address).toHaveText('Work');
  await expect(food).toBeInViewport();
  // From here on Back leaves the app.
  await expect.poll(() => page.evaluate(() => history.state?.place ?? 0)).toBe(0);
  await page.goBack();
  await expect(page).toHaveURL('/desk/outbox');
});

/** Playwright’s own way back passes over nothing. */
declare const pressBack: () => void;
/**
 * These are types only, for the callbacks that run in the page. `playChrome` defines both
 * functions, `playSafari` only `pressBack`.
 */
declare const pressForward: () => Promise<void>;

/** Safari's Back passes over entries that were added without a recent press, and over the one before them. */
function playSafari() {
  // `vendor` and `userActivation` are read-only getters, so they are redefined on the object
  // instead of assigned.
  Object.defineProperty(navigator, 'vendor', { value: 'Apple Computer, Inc.' });
  // Playwright's `evaluate` counts as a press.
  const userActivation = { isActive: false };
  Object.defineProperty(navigator, 'userActivation', { value: userActivation });
  const press = (isActive: boolean) => Object.assign(userActivation, { isActive });
  // Listening in the capture phase marks the press before the app's own click handlers can add an
  // entry. `press` returns an object, which is truthy, so the timer is set too and ends the press
  // after a second.
  window.addEventListener('click', () => press(true) && setTimeout(press, 1000, false), true);

  // Indexed by `place`. The entry at 0, where the app starts, isn't passed over.
  const isPassedOver = [false];
  const pushState = history.pushState.bind(history);
  history.pushState = (state, unused) => {
    isPassedOver[state.place] = !userActivation.isActive;
    pushState(state, unused);
  };
  const pressBack = () => {
    const place = history.state?.place ?? 0;
    // Finds the nearest entry that was added with a press and goes one before it. With [false,
    // false, true] at place 2 that is 1, so the step is 1 - 1 - 2 = -2, to place 0. With [false,
    // true] at place 1 it is 0 - 1 - 1 = -2, out of the app.
    history.go(isPassedOver.lastIndexOf(false, place) - 1 - place);
  };
  Object.assign(window, { pressBack });
}

/** After a step back or forward, or a start, Chrome takes the page for one without a press. If it adds an entry then, Back leaves it until the next press. */
function playChrome() {
  let isPressed = false;
  let isPassedOver = false;
  window.addEventListener('click', () => ([isPressed, isPassedOver] = [true, false]), true);
  const pushState = history.pushState.bind(history);
  history.pushState = (state, unused) => {
    // Once set, this stays until the next click, even if later entries are added with a press.
    isPassedOver ||= !isPressed;
    pushState(state, unused);
  };
  const pressBack = () => {
    isPressed = false;
    // Steps over all entries of the app at once: from place 2 it goes back 3, to the page before
    // place 0.
    history.go(isPassedOver ? -1 - (history.state?.place ?? 0) : -1);
  };
  const pressForward = () => {
    isPressed = false;
    return new Promise<void>((resolve) => {
      // `history.forward()` returns before the step is taken, so the promise waits for `popstate`,
      // with the listener in place beforehand.
      window.addEventListener('popstate', () => resolve(), { once: true });
      history.forward();
    });
  };
  Object.assign(window, { pressBack, pressForward });
}

for (const [browser, play] of Object.entries({ Safari: playSafari, Chrome: playChrome }))
  test(`in ${browser}, Back closes what was opened from far down on home, and what has opened by itself`, async ({ page, openLink }) => {
    // The function is sent to the page as source text, so it can't use anything outside its own
    // body. It runs again at every load, which resets its flags.
    await page.addInitScript(play);
    await page.goto('/desk/outbox');
    await page.goto('/');
    const food = page.getByRole('button', { name: 'Food', exact: true });
    await page.getByText('Phở Hai Bà').first().waitFor();
    await page.mouse.move(180, 600);
    await expect(async () => {
      await page.mouse.wheel(0, 1500);
      await expect(food).not.toBeInViewport({ timeout: 500 });
    }).toPass();
    await page.getByRole('button', { name: 'My Page' }).click();
    const profile = page.getByText('Lots of good food and hot deals');
    await expect(profile).toBeVisible();
    await page.evaluate(() => pressBack());
    await expect(profile).toBeHidden();
    await expect(page.getByRole('button', { name: 'My Page' })).toBeVisible();
    // Home has to come back at the place where it was left, not at the top.
    await expect(food).not.toBeInViewport();

    // In Safari a press counts for a while.
    if (browser === 'Safari') await expect.poll(() => page.evaluate(() => navigator.userActivation.isActive)).toBe(false);
    // Both screens open without a recent press, yet each has to close by its own Back: first the
    // inbox, then the merchant.
    await openLink('merchant?merchantId=pho-hai-ba');
    const menu = page.getByRole('heading', { name: 'Recommended Menu' });
    await expect(menu).toBeVisible();
    await openLink('inbox');
    await expect(menu).toBeHidden();
    await page.evaluate(() => pressBack());
    await expect(menu).toBeVisible();
    await page.evaluate(() => pressBack());
    await expect(menu).toBeHidden();
    await expect(page.getByRole('button', { name: 'My Page' })).toBeVisible();
  });

test('in Chrome, Back stays in the app after a reload at home and a press on Forward', async ({ page, openLink }) => {
  await page.addInitScript(playChrome);
  await page.goto('/desk/outbox');
  await page.goto('/');
  const profile = page.getByRole('button', { name: 'My Page' });
  await profile.click();
  await expect(page.getByText('Lots of good food and hot deals')).toBeVisible();
  await page.evaluate(() => pressBack());
  await expect(profile).toBeVisible();
  await page.reload();
  await expect(profile).toBeVisible();
  await page.mouse.click(6, 4);
  await page.evaluate(() => pressForward());
  // A null state counts as place 0 in `pressBack`, so the step forward has been taken back when it
  // shows.
  await expect.poll(() => page.evaluate(() => history.state)).toBeNull();

  // `pressForward` has cleared the press, so an entry added now would be marked and `pressBack`
  // would leave the app. Back has to lead home instead.
  await openLink('inbox');
  await expect(profile).toBeHidden();
  await page.evaluate(() => pressBack());
  await expect(profile).toBeVisible();
});
