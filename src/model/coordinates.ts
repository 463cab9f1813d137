export type Coordinates = { readonly latitude: number; readonly longitude: number };

/** Used wherever a position is missing: a place in the middle of Ho Chi Minh City. */
export const DEFAULT_LOCATION: Coordinates = { latitude: 10.7668822, longitude: 106.7255514 };

/** The form of query parameters: longitude first. */
export const toQueryCoordinates = ({ latitude, longitude }: Coordinates) => `${longitude},${latitude}`;

/** The place that a request is about, if one is known. */
export const atPlace = (position?: Coordinates) => ({ coordinates: position && toQueryCoordinates(position) });

/** Whether it is a place at all: what is none comes as `null`, as a text, or from far outside the map. */
export const isPlace = ({ latitude, longitude }: { readonly latitude?: unknown; readonly longitude?: unknown }) =>
  isWithin(latitude, 90) && isWithin(longitude, 180);
const isWithin = (angle: unknown, most: number) => typeof angle === 'number' && Math.abs(angle) <= most;

/** Vietnam lies north and east of nought: a nought or less is a missing value. */
export const isValidCoordinates = (latitude?: number | null, longitude?: number | null) => Number(latitude) > 0 && Number(longitude) > 0;
