import type { PhonePosition } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';

const options: PositionOptions = { enableHighAccuracy: true, maximumAge: 60_000, timeout: 15_000 };

type Watch = { readonly start: () => void; readonly pause: () => void };
const watches = new Set<Watch>();

/** Chromium doesn't tell the position of a device at rest again while a watch is running, so all pause. */
export async function getCurrentPosition() {
  for (const watch of watches) watch.pause();
  try {
    return await new Promise<PhonePosition>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(toPosition(coords)), reject, options);
    });
  } finally {
    for (const watch of watches) watch.start();
  }
}

/** Calls back after every move of ten metres or more, and when the position has become much more accurate. */
export function watchPosition(onMove: (position: PhonePosition) => void) {
  let last: PhonePosition | undefined;
  function take({ coords }: GeolocationPosition) {
    const position = toPosition(coords);
    if (last && getDistanceFromLatLonInKm(last, position) < 0.01 && position.accuracy >= last.accuracy / 2) return;
    last = position;
    onMove(position);
  }
  let id = 0;
  const pause = () => navigator.geolocation.clearWatch(id);
  function start() {
    // Two questions at the same time both start it again.
    pause();
    id = navigator.geolocation.watchPosition(take, undefined, options);
  }
  const watch: Watch = { start, pause };
  watches.add(watch);
  start();
  return () => {
    watches.delete(watch);
    pause();
  };
}

const toPosition = ({ latitude, longitude, accuracy }: GeolocationCoordinates): PhonePosition => ({ latitude, longitude, accuracy });
