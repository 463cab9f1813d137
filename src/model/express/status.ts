import { type PlainTextKey, translate } from '@/i18n/translate';
import { type ExpressBooking, ExpressBookingStatus } from '@/model/express/booking';

const { DELIVERED, CANCELED, FAILED, DELETED } = ExpressBookingStatus;
const completed: readonly (string | undefined)[] = [DELIVERED, CANCELED, FAILED, DELETED];

/** Nothing happens to the parcel any more. */
export const isBookingCompleted = (status?: ExpressBookingStatus) => completed.includes(status);

/** `icon` is a name of the icon set, `color` one of the palette. */
type Look = {
  readonly name: PlainTextKey;
  readonly icon: 'Dot' | 'Exclamation' | 'CircleChecked';
  readonly color: 'ORANGE_900' | 'RED_600' | 'GREY_600';
};

const running = { icon: 'Dot', color: 'ORANGE_900' } as const;
const fruitless = { icon: 'Exclamation', color: 'RED_600' } as const;
const done = { icon: 'CircleChecked', color: 'GREY_600' } as const;

const looks: Readonly<Record<ExpressBookingStatus, Look>> = {
  PROCESSING: { ...running, name: 'status_processing' },
  READY: { ...running, name: 'express.status.looking_for_rider' },
  ASSIGNED: { ...running, name: 'express.picking_up' },
  PICKED: { ...running, name: 'express.status.delivering' },
  FAILED: { ...fruitless, name: 'express.status.failed' },
  CANCELED: { ...fruitless, name: 'status_cancelled' },
  DELIVERED: { ...done, name: 'status_delivered' },
  DELETED: { ...done, name: 'status_deleted' },
};

/** How a status is shown; nothing for one that the app doesn't know. */
export const getExpressStatusConfig = (status: ExpressBookingStatus): Look | undefined => looks[status];

export function getExpressBookingStatusName(status: ExpressBookingStatus) {
  const name = looks[status]?.name;
  return name ? translate(name) : '';
}

/** A parcel that is under way is known by the hour, an old one by its day. */
export const getBookingTimeFormat = (status: ExpressBookingStatus) => (isBookingCompleted(status) ? 'DD/MM/YYYY' : 'HH:mm');

/** The moment that a booking is shown with in a list. */
export const getBookingTime = ({ status, createdAt, statusUpdatedAt }: ExpressBooking) => (isBookingCompleted(status) ? createdAt : statusUpdatedAt);
