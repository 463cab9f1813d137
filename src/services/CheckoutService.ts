import type { CheckoutRequest } from '@/model/checkout/checkoutRequest';
import type { ItemCheck, Recommendation, ValidatedOrder } from '@/model/checkout/validatedOrder';
import type { Order } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';
import { PaymentAPI } from '@/services/PaymentAPI';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';

/** Orders can take the service longer than other requests, so the app waits longer for them. */
const options = { timeout: 70_000 };

class CheckoutService extends PaymentAPI {
  validateOrder = (data: CheckoutRequest) => this.post<ValidatedOrder>(path`preorders`, data, options);
  checkOrderItems = (data: CheckoutRequest) => this.post<ItemCheck>(path`preorders/check`, data);
  /** Half an order is an unreadable answer: the whole one is looked for. */
  order = (userId: string, data: CheckoutRequest, key: string) =>
    this.post<Order & Payable>(path`users/${userId}/orders`, data, { ...options, key }).then(
      withFields('id', 'status', 'payment', 'dishes', 'grandTotalPrice'),
    );
  getRecommendedDishes = (merchantId: string, dishIds: readonly string[]) =>
    this.get<Recommendation>(path`dishes-recommendation`, { merchantId, dishesIdsOrdered: dishIds.join(',') }).then(withFields('dishes'));
}

export const checkoutService = new CheckoutService();
