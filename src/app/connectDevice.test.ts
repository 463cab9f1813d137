import { expect, test, vi } from 'vitest';
import { startApp } from '@/app/startApp';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as appState } from '@/platform/device/appState';
import { fake as links } from '@/platform/device/links';
import { fake as backButton } from '@/platform/screen/backButton';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { setServiceAvailability } from '@/store/app/actions';
import { getHome, handleHomeLanding } from '@/store/home/actions';
import { phone } from '../../service/app/phone';
import { network } from '../../service/desk';

test('the back button leaves the app only from its first screen, and only when pressed twice', async () => {
  const app = await startApp();
  await app.launch();
  const canGoBack = vi.spyOn(NavigationService, 'canGoBack').mockReturnValue(true);
  expect([backButton.press(), backButton.press(), backButton.exits]).toEqual([false, false, 0]);

  canGoBack.mockReturnValue(false);
  expect([backButton.press(), backButton.exits]).toEqual([true, 0]);
  await app.skip(3001);
  backButton.press();
  expect(backButton.exits).toBe(0);
  await app.skip(3000);
  backButton.press();
  expect(backButton.exits).toBe(1);
});

test('who comes back to the app finds it up to date, and the service knows the phone', async () => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  network.state.log.length = 0;
  appState.change('background');
  appState.change('active');
  await app.next(setServiceAvailability);
  await app.settle();
  expect(network.state.log.map(({ path }) => path)).toContain('/v3/configs/user');
  expect(phone.state.references.get('lan')).toContainEqual({ type: 'deviceId', value: 'phone-1' });
  expect(app.actions.map(({ type }) => type)).toContain('[GROUPORDER] GET_GROUP_ORDER');
});

test('a link that led through the store is opened once home has loaded and is in front', async () => {
  const app = await startApp();
  await app.launch();
  vendorEvents.tell('attributionLink', { isDeferred: true, data: { deep_link_value: 'zorbin://inbox' } });
  app.dispatch(handleHomeLanding());
  app.arriveAt('Inbox');
  app.dispatch(getHome.failure('Slow', { isFirst: true }));
  const before = app.moves.length;
  app.arriveAt('Home');
  await app.settle();
  expect(app.moves.slice(before)).toMatchObject([{ payload: { name: 'Inbox' } }]);
  expect(app.getState().appScreen.deferredDeepLink).toBe('');
});

test('a newcomer whose invitation is reported only after the sign-up doesn’t read that it is for new customers', async () => {
  const app = await startApp({ as: 'lan' });
  await app.launch();
  const before = app.moves.length;
  vendorEvents.tell('attributionLink', { isDeferred: true, data: { referralUserId: 'minh' } });
  await app.skip(500);
  expect(app.moves.slice(before)).toEqual([]);
});

test('the attribution service follows its own links, but for those that force a group order open', async () => {
  const app = await startApp();
  const cart = 'deep_link_value=zorbin%3A%2F%2Fgrouporder%3FmerchantId%3Dpho&hostUserId=lan&groupCartId=c1&isShared=true';
  const getWaiting = () => app.getState().appScreen.deepLinks.map(({ url }) => url);
  links.initialUrl = `https://links.example/a?af_deeplink=true&af_force_deeplink=true&af_channel=groupOrder&${cart}`;
  await app.launch();
  links.open('https://links.example/b?af_deeplink=true&deep_link_value=zorbin%3A%2F%2Finbox');
  expect(getWaiting()).toEqual([]);
  await app.skip(1000);
  expect(getWaiting()).toEqual(['zorbin://grouporder?merchantId=pho&hostUserId=lan&groupCartId=c1&isShared=true']);
});
