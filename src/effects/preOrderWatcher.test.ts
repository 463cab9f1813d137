import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { updateAddress } from '@/store/app/actions';
import { addToBasket } from '@/store/basket/actions';
import { clearData, order, validateOrder } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { selectValidatedOrder } from '@/store/checkout/preOrderScreen';
import { getMerchant } from '@/store/merchant/actions';
import { requestPayment } from '@/store/payment/actions';

/** Minh keeps one basket; Lan has one at each merchant. */
async function openCheckout({ as = 'minh', merchantId = 'com-tam-co-ut' } = {}) {
  const app = await startApp({ as });
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  app.dispatch(getMerchant.request(merchantId));
  const { payload: merchant } = await app.next(getMerchant.success);
  const [dish] = merchant.dishes;
  if (!dish) throw new Error('No dish');
  app.dispatch(addToBasket({ merchantId, merchantName: merchant.name, item: { ...dish, quantity: 2 } }));
  app.dispatch(clearData());
  app.dispatch(validateOrder.request());
  await app.next(validateOrder.success);
  return app;
}

test('what the screen shows is what the order costs', async () => {
  const app = await openCheckout();
  expect(selectCanOrder(app.getState())).toBe(true);
  const shown = selectValidatedOrder(app.getState())?.grandTotalPrice;
  app.dispatch(order.request('com-tam-co-ut'));
  const { payload } = await app.next(requestPayment.request);
  expect(payload.grandTotalPrice).toBe(shown);
});
