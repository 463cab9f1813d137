import { beforeEach, expect, test, vi } from 'vitest';
import { AuthError, CommonError } from '@/model/errors';
import { apiHostConfig, setApiHost } from '@/platform/apiHost';
import { setItem } from '@/platform/storage/storedItems';
import { fake as crashReports } from '@/platform/vendors/crashReports';
import { API, connectApi } from '@/services/API';
import { asList } from '@/services/asList';
import { path, serverPath } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';

class Service extends API {
  load = this.get;
  save = this.put;
}
const service = new Service();

const answerWith = (status: number, body: string) =>
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body || null, { status }));
const refusal = (message: string, code = 'AUTHENTICATION_ERROR') => JSON.stringify({ message: 'No.', errors: [{ code, message }] });

beforeEach(() => {
  apiHostConfig.host = 'https://api.example';
  connectApi({ getToken: () => 'secret', getVariants: () => 'home=b' });
});

test.each([
  { status: 200, body: '{"id":1}', outcome: { id: 1 } },
  { status: 204, body: '', outcome: null },
  { status: 200, body: 'OK', outcome: null },
  { status: 200, body: '\n<!DOCTYPE html>', outcome: CommonError.UNREADABLE_ANSWER },
  { status: 200, body: '{"docs":[{"id"', outcome: CommonError.UNREADABLE_ANSWER },
  { status: 401, body: refusal('jwt expired'), outcome: AuthError.TOKEN_EXPIRED },
  { status: 401, body: refusal('invalid token'), outcome: AuthError.TOKEN_INVALID },
  { status: 401, body: refusal('refresh token has been expired'), outcome: AuthError.REFRESH_TOKEN_EXPIRED },
  { status: 401, body: refusal('jwt expired', 'OTHER'), outcome: { message: 'No.', status: 401 } },
  { status: 403, body: refusal('no'), outcome: { message: 'No.' } },
  { status: 404, body: refusal('no'), outcome: { message: 'No.' } },
  { status: 422, body: refusal('no'), outcome: { message: 'No.' } },
  { status: 500, body: '{"errors":[{"message":"First."}]}', outcome: { status: 500 } },
  { status: 502, body: '<html>', outcome: CommonError.UNREADABLE_ANSWER },
])('$status $body', async ({ status, body, outcome }) => {
  answerWith(status, body);
  const answer = await service.load(path`orders`).catch((error: unknown) => error);
  if (outcome && typeof outcome === 'object' && !('asymmetricMatch' in outcome)) expect(answer).toMatchObject(outcome);
  else expect(answer).toEqual(outcome);
});

test('no answer at all is a failure of the network', async () => {
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'));
  await expect(service.load(path`orders`)).rejects.toBe(CommonError.NETWORK_FAILED);
});

test.each([
  { to: path`orders`, options: {}, token: 'secret' },
  { to: path`orders`, options: { tokenless: true } },
  { to: new URL('https://api.example/ads'), options: {}, token: 'secret' },
  { to: new URL('https://api.example.evil.example/ads'), options: {} },
  { to: new URL('http://api.example/ads'), options: {} },
])('the token goes to the service alone: $to $options', async ({ to, options, token }) => {
  const fetch = answerWith(200, '{}');
  await service.load(to, {}, options);
  const headers = fetch.mock.lastCall?.[1]?.headers as Record<string, string>;
  expect(headers).toMatchObject({ 'x-client-variants': 'home=b', 'Accept-Language': 'en' });
  expect(headers['x-access-token']).toBe(token);
});

test('a query replaces the parameters of the same name', async () => {
  const fetch = answerWith(200, '{}');
  await service.load(serverPath('stores?page=1&sort=near'), { page: 2, tags: ['a b', 'c'], none: null });
  expect(fetch.mock.lastCall?.[0]).toBe('https://api.example/v3/stores?sort=near&page=2&tags=a+b&tags=c');
  await service.load(path`stores/${'a/b'}`);
  expect(fetch.mock.lastCall?.[0]).toBe('https://api.example/v3/stores/a%2Fb');
});

test.each([
  ['staging.example', 'https://staging.example'],
  ['localhost:5000', 'http://localhost:5000'],
])('a developer can point the app to another service, at %s', async (host, address) => {
  await setItem('apiHost', host);
  await setItem('apiVersion', 'v4');
  await setApiHost();
  const fetch = answerWith(200, '{}');
  await service.save(path`orders`);
  expect(fetch.mock.lastCall?.[0]).toBe(`${address}/v4/orders`);
});

test.each([
  { body: '{"id":7,"0912345678":true,"lan@example.vn":true}', check: withFields('id', 'status'), told: 'without status. There came: id, #' },
  { body: '{"id":8,"name":"Lan"}', check: withId('7'), told: 'without the wanted id. There came: id, name' },
  { body: '{"message":"Lan"}', check: asList, told: 'without a list. There came: message' },
  { body: '["Lan"]', check: withId('7'), told: 'without the wanted id. There came: a list' },
  { body: '"Lan"', check: withId('7'), told: 'without the wanted id. There came: a string' },
  { body: '', check: withId('7'), told: 'without the wanted id. There came: nothing' },
  { body: '<p>Lan</p>', check: withId('7'), told: 'without JSON. There came: a string' },
])('a refused answer is reported once, without its values: $body', async ({ body, check, told }) => {
  answerWith(200, body);
  for (const customer of ['lan', '0912345678'])
    await expect(service.load(path`refused/${customer}`, { phone: '0912345678' }).then(check as (answer: unknown) => unknown)).rejects.toBe(
      CommonError.UNREADABLE_ANSWER,
    );
  expect(crashReports.exceptions).toEqual([new Error(`GET refused/# (200) was answered ${told}`)]);
});
