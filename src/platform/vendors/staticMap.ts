import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { isIOS } from '@/utils/system';
import { hasVendors } from './askVendor';

type Look = {
  /** In points. */
  readonly width: number;
  readonly height: number;
  readonly pixelRatio: number;
  readonly zoom?: number;
  /** Marks the middle. */
  readonly hasPin?: boolean;
};

/** The address of a still map around a place; undefined in a build without a service for them. */
export function getStaticMapUrl({ latitude, longitude }: Coordinates, { width, height, pixelRatio, zoom = 15, hasPin = true }: Look) {
  if (!build.staticMapsUrl && !hasVendors()) return undefined;
  const place = `${latitude},${longitude}`;
  const query = new URLSearchParams({
    center: place,
    zoom: String(zoom),
    scale: pixelRatio >= 2 ? '2' : '1',
    size: `${width}x${height}`,
    maptype: 'roadmap',
    format: 'png',
    ...(hasPin && { markers: place }),
    key: isIOS ? build.staticMapsKeyIos : build.staticMapsKeyAndroid,
  });
  return `${build.staticMapsUrl || `${build.apiUrl}/map/picture`}?${query}`;
}
