import type { InjectOptions } from 'fastify';
import { expect, test } from 'vitest';
import { account, openSession } from './account/account';
import { mails } from './outside/mails';
import { serveTests } from './serveTests';

const { inject } = serveTests();

const send = async (method: 'POST' | 'PUT', url: string, payload: InjectOptions['payload'], headers: InjectOptions['headers'] = {}) =>
  (await inject({ method, url, payload, headers: { 'content-type': 'application/json', ...headers } })).statusCode;
const findLan = () => account.state.users.get('lan');

test('a customer changes only what is the customer’s to change', async () => {
  const { token } = openSession('lan');
  const change = (payload: object) => send('PUT', '/v3/users/lan', payload, { 'x-access-token': token });
  expect(await change({ name: 'Lan', id: 'minh', blocked: true, canFilterCoupon: true })).toBe(200);
  expect(findLan()).toMatchObject({ id: 'lan', name: 'Lan' });
  expect(findLan()?.blocked).not.toBe(true);
  expect(await change({ name: { first: 'Lan' } })).toBe(400);
  expect(await change({ phone: { number: '+84901234567' } })).toBe(400);

  openSession('lan');
  expect(await change({ password: 'phoga456' })).toBe(200);
  expect([...account.state.sessions].filter(({ userId }) => userId === 'lan')).toHaveLength(1);
  expect(await change({ name: 'Lan Nguyễn' })).toBe(200);
});

test('passwords can’t be guessed, and guessing locks only the device that tries', async () => {
  const signIn = async (remoteAddress: string, password: string) => {
    const payload = { phone: '+84901234567', password };
    return (await inject({ method: 'POST', url: '/v3/auth/users/login', payload, remoteAddress })).statusCode;
  };
  const tries = [];
  for (let count = 0; count < 11; count += 1) tries.push(await signIn('10.0.0.1', `phobo${count}`));
  expect(tries.slice(-2)).toEqual([401, 429]);
  expect(await signIn('10.0.0.1', 'phobo123')).toBe(429);
  expect(await signIn('10.0.0.2', 'phobo123')).toBe(200);
});

test('a mailed link counts for its address, for a while, until one of its kind was used', async () => {
  const askForLink = () => send('POST', '/v3/auth/users/password-token', { phone: '0901234567' });
  const save = (token = '', password = 'phoga456') => inject({ method: 'POST', url: `/mail/password/${token}`, payload: { password } });
  await askForLink();
  await askForLink();
  const [older, newer] = [...mails.state.links.keys()];
  await save(newer);
  await save(older, 'phobo999');
  expect(findLan()?.password).toBe('phoga456');
});

test('what is no record is refused, and so is a desk that is pressed from elsewhere', async () => {
  expect(await send('POST', '/v3/auth/users/login', 'null')).toBe(400);
  expect(await send('POST', '/v3/auth/users/login', '{"phone"')).toBe(400);
  for (const desk of ['/desk', '/%64esk']) {
    const reset = (headers: InjectOptions['headers']) => send('POST', `${desk}/reset`, {}, headers);
    expect(await reset({ 'sec-fetch-site': 'cross-site' })).toBe(403);
    expect(await reset({ host: 'evil.example' })).toBe(403);
    expect(await reset({ host: '192.168.1.5:8080', origin: 'https://evil.example' })).toBe(403);
    expect(await reset({ host: '192.168.1.5:8080', origin: 'http://192.168.1.5:8080' })).toBe(200);
    expect(await reset({ host: 'localhost:8080', 'sec-fetch-site': 'same-origin' })).toBe(200);
  }
});

test('what the server itself refuses keeps its status', async () => {
  expect(await send('POST', '/v3/auth/users/login', { phone: '0'.repeat(2_000_000) })).toBe(413);
  expect(await send('POST', '/v3/auth/users/login', 'phone', { 'content-type': 'text/html' })).toBe(415);
  expect(await send('POST', '/v3/review-photos', {})).toBe(415);
});

test('no single request keeps the others waiting', { timeout: 10_000 }, async () => {
  const get = async (url: string) => (await inject({ url })).statusCode;
  expect(await get('/map/picture?center=10.77,106.72&zoom=16&size=1000000x1000000')).toBe(400);
  expect(await get(`/v3/stores/search?keyword=${'q'.repeat(5000)}`)).toBe(200);
  expect(await get(`/v3/search/merchants/auto-complete?prefix=${'q'.repeat(5000)}`)).toBe(200);
});

test.each(['12 Nguyễn Huệ, Quận 1', 'số 12 nguyen hue street', '12 Nguyễn Huệ, Q.1, TP.HCM', '12 Nguyen Hue, District 1'])(
  '“%s” is found on any phone',
  async (keyword) => {
    for (const language of ['vi', 'en']) {
      const payload = { keyword, language, latitude: 10.7668822, longitude: 106.7255514, radius: 50_000 };
      const places = (await inject({ method: 'POST', url: '/v3/places/search', payload })).json();
      expect(places[0]?.structured_formatting.main_text).toBe('12 Nguyễn Huệ');
    }
  },
);
