import type { PaymentOption } from '@/model/checkout/checkoutRequest';
import type { ExpressBooking, ExpressContact } from '@/model/express/booking';
import type { ExpressSurchargeId } from '@/model/express/surcharges';
import { perRecord } from '@/utils/perRecord';

/** The request with which the service prices and books a parcel. */
export type ExpressBookingRequest = {
  readonly userId: string;
  readonly payment: PaymentOption;
  readonly codAmount?: number;
  readonly packageTypeNote?: string;
  readonly selectedSurcharges?: readonly ExpressSurchargeId[];
  readonly sender: ExpressContact;
  readonly recipient: ExpressContact;
  readonly serviceType?: string;
  readonly packageType?: string;
  readonly packageWeight?: string;
  readonly coupon?: { readonly code: readonly string[] };
};

const isEmpty = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && (value.length === 0 || (value.length === 1 && value[0] === '')));

/** The service treats every field that is present as filled in. */
export const withoutEmptyFields = <Fields extends object>(record: Fields) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => !isEmpty(value))) as Fields;

/** A text with everything that affects the price: parcels with the same key cost the same. */
export const getParcelPriceKey = perRecord(({ userId, sender, recipient, payment, ...parcel }: ExpressBookingRequest) =>
  JSON.stringify([
    [userId, sender.location, recipient.location],
    [parcel.serviceType, parcel.packageWeight, parcel.codAmount ?? 0, parcel.selectedSurcharges],
    [payment, parcel.coupon?.code],
  ]),
);

const getWay = ({ sender, recipient }: Pick<ExpressBooking, 'sender' | 'recipient'>) => `${[sender?.location, recipient?.location]}`;

/** Whether a booking was made from this request: the same route, receiver and amount to collect. */
export const isBookingOf = (booking: ExpressBooking, request: ExpressBookingRequest) =>
  booking.recipient?.phone === request.recipient.phone &&
  (booking.codAmount ?? 0) === (request.codAmount ?? 0) &&
  getWay(booking) === getWay(request);

/** A press that books, until its result is known. */
export type SentBooking = {
  /** The service makes one booking of all requests with this key. */
  readonly key: string;
  readonly request: ExpressBookingRequest;
  /** The bookings known before: any other may be the result. */
  readonly knownIds: readonly string[];
  /** Set once the service has answered. The booking may still wait for its payment. */
  readonly bookingId?: string;
};

/**
 * Whether the customer may have changed what was sent into this request, instead of starting another parcel.
 * Once the service has answered, its money may be on its way: then another recipient or another route is another parcel.
 */
export function mayBeOneParcel({ request: sent, bookingId }: SentBooking, request: ExpressBookingRequest) {
  const isSameRecipient = sent.recipient.phone === request.recipient.phone;
  const isSameWay = getWay(sent) === getWay(request);
  return bookingId ? isSameRecipient && isSameWay : isSameRecipient || isSameWay;
}

export const isResultOf = (booking: ExpressBooking, { bookingId, knownIds, request }: SentBooking) =>
  bookingId ? booking.id === bookingId : !knownIds.includes(booking.id) && isBookingOf(booking, request);
