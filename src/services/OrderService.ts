import type { Order } from '@/model/order/order';
import type { Page } from '@/model/page';
import { PaymentAPI } from '@/services/PaymentAPI';
import { path } from '@/services/path';

class OrderService extends PaymentAPI {
  getOrder = (userId: string, orderId: string) => this.get<Order>(path`users/${userId}/orders/${orderId}`);
  getOrderHistory = (userId: string, page: number) => this.get<Page<Order>>(path`users/${userId}/orders`, { page: page > 1 ? page : null });
  getOngoingOrders = (userId: string) => this.get<{ readonly docs: readonly Order[] }>(path`users/${userId}/orders`, { status: 'ONGOING' });

  cancelOrder = (userId: string, orderId: string) => this.put<Order>(path`users/${userId}/orders/${orderId}`, { status: 'CANCELED' });
  putCancelReason = (userId: string, orderId: string, cancelReason: string) => this.put(path`users/${userId}/orders/${orderId}`, { cancelReason });
  confirmSelfPickedOrder = (userId: string, orderId: string) => this.put(path`users/${userId}/orders/${orderId}`, { status: 'DELIVERED' });
  /** Removes an order that wasn't paid. */
  cancelPayment = (userId: string, orderId: string) => this.delete(path`users/${userId}/orders/${orderId}`);
}

export const orderService = new OrderService();
