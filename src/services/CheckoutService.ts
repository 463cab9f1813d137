import type { PreOrderData } from '@/model/checkout/preOrderData';
import type { ItemCheck, Recommendation, ValidatedOrder } from '@/model/checkout/validatedOrder';
import type { Order } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';
import { PaymentAPI } from '@/services/PaymentAPI';
import { path } from '@/services/path';

/** An order is made in time or not at all: nobody asks twice because the first answer took long. */
const patient = { timeout: 70_000 };

class CheckoutService extends PaymentAPI {
  validateOrder = (data: PreOrderData) => this.post<ValidatedOrder>(path`preorders`, data, { ...patient, silent: true });
  checkOrderItems = (data: PreOrderData) => this.post<ItemCheck>(path`preorders/check`, data, { silent: true });
  order = (userId: string, data: PreOrderData) => this.post<Order & Payable>(path`users/${userId}/orders`, data, patient);
  getRecommendedDishes = (merchantId: string, dishIds: readonly string[]) =>
    this.get<Recommendation>(path`dishes-recommendation`, { merchantId, dishesIdsOrdered: dishIds.join(',') }, { silent: true });
}

export const checkoutService = new CheckoutService();
