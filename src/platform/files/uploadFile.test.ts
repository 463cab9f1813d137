import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { CommonError } from '@/model/errors';
import { build } from '@/platform/build';
import { uploadFile } from './uploadFile';

const file = { uri: 'data:image/jpeg;base64,/9j/2Q==', name: 'photo-1.jpg', mimeType: 'image/jpeg' };

async function listen(answer: (request: IncomingMessage, response: ServerResponse) => void) {
  const server = createServer(answer).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  onTestFinished(() => void server.close().closeAllConnections());
  build.apiUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return `${build.apiUrl}/photos`;
}

test('a form arrives whole, the file last, and tells how far it is', async () => {
  const received: Buffer[] = [];
  let headers = {};
  const url = await listen((request, response) => {
    headers = request.headers;
    request.on('data', (part) => received.push(part)).on('end', () => response.end('stored'));
  });
  const parts: number[] = [];
  const answer = await uploadFile({ url, fields: { key: 'a', policy: 'b' }, file, onProgress: (part) => parts.push(part) });

  expect(answer).toBe('stored');
  const names = [
    ...Buffer.concat(received)
      .toString('latin1')
      .matchAll(/ name="(\w+)"/g),
  ].map(([, name]) => name);
  expect(names).toEqual(['key', 'policy', 'file']);
  expect(parts).toEqual([...parts].sort());
  expect(parts.at(-1)).toBe(1);
  expect(headers).not.toHaveProperty('x-access-token');
});

test('a refusal tells its status', async () => {
  const url = await listen((request, response) => void request.resume().on('end', () => response.writeHead(403).end()));
  await expect(uploadFile({ url, file })).rejects.toEqual({ code: 403 });
});

test('an upload ends when it is broken off, or once it has stood still for 30 seconds', async () => {
  let hasArrived = () => {};
  const arrival = new Promise<void>((resolve) => (hasArrived = resolve));
  const url = await listen((request) => void request.resume().on('end', hasArrived));
  const end = new AbortController();
  const brokenOff = uploadFile({ url, file, signal: end.signal });
  end.abort();
  await expect(brokenOff).rejects.toBe(CommonError.CANCELLED);

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const stalled = expect(uploadFile({ url, file })).rejects.toBe(CommonError.REQUEST_TIMEOUT);
  await arrival;
  await vi.advanceTimersByTimeAsync(30_000);
  await stalled;
});

test('no file goes to an address without TLS', async () => {
  await expect(uploadFile({ url: 'http://storage.example/photos', file })).rejects.toThrow();
});
