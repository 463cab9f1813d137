import type { NavigationState } from '@react-navigation/routers';
import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as page } from '@/platform/storage/pageStorage';
import { getKeptScreens, keepOpenScreens } from './keptScreens';
import { NavigationService } from './NavigationService';

type Route = { readonly name: string; readonly params?: object; readonly state?: object };

const stack = (...routes: readonly Route[]) => ({ index: routes.length - 1, routes }) as unknown as NavigationState;
const home = (...routes: readonly Route[]) => stack({ name: 'Home', state: stack({ name: 'Home' }, ...routes) });

function keep(state: NavigationState) {
  const nothing = { isReady: () => true, canGoBack: () => true, dispatch: () => {}, getCurrentRoute: () => undefined };
  NavigationService.setTopLevelNavigator({ ...nothing, getRootState: () => state });
  keepOpenScreens();
  return getKeptScreens();
}

const merchant = { name: 'Merchant', params: { merchantId: 'pho' } };
const dish = { name: 'Dish', params: { merchantId: 'pho', dishId: 'tai' } };
const checkout = { name: 'Basket', params: { merchantId: 'pho' } };

test.each<[string, NavigationState, readonly Route[]]>([
  ['the open screen', home({ name: 'Inbox' }, { ...merchant, state: stack(merchant) }), [merchant]],
  ['a dish over its merchant', home({ ...merchant, state: stack(merchant, dish) }), [merchant, dish]],
  [
    'the checkout, where a card is about to pay',
    home({ ...merchant, state: stack(merchant, { name: 'Basket', state: stack(checkout, { name: 'PGWebView' }) }) }),
    [checkout],
  ],
  ['the beginning of a sign-in', home({ name: 'Login', state: stack({ name: 'LoginMethodSelector' }, { name: 'Password' }) }), [{ name: 'Login' }]],
  ['the way to the parcels, which looks whether the account may still send any', home({ name: 'ExpressScreen' }), [{ name: 'ExpressRootScreen' }]],
  ['home, where a page of the web is open', home({ name: 'WebView', params: { uri: 'https://zorbin.example' } }), []],
  ['nothing of an onboarding', stack({ name: 'Onboarding', state: stack({ name: 'Login' }) }), []],
])('a page that is loaded anew goes on with %s', async (_, state, kept) => {
  await startApp();
  page.isReloaded = true;
  expect(keep(state)).toEqual(kept);
});

test('the launch leaves alone what was kept, and a new visit begins at home', async () => {
  await startApp();
  page.isReloaded = true;
  keep(home({ ...merchant, state: stack(merchant) }));
  expect(keep(stack({ name: 'Entry' }))).toEqual([merchant]);
  page.isReloaded = false;
  expect(getKeptScreens()).toEqual([]);
});
