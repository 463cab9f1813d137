/*
 * Drives the app in a browser through the ways an address gets chosen, noted and corrected:
 * search, map, saved addresses and checkout. The tests press what a customer presses, while `desk`
 * changes the world around the app, such as the delay of the network or who is signed in.
 * `findOnMap` and `openCheckout` bring a page to a starting point, and `changeFloor` alters the
 * saved address on the server behind the page's back. Much depends on order: delays, held requests
 * and listeners are set up before the press whose effect they should catch.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { expect, openAsLan, stopClock, test } from './test';

/** Searches for a street from home, and returns the place that its map shows. */
async function findOnMap(page: Page) {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').click();
  await page.getByPlaceholder("What's your location?").fill('12 le loi');
  await page.getByText('12 Lê Lợi', { exact: true }).click();
  const place = page.getByTestId('feature_address');
  // The map first has to show the place that was searched for. The locator that is returned is
  // looked up anew at each use, so callers can follow the name as the map moves.
  await expect(place).toHaveText('12 Lê Lợi');
  return place;
}

test('the delivery address is found without accents, moved on the map, and offered again', async ({ page, desk }) => {
  const place = await findOnMap(page);
  const part = page.locator('.leaflet-tile-loaded').first();
  // The source of a tile names its part of the map at one scale, so another source after the wheel
  // shows that the map has zoomed.
  const partInOldScale = (await part.getAttribute('src')) ?? '';
  await page.getByTestId('detail_address').fill('Gate 2');
  // The wheel acts on what lies under the pointer, so the pointer goes over the map first.
  await page.mouse.move(100, 200);
  await page.mouse.wheel(0, 900);
  await expect(part).not.toHaveAttribute('src', partInOldScale);
  // Zooming keeps the same place, so the note for it stays. Only the drag below empties it.
  await expect(page.getByTestId('detail_address')).toHaveValue('Gate 2');
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(60, 180, { steps: 5 });
  const confirm = page.getByRole('button', { name: 'Confirm' });
  // The button is still held down here. While the map is being dragged there is no settled place
  // to confirm.
  await expect(confirm).toBeDisabled();
  // The delay begins before the map is let go, so the search for the new place takes a second.
  // That leaves time to type a note before the name arrives.
  await desk('network', 'delay', 1000);
  await page.mouse.up();
  await expect(page.getByTestId('detail_address')).toHaveValue('');

  // Typed while the name is still on its way. The answer must not wipe it, which the last line of
  // this test checks at home.
  await page.getByTestId('detail_address').fill('Floor 5');
  await expect(place).not.toHaveText('12 Lê Lợi');
  await desk('network', 'delay', 0);
  await expect(confirm).toBeEnabled();
  // Where the drag ends decides the name, so it is read from the page instead of being written
  // down here.
  const moved = (await place.textContent()) ?? '';
  await confirm.click();
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  await page.getByText(moved).click();
  await expect(page.getByText('floor 5,')).toBeVisible();
});

test('a customer saves an address, and the way back closes the map first', async ({ page, desk }) => {
  await page.goto('/');
  await expect(page.getByText('167 Bắc Nam')).toBeVisible();
  await desk('phone', 'signIn');
  await page.getByTestId('nav_address').click();
  await page.getByText('Add other address').click();
  await page.getByLabel('Title*').fill('Gym');
  const remarks = page.getByLabel('Address Remarks');
  await remarks.click();
  // The size that a keyboard leaves of a small phone.
  await page.setViewportSize({ width: 320, height: 300 });
  // Keys are pressed one by one, so a field that lost its focus when the page shrank would also
  // lose letters.
  await remarks.pressSequentially('ask at the desk');
  await expect(remarks).toHaveValue('ask at the desk');
  await expect(remarks).toBeFocused();
  await page.setViewportSize({ width: 375, height: 812 });
  await page.getByTestId('address_field').click();

  await expect(page.getByText('Add Address', { exact: true })).toBeVisible();
  // Several map buttons can be in the document at once, and a click on more than one match fails.
  // The last one is taken.
  await page.getByTestId('map_button').last().click();
  await expect(page.getByTestId('feature_address')).toHaveText('167 Bắc Nam');
  // Back may close only the map. The search field that is filled next belongs to the page below
  // it.
  await page.goBack();
  await page.getByPlaceholder("What's your location?").last().fill('landmark');
  await page.getByText('Landmark 81').click();
  // The remark from the form has come along to the map, although the place was chosen after it was
  // typed.
  await expect(page.getByTestId('detail_address')).toHaveValue('ask at the desk');
  // The second press of the double click must not confirm again or lead past the form, whose
  // button is pressed next.
  await page.getByTestId('confirm_button').dblclick();
  await page.getByText('ADD ADDRESS').click();
  await expect(page.getByText('Gym')).toBeVisible();
  await expect(page.getByText('Landmark 81, Ward 22')).toBeVisible();
});

test('the app ends at a keyboard that only covers the page, as on an iPhone', async ({ page }) => {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').tap();
  await page.getByTestId('map_button').tap();
  await page.getByTestId('detail_address').tap();
  // Imitates a keyboard that leaves `innerHeight` alone and shrinks only the visual viewport. With
  // an `innerHeight` of 800, a keyboard of 336 leaves 464.
  const showKeyboard = (height: number) =>
    page.evaluate((covered) => {
      // The property has to be configurable, because the second call defines it again on the same
      // object.
      Object.defineProperty(visualViewport, 'height', { configurable: true, value: innerHeight - covered });
      // Defining a property fires no event, so the app has to be told of the new height.
      visualViewport?.dispatchEvent(new Event('resize'));
    }, height);
  // The lower edge of the confirm button stands for the end of the app. Without a box it gives 0.
  const findEnd = async () => {
    const { y = 0, height = 0 } = (await page.getByTestId('confirm_button').boundingBox()) ?? {};
    return y + height;
  };
  const end = await findEnd();
  await showKeyboard(336);
  // The layout follows the event a little later, hence the poll. The button has to rise by exactly
  // the height of the keyboard.
  await expect.poll(findEnd).toBe(end - 336);
  await showKeyboard(0);
  await expect.poll(findEnd).toBe(end);
});

test('a map that has lost the connection goes on by itself', async ({ page, context }) => {
  await page.goto('/');
  await page.getByText('167 Bắc Nam').click();
  await page.getByTestId('map_button').click();
  const place = page.getByTestId('feature_address');
  await expect(place).toHaveText('167 Bắc Nam');
  // Name and tiles are there before the line is cut, so the message below can only come from the
  // drag.
  await expect(page.locator('.leaflet-tile-loaded').first()).toBeVisible();

  await context.setOffline(true);
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(20, 120, { steps: 5 });
  await page.mouse.up();
  await expect(place).toHaveText('Uh-oh! Network connection lost!');
  await context.setOffline(false);
  // Nothing is pressed after the connection is back: the map has to ask again on its own. Either
  // street will do for where the drag ends.
  await expect(place).toHaveText(/Bắc Nam|Trần Bạch Đằng/);
});

/**
 * Puts the first dish of one shop into the basket and presses Checkout. It doesn't wait for the
 * checkout to appear, so callers wait for something on it.
 */
async function openCheckout(page: Page, openLink: (link: string) => Promise<void>) {
  await openLink('merchant?merchantId=com-tam-co-ut');
  await page.getByTestId('merchant_dish_card').first().click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
  await page.getByRole('button', { name: /^Checkout · / }).click();
}

test('an order goes where the customer has chosen, whatever a second tab has found near the phone', async ({ page, context, desk, openLink }) => {
  await openAsLan(page, desk);
  await page.getByTestId('nav_address').click();
  await page.getByRole('button', { name: /^Work / }).click();
  await expect(page.getByTestId('nav_address')).toHaveText('Work');

  // Browsers of phones end the tabs in the background, and load them anew later.
  await page.goto('about:blank');
  // A tab of the same context shares `localStorage` with the first one, so what it finds can
  // overwrite what the first has stored.
  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByTestId('nav_address')).toHaveText('Home');
  // Waits until “Home” is really in the storage. If the tab closed earlier, the rest would prove
  // nothing.
  await expect.poll(() => second.evaluate(() => JSON.parse(localStorage.getItem('root') ?? '').slices.address.title)).toBe('Home');
  await second.close();

  await page.goto('/');
  // The shared storage now says “Home”, so “Work” has to come from something that the second tab
  // hasn't overwritten.
  await expect(page.getByTestId('nav_address')).toHaveText('Work');
  await openCheckout(page, openLink);
  await page.getByTestId('order_button').click();
  // The wait starts before the press that sends the order, and is awaited only after it. Otherwise
  // the request could be missed.
  const order = page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/orders'));
  const question = page.getByRole('dialog', { name: /^Tháp Tài chính Bitexco/ });
  await question.getByText('Deliver to this address').click();
  // The longitude comes first in `toLocation`: 106.7044, then the latitude 10.7716. Other fields
  // of the order are not compared.
  expect((await order).postDataJSON()).toMatchObject({ toAddressDetail: 'Quầy lễ tân', toLocation: [106.7044, 10.7716] });
});

test('a browser that knows only the town can’t vouch for the address, until it knows better', async ({ page, context, desk, openLink }) => {
  const home = { latitude: 10.7668822, longitude: 106.7255514 };
  // The accuracy is a radius in metres. It is set before the app is opened, so the app starts with
  // a position that could be 5 km off.
  await context.setGeolocation({ ...home, accuracy: 5000 });
  await openAsLan(page, desk);
  await openCheckout(page, openLink);
  const doubt = page.getByText('Are you sure your address is correct?');
  await expect(doubt).toBeVisible();
  await page.getByTestId('order_button').click();
  await page.getByText('Deliver to this address').waitFor();
  await page.getByText('Change address').click();
  await page.goBack();
  // The point stays the same and only the radius shrinks to 20 m, so the doubt goes because of the
  // accuracy alone.
  await context.setGeolocation({ ...home, accuracy: 20 });
  await expect(doubt).toBeHidden();
});

/** Runs in the page: the last position is always too old, as that of a laptop which hasn’t moved for a minute. */
function rest() {
  // This function is sent to the page as source text, so it can't use anything from the module
  // around it.
  const { geolocation } = navigator;
  // The browser's own methods need `geolocation` as their `this`, which they would lose as plain
  // variables.
  const [ask, watch] = [geolocation.getCurrentPosition.bind(geolocation), geolocation.watchPosition.bind(geolocation)];
  // `maximumAge` comes after the spread and so wins over what the app asks for: 0 accepts no
  // cached position.
  geolocation.getCurrentPosition = (tell, fail, options) => ask(tell, fail, { ...options, maximumAge: 0 });
  geolocation.watchPosition = (tell, fail, options) => watch(tell, fail, { ...options, maximumAge: 0 });
}

test('the map leads back to a device at rest', async ({ page }) => {
  // Scripts of this kind run at the next load of a page, so it is added before `findOnMap` opens
  // one.
  await page.addInitScript(rest);
  const place = await findOnMap(page);
  await expect(page.locator('.leaflet-tile-loaded').first()).toBeVisible();
  await page.getByRole('button', { name: 'Use your current location' }).click();
  await expect(place).toHaveText('167 Bắc Nam');
});

test('a link leads on from an open map', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await page.getByTestId('nav_address').click();
  await page.getByTestId('map_button').click();
  await expect(page.getByTestId('feature_address')).toBeVisible();
  await openLink('express');
  await expect(page.getByText('Recent bookings')).toBeVisible();
});

test('a checkout from a link also takes the place of the map on which the last one’s address was chosen', async ({ page, desk, openLink }) => {
  await openAsLan(page, desk);
  await openLink('basket?merchantId=pho-hai-ba');
  await page.getByTestId('address').click();
  await page.getByTestId('map_button').click();
  await expect(page.getByTestId('feature_address')).toBeVisible();
  await openLink('basket?merchantId=tra-sua-may');
  await expect(page.getByTestId('order_button')).toBeVisible();
  // A single Back reaches a page with the cart badge, so neither the map nor the first checkout
  // has stayed in between.
  await page.goBack();
  await expect(page.getByTestId('cart_badge')).toBeVisible();
});

/** Lan gives “Home” another floor on her laptop. */
async function changeFloor(request: APIRequestContext, floor: string) {
  const lan = { phone: '+84901234567', password: 'phobo123' };
  const { user, token } = await (await request.post('/v3/auth/users/login', { data: lan })).json();
  // The address is sent back whole with only the remark replaced. This relies on “Home” being the
  // first saved address, since the URL names `lan-home`.
  const home = { ...user.savedAddresses[0], remark: floor };
  await expect(await request.put('/v3/users/lan/addresses/lan-home', { headers: { 'x-access-token': token }, data: home })).toBeOK();
}

test('the checkout knows the new floor of “Home” before ORDER can be pressed', async ({ page, desk, openLink, request }) => {
  await openAsLan(page, desk);
  await openLink('merchant?merchantId=pho-hai-ba');
  const open = page.getByRole('button', { name: /^Checkout · / });
  await expect(open).toBeVisible();
  // The shop is already open, so the page still knows the old floor when Checkout is tapped.
  await changeFloor(request, 'Floor 9');
  // What waits for the end of the transition isn't asked for yet.
  await stopClock(page);
  await open.tap();
  await expect(page.getByTestId('address_detail')).toHaveText('Floor 9');
  // The new floor is there while ORDER is still disabled, so nobody can order with the old one on
  // the screen.
  await expect(page.getByTestId('order_button')).toBeDisabled();
});

test('only a note that was typed for this order stays when “Home” gets another floor', async ({ page, desk, openLink, request }) => {
  await openAsLan(page, desk);
  // The promise runs its function at once, so `release` is the real one before anything can call
  // it.
  let release = () => {};
  const isChanged = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Holds back the customer's data until `release` is called. After that the promise stays
  // resolved, and later requests pass without waiting.
  await page.route('**/v3/users/lan', async (route) => {
    await isChanged;
    await route.continue();
  });
  await openLink('basket?merchantId=pho-hai-ba');
  const note = page.getByTestId('address_detail');
  const field = page.getByRole('textbox', { name: 'ex. building, floor, unit' });
  const confirm = async () => {
    await page.getByTestId('confirm_button').click();
    await expect(field).toBeHidden();
  };
  const comeBack = async () => {
    await page.goBack();
    await openLink('basket?merchantId=pho-hai-ba');
  };

  await note.click();
  await expect(field).toHaveValue('Tầng 7, gọi trước khi lên');
  // The floor changes while the page's request is held, so its answer brings “Floor 8” into the
  // field that is already open.
  await changeFloor(request, 'Floor 8');
  release();
  await expect(field).toHaveValue('Floor 8');
  // Confirmed without typing, so it remains the remark of “Home” and gives way to “Floor 9” below.
  await confirm();
  await changeFloor(request, 'Floor 9');
  await comeBack();
  await expect(note).toHaveText('Floor 9');

  await note.click();
  await field.fill('Gate 2');
  await confirm();
  await changeFloor(request, 'Floor 10');
  // Listening starts before the checkout is opened again, so that the answer can't slip by.
  const known = page.waitForResponse('**/v3/users/lan');
  await comeBack();
  // Only once the answer with “Floor 10” is in does it mean something that the typed note is still
  // there.
  await known;
  await expect(note).toHaveText('gate 2');
});

test('the old floor stays behind when “Home” moves, and a floor stays with its place', async ({ page, desk }) => {
  // Makes 12 Lê Lợi known to the app before signing in, so that it can be picked from the list
  // later.
  await findOnMap(page);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByTestId('nav_address')).toHaveText('12 Lê Lợi');
  await desk('phone', 'signIn');
  await page.getByTestId('nav_address').click();
  await page.getByText('Edit', { exact: true }).click();
  const note = page.getByLabel('Address Remarks');
  const moveTo = async (place: string) => {
    await page.getByTestId('address_field').click();
    await page.getByText(place).last().click();
    await expect(page.getByTestId('address_field')).toContainText(place);
  };

  await page.getByRole('button', { name: /^Home / }).click();
  await expect(note).toHaveValue('Tầng 7, gọi trước khi lên');
  await moveTo('12 Lê Lợi');
  // The old remark described the way at the old place, so it goes when the place changes.
  await expect(note).toHaveValue('');
  await note.fill('Floor 3');
  // The same place is picked again, so the note has no reason to go.
  await moveTo('12 Lê Lợi');
  await expect(note).toHaveValue('Floor 3');
});
