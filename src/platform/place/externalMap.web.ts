import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';

/** Shows a place on a map in a new tab. */
export async function openExternalMap(position: Coordinates | null | undefined, _label = '') {
  if (position) window.open(`https://${build.mapsHost}/maps/@${position.latitude},${position.longitude}`, '_blank', 'noopener');
}
