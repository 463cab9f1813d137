import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { isIOS } from '@/utils/system';

type Size = { readonly width: number; readonly height: number; readonly pixelRatio: number };

/** The address of a still map with a marker in the middle; sizes in points. */
export function getStaticMapUrl({ latitude, longitude }: Coordinates, { width, height, pixelRatio }: Size) {
  const place = `${latitude},${longitude}`;
  const query = new URLSearchParams({
    center: place,
    zoom: '15',
    scale: pixelRatio >= 2 ? '2' : '1',
    size: `${width}x${height}`,
    maptype: 'roadmap',
    format: 'png',
    markers: place,
    key: isIOS ? build.staticMapsKeyIos : build.staticMapsKeyAndroid,
  });
  return `${build.staticMapsUrl || `${build.apiUrl}/map/picture`}?${query}`;
}
