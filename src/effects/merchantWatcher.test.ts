import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { CommonError } from '@/model/errors';
import { getNearbyMerchants } from '@/store/merchant/actions';
import { network } from '../../service/desk';

test('merchants come nearest first', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getNearbyMerchants.request(DEFAULT_LOCATION));
  const { payload } = await app.next(getNearbyMerchants.success);

  const distances = payload.map(({ distance = 0 }) => distance);
  expect(distances.length).toBeGreaterThan(3);
  expect(distances).toEqual(distances.toSorted((one, other) => one - other));
  expect(app.getState().nearbyMerchants).toMatchObject({ merchants: payload, isLoading: false });
});

test('an answer that comes too late ends in a time-out', async () => {
  const app = await startApp();
  network.state.delay = 40_000;
  app.dispatch(getNearbyMerchants.request(DEFAULT_LOCATION));
  await app.skip(30_000);

  expect(app.getState().nearbyMerchants).toMatchObject({ isLoading: false, error: CommonError.REQUEST_TIMEOUT });
});
