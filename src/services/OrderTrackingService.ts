import type { Coordinates } from '@/model/coordinates';
import type { Order } from '@/model/order/order';
import type { SessionAnswer } from '@/model/order/tracking';
import { API } from '@/services/API';
import { path } from '@/services/path';

/** The map says in its own words when a rider can't be followed. */
const silent = { silent: true };

class OrderTrackingService extends API {
  /** Hands on what the courier vendor answers for one of the order's jobs. */
  getTrackingSession = (userId: string, orderId: string, jobId?: string) =>
    this.post<SessionAnswer | null>(
      path`users/${userId}/orders/${orderId}/tracking-session`,
      { job_id: jobId, request_type: '1', fleet_tracking: '1' },
      { ...silent, timeout: 10_000 },
    );

  getOrder = (userId: string, orderId: string) => this.get<Order>(path`users/${userId}/orders/${orderId}`, undefined, silent);
  getLastLocation = (userId: string, orderId: string) =>
    this.get<Coordinates>(path`users/${userId}/orders/${orderId}/rider-location`, undefined, silent);
}

export const orderTrackingService = new OrderTrackingService();
