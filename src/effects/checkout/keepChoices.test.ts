import type { Action } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { type App, openCheckout } from '@/app/openCheckout';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as page } from '@/platform/storage/pageStorage';
import { appStateChange } from '@/store/app/actions';
import { removeSelectedCarts, resetBasket } from '@/store/basket/actions';
import { clearData, order, resumeChoices, setDoorToDoorOption, updateOrderMemo, validateOrder } from '@/store/checkout/actions';
import { selectIsOnD2DOption } from '@/store/checkout/checkout';
import { selectMemo } from '@/store/checkout/checkoutRequest';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { resetMerchant, setDeliveryType } from '@/store/merchant/actions';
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
const onlyNote = ['DELIVERY', false, 'No peanuts', ''];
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

const succeed = (shop: string) => order.success({ id: '1', merchantId: shop, dishes: [] } as unknown as Order);

/** The page was loaded anew in the shop above the checkout, which isn't open then. */
test.each<['minh' | 'lan', string, Action | null, unknown[]]>([
  ['lan', 'opens another shop’s checkout first', null, onlyNote],
  ['lan', 'has ordered the basket', succeed(merchantId), nothing],
  ['lan', 'has ordered at another shop', succeed('pho-hai-ba'), chosen],
  ['lan', 'clears the basket', removeSelectedCarts.request({ merchantIds: [merchantId] }), nothing],
  ['lan', 'clears another shop’s basket', removeSelectedCarts.request({ merchantIds: ['pho-hai-ba'] }), chosen],
  ['minh', 'clears the basket', resetBasket.request(), nothing],
])('%s reloads the page and %s: the next checkout shows what is for its basket', async (as, _, happen, expected) => {
  const app = await choose(as);
  await reload(app);
  if (happen) app.dispatch(happen);
  else open(app, 'pho-hai-ba');
  await app.settle();
  app.arriveAt('Merchant', { merchantId });
  await reload(app);
  expect(open(app)).toEqual(expected);
});

test.each(['minh', 'lan'] as const)('a sign-up closes the checkout of %s, and the next one goes on with what was chosen', async (as) => {
  const app = await choose(as);
  const routes = vi.spyOn(NavigationService, 'getOpenRoutes').mockReturnValue([{ name: 'Basket' }, { name: 'Joining' }]);
  app.arriveAt('Joining');
  routes.mockRestore();
  app.arriveAt('Home');
  app.dispatch(resetMerchant(merchantId));
  expect(open(app)).toEqual(chosen);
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

test('what was chosen at a checkout that is closed is forgotten, but for the note', async () => {
  const app = await choose('lan');
  app.dispatch(appStateChange('background'));
  app.arriveAt('Home');
  await reload(app);
  expect(open(app)).toEqual(onlyNote);
});
