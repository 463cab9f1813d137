import type { ExpressBooking } from '../../src/model/express/booking';
import type { Writable } from '../order/orderRecord';
import { parcelTypes } from '../seed/parcelTypes';

/** The service's record of a booking: the app's record, and when its status has last changed. */
export type ServiceBooking = Writable<ExpressBooking> & {
  readonly number: number;
  lastStepAt: number;
  /** Keeps its status until a customer opens it. */
  isAsleep?: boolean;
};

type FromService = 'id' | 'number' | 'lastStepAt' | 'status';

/** The checkout's data for a new booking. */
export type NewBooking = Omit<ServiceBooking, FromService> & { readonly serviceType?: string };

/** Paid in cash or by bill, so a rider comes at once. */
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

/** The record as the app gets it. */
export function toBookingRecord({ number, lastStepAt, isAsleep, ...record }: ServiceBooking) {
  return record;
}
