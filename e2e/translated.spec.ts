/*
 * Plays a browser's translator and checks that the app's later changes still reach the screen.
 * `translatePage` swaps each text node for a `font` element, so an app that goes on writing to its
 * old node would change something that nobody sees. The journey therefore revisits texts that
 * change in place: suggestions, a basket's count and a dish's amount.
 */
import { expect, fillSignUp, openLogin, test, waitForCustomer } from './test';

/** Runs in the page and does what a browser’s translator does: each text is taken out, and comes back in elements of the translator. */
function translatePage() {
  const translate = (part: Node) => {
    const walker = document.createTreeWalker(part, NodeFilter.SHOW_TEXT);
    // A tree walker doesn't return its own root, so a text that was itself added or changed is put
    // in by hand.
    const texts = part instanceof Text ? [part] : [];
    // The texts are collected first, because replacing the walker's current node would cut it off
    // from the rest of the tree.
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts) {
      // Skipping `font` also ends the loop: the observer reports the elements added below, and
      // without this check they would be wrapped again and again.
      if (!text.data.trim() || !text.parentElement || text.parentElement.closest('script, style, textarea, svg, font')) continue;
      const words = document.createElement('font');
      words.textContent = text.data;
      text.replaceWith(words);
    }
  };
  new MutationObserver((changes) => {
    // Added nodes matter when children change. When a text changes, the target is that text
    // itself.
    for (const { type, target, addedNodes } of changes) for (const part of type === 'childList' ? addedNodes : [target]) translate(part);
  }).observe(document, { childList: true, subtree: true, characterData: true });
}

test('a page that the browser translates still shows what changes, from the sign-up to the basket', async ({ page, openLink }) => {
  await page.addInitScript(translatePage);
  await page.goto('/');
  await openLogin(page);
  await fillSignUp(page);
  await page.getByRole('button', { name: 'Complete' }).click();
  await waitForCustomer(page, 'Hoàng Gia Bảo');

  await openLink('search/merchant');
  const field = page.getByTestId('search_field');
  await field.fill('com t');
  await expect(page.getByText('Cơm tấm sườn', { exact: true })).toBeVisible();
  await field.fill('com tam');
  // The typed part of each suggestion is grey.
  await expect(page.getByText('tấm', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('Cơm tấm sườn', { exact: true })).toBeVisible();

  await openLink('merchant?merchantId=com-tam-co-ut');
  const dish = page.getByTestId('dish_item_card').first();
  await dish.click();
  await page.getByRole('button', { name: /^Add ?· / }).click();
  await expect(dish).toContainText('1x');
  await page.getByRole('button', { name: 'Basket, 1 Item' }).click();
  await page.getByRole('button', { name: 'One more' }).click();
  await expect(page.getByText('2 Items')).toBeVisible();
  await page.goBack();
  // The same card said `1x` before the basket changed, so its text has to be renewed after it was
  // translated.
  await expect(dish).toContainText('2x');
});
