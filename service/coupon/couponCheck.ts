import { getTotalPrice } from '../../src/model/basket/basket';
import type { OrderDish } from '../../src/model/merchant/dish';
import { findCaller } from '../account/account';
import { type Area, defineArea } from '../area';
import { findRepeated } from '../order/order';
import { toLines } from '../order/orderLines';
import { getCouponWorth } from './coupon';

type Order = {
  readonly merchantId: string;
  readonly dishes?: readonly OrderDish[];
  readonly paymentProvider?: string;
  readonly deliveryType?: string;
};

/** Checks whether the order at the checkout can use a code. */
export const couponCheck: Area = defineArea({
  name: 'couponCheck',
  seed: () => ({}),
  routes(api) {
    api.post<{ Params: { code: string }; Body: Order }>('/coupons/:code/validate', (request) => {
      const { merchantId, dishes, deliveryType, paymentProvider: method = 'CASH' } = request.body;
      const subtotal = getTotalPrice(toLines(merchantId, dishes));
      const userId = findCaller(request)?.id;
      const repeatedId = findRepeated(userId, { merchantId, dishes })?.id;
      getCouponWorth(request.params.code, { userId, merchantId, deliveryType, repeatedId, method, subtotal });
      return { result: 'success' };
    });
  },
});
