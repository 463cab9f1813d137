import type { Route } from '@playwright/test';
import { expect, fillSignUp, openLogin, readOutbox, test, waitForCustomer } from './test';

const home = 'Loved around here';

test.describe('on a new phone', () => {
  test.use({ isNewPhone: true });

  test('a new customer signs up with a code, and is taken home', async ({ page }) => {
    await page.goto('/');
    await page.getByText('Phone number', { exact: true }).click();
    await page.getByRole('textbox', { name: 'Phone number' }).fill('0912345678');
    await page.getByRole('button', { name: 'Continue' }).click();

    const code = page.getByRole('textbox', { name: 'Enter code' });
    await expect(code).toBeFocused();
    await page.keyboard.type('12345');
    await expect(page.getByRole('button', { name: 'Verify' })).toBeDisabled();
    await code.click({ position: { x: 12, y: 12 } });
    await page.keyboard.type('6');
    await expect(code).toHaveValue('123456');
    await expect(page.getByRole('alert')).toHaveText('That isn’t the code. Please check the message again.');
    await page.keyboard.insertText((await readOutbox(page)).code ?? '');

    await page.getByRole('textbox', { name: 'Your full name' }).fill('Hoàng Gia Bảo');
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('textbox', { name: 'Password' }).fill('caolau99');
    await page.getByRole('button', { name: 'Continue' }).click();
    const email = page.getByRole('textbox', { name: 'Email' });
    const refuseVaguely = async (route: Route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { ...(await response.json()), message: 'Bad Request' } });
    };
    await page.route('**/auth/users/register', refuseVaguely, { times: 1 });
    await email.fill('lan@zorbin.example');
    await page.getByRole('button', { name: 'Complete' }).click();
    await expect(page.getByRole('alert')).toHaveText('This email address is already in use.');
    await email.fill('bao@example.com');
    await page.getByRole('button', { name: 'Complete' }).click();

    await expect(page.getByRole('heading', { name: home })).toBeVisible();
    await waitForCustomer(page, 'Hoàng Gia Bảo');
  });

  test('a new customer can look around without signing in', async ({ page }) => {
    await page.goto('/');
    await page.getByText('Later, let me explore the food first.').click();
    await expect(page.getByRole('heading', { name: home })).toBeVisible();
    await page.reload();
    await expect(page.getByRole('heading', { name: home })).toBeVisible();
  });

  test('a customer who reads the welcome at leisure finds home complete, and the rider’s messages later on', async ({ page, desk, openLink }) => {
    await page.goto('/');
    const explore = page.getByText('Later, let me explore the food first.');
    await expect(explore).toBeVisible();
    // By then the app has loaded in advance what it knows of. Home and the order have parts that it learns of only when they open.
    await page.waitForTimeout(30_000);
    await explore.tap();
    await expect(page.getByRole('heading', { name: home })).toBeVisible();
    await desk('phone', 'signIn');
    await expect(page.getByRole('button', { name: /^Membership program Silver/ })).toBeVisible();

    await desk('order', 'kind', 'own rider');
    await desk('order', 'place');
    await desk('order', 'step');
    await desk('order', 'step');
    await openLink('orderstatus?orderId=order-61');
    await expect(page.getByTestId('rider_chat')).toBeVisible();
    await desk('chat', 'write');
    await expect(page.getByTestId('rider_chat').locator('..')).toContainText('1');
  });
});

test('a customer signs in, stays so, and signs out', async ({ page, context }) => {
  await page.goto('/');
  await openLogin(page);
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0907654321');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill('banhmi124');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByRole('alert')).toHaveText('The password you entered is incorrect.');
  await page.getByRole('textbox', { name: 'Password' }).fill('banhmi123');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByText('Trần Quang Minh')).toBeVisible();
  // The way back skips the screens of the sign-in.
  await expect.poll(() => page.evaluate(() => history.state)).toEqual({ place: 1 });

  // The tokens are stored a moment after the customer is signed in.
  await expect.poll(async () => JSON.stringify(await context.storageState({ indexedDB: true }))).toContain('"secret"');
  await page.reload();
  await expect(page.getByTestId('profile_card')).toContainText('Trần Quang Minh');
  await expect(page.getByText('Membership program')).toBeHidden();
  await page.getByText('Trần Quang Minh').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Sign in', { exact: true })).toBeVisible();
});

test('a customer stays signed in where the browser doesn’t answer the first requests for the tokens', async ({ page, context, desk }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await desk('phone', 'signIn');
  await expect.poll(async () => JSON.stringify(await context.storageState({ indexedDB: true }))).toContain('"secret"');
  await page.addInitScript(() => {
    const open = indexedDB.open.bind(indexedDB);
    let asked = 0;
    indexedDB.open = (...database) => {
      asked += 1;
      return asked === 1 ? ({} as IDBOpenDBRequest) : open(...database);
    };
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = () => {
      IDBDatabase.prototype.transaction = transaction;
      return { objectStore: () => ({ get() {} }), abort() {} } as unknown as IDBTransaction;
    };
  });
  await page.reload();
  await waitForCustomer(page, 'Nguyễn Thị Lan');
});

test('a customer stays signed in when the browser refuses the page its databases, as iPhones do after a while', async ({ page, desk }) => {
  await page.goto('/');
  await page.getByText('Phở Hai Bà').first().waitFor();
  await desk('phone', 'signIn');
  await waitForCustomer(page, 'Nguyễn Thị Lan');
  // The second time this also happens to the frame that the app has used since the first.
  for (let loss = 1; loss <= 2; loss += 1) {
    await page.evaluate(() => {
      const frames = [...document.querySelectorAll('iframe')].map(({ contentWindow }) => contentWindow as Window);
      for (const { indexedDB } of [window, ...frames])
        indexedDB.open = () => {
          const request = { error: new DOMException('Connection lost', 'UnknownError') } as IDBOpenDBRequest;
          setTimeout(() => request.onerror?.(new Event('error')));
          return request;
        };
    });
    const renewal = page.waitForResponse('**/auth/users/*/token');
    await desk('account', 'endTokens');
    await page.getByRole('button', { name: 'My Page' }).click();
    expect((await renewal).ok()).toBe(true);
    await page.getByRole('button', { name: 'Back' }).click();
  }
  await page.reload();
  await waitForCustomer(page, 'Nguyễn Thị Lan');
});

test('a sign-up whose answer is lost needs just another press, and its steps close below what a link has opened', async ({ page, openLink }) => {
  await page.goto('/');
  await openLogin(page);
  await fillSignUp(page);
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/auth/users/register', loseAnswer, { times: 1 });
  await page.getByRole('button', { name: 'Complete' }).click();
  await expect(page.getByRole('alert')).toHaveText('Uh-oh! Network connection lost!');

  const entry = new Promise<Route>((hold) => page.route('**/auth/users/login', hold, { times: 1 }));
  await page.getByRole('button', { name: 'Complete' }).click();
  await entry;
  await openLink('merchant?merchantId=pho-hai-ba');
  await expect(page.getByText('See reviews')).toBeVisible();
  await (await entry).continue();
  // Only the customer’s own page and home are left below the shop.
  await expect.poll(() => page.evaluate(() => history.state)).toEqual({ place: 2 });
  await page.goBack();
  await expect(page.getByTestId('profile_card')).toContainText('Hoàng Gia Bảo');
});

test('a forgotten password is replaced by mail', async ({ page, context }) => {
  await page.goto('/');
  await openLogin(page);
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0901234567');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Forgot password?').click();
  await expect(page.getByText('l••@zorbin.example')).toBeVisible();

  const mailbox = await context.newPage();
  await mailbox.goto((await readOutbox(page)).link ?? '');
  await mailbox.getByRole('textbox').fill('phoga456');
  await mailbox.getByRole('button').click();
  await expect(mailbox.getByRole('heading', { name: 'Your new password is saved' })).toBeVisible();
  await mailbox.close();

  await page.getByRole('textbox', { name: 'Password' }).fill('phoga456');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByText('Nguyễn Thị Lan')).toBeVisible();
});

test('a screen that needs a customer asks a guest to sign in, and loads afterwards', async ({ page, desk, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  await openLink('orderhistory');
  await expect(page.getByText('Enter your phone number')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('alert')).toHaveText('You need to log in first');
  await desk('phone', 'signIn');
  await expect(page.getByText('Previous order')).toBeVisible();
});

test('a guest who follows links to what needs a customer signs in there, and all of it loads', async ({ page, openLink }) => {
  await page.goto('/');
  await expect(page.getByText('Phở Hai Bà').first()).toBeVisible();
  for (const link of ['inboxitem?inboxItemId=welcome-coupon', 'orderstatus?orderId=order-50', 'coinhistory']) {
    await openLink(link);
    await expect(page.getByRole('alert')).toHaveText('You need to log in first');
  }
  await page.getByText('Sign in', { exact: true }).click();
  await page.getByText('Phone number', { exact: true }).click();
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0901234567');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill('phobo123');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByText('Order delivered').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Reorder' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Copy the code' })).toBeVisible();
});
