import type { PhonePosition } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';

const options: PositionOptions = { enableHighAccuracy: true, maximumAge: 60_000, timeout: 15_000 };

export const getCurrentPosition = () =>
  new Promise<PhonePosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(toPosition(coords)), reject, options);
  });

/** Calls back after every move of ten metres or more, and when the position has become much more accurate. */
export function watchPosition(onMove: (position: PhonePosition) => void) {
  let last: PhonePosition | undefined;
  const watch = navigator.geolocation.watchPosition(
    ({ coords }) => {
      const position = toPosition(coords);
      if (last && getDistanceFromLatLonInKm(last, position) < 0.01 && position.accuracy >= last.accuracy / 2) return;
      last = position;
      onMove(position);
    },
    undefined,
    options,
  );
  return () => navigator.geolocation.clearWatch(watch);
}

const toPosition = ({ latitude, longitude, accuracy }: GeolocationCoordinates): PhonePosition => ({ latitude, longitude, accuracy });
