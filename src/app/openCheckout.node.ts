import { startApp } from '@/app/startApp';
import { updateAddress } from '@/store/app/actions';
import { addToBasket, requestAddNewDish } from '@/store/basket/actions';
import { clearData, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { getMerchant } from '@/store/merchant/actions';
import { order } from '../../service/order/order';

export type App = Awaited<ReturnType<typeof startApp>>;

export async function fillBasket(app: App, merchantId: string, quantity: number, isMulti: boolean) {
  app.dispatch(getMerchant.request(merchantId));
  const { payload: merchant } = await app.next(getMerchant.success);
  const [dish] = merchant.dishes;
  if (!dish) throw new Error('No dish');
  const item = { ...dish, quantity };
  app.dispatch(isMulti ? requestAddNewDish({ merchant, item }) : addToBasket({ merchantId, merchantName: merchant.name, item }));
}

/** Minh has a single basket, Lan can keep one for each merchant. */
export async function openCheckout({ as = 'minh', merchantId = 'com-tam-co-ut', quantity = 2 } = {}) {
  const app = await startApp({ as });
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  await app.settle();
  const isMulti = as === 'lan';
  await fillBasket(app, merchantId, quantity, isMulti);
  app.dispatch(clearData());
  app.dispatch(isMulti ? validateOrderTemp.request(merchantId) : validateOrder.request());
  await app.settle();
  return app;
}

export const countOrders = (userId = 'minh') => order.state.orders.filter((one) => one.userId === userId).length;
