import { spawn } from 'node:child_process';
import { test as base, expect, type FrameLocator, type Locator, type Page } from '@playwright/test';
import { passOnboarding } from './passOnboarding';

export { expect };

/** Sets a field of an area at the desk, or presses one of its buttons. */
export type Desk = (area: string, control: string, value?: unknown) => Promise<void>;

/** What alerts, toasts above all, have said on each page since the last toast that its journey has waited for. */
const alerts = new WeakMap<Page, readonly string[]>();

/** A page's line to its journey. */
declare const keepAlert: (words: string) => void;

/** Runs in each page. Toasts are remembered, because a busy machine may look only when they have gone. */
function keepAlerts() {
  const keep = (changes: readonly MutationRecord[]) => {
    for (const part of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(part instanceof Element)) continue;
      for (const { role, textContent } of [part, ...part.querySelectorAll('[role=alert]')]) if (role === 'alert') keepAlert(textContent);
    }
  };
  new MutationObserver(keep).observe(document, { childList: true, subtree: true });
}

type Fixtures = {
  baseURL: string;
  desk: Desk;
  /** Opens a link into the app: `openLink('merchant?merchantId=pho-hai-ba')`. */
  openLink: (link: string) => Promise<void>;
  /** Whether the app starts for the first time, with the welcome screen instead of home. */
  isNewPhone: boolean;
};

/** A journey with its own local service, which starts with the seed data. All merchants are open, and orders and parcels wait for the journey. */
export const test = base.extend<Fixtures, { service: string }>({
  isNewPhone: [false, { option: true }],
  context: async ({ browser, context, isNewPhone }, use) => {
    if (!isNewPhone) await context.addInitScript(passOnboarding);
    await context.exposeBinding('keepAlert', ({ page }, words: string) => void alerts.set(page, [...(alerts.get(page) ?? []), words]));
    await context.addInitScript(keepAlerts);
    await use(context);
    // Other phones that the journey has opened would keep running, and the desk would place the next journey's orders for their customers.
    for (const other of browser.contexts()) if (other !== context) await other.close();
  },
  /** CI keeps only the log, so a failed journey prints the texts on each screen, and the browser's errors. */
  page: async ({ browser, page }, use, info) => {
    // Playwright's own `goBack` looks up the last entry and then goes there: if the app itself goes there meanwhile, that Back is lost.
    page.goBack = async () => {
      // The page answers first, because a page that is left may not answer any more.
      await Promise.all([page.waitForEvent('framenavigated'), page.evaluate(() => void setTimeout(() => history.back()))]);
      return null;
    };
    await use(page);
    // A journey can end while a changed answer is still on its way.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    if (info.status === info.expectedStatus) return;
    for (const open of browser.contexts().flatMap((context) => context.pages())) {
      const messages = (await open.consoleMessages()).filter((message) => message.type() === 'error');
      const errors = [...(await open.pageErrors()), ...messages.map((message) => message.text())];
      console.log(`✘ ${info.title}. On the screen:\n${await open.ariaSnapshot()}\nIn the browser’s log:\n${errors.join('\n') || 'no errors'}\n`);
    }
  },
  service: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner needs this pattern to find the names of fixtures.
    async ({}, use) => {
      const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], { env: { ...process.env, PORT: '0' } });
      child.stderr.pipe(process.stderr);
      const address = await new Promise<string>((resolve, reject) => {
        child.stdout.on('data', (text) => {
          const [found] = String(text).match(/http:\/\/localhost:\d+/) ?? [];
          if (found) resolve(found);
        });
        child.once('exit', () => reject(new Error('The local service has ended.')));
      });
      await use(address);
      child.kill();
    },
    { scope: 'worker', timeout: 240_000 },
  ],
  baseURL: async ({ service }, use) => {
    await fetch(`${service}/desk/reset`, { method: 'POST' });
    const turnOn = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: '{"value":true}' };
    for (const toggle of ['merchant/isOpenDayAndNight', 'order/isByHand', 'express/isByHand'])
      await fetch(`${service}/desk/controls/${toggle}`, turnOn);
    await use(service);
  },
  desk: async ({ baseURL, request }, use) => {
    await use(async (area, control, value) => {
      const answer = await request.post(`${baseURL}/desk/controls/${area}/${control}`, { data: { value } });
      await expect(answer, `the desk’s ${area}/${control}`).toBeOK();
    });
  },
  openLink: async ({ desk }, use) => {
    await use(async (link) => {
      await desk('phone', 'link', `zorbin://${link}`);
      await desk('phone', 'openLink');
    });
  },
});

/** Opens home, and signs Lan in. Her baskets come last. */
export async function openAsLan(page: Page, desk: Desk) {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await desk('phone', 'signIn');
  await expect(page.getByTestId('cart_badge')).toHaveText('4');
}

/** Scrolls to a row, also when its list is drawn anew at the same moment. */
export const scrollTo = (row: Locator) => expect(() => row.scrollIntoViewIfNeeded({ timeout: 1000 })).toPass();

/** Waits for a toast, which may have gone again by now. Each one counts once, so a later call needs a new one. */
export async function waitForToast(page: Page, words: string) {
  const read = () => alerts.get(page) ?? [];
  await expect.poll(() => read().join('\n'), 'toasts').toContain(words);
  const found = read().findIndex((alert) => alert.includes(words));
  alerts.set(page, read().slice(found + 1));
}

/** Stops the page's clock, so that a message that soon disappears can be read and pressed. `page.goBack` needs a running clock. */
export const stopClock = (page: Page) => page.clock.pauseAt(Date.now());

/** Waits until the customer is signed in, as their own page shows. */
export async function waitForCustomer(page: Page | FrameLocator, name: string) {
  await page.getByRole('button', { name: 'My Page' }).click();
  await expect(page.getByTestId('profile_card')).toContainText(name);
  // The name appears a moment before the session is restored.
  await expect(page.getByText('Membership program')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
}

/** The phone's language changes while the app is open. */
export const changeLanguage = (page: Page, tag: string) =>
  page.evaluate((language) => {
    Object.defineProperty(navigator, 'languages', { value: [language], configurable: true });
    dispatchEvent(new Event('languagechange'));
  }, tag);

/** Opens the field for a phone number, starting from home. */
export async function openLogin(page: Page) {
  await page.getByRole('button', { name: 'My Page' }).click();
  await page.getByText('Sign in', { exact: true }).click();
  await page.getByText('Phone number', { exact: true }).click();
}

type Message = { readonly code: string; readonly link: string };

/** The newest message that the service has sent. */
export async function readOutbox(page: Page) {
  const messages: readonly Partial<Message>[] = await (await page.request.get('/desk/outbox')).json();
  return { ...messages[0] };
}

/** The steps of a sign-up, from the phone number to the e-mail address. */
export async function fillSignUp(page: Page) {
  const goOn = () => page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0912345678');
  await goOn();
  await expect(page.getByRole('textbox', { name: 'Enter code' })).toBeFocused();
  await page.keyboard.insertText((await readOutbox(page)).code ?? '');
  await page.getByRole('textbox', { name: 'Your full name' }).fill('Hoàng Gia Bảo');
  await goOn();
  await page.getByRole('textbox', { name: 'Password' }).fill('caolau99');
  await goOn();
  await page.getByRole('textbox', { name: 'Email' }).fill('bao@example.com');
}
