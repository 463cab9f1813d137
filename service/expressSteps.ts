import type { ExpressBookingStatus } from '../src/model/express/booking';
import type { ServiceBooking } from './expressRecord';
import { riders } from './seed/riders';

/** What a booking comes to after so many seconds. */
type Step = { readonly after: number; take(booking: ServiceBooking, at: string): Partial<ServiceBooking> };

const road: Partial<Record<ExpressBookingStatus, Step>> = {
  /** Only the money brings it on. */
  PROCESSING: { after: Number.POSITIVE_INFINITY, take: (_, readyAt) => ({ status: 'READY', readyAt }) },
  READY: { after: 15, take: ({ number }, assignedAt) => ({ status: 'ASSIGNED', assignedAt, rider: riders[number % riders.length] }) },
  ASSIGNED: { after: 30, take: (_, pickedAt) => ({ status: 'PICKED', pickedAt }) },
  PICKED: { after: 150, take: (_, deliveredAt) => ({ status: 'DELIVERED', deliveredAt }) },
};

export const isUnderWay = ({ status }: ServiceBooking) => status in road;

/** When the booking comes to its next step, if one is ahead. */
export function getNextTime({ status, lastStepAt }: ServiceBooking) {
  const step = road[status];
  return step && lastStepAt + step.after * 1000;
}

export function takeStep(booking: ServiceBooking, at = Date.now()) {
  const step = road[booking.status];
  if (step) changeBooking(booking, step.take(booking, new Date(at).toISOString()), at);
}

/** A new status, and what comes with it. */
export function changeBooking(booking: ServiceBooking, changes: Partial<ServiceBooking>, at = Date.now()) {
  const time = new Date(at).toISOString();
  Object.assign(booking, changes, { statusUpdatedAt: time, updatedAt: time, lastStepAt: at });
}
