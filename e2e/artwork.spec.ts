/*
 * Opens the page of the kit and checks that its drawings are really visible, arrive after a lost
 * connection, and act as buttons when they should. The first test measures shapes in the page and
 * collects failed requests and errors along the way. The others look at single drawings and at a
 * counter of presses.
 */
import { expect, test } from './test';

test('every icon and picture of the kit is there', async ({ page }) => {
  const failures: string[] = [];
  // Both listeners are set before the page is opened, so that failures during its start count too.
  page.on('pageerror', (error) => failures.push(error.message));
  page.on('response', (response) => response.status() >= 400 && failures.push(response.url()));

  await page.goto('/?kit');
  const unseen = () =>
    page.locator('svg').evaluateAll((drawings) =>
      drawings.flatMap((drawing) => {
        // A drawing counts as seen when the box of at least one shape overlaps its own box;
        // touching an edge isn't enough. For the others the text around them is returned, so a
        // failure names the icon.
        const area = drawing.getBoundingClientRect();
        const shapes = [...drawing.querySelectorAll('path, circle, rect, image')].map((shape) => shape.getBoundingClientRect());
        const isSeen = shapes.some(
          ({ left, right, top, bottom }) => left < area.right && right > area.left && top < area.bottom && bottom > area.top,
        );
        return isSeen ? [] : [drawing.parentElement?.parentElement?.parentElement?.textContent];
      }),
    );
  // `evaluateAll` doesn't wait for elements, so the list has to be there first.
  await expect(page.getByText('WelcomeTextVi')).toBeAttached();
  expect(await unseen()).toEqual([]);

  await page.getByText('Pictures', { exact: true }).click();
  await expect(page.getByText('img_error_cat')).toBeAttached();
  await page.waitForLoadState('networkidle');
  expect(await unseen()).toEqual([]);
  expect(failures).toEqual([]);
});

test('a picture that the connection has kept back comes with it', async ({ page, context }) => {
  await page.goto('/?kit');
  // The kit is loaded before the line is cut, so only the pictures are held back.
  await expect(page.getByText('WelcomeTextVi')).toBeAttached();
  await context.setOffline(true);
  await page.getByText('Pictures', { exact: true }).click();
  const picture = page.getByText('img_error_cat').locator('..').locator('svg');
  await expect(picture).toHaveCSS('opacity', '0');
  await context.setOffline(false);
  await expect(picture).toHaveCSS('opacity', '1');
});

test('an icon is a button when it is given something to do', async ({ page }) => {
  await page.goto('/?kit');
  const presses = page.getByTestId('icon_presses');
  await page.getByTestId('icon_button').click();
  await expect(presses).toHaveText('1');
  // Without `force` the click would wait for the icon to become enabled.
  await page.getByTestId('icon_disabled').click({ force: true });
  await expect(presses).toHaveText('1');

  const unknown = page.getByTestId('icon_unknown');
  await expect(unknown.locator('svg')).toHaveCount(0);
  // An unknown name draws nothing, but the press around it still counts: 1 becomes 2.
  await unknown.locator('..').click();
  await expect(presses).toHaveText('2');

  // The drawing contains another colour, which `fill` replaces.
  await expect(page.getByTestId('icon_button').locator('path')).toHaveAttribute('fill', '#26BBC3');
});
