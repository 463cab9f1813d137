/*
 * Tries out sheets, dialogs and embedded web pages on the kit page, which each test opens at its
 * overlays. The web page tests look into the frame and at the app around it, since both have a
 * part in going back, closing and passing on data.
 */
import type { Locator } from '@playwright/test';
import { expect, test, waitForToast } from './test';

test.beforeEach(async ({ page }) => {
  await page.goto('/?kit');
  await page.getByRole('button', { name: 'Overlays' }).click();
});

test('a sheet closes by its button, beside it and by Escape', async ({ page }) => {
  const sheet = page.getByRole('dialog', { name: 'Door to door' });
  // The ways are functions, so each runs only when its turn comes, on a newly opened sheet. The
  // point at 100, 40 lies outside the sheet.
  const ways = [() => sheet.getByTestId('close_button').click(), () => page.mouse.click(100, 40), () => page.keyboard.press('Escape')];
  for (const close of ways) {
    await page.getByRole('button', { name: 'Short' }).click();
    await expect(sheet).toBeVisible();
    await close();
    await expect(sheet).toBeHidden();
  }
});

test('a dialog takes one answer, however fast a person taps', async ({ page }) => {
  await page.getByRole('button', { name: 'Row' }).click();
  await page.getByRole('button', { name: 'Clear' }).dblclick();
  await waitForToast(page, 'Answer: confirm');
  // The second tap may land after the dialog has gone. It must not leave the page beneath.
  await expect(page.getByRole('button', { name: 'Overlays' })).toBeVisible();
});

test('only the service’s own pages can talk with the app', async ({ page }) => {
  const frame = page.frameLocator('iframe');
  await page.getByRole('button', { name: 'The service’s own' }).click();
  // Called again after each change of page, because a newly loaded document has to be given the
  // data anew.
  const isTalking = () => expect(frame.locator('#globals')).toContainText('"appName": "ZORBIN"');
  await isTalking();

  await frame.getByRole('link', { name: 'Help centre' }).click();
  // As soon as the bar shows the page's title, the back button works for it.
  await expect(page.getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  await page.goBack();
  await isTalking();
  // The button closes the screen, whatever steps the page has taken by itself.
  const body = frame.locator('body');
  await body.evaluate(() => location.assign('?again'));
  // The evaluation returns before the new address has loaded, so the test polls until the frame
  // has arrived there.
  await expect.poll(() => body.evaluate(() => location.search)).toBe('?again');
  await isTalking();
  await frame.getByRole('button', { name: 'Close this page' }).click();
  await expect(page.locator('iframe')).toBeHidden();

  await page.getByRole('button', { name: 'Somebody else’s' }).click();
  await expect(frame.locator('#customer')).toHaveText('"nothing"');
});

/**
 * A press on the button fires a submit event, but a script's call of submit() does not. Both have
 * to reach the app, so listening for the event alone wouldn't do.
 */
const ways = {
  'a customer': (form: Locator) => form.getByRole('button', { name: 'Sign up' }).click(),
  'the page itself': (form: Locator) => form.evaluate((element: HTMLFormElement) => element.submit()),
};
// Each entry becomes a test of its own, named after its key.
for (const [who, send] of Object.entries(ways)) {
  test(`the app learns that a form was sent by ${who}`, async ({ page }) => {
    await page.getByRole('button', { name: 'A form' }).click();
    const form = page.frameLocator('iframe').locator('form');
    await form.getByLabel('Company').fill('Pho');
    await form.getByLabel('Phone').fill('0901234567');
    await send(form);
    await waitForToast(page, 'formResponse?company=Pho');
  });
}
