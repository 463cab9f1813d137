export type Coordinates = { readonly latitude: number; readonly longitude: number };

/** Used wherever a position is missing: a place in the middle of Ho Chi Minh City. */
export const DEFAULT_LOCATION: Coordinates = { latitude: 10.7668822, longitude: 106.7255514 };

/** The form of query parameters: longitude first. */
export const toQueryCoordinates = ({ latitude, longitude }: Coordinates) => `${longitude},${latitude}`;

/** Vietnam lies north and east of nought: a nought or less is a missing value. */
export const isValidCoordinates = (latitude?: number | null, longitude?: number | null) => Number(latitude) > 0 && Number(longitude) > 0;
const EARTH_RADIUS_IN_KM = 6371;

/** The way a bird flies. */
export function getDistanceFromLatLonInKm(from: Coordinates, to: Coordinates) {
  const radians = Math.PI / 180;
  const latitudes = Math.sin(((to.latitude - from.latitude) * radians) / 2) ** 2;
  const longitudes = Math.sin(((to.longitude - from.longitude) * radians) / 2) ** 2;
  const chord = latitudes + longitudes * Math.cos(from.latitude * radians) * Math.cos(to.latitude * radians);
  return 2 * EARTH_RADIUS_IN_KM * Math.asin(Math.sqrt(chord));
}
