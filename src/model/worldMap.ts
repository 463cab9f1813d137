import type { Coordinates } from '@/model/coordinates';
import type { Region } from '@/model/map';

type Size = { readonly width: number; readonly height: number };

/** The side of the world map at zoom 0, in pixels. Each zoom doubles it. */
export const WORLD = 256;

/** The position of a place on the world map at zoom 0. */
export function toWorld({ latitude, longitude }: Coordinates) {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: WORLD * (longitude / 360 + 0.5), y: WORLD * (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) };
}

/** A larger scale would show no more of the streets around a place. */
const NEAREST_ZOOM = 18;

/** The largest whole zoom at which a picture of this size shows the region. */
export function findZoom({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, { width, height }: Size) {
  const start = toWorld({ latitude: latitude + latitudeDelta / 2, longitude: longitude - longitudeDelta / 2 });
  const end = toWorld({ latitude: latitude - latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 });
  const zoom = Math.log2(Math.min(width / (end.x - start.x), height / (end.y - start.y)));
  return Math.min(Math.floor(zoom), NEAREST_ZOOM);
}

/** Whether a region contains all of another one. */
export const holdsRegion = (outer: Region, inner: Region) =>
  Math.abs(inner.latitude - outer.latitude) <= (outer.latitudeDelta - inner.latitudeDelta) / 2 &&
  Math.abs(inner.longitude - outer.longitude) <= (outer.longitudeDelta - inner.longitudeDelta) / 2;
