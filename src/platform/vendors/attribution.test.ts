import { beforeEach, expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { build } from '@/platform/build';
import { checkValidShortLink, generateReferralLink, initSdk, isOneLink } from '@/platform/vendors/attribution';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';

type Opened = { readonly url: string; readonly isDeferred: boolean };
const opened: Opened[] = [];
const seen: object[] = [];
const listeners = { onConversion: () => undefined, onDeepLink: (link: object) => seen.push(link), openLink: (link: Opened) => opened.push(link) };

beforeEach(() => {
  opened.length = 0;
  seen.length = 0;
});

test('a followed link opens what lies inside', () => {
  const stop = initSdk(listeners);
  vendorEvents.tell('attributionLink', { isDeferred: true, data: { deep_link_value: 'zorbin://inbox' } });
  vendorEvents.tell('attributionLink', { isDeferred: false, data: { referralUserId: 'lan' } });
  const groupOrder = {
    af_channel: 'groupOrder',
    deep_link_value: 'zorbin://grouporder?merchantId=pho&isShared=true',
    hostUserId: 'lan',
    groupCartId: '7&x=1',
  };
  vendorEvents.tell('attributionLink', { isDeferred: false, data: groupOrder });
  stop();
  vendorEvents.tell('attributionLink', { isDeferred: false, data: { deep_link_value: 'zorbin://coupon' } });

  expect(opened).toEqual([
    { url: 'zorbin://inbox', isDeferred: true },
    { url: 'zorbin://grouporder?merchantId=pho&isShared=true&hostUserId=lan&groupCartId=7%26x%3D1', isDeferred: false },
  ]);
  expect(seen).toHaveLength(3);
});

test('a followed short link opens in the app that starts next', async () => {
  await startApp();
  const link = await generateReferralLink({ channel: 'referral', userParams: { referralUserId: 'lan' } });
  expect(checkValidShortLink(link)).toBe(true);
  expect(isOneLink(link)).toBe(true);

  await fetch(link, { redirect: 'manual' });
  const found = await new Promise((resolve) => initSdk({ ...listeners, onDeepLink: resolve }));
  expect(found).toMatchObject({ data: { referralUserId: 'lan', af_channel: 'referral' } });

  // Later starts without a link still report how the phone came to the app, because the customer may sign up only then.
  const conversion = await new Promise((resolve) => initSdk({ ...listeners, onConversion: resolve }));
  expect(conversion).toMatchObject({ referralUserId: 'lan' });
});

test('a look-alike is no short link', () => {
  Object.assign(build, { shortLinkDomain: 'links.example', shortLinkUrl: 'https://zorbin.links.example/' });
  expect(isOneLink('https://zorbin.links.example/zrbn/1')).toBe(true);
  expect(isOneLink('https://evil-links.example/zrbn/1')).toBe(false);
  expect(isOneLink('https://anywhere.example/?af_deeplink=true')).toBe(true);
  expect(isOneLink('https://anywhere.example/?af_deeplink=false')).toBe(false);
  expect(checkValidShortLink('https://evil.example/?https://zorbin.links.example/zrbn')).toBe(false);
  expect(checkValidShortLink(`https://zorbin.links.example/zrbn/${'1'.repeat(20)}`)).toBe(false);
});
