import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { fake as links } from '@/platform/device/links';
import { fake as sounds } from '@/platform/device/sound';
import { fake as alerts } from '@/platform/messages/alert';
import { GROUP_ORDER_PICTURE_URL } from '@/platform/pages';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { inAppMessages } from '@/platform/vendors/inAppMessages';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { logoutSuccess } from '@/store/account/actions';
import { fetchRemoteConfigSuccess, refreshDynamicConfigs, sendEventTracking, setRemoteConfigs, startCsChatAction } from '@/store/app/actions';
import { selectAbTestForXhrHeader, selectNearDistanceMeters } from '@/store/app/remoteConfigs';
import { app as service } from '../../service/app/app';

test('remote values change while the app runs', async () => {
  const app = await startApp();
  service.state.remoteValues = { nearDistanceMeters: 500, abTest_coupon_swim_enabled: true, brazeEventNavigation: false };
  vendorEvents.tell('remoteValues');
  const { payload } = await app.next(fetchRemoteConfigSuccess);

  expect(payload).toEqual({
    groupOrderDefaultThumbnail: GROUP_ORDER_PICTURE_URL,
    nearDistanceMeters: 500,
    abTests: { abTest_coupon_swim_enabled: true },
  });
  expect(selectNearDistanceMeters(app.getState())).toBe(500);
  expect(selectAbTestForXhrHeader(app.getState())).toBe('coupon_swim_enabled=true');
});

test('a message is shown, heard, and counted for the customer who sees it', async () => {
  await startApp({ as: 'lan' });
  const extras = { eventName: 'Lunch', name: 'lunch', uuid: 'lunch-1', sound: 'https://zorbin.example/bell.mp3', vibrate: 'false' };
  vendorEvents.tell('inAppMessage', { title: 'Lunch?', extras });

  expect(inAppMessages.getFirst()?.question.title).toBe('Lunch?');
  expect(sounds.played).toEqual([{ address: 'https://zorbin.example/bell.mp3', vibrates: true }]);
  expect(vendors.calls.at(-1)).toMatchObject({ vendor: 'amplitude', values: ['Lunch', { userID: 'lan', name: 'lunch' }] });
});

test('crash reports name the customer while one is signed in', async () => {
  const app = await startApp({ as: 'lan' });
  const named = () => vendors.calls.filter(({ operation }) => operation === 'setUser').at(-1)?.values[0];
  expect(named()).toMatchObject({ id: 'lan', email: 'lan@zorbin.example' });
  app.dispatch(logoutSuccess());
  expect(named()).toBeNull();
});

test('the support team learns who asks for help, and the customer can call it', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  await app.next(setRemoteConfigs);
  app.dispatch(startCsChatAction());
  const visitor = { name: 'Nguyễn Thị Lan', phone: '+84901234567', email: 'lan@zorbin.example' };
  expect(vendors.calls.at(-1)).toMatchObject({ vendor: 'zendesk', operation: 'startChat', values: [visitor] });
  expect(alerts.shown.at(-1)?.message).toContain('1900 0000');
  await expect.poll(() => links.opened).toEqual(['tel:19000000']);
});

test('events that the service asks for tell the place where they leave room for it', async () => {
  const app = await startApp();
  const before = vendors.calls.length;
  const properties = { section: 'pho', coordinates: null };
  app.dispatch(sendEventTracking([null, { eventName: 'Section', platform: 'amplitude', properties }, { eventName: 'Plain', platform: 'fb' }]));
  expect(vendors.calls.slice(before)).toMatchObject([
    { vendor: 'amplitude', values: ['Section', { section: 'pho', coordinates: 'Not available' }] },
    { vendor: 'fb', values: ['Plain', {}] },
  ]);
});
