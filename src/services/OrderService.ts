import type { AdAnswer } from '@/model/order/advertisement';
import type { Order } from '@/model/order/order';
import type { Page } from '@/model/page';
import { build } from '@/platform/build';
import { PaymentAPI } from '@/services/PaymentAPI';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';

type Place = { readonly lat?: number; readonly lon?: number };
type SearchAdQuery = { readonly keywordCategories: readonly string[]; readonly coordinates: readonly (number | undefined)[] };

const getAdsAddress = () => (build.nativeAdsUrl ? new URL(build.nativeAdsUrl) : path`native-ads`);

class OrderService extends PaymentAPI {
  getOrder = (userId: string, orderId: string) =>
    this.get<Order>(path`users/${userId}/orders/${orderId}`).then(withId(orderId)).then(withFields('status'));
  getOrderHistory = (userId: string, page: number) => this.get<Page<Order>>(path`users/${userId}/orders`, { page: page > 1 ? page : null });
  getOngoingOrders = (userId: string) => this.get<{ readonly docs: readonly Order[] }>(path`users/${userId}/orders`, { status: 'ONGOING' });

  cancelOrder = (userId: string, orderId: string) =>
    this.put<Order>(path`users/${userId}/orders/${orderId}`, { status: 'CANCELED' }).then(withId(orderId));
  putCancelReason = (userId: string, orderId: string, cancelReason: string) => this.put(path`users/${userId}/orders/${orderId}`, { cancelReason });
  confirmSelfPickedOrder = (userId: string, orderId: string) => this.put(path`users/${userId}/orders/${orderId}`, { status: 'DELIVERED' });
  /** Deletes an unpaid order. */
  cancelPayment = (userId: string, orderId: string) => this.delete(path`users/${userId}/orders/${orderId}`);

  getNativeAds = (place: Place) => this.post<AdAnswer | null>(getAdsAddress(), { screen: 'Order Processing', ...place });
  getNativeGrandeAds = (query: SearchAdQuery) => this.post<AdAnswer | null>(getAdsAddress(), { ...query, screen: 'Home', location: 'Search Grande' });
}

export const orderService = new OrderService();
