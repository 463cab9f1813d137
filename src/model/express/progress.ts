import { type PlainTextKey, translate } from '@/i18n/translate';
import type { ExpressBooking, ExpressBookingStatus } from '@/model/express/booking';
import { getFormattedDateString } from '@/utils/date';

/** UNKNOWN before the payment, and after the parcel was cancelled or has failed. */
export type ExpressBookingProgressStep = 'PLACED' | 'PICKING_UP' | 'DELIVERING' | 'DELIVERED' | 'UNKNOWN';
/** The steps of a parcel's way, in their order. */
export const expressProgressSteps: readonly ExpressBookingProgressStep[] = ['PLACED', 'PICKING_UP', 'DELIVERING', 'DELIVERED'];

const steps: { readonly [Status in ExpressBookingStatus]?: ExpressBookingProgressStep } = {
  READY: 'PLACED',
  ASSIGNED: 'PICKING_UP',
  PICKED: 'DELIVERING',
  DELIVERED: 'DELIVERED',
};
export const getExpressBookingProgressStep = ({ status }: Pick<ExpressBooking, 'status'>) => steps[status] ?? 'UNKNOWN';

const titles: Readonly<Record<ExpressBookingProgressStep, PlainTextKey>> = {
  PLACED: 'delivery_content.hestrel.progress_status.order_placed',
  PICKING_UP: 'express.picking_up',
  DELIVERING: 'status_delivering',
  DELIVERED: 'status_delivered',
  UNKNOWN: 'status_processing',
};
/** Used where there is more space. */
const longTitles: typeof titles = {
  ...titles,
  PLACED: 'delivery_content.hestrel.order_status.place_order.title',
  DELIVERING: 'delivery_content.hestrel.order_status.delivering.title',
};
export const getStepTitle = (step: ExpressBookingProgressStep, isLong = false) => translate((isLong ? longTitles : titles)[step]);

const times = { PLACED: 'readyAt', PICKING_UP: 'assignedAt', DELIVERING: 'pickedAt', DELIVERED: 'deliveredAt', UNKNOWN: undefined } as const;

/** The time at which the parcel reached a step; a blank for a future one keeps the layout stable. */
export function getDateText(booking: ExpressBooking, step: ExpressBookingProgressStep) {
  const time = times[step];
  return (time && getFormattedDateString(booking[time], 'HH:mm')) || ' ';
}
