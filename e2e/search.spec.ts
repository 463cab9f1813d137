/*
 * Follows a customer from typed letters to suggestions, results, menus and collections, and back
 * again. Each test starts on a loaded home screen and goes on by openLink or a press there. Many
 * checks concern what stays and what goes: sorts, filters, recommendations and past searches when
 * screens are stacked, left or replaced. Where an old list may still be showing, the checks repeat
 * until the new one has come.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './test';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
});

const field = (page: Page) => page.getByTestId('search_field');
/**
 * A name otherwise matches as a part of longer ones, so a press on a dish could find several
 * buttons.
 */
const choose = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('three letters lead to a bowl of noodles, and are remembered', async ({ page, openLink }) => {
  await openLink('search/merchant');
  await expect(page.getByText('What’s hot right now?')).toBeVisible();
  await expect(field(page)).toBeFocused();
  // Typed key by key and without accents, yet the suggestion chosen next has them.
  await field(page).pressSequentially('pho');
  await choose(page, 'Phở tái');
  // The mark makes the s optional, so the count may be one or many.
  await expect(page.getByText(/Restaurants? Found/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Phở Hai Bà: 20% off' })).toBeVisible();

  await page.getByText('Fresh beef, sliced thin and cooked in the bowl').first().click();
  await expect(page.getByText('Any note for store?')).toBeVisible();
  // Two steps back are needed to reach the results: from the dish to the menu, and from the menu
  // to the list.
  await page.goBack();
  await expect(page.getByTestId('merchant_dish_card').first()).toBeVisible();
  await page.goBack();
  await page.getByTestId('clear').click();
  await expect(page.getByText('Recent searches')).toBeVisible();
  await choose(page, 'Phở tái');
  await expect(field(page)).toHaveValue('Phở tái');
  await expect(page.getByText(/Restaurants? Found/)).toBeVisible();
});

test('an advertisement opens its merchant’s page outside the app, which leads to the menu', async ({ page, context, openLink }) => {
  await openLink('search/merchant');
  await field(page).pressSequentially('pho');
  await choose(page, 'Phở tái');
  // The wait for the new page is set up along with the press; begun afterwards, it could miss a
  // page that opens at once.
  const [site] = await Promise.all([context.waitForEvent('page'), choose(page, 'Phở Hai Bà: 20% off')]);
  await expect(site.getByRole('heading', { name: 'Phở Hai Bà' })).toBeVisible();
  await choose(site, 'Order now');
  await expect(site.getByTestId('merchant_dish_card').first()).toBeVisible();
});

test('one pause in typing asks for suggestions once, with the accents in their letters', async ({ page, openLink }) => {
  const asked: (string | null)[] = [];
  // Listens before the search opens, so no question for suggestions can slip by uncounted.
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/auto-complete')) asked.push(searchParams.get('prefix'));
  });
  await openLink('search/merchant');
  await field(page).evaluate((input: HTMLInputElement) => {
    // The setter comes from the prototype, passing by one that a framework may have put on the
    // element to track its value. With that one, the event below could be taken for no change.
    const write = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;
    // The eight texts are written in a single run inside the page, so there is no pause between
    // them and only the last deserves a question.
    for (const text of ['b', 'bu', 'bú', 'bún', 'bún c', 'bún ch', 'bún cha', 'bún chả']) {
      // NFD takes accents off their letters: “bún chả” grows from 7 characters to 9. The question
      // must carry the composed form again.
      write?.call(input, text.normalize('NFD'));
      input.dispatchEvent(new Event('input', { bubbles: true }));
    }
  });
  // Suggestions on screen mean that the question has been answered, so the list of questions can
  // be compared.
  await expect(page.getByTestId('take_keyword').first()).toBeVisible();
  expect(asked).toEqual(['bún chả']);
});

test('results follow the sorts and filters, and what was mistyped is mended', async ({ page, openLink, desk }) => {
  await openLink('search/merchant');
  await field(page).fill('tra suaa');
  await field(page).press('Enter');
  await expect(page.getByText('Showing result for “trà sữa”')).toBeVisible();

  await field(page).fill('banh mi');
  await field(page).press('Enter');
  await page.getByRole('button', { name: 'Best match' }).click();
  await page.getByRole('radio', { name: 'Nearest' }).click();
  await choose(page, 'View results');
  // Until the answer comes, the list may still be the one before.
  await expect(async () => {
    // Reads the number at the start of each text and drops the unit after it.
    const kilometres = (await page.getByTestId('distance').allTextContents()).map(Number.parseFloat);
    // A list of one or none is in order by itself and would pass without any sorting.
    expect(kilometres.length).toBeGreaterThan(1);
    // toSorted makes a copy. Sorting in place would change the list it is compared with, and the
    // check could never fail.
    expect(kilometres).toEqual(kilometres.toSorted((one, other) => one - other));
  }).toPass();

  // The failure is switched on before the filter, so it is the new question that fails and not the
  // list already shown.
  await desk('network', 'failure', '500');
  await page.getByRole('switch', { name: 'Promotions' }).click();
  await expect(page.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await desk('network', 'failure', 'none');
});

test('the baskets float beside the end of a list, not over it, and make way for suggestions', async ({ page, openLink, desk }) => {
  await desk('phone', 'signIn');
  await openLink('search/merchant');
  await field(page).fill('phở');
  // The baskets are looked for once suggestions are there; sooner, hidden could merely mean not
  // drawn yet.
  await expect(page.getByTestId('take_keyword').first()).toBeVisible();
  await expect(page.getByTestId('cart_button')).toBeHidden();
  await field(page).press('Enter');
  await expect(page.getByTestId('cart_button')).toBeVisible();
  const last = page.getByText('Dried rice noodles').last();
  // Hovering scrolls the last result into view and leaves the pointer on the list, which then gets
  // the wheel.
  await last.hover();
  await page.mouse.wheel(0, 20_000);
  const basket = await page.getByTestId('cart_button').boundingBox();
  // Allows 60 pixels from the text's top edge downwards: with the text at 500, the baskets must
  // start below 560. Repeated, because scrolling takes a moment to settle.
  await expect.poll(async () => ((await last.boundingBox())?.y ?? 0) + 60).toBeLessThan(basket?.y ?? 0);
});

test('a collection recommends more of what was opened from it', async ({ page, openLink }) => {
  await openLink('collections/noodles?from=iconSection');
  await expect(page.getByRole('heading', { name: 'A steaming bowl' })).toBeVisible();
  await page.getByTestId('Bún Riêu Cô Sáu Gánh').click();
  await expect(page.getByTestId('merchant_dish_card').first()).toBeVisible();
  // The recommendations are looked for on the way back, after a merchant has been opened from the
  // list.
  await page.goBack();
  await expect(page.getByText('You may also like')).toBeVisible();
  await page.getByText('See all').click();
  await expect(page.getByText('Not what you have in mind?')).toBeVisible();
});

test('a link from one collection to another leaves the filters and recommendations behind', async ({ page, openLink }) => {
  await openLink('collections/noodles?from=iconSection');
  await page.getByTestId('Bún Riêu Cô Sáu Gánh').click();
  await expect(page.getByTestId('merchant_dish_card').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByText('You may also like')).toBeVisible();
  const openNow = page.getByRole('switch', { name: 'Open now' });
  await openNow.click();
  await expect(openNow).toBeChecked();

  await openLink('collections/loved');
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  // This merchant belongs to the new collection too. Its presence shows that the list has arrived
  // before the next two checks look for what should be gone.
  await expect(page.getByTestId('Bún Riêu Cô Sáu Gánh')).toBeVisible();
  await expect(openNow).not.toBeChecked();
  await expect(page.getByText('You may also like')).toBeHidden();
});

test('a list keeps its sort and filter while a link has opened another one above it, which has none', async ({ page, openLink }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /^Loved around here/ }).click();
  await page.getByRole('button', { name: 'Best match' }).click();
  await page.getByRole('radio', { name: 'Nearest' }).click();
  await choose(page, 'View results');
  // The sort button bears the name of the chosen sort, so finding it by this name proves the
  // choice.
  const nearest = page.getByRole('button', { name: 'Nearest' });
  await expect(nearest).toBeVisible();
  const openNow = page.getByRole('switch', { name: 'Open now' });
  await openNow.click();
  await expect(openNow).toBeChecked();
  await openLink('collections/noodles');
  await expect(page.getByRole('heading', { name: 'A steaming bowl' })).toBeVisible();
  // A locator searches anew at each use and roles leave out hidden elements, so the same variable
  // now means the switch of the list on top.
  await expect(openNow).not.toBeChecked();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Loved around here' })).toBeVisible();
  // The lower list must have kept its own choices, untouched by the one that was opened above it.
  await expect(openNow).toBeChecked();
  await expect(nearest).toBeVisible();
});
