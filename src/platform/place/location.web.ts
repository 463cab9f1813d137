import type { Coordinates } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';

const options: PositionOptions = { enableHighAccuracy: true, maximumAge: 60_000, timeout: 15_000 };

export const getCurrentPosition = () =>
  new Promise<Coordinates>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(toCoordinates(coords)), reject, options);
  });

export function watchPosition(onMove: (position: Coordinates) => void) {
  let last: Coordinates | undefined;
  const watch = navigator.geolocation.watchPosition(
    ({ coords }) => {
      const position = toCoordinates(coords);
      if (last && getDistanceFromLatLonInKm(last, position) < 0.01) return;
      last = position;
      onMove(position);
    },
    undefined,
    options,
  );
  return () => navigator.geolocation.clearWatch(watch);
}

const toCoordinates = ({ latitude, longitude }: Coordinates): Coordinates => ({ latitude, longitude });
