import type { FastifyRequest } from 'fastify';

export type Place = { readonly latitude: number; readonly longitude: number };

/** The position in the query: `coordinates=longitude,latitude`. */
export function readPosition(request: FastifyRequest): Place | undefined {
  const [longitude, latitude] = String((request.query as { coordinates?: string }).coordinates ?? '')
    .split(',')
    .map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Converts coordinates of a record, which begin with the longitude. */
export const placeOf = ([longitude, latitude]: readonly [number, number] = [0, 0]): Place => ({ latitude, longitude });

/** The direct distance between two places in kilometres. */
export function getDistance(from: Place, to: Place) {
  const radians = Math.PI / 180;
  const x = (to.longitude - from.longitude) * radians * Math.cos(((from.latitude + to.latitude) / 2) * radians);
  const y = (to.latitude - from.latitude) * radians;
  return Math.hypot(x, y) * 6371;
}
