import type { Coordinates } from '@/model/coordinates';

/** A part of the map: its middle, and how many degrees it reaches from side to side. */
export type Region = Coordinates & { readonly latitudeDelta: number; readonly longitudeDelta: number };

const RADIANS = Math.PI / 180;
const EARTH_RADIUS = 6371;

/** Kilometres between two places, along the ground. */
export function getDistanceFromLatLonInKm(from: Coordinates, to: Coordinates) {
  const latitude = Math.sin(((to.latitude - from.latitude) * RADIANS) / 2) ** 2;
  const longitude = Math.sin(((to.longitude - from.longitude) * RADIANS) / 2) ** 2;
  const half = latitude + Math.cos(from.latitude * RADIANS) * Math.cos(to.latitude * RADIANS) * longitude;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half));
}

/** The part of a map that shows two places, enlarged by `factor`. */
export const containRegion = (one: Coordinates, other: Coordinates, factor = 1.5): Region => ({
  latitude: (one.latitude + other.latitude) / 2,
  longitude: (one.longitude + other.longitude) / 2,
  latitudeDelta: Math.abs(one.latitude - other.latitude) * factor,
  longitudeDelta: Math.abs(one.longitude - other.longitude) * factor,
});

/** The direction from one place to another in degrees: 0 is north, 90 east. */
export const getAngleWithTwoPoints = (from?: Coordinates | null, to?: Coordinates | null) =>
  from && to ? Math.atan2(to.longitude - from.longitude, to.latitude - from.latitude) / RADIANS : 0;
