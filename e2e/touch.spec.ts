import { expect, openAsLan, test } from './test';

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
    const inFront = document.elementFromPoint(left + width / 2, top + height / 2);
    if (!element.contains(inFront) || element.ariaDisabled === 'true') return [];
    // Parts that stand out, such as an invisible layer, can be pressed too, and so can a label.
    const area = element.closest('label') ?? element;
    const parts = [area, ...area.querySelectorAll('*')].map((part) => part.getBoundingClientRect());
    const wide = Math.max(...parts.map(({ right }) => right)) - Math.min(...parts.map((part) => part.left));
    const high = Math.max(...parts.map(({ bottom }) => bottom)) - Math.min(...parts.map((part) => part.top));
    const labels = [element, ...element.querySelectorAll('[aria-label], [alt]')].map(
      (part) => part.getAttribute('aria-label') ?? part.getAttribute('alt'),
    );
    const name = element.textContent.trim() || labels.find(Boolean);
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
  expect(Object.entries(unfit).filter(([, found]) => found.length > 0)).toEqual([]);
});
