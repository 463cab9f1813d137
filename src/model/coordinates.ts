export type Coordinates = { readonly latitude: number; readonly longitude: number };

/** Where the phone is, and how many metres that may be off. */
export type PhonePosition = Coordinates & { readonly accuracy: number };

/** Used wherever a position is missing: a place in the middle of Ho Chi Minh City. */
export const DEFAULT_LOCATION: Coordinates = { latitude: 10.7668822, longitude: 106.7255514 };

/** The form of query parameters: longitude first. */
export const toQueryCoordinates = ({ latitude, longitude }: Coordinates) => `${longitude},${latitude}`;

/** The query parameter for a position, if it is known. */
export const atPlace = (position?: Coordinates) => ({ coordinates: position && toQueryCoordinates(position) });

/** Whether the values are a position on the map: damaged records can hold null, texts or impossible numbers. */
export const isPlace = (place: { readonly latitude?: unknown; readonly longitude?: unknown }): place is Coordinates =>
  isWithin(place.latitude, 90) && isWithin(place.longitude, 180);
const isWithin = (angle: unknown, most: number) => typeof angle === 'number' && Math.abs(angle) <= most;

/** Vietnam's coordinates are positive, so zero or less means that the value is missing. */
export const isValidCoordinates = (latitude?: number | null, longitude?: number | null) => Number(latitude) > 0 && Number(longitude) > 0;
