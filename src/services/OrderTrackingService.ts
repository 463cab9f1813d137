import type { Coordinates } from '@/model/coordinates';
import type { SessionAnswer } from '@/model/order/tracking';
import { API } from '@/services/API';
import { path } from '@/services/path';

class OrderTrackingService extends API {
  /** Returns the courier vendor's answer for one of the order's jobs. */
  getTrackingSession = (userId: string, orderId: string, jobId?: string) =>
    this.post<SessionAnswer | null>(
      path`users/${userId}/orders/${orderId}/tracking-session`,
      { job_id: jobId, request_type: '1', fleet_tracking: '1' },
      { timeout: 10_000 },
    );

  getLastLocation = (userId: string, orderId: string) => this.get<Coordinates>(path`users/${userId}/orders/${orderId}/rider-location`);
}

export const orderTrackingService = new OrderTrackingService();
