import { expect, test } from 'vitest';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { CommonError } from '@/model/errors';
import { getCouponDiscount } from '@/model/order/prices';
import { fake as alerts } from '@/platform/messages/alert';
import { logoutSuccess } from '@/store/account/actions';
import { setRemoteConfigs, updateAddress } from '@/store/app/actions';
import { addToBasket } from '@/store/basket/actions';
import { clearData, validateOrder } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { checkCoupon, getCouponBox, getCoupons, resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode, selectCoupons, selectCouponsFilter } from '@/store/coupon/coupons';
import { getMerchant, setDeliveryType } from '@/store/merchant/actions';
import { network } from '../../../service/desk';

/** Minh has food for more than 100.000đ in his basket. */
async function openCheckout(merchantId = 'pho-hai-ba') {
  const app = await startApp({ as: 'minh' });
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  app.dispatch(getMerchant.request(merchantId));
  const { payload: merchant } = await app.next(getMerchant.success);
  const [dish] = merchant.dishes;
  if (!dish) throw new Error('No dish');
  app.dispatch(addToBasket({ merchantId, merchantName: merchant.name, item: { ...dish, quantity: 3 } }));
  app.dispatch(clearData());
  app.dispatch(validateOrder.request());
  await app.next(validateOrder.success);
  return {
    ...app,
    getDiscount() {
      const validated = selectValidatedOrder(app.getState());
      return validated ? getCouponDiscount(validated) : expect.fail('No price');
    },
  };
}

test('a code that the service takes lowers the price at once, and is asked about once', async () => {
  const app = await openCheckout();
  app.dispatch(checkCoupon.request({ code: 'FREESHIP' }));
  app.dispatch(checkCoupon.request({ code: 'HAIBA20' }));
  await app.next(checkCoupon.success);
  await app.next(validateOrder.success);
  expect(selectAppliedCouponCode(app.getState())).toBe('HAIBA20');
  expect(app.getDiscount()).toBe(20_000);
  expect(app.countRequests('/preorders')).toBe(2);
});

test.each([
  ['refused by the service', 'TIECLON', {}, /Add food for/],
  ['while coupons are switched off', 'FREESHIP', { service: { coupon: { active: false } } }, /maintenance/],
])('a code %s takes the one before away, and says why', async (_, code, configs, words) => {
  const app = await openCheckout();
  app.dispatch(checkCoupon.request({ code: 'HAIBA20' }));
  await app.next(validateOrder.success);
  app.dispatch(setRemoteConfigs(configs));
  app.dispatch(checkCoupon.request({ code }));
  await app.next(checkCoupon.failure);
  await app.next(validateOrder.success);
  expect(selectAppliedCouponCode(app.getState())).toBe('');
  expect(app.getDiscount()).toBe(0);
  expect(alerts.shown.map(({ message }) => message)).toEqual([expect.stringMatching(words)]);
});

test('a self-pickup is offered no coupon for the delivery, and one that is typed is refused with the reason', async () => {
  const merchantId = 'com-nieu-bep-que';
  const app = await openCheckout(merchantId);
  const list = async () => {
    app.dispatch(getCoupons.request(merchantId));
    await app.next(getCoupons.success);
    return selectCoupons(app.getState()).map(({ code }) => code);
  };
  expect(await list()).toContain('FREESHIP');
  app.dispatch(setDeliveryType({ merchantId, deliveryType: 'SELF_PICKUP' }));
  expect(await list()).not.toContain('FREESHIP');
  app.dispatch(checkCoupon.request({ code: 'FREESHIP' }));
  await app.next(checkCoupon.failure);
  expect(alerts.shown).toEqual([{ message: expect.stringContaining('for the delivery') }]);
});

test('an order waits for the code that is being asked about, also when a price comes first', async () => {
  const app = await openCheckout();
  const release = holdAnswer('/validate');
  app.dispatch(checkCoupon.request({ code: 'HAIBA20' }));
  app.dispatch(validateOrder.request());
  await app.next(validateOrder.success);
  expect(selectCanOrder(app.getState())).toBe(false);
  release();
  await app.next(validateOrder.success);
  expect(app.getDiscount()).toBe(20_000);
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('a code that is still being asked about stays out of the next checkout', async () => {
  const app = await openCheckout();
  network.state.delay = 1000;
  app.dispatch(checkCoupon.request({ code: 'HAIBA20' }));
  app.dispatch(resetCoupon());
  expect((await app.next(checkCoupon.failure)).payload).toBe(CommonError.CANCELLED);
  await app.skip(1000);
  expect(selectAppliedCouponCode(app.getState())).toBe('');
});

test('each merchant has its own coupons, marked by what the order can take', async () => {
  const app = await openCheckout();
  app.dispatch(getCoupons.request('tra-sua-may'));
  app.dispatch(getCoupons.request('pho-hai-ba'));
  await app.next(getCoupons.success);
  await app.settle();
  const marks = Object.fromEntries(selectCouponsFilter(app.getState()).map(({ code, enabled }) => [code, enabled]));
  expect(marks).toEqual({ CHAOBAN: true, HAIBA20: true, FREESHIP: true, TRUANAY15: true, THE30: false, TIECLON: false });
  app.dispatch(logoutSuccess());
  expect(selectCoupons(app.getState())).toEqual([]);
});

test('the coupon box has what belongs to the customer, and offers with the merchants’ first', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getCouponBox.request());
  const { myCoupons, offers } = (await app.next(getCouponBox.success)).payload;
  expect(myCoupons.map(({ code }) => code)).toContain('SINHNHAT50');
  expect(offers.map(({ type }) => type)).toEqual(
    offers
      .map(({ type }) => type)
      .sort()
      .reverse(),
  );
});
