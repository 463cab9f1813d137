import { expect, test } from 'vitest';
import { hasReached, isPageAddress, isServicePage, isWalletAddress, isWithinPage, mayLeaveApp } from './addresses';
import { apiHostConfig } from './apiHost';
import { build } from './build';

const releaseFor = (webDomain: string) => void Object.assign(build, { environment: 'production', webDomain, apiUrl: 'https://api.zorbin.vn' });

test('only pages on the service’s sub-domains count as its own', () => {
  releaseFor('zorbin.vn');
  expect(isServicePage('https://help.zorbin.vn/late?from=app')).toBe(true);
  for (const address of [
    'https://zorbin.vn/',
    'http://help.zorbin.vn/',
    'https://help.zorbin.vn.evil.example/',
    'https://evilzorbin.vn/',
    'https://evil.example\\@help.zorbin.vn/',
    'https://evil.example/#.zorbin.vn',
    'javascript:alert(1)//.zorbin.vn',
    'help.zorbin.vn',
    '',
  ])
    expect(isServicePage(address), address).toBe(false);
});

test('a page is shown over TLS only, and no other scheme slips in', () => {
  releaseFor('zorbin.vn');
  const shown = [
    'https://shop.example/',
    'http://shop.example/',
    'http://a.localhost/',
    'javascript:alert(1)',
    'data:text/html,x',
    'file:///etc/passwd',
  ];
  expect(shown.filter(isPageAddress)).toEqual(['https://shop.example/']);
  const leaving = ['tel:19000000', 'momo://pay', 'intent://x', 'javascript:alert(1)', 'zorbin://inbox'];
  expect(leaving.filter(mayLeaveApp)).toEqual(['tel:19000000']);
  expect(leaving.filter(isWalletAddress)).toEqual(['momo://pay']);
});

test('a page’s own links lead to what lies below it, not to where its address is merely named', () => {
  const page = 'https://news.example/stories?from=inbox';
  const within = ['https://news.example/stories', 'https://news.example/stories/pho?page=2'];
  const elsewhere = [
    `https://elsewhere.example/?x=${page}`,
    'https://news.example/stories/../account',
    'http://news.example/stories',
    'https://news.example:444/stories',
    'https://news.example@elsewhere.example/stories',
    'about:blank',
  ];
  expect([...within, ...elsewhere].filter((address) => isWithinPage(address, page))).toEqual(within);
});

test('a form counts as sent only where its own site says so', () => {
  const form = 'https://forms.example/d/1/viewform?usp=sf_link';
  const reached = [
    'https://forms.example/d/1/formResponse?pli=1',
    'https://forms.example/d/1/viewform?next=/formResponse',
    'https://forms.example/formResponse/help',
    'https://evil.example/formResponse',
    'about:blank',
  ];
  expect(reached.filter((address) => hasReached(address, form, ['/formResponse']))).toEqual(reached.slice(0, 1));
});

test('a developer’s app trusts the page under test and the local service’s own, and nothing else', () => {
  apiHostConfig.webViewUrl = 'http://192.168.1.5:3030/try';
  expect(isServicePage('http://192.168.1.5:3030/other')).toBe(true);
  expect(isServicePage('http://pages.zorbin.localhost:8080/help')).toBe(true);
  expect(isServicePage('http://elsewhere.localhost:8080/')).toBe(false);
  expect(isServicePage(`${build.apiUrl}/pages/help`)).toBe(true);
  expect(isServicePage(build.apiUrl)).toBe(true);
  expect(isServicePage(`${build.apiUrl}/v3/users`)).toBe(false);
  expect(isServicePage('https://shop.example/')).toBe(false);
  expect(isServicePage('')).toBe(false);
});

test.each([
  ['https://zorbin.example/vouchers', true],
  ['tel:19000000', true],
  ['mailto:support@zorbin.example', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['data:text/html,x', false],
  ['intent://x', false],
  ['/order', false],
])('a text of the service may lead to %s: %s', (address, opens) => {
  expect(mayLeaveApp(address)).toBe(opens);
});
