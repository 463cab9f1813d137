import type { ExpressBooking } from '../src/model/express/booking';
import { parcelTypes } from './seed/parcelTypes';

type Writable<Held> = { -readonly [Field in keyof Held]: Held[Field] };

/** A booking as the service knows it: the record that the app gets, and since when it is where it is. */
export type ServiceBooking = Writable<ExpressBooking> & {
  readonly number: number;
  lastStepAt: number;
  /** Nothing happens to it before somebody looks. */
  isAsleep?: boolean;
};

type FromService = 'id' | 'number' | 'lastStepAt' | 'status';

/** What the checkout knows of a parcel that is booked. */
export type NewBooking = Omit<ServiceBooking, FromService> & { readonly serviceType?: string };

/** These are paid in cash or on a bill: a rider comes at once. */
const paidLater: readonly string[] = ['CASH', 'CASH_BY_RECIPIENT', 'POSTPAID'];
export const isPaidLater = ({ payment }: Pick<ServiceBooking, 'payment'>) => paidLater.includes(payment?.method ?? '');

export function createBooking({ serviceType, ...made }: NewBooking, number: number, at = Date.now()): ServiceBooking {
  const createdAt = new Date(at).toISOString();
  return {
    ...made,
    id: `booking-${number}`,
    csId: `ZRX-${createdAt.slice(2, 10).replaceAll('-', '')}-${String(number).padStart(4, '0')}`,
    originalTotalPrice: made.totalPrice,
    serviceTypeName: parcelTypes.find(({ id }) => id === serviceType)?.name,
    deliveryType: 'TOOKAN',
    ...(isPaidLater(made) ? { status: 'READY', readyAt: createdAt } : { status: 'PROCESSING' }),
    createdAt,
    updatedAt: createdAt,
    statusUpdatedAt: createdAt,
    rider: null,
    number,
    lastStepAt: at,
  };
}

/** What the app gets. */
export function toBookingRecord({ number, lastStepAt, isAsleep, ...record }: ServiceBooking) {
  return record;
}
