import type { ExpressBookingStatus } from '../../src/model/express/booking';
import { riders } from '../seed/riders';
import type { ServiceBooking } from './expressRecord';

/** The next status of a booking, and after how many seconds it is reached. */
type Step = { readonly after: number; take(booking: ServiceBooking, at: string): Partial<ServiceBooking> };

const road: Partial<Record<ExpressBookingStatus, Step>> = {
  /** Only a payment changes this status. */
  PROCESSING: { after: Number.POSITIVE_INFINITY, take: (_, readyAt) => ({ status: 'READY', readyAt }) },
  READY: { after: 15, take: ({ number }, assignedAt) => ({ status: 'ASSIGNED', assignedAt, rider: riders[number % riders.length] }) },
  ASSIGNED: { after: 30, take: (_, pickedAt) => ({ status: 'PICKED', pickedAt }) },
  PICKED: { after: 150, take: (_, deliveredAt) => ({ status: 'DELIVERED', deliveredAt }) },
};

export const isUnderWay = ({ status }: ServiceBooking) => status in road;

/** When the booking reaches its next status; undefined if there is none. */
export function getNextTime({ status, lastStepAt }: ServiceBooking) {
  const step = road[status];
  return step && lastStepAt + step.after * 1000;
}

export function takeStep(booking: ServiceBooking, at = Date.now()) {
  const step = road[booking.status];
  if (step) changeBooking(booking, step.take(booking, new Date(at).toISOString()), at);
}

/** Sets a new status and the fields that belong to it. */
export function changeBooking(booking: ServiceBooking, changes: Partial<ServiceBooking>, at = Date.now()) {
  const time = new Date(at).toISOString();
  Object.assign(booking, changes, { statusUpdatedAt: time, updatedAt: time, lastStepAt: at });
}
