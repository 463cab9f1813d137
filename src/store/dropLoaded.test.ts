import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { setDeliveryType } from '@/store/merchant/actions';
import { dropLoaded } from './dropLoaded';
import { getPromotionEventDetail } from './loyalty/actions';
import { getMerchant } from './merchant/actions';
import { getOrderHistory } from './order/actions';

test('trying again removes what the failed screen shows, and neither choices nor the lists below it', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getOrderHistory.request());
  await app.skip(320);
  app.dispatch(getPromotionEventDetail.request('vip-month'));
  await app.next(getPromotionEventDetail.success);
  for (const id of ['pho-hai-ba', 'com-tam-co-ut']) {
    app.dispatch(getMerchant.request(id));
    await app.next(getMerchant.success);
  }
  app.dispatch(setDeliveryType({ merchantId: 'pho-hai-ba', deliveryType: 'SELF_PICKUP' }));

  app.dispatch(dropLoaded({ name: 'Merchant', ids: ['pho-hai-ba'] }));
  const { merchantState, orderHistoryScreen, promotionEvents } = app.getState();
  expect(Object.keys(merchantState.merchantMap)).toEqual(['com-tam-co-ut']);
  expect(orderHistoryScreen.items).not.toEqual([]);
  expect(promotionEvents['vip-month']?.data).toBeTruthy();

  app.dispatch(getMerchant.request('pho-hai-ba'));
  await app.next(getMerchant.success);
  expect(app.getState().merchantScreen.visits['pho-hai-ba']).toMatchObject({ deliveryType: 'SELF_PICKUP', merchant: { id: 'pho-hai-ba' } });

  app.dispatch(dropLoaded({ name: 'OrderHistory', ids: [] }));
  expect(app.getState().orderHistoryScreen).toMatchObject({ items: [], asked: null });
  expect(app.getState().orders.byId).toEqual({});
});
