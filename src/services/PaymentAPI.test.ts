import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { CommonError } from '@/model/errors';
import { fake as alerts } from '@/platform/messages/alert';
import { orderService } from '@/services/OrderService';
import { network } from '../../service/desk';

test('a gateway that gives up leaves open whether there is an order, and says nothing itself', async () => {
  await startApp({ as: 'lan' });
  network.state.failure = '503';
  await expect(orderService.getOngoingOrders('lan')).rejects.toBe(CommonError.REQUEST_TIMEOUT);
  expect(alerts.shown).toEqual([]);
});
