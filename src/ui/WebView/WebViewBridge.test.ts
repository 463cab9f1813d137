import { beforeEach, expect, test } from 'vitest';
import { build } from '@/platform/build';
import { fake as sheet } from '@/platform/device/share';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { createServer } from '../../../service/server';
import { WebViewBridge } from './WebViewBridge';

const page = 'https://help.zorbin.example/late';
const lan = { id: 'lan', name: 'Lan', token: 'secret', blocked: false, loyalty: {} };

let posts: { message: object; origin: string }[];
let closed: number;
const bridge = new WebViewBridge({
  post: (text, origin) => posts.push({ message: JSON.parse(text), origin }),
  getUserData: () => lan,
  close: () => {
    closed += 1;
  },
});

/** Returns the answer that the page gets. */
async function call(name: string, ...values: unknown[]) {
  await bridge.onMessageListener(JSON.stringify({ id: 7, call: name, values }), page);
  return posts.at(-1)?.message;
}

beforeEach(() => {
  posts = [];
  closed = 0;
});

test('answers go to the site of the page that has asked', async () => {
  expect(await call('getUserData')).toEqual({ id: 7, result: lan });
  bridge.onLoginStatusChanged(page);
  expect(posts).toEqual([
    { message: { id: 7, result: lan }, origin: 'https://help.zorbin.example' },
    { message: { call: 'onLoginStatusChanged', values: [lan] }, origin: 'https://help.zorbin.example' },
  ]);
});

test('a page shares pictures by their addresses, and learns when one can’t be had', async () => {
  const server = await createServer();
  build.apiUrl = await server.listen({ port: 0, host: '127.0.0.1' });
  const [soup, missing] = ['1f35c', 'none'].map((name) => `${build.apiUrl}/pictures/${name}.webp`);

  expect(await call('onSocialShare', { message: 'Phở!', imageUrls: [soup, soup] })).toEqual({ id: 7, result: true });
  const picture = expect.stringMatching(/^data:image\/webp;base64,UklGR/);
  expect(sheet.shared).toMatchObject([{ message: 'Phở!', urls: [picture, picture] }]);

  expect(await call('onSocialShare', { imageUrl: missing })).toEqual({ id: 7, result: false });
  expect(sheet.shared).toHaveLength(1);
  await server.close();
});

test('Facebook hears of a link only when the customer posts it', async () => {
  alerts.press = () => 0;
  expect(await call('onShareFacebook', 'https://zorbin.example/pho')).toEqual({ id: 7, result: false });
  expect(vendors.calls).toEqual([]);
  alerts.press = () => 1;
  expect(await call('onShareFacebook', 'https://zorbin.example/pho')).toEqual({ id: 7, result: true });
  expect(vendors.calls).toHaveLength(1);
});

test('a page closes itself and sends events; other texts are let pass', async () => {
  await call('onClose');
  await call('sendAnalyzeEvent', { types: ['amplitude'], eventName: 'Open Help' });
  await call('sendAnalyzeEvent', 'Open Help');
  expect({ closed, events: vendors.calls.map(({ vendor, values: [name] }) => [vendor, name]) }).toEqual({
    closed: 1,
    events: [['amplitude', 'Open Help']],
  });

  expect(await call('toString')).toEqual({ id: 7, error: 'Error: The app knows no "toString".' });
  const count = posts.length;
  await bridge.onMessageListener('ZR_EPAY_PAYMENT_RESULT', page);
  expect(posts).toHaveLength(count);
});
