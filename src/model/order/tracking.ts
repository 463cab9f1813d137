import { type Coordinates, DEFAULT_LOCATION, isPlace } from '@/model/coordinates';
import { containRegion, type Region } from '@/model/map';
import type { Order } from '@/model/order/order';

/** The current job of the courier vendor's rider. */
export const TookanJobType = { NONE: -1, PICK_UP: 0, DELIVERY: 1, FOS: 2 } as const;

export const TookanTaskStatus = {
  Assigned: 0,
  Started: 1,
  Successful: 2,
  Failed: 3,
  InProgress: 4,
  Unassigned: 6,
  Accepted: 7,
  Decline: 8,
  Cancel: 9,
  Deleted: 10,
} as const;

/** The vendor's answer to the request for a tracking session. */
export type SessionAnswer = {
  readonly status?: number;
  readonly message?: string;
  readonly data?: {
    readonly session_id?: string;
    readonly jobs_data?: { readonly jobs?: readonly SessionJob[] };
  };
};
type SessionJob = {
  readonly fleet_latitude?: string | number;
  readonly fleet_longitude?: string | number;
  readonly job_type?: string | number;
};

export type TrackingSession = {
  /** Also the topic of the rider's positions. */
  readonly sessionId: string;
  readonly riderLocation: Coordinates;
  readonly jobType: number;
};

/** Undefined if the answer contains no position of the rider. */
export function makeSessionData({ data }: SessionAnswer): TrackingSession | undefined {
  const job = data?.jobs_data?.jobs?.[0];
  const riderLocation = { latitude: Number.parseFloat(String(job?.fleet_latitude)), longitude: Number.parseFloat(String(job?.fleet_longitude)) };
  if (!job || !data?.session_id || !isPlace(riderLocation)) return undefined;
  return { sessionId: data.session_id, riderLocation, jobType: Number(job.job_type) };
}

type FeedMessage =
  | { readonly kind: 'position'; readonly coordinates: Coordinates; readonly heading: number }
  | { readonly kind: 'job'; readonly status: number; readonly type: number };

/** Reads a message about the rider; undefined if it has no news. Throws if it is damaged. */
export function readFeedMessage(text: string): FeedMessage | undefined {
  if (text === '' || text === 'NaN') return undefined;
  const [first] = JSON.parse(text) ?? [];
  const place = first?.location?.[0];
  if (place && Object.keys(place).length > 0) {
    const coordinates = { latitude: place.lat, longitude: place.lng };
    if (!isPlace(coordinates)) throw new Error('Invalid message');
    return { kind: 'position', coordinates, heading: Number(place.bearing) || 0 };
  }
  const job = first?.resp_obj?.[0];
  return job && { kind: 'job', status: job.job_status ?? -1, type: job.job_type ?? TookanJobType.NONE };
}

/** The two ends of the route of an order or parcel. */
export type Way = Pick<Order, 'fromLocation' | 'toLocation'>;

/** Undefined for a place that is on no map, because it isn't known or damaged. */
export function toCoordinates([longitude, latitude]: Order['fromLocation'] | readonly [] = []) {
  const place = { longitude, latitude };
  return isPlace(place) ? place : undefined;
}

const STREET = 0.005;
/** The surroundings of a place, about two streets wide. */
const toRegion = (place: Coordinates): Region => ({ ...place, latitudeDelta: STREET, longitudeDelta: STREET });

/** The part of the map with the rider and their next stop. */
export function getMapRegion(rider: Coordinates, jobType: number, { fromLocation, toLocation }: Way) {
  const { PICK_UP, DELIVERY } = TookanJobType;
  const next = toCoordinates(jobType === PICK_UP ? fromLocation : jobType === DELIVERY ? toLocation : undefined);
  return next ? containRegion(rider, next) : toRegion(rider);
}

/** The part of the map with the rider and both ends of the route, as far as they are known. */
export function getOverview(rider: Coordinates | undefined, { fromLocation, toLocation }: Way) {
  const places = [rider, toCoordinates(fromLocation), toCoordinates(toLocation)].filter((place) => place !== undefined);
  if (places.length === 0) return toRegion(DEFAULT_LOCATION);
  const corner = (choose: typeof Math.min) => ({
    latitude: choose(...places.map(({ latitude }) => latitude)),
    longitude: choose(...places.map(({ longitude }) => longitude)),
  });
  return containRegion(corner(Math.min), corner(Math.max));
}

/** An angle for `heading` that is closest to the current one, so that the marker turns the short way. */
export const turnTo = (angle: number, heading: number) => angle + ((((heading - angle) % 360) + 540) % 360) - 180;
