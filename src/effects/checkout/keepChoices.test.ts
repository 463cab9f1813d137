import { expect, test } from 'vitest';
import { type App, openCheckout } from '@/app/openCheckout';
import type { Order } from '@/model/order/order';
import { fake as page } from '@/platform/storage/pageStorage';
import { appStateChange } from '@/store/app/actions';
import { clearData, order, resumeChoices, setDoorToDoorOption, updateOrderMemo, validateOrder } from '@/store/checkout/actions';
import { selectIsOnD2DOption } from '@/store/checkout/checkout';
import { selectMemo } from '@/store/checkout/checkoutRequest';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { setDeliveryType } from '@/store/merchant/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { checkout } from '../../../service/checkout/checkout';

const merchantId = 'com-tam-co-ut';

async function reload(app: App) {
  app.dispatch(appStateChange('background'));
  app.arriveAt('Entry');
  await app.restart();
}

function open(app: App, shop = merchantId) {
  app.arriveAt('Basket', { merchantId: shop });
  app.dispatch(clearData());
  app.dispatch(resumeChoices(shop));
  const state = app.getState();
  return [selectChosenDeliveryType(state, shop), selectIsOnD2DOption(state), selectMemo(state), selectAppliedCouponCode(state)];
}

async function choose(as: 'minh' | 'lan') {
  const app = await openCheckout({ as, merchantId });
  app.arriveAt('Basket', { merchantId });
  app.dispatch(setDeliveryType({ merchantId, deliveryType: 'SELF_PICKUP' }));
  app.dispatch(setDoorToDoorOption({ value: true }));
  app.dispatch(updateOrderMemo({ orderMemo: 'No peanuts', basketId: merchantId }));
  app.dispatch(applyCoupon({ code: 'FREESHIP' }));
  return app;
}

const chosen = ['SELF_PICKUP', true, 'No peanuts', 'FREESHIP'];
const nothing = ['DELIVERY', false, null, ''];

test.each(['minh', 'lan'] as const)('after a reload %s goes on with what was chosen at the checkout, once', async (as) => {
  const app = await choose(as);
  await reload(app);
  // The page is left again before the checkout has been drawn.
  app.arriveAt('Basket', { merchantId });
  await reload(app);
  expect(open(app)).toEqual(chosen);
  app.dispatch(setDoorToDoorOption({ value: false }));
  expect(open(app).slice(1)).toEqual([false, 'No peanuts', '']);
});

test.each<[string, (app: App) => unknown]>([
  ['another shop’s checkout opens first', (app) => open(app, 'pho-hai-ba')],
  ['an order has gone through since', (app) => app.dispatch(order.success({ id: '1', dishes: [] } as unknown as Order))],
])('the checkout begins anew when %s', async (_, happen) => {
  const app = await choose('lan');
  await reload(app);
  happen(app);
  expect(open(app)).toEqual(nothing);
});

/** The browser drops a hidden page without telling it, and loads it anew when the customer looks at it again. */
test.each([
  ['minh', 'goes through', 'nothing'],
  ['lan', 'goes through', 'nothing'],
  ['minh', 'is refused', 'merchant closed'],
  ['lan', 'is refused', 'merchant closed'],
] as const)('an order of %s %s while the page is hidden: only what was ordered is gone', async (as, _, refusal) => {
  const app = await choose(as);
  app.dispatch(setDeliveryType({ merchantId, deliveryType: 'DELIVERY' }));
  await app.settle();
  Object.assign(checkout.state, { refusal });
  app.dispatch(order.request());
  app.dispatch(appStateChange('background'));
  await app.skip(3000);
  await app.restart();
  const isOrdered = refusal === 'nothing';
  expect(open(app)).toEqual(isOrdered ? nothing : ['DELIVERY', ...chosen.slice(1)]);
  // Those of Lan are at the service.
  expect(app.getState().basket.items).toHaveLength(isOrdered || as === 'lan' ? 0 : 1);
});

test.each(['{', '7', 'null'])('the checkout works with %s in place of what was chosen', async (text) => {
  const app = await openCheckout();
  await reload(app);
  page.texts.set('choices', text);
  await app.restart();
  expect(open(app)).toEqual(nothing);
  app.dispatch(validateOrder.request());
  await app.next(validateOrder.success);
});

test('what was chosen at a checkout that is closed is forgotten', async () => {
  const app = await choose('lan');
  app.dispatch(appStateChange('background'));
  app.arriveAt('Home');
  await reload(app);
  expect(open(app)).toEqual(nothing);
});
