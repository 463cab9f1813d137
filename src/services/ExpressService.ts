import type { Coordinates } from '@/model/coordinates';
import type { ExpressBooking, ExpressEstimate } from '@/model/express/booking';
import type { ExpressBookingRequest } from '@/model/express/bookingRequest';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';

type BookingQuery = { readonly page: number; readonly limit: number } | { readonly status: 'ONGOING' };

class ExpressService extends API {
  /** With the key of an earlier booking of the parcel, whose coupon can be used again. */
  getEstimatedBooking = (request: ExpressBookingRequest, key?: string) => this.post<ExpressEstimate>(path`bookings/estimate`, request, { key });
  /** Half a booking is an unreadable answer: the whole one is looked for. */
  createBooking = (request: ExpressBookingRequest, key: string) =>
    this.post<ExpressBooking>(path`bookings`, request, { key }).then(withFields('id', 'status', 'payment', 'grandTotalPrice'));
  getBooking = (id: string) => this.get<ExpressBooking>(path`bookings/${id}`).then(withId(id)).then(withFields('status'));
  getMyBookings = (query: BookingQuery) => this.get<Page<ExpressBooking>>(path`bookings`, query);
  /** `reason` is the id of a configured one, or the customer's own words. */
  cancelBooking = (id: string, reason: string) => this.post(path`bookings/${id}/self-cancel`, { reason });
  getRiderLastLocation = (bookingId: string) => this.get<Coordinates>(path`shipment/tracking/orders/${bookingId}/rider-location`);
}

export const expressService = new ExpressService();
