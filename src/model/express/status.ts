import { getOwnText, type Localised } from '@/i18n/ownText';
import { type PlainTextKey, translate } from '@/i18n/translate';
import type { Choice } from '@/model/app/serverConfigs';
import { type ExpressBooking, ExpressBookingStatus } from '@/model/express/booking';
import { hasRider } from '@/model/order/displayStatus';
import { TIME_SEC_IN_MS } from '@/utils/time';

const { DELIVERED, CANCELED, FAILED, DELETED } = ExpressBookingStatus;
const completed: readonly (string | undefined)[] = [DELIVERED, CANCELED, FAILED, DELETED];

/** The parcel's status is final. */
export const isBookingCompleted = (status?: ExpressBookingStatus) => completed.includes(status);

/** `icon` is a name of the icon set, `color` one of the palette. */
type Look = {
  readonly name: PlainTextKey;
  readonly icon: 'Dot' | 'Exclamation' | 'CircleChecked';
  readonly color: 'ORANGE_900' | 'RED_600' | 'GREY_600';
  /** The current status in words, on the parcel's own screen. */
  readonly title?: PlainTextKey;
};

const running = { icon: 'Dot', color: 'ORANGE_900' } as const;
const failureLook = { icon: 'Exclamation', color: 'RED_600' } as const;
const done = { icon: 'CircleChecked', color: 'GREY_600' } as const;

const looks: Readonly<Record<ExpressBookingStatus, Look>> = {
  PROCESSING: { ...running, name: 'status_processing', title: 'delivery_content.hestrel.order_status.payment_processing.title' },
  READY: { ...running, name: 'express.status.looking_for_rider', title: 'delivery_content.hestrel.order_status.rider_notified.title' },
  ASSIGNED: { ...running, name: 'express.picking_up', title: 'express.tracking.rider_is_picking_up_item' },
  PICKED: { ...running, name: 'express.status.delivering', title: 'express.tracking.item_is_being_delivered' },
  FAILED: { ...failureLook, name: 'express.status.failed' },
  CANCELED: { ...failureLook, name: 'status_cancelled' },
  DELIVERED: { ...done, name: 'status_delivered' },
  DELETED: { ...done, name: 'status_deleted' },
};

/** How a status is shown; undefined for one that the app doesn't know. */
export const getExpressStatusConfig = (status: ExpressBookingStatus): Look | undefined => looks[status];

export function getExpressBookingStatusName(status: ExpressBookingStatus) {
  const name = looks[status]?.name;
  return name ? translate(name) : '';
}

export function getBookingStatusText(status: ExpressBookingStatus) {
  const title = looks[status]?.title;
  return title ? translate(title) : '';
}

/** An ongoing parcel is shown with its time, an old one with its date. */
export const getBookingTimeFormat = (status: ExpressBookingStatus) => (isBookingCompleted(status) ? 'DD/MM/YYYY' : 'HH:mm');

/** The time that a list shows for a booking. */
export const getBookingTime = ({ status, createdAt, statusUpdatedAt }: ExpressBooking) => (isBookingCompleted(status) ? createdAt : statusUpdatedAt);

const cancellable: readonly string[] = ['PROCESSING', 'READY', 'ASSIGNED'];
/** Possible until the rider has picked up the parcel. */
export const canCancelBooking = ({ status }: Pick<ExpressBooking, 'status'>) => cancellable.includes(status);

export const isExpressAvailableRiderTracking = ({ status, rider }: Pick<ExpressBooking, 'status' | 'rider'>) =>
  status === 'PICKED' && hasRider({ rider });

const REFRESH_INTERVAL_PAYMENT = 3 * TIME_SEC_IN_MS;
const REFRESH_INTERVAL_DELIVERING = 5 * TIME_SEC_IN_MS;
const REFRESH_INTERVAL_DEFAULT = 10 * TIME_SEC_IN_MS;

/** After how many milliseconds the booking is loaded again; undefined once its status is final. */
export function bookingRefreshInterval(status: ExpressBookingStatus) {
  if (isBookingCompleted(status)) return undefined;
  if (status === 'PROCESSING') return REFRESH_INTERVAL_PAYMENT;
  return status === 'ASSIGNED' || status === 'PICKED' ? REFRESH_INTERVAL_DELIVERING : REFRESH_INTERVAL_DEFAULT;
}

/** Why a parcel wasn't delivered: the text of a configured reason, or the reason itself if it was written by hand. */
export function getCanceledFailedReason(reason = '', reasons: readonly Choice<Localised>[] = []) {
  return getOwnText(reasons.find(({ id }) => id === reason)?.message) || reason;
}
