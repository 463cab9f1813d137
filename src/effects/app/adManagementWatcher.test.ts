import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { build } from '@/platform/build';
import { clickAd, impressAd } from '@/store/app/actions';
import { selectIsClickCounted, selectIsImpressionCounted } from '@/store/app/adManagement';

/** A host that isn't the service's own. */
async function startAdvertiser(status = 200) {
  const heard: IncomingHttpHeaders[] = [];
  const server = createServer(({ headers }, answer) => {
    heard.push(headers);
    answer.writeHead(status).end();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void server.close());
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/seen`, heard };
}

test('an advertiser hears of an ad that was seen, and never who saw it', async () => {
  const app = await startApp({ as: 'lan' });
  const { address, heard } = await startAdvertiser();
  app.dispatch(impressAd.request(address));
  await app.next(impressAd.success);
  expect(heard).toHaveLength(1);
  expect(heard[0]).not.toHaveProperty('x-access-token');

  expect(selectIsImpressionCounted(app.getState(), address)).toBe(true);
  await app.skip(15 * 60_000);
  expect(selectIsImpressionCounted(app.getState(), address)).toBe(false);
});

test('the service itself learns who pressed; what it refuses isn’t counted', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(clickAd.request(`${build.apiUrl}/v3/users/lan`));
  await app.next(clickAd.success);

  const { address } = await startAdvertiser(500);
  app.dispatch(clickAd.request(address));
  await app.next(clickAd.failure);
  expect(selectIsClickCounted(app.getState(), address)).toBe(false);
});
