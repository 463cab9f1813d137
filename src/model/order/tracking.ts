import { type Coordinates, DEFAULT_LOCATION, isPlace } from '@/model/coordinates';
import { containRegion, type Region } from '@/model/map';
import type { Order } from '@/model/order/order';

/** What the courier vendor's rider is doing for an order. */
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

/** The vendor's answer to the question for a session. */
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
  /** Also the topic under which the rider's positions come. */
  readonly sessionId: string;
  readonly riderLocation: Coordinates;
  readonly jobType: number;
};

/** Nothing for an answer that names no rider on the map. */
export function makeSessionData({ data }: SessionAnswer): TrackingSession | undefined {
  const job = data?.jobs_data?.jobs?.[0];
  const riderLocation = { latitude: Number.parseFloat(String(job?.fleet_latitude)), longitude: Number.parseFloat(String(job?.fleet_longitude)) };
  if (!job || !data?.session_id || !isPlace(riderLocation)) return undefined;
  return { sessionId: data.session_id, riderLocation, jobType: Number(job.job_type) };
}

type FeedMessage =
  | { readonly kind: 'position'; readonly coordinates: Coordinates; readonly heading: number }
  | { readonly kind: 'job'; readonly status: number; readonly type: number };

/** What a message of the rider's feed says; nothing where it says nothing. Throws at one that can't be read. */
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

/** What is needed of an order, or a parcel, to show its way. */
export type Way = Pick<Order, 'fromLocation' | 'toLocation'>;

export const toCoordinates = (location: Order['fromLocation']): Coordinates =>
  location ? { longitude: location[0], latitude: location[1] } : DEFAULT_LOCATION;

const STREET = 0.005;
/** A street or two around a place. */
const toRegion = (place: Coordinates): Region => ({ ...place, latitudeDelta: STREET, longitudeDelta: STREET });

/** The part of the map that matters: the rider, and where the rider goes. */
export function getMapRegion(rider: Coordinates, jobType: number, { fromLocation, toLocation }: Way) {
  if (jobType === TookanJobType.PICK_UP) return containRegion(rider, toCoordinates(fromLocation));
  return jobType === TookanJobType.DELIVERY ? containRegion(rider, toCoordinates(toLocation)) : toRegion(rider);
}

/** The rider and both ends of the way. */
export function getOverview(rider: Coordinates, { fromLocation, toLocation }: Way) {
  const places = [rider, toCoordinates(fromLocation), toCoordinates(toLocation)];
  const corner = (choose: typeof Math.min) => ({
    latitude: choose(...places.map(({ latitude }) => latitude)),
    longitude: choose(...places.map(({ longitude }) => longitude)),
  });
  return containRegion(corner(Math.min), corner(Math.max));
}

/** The angle next to the present one that points the same way as `heading`: nobody turns the long way round. */
export const turnTo = (angle: number, heading: number) => angle + ((((heading - angle) % 360) + 540) % 360) - 180;
