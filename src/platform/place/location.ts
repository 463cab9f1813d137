import * as Location from 'expo-location';
import type { Coordinates } from '@/model/coordinates';

const MINUTE = 60_000;

/** The phone's position, at most a minute old. */
export async function getCurrentPosition(): Promise<Coordinates> {
  const { coords } =
    (await Location.getLastKnownPositionAsync({ maxAge: MINUTE })) ?? (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }));
  return toCoordinates(coords);
}

/** Calls back after every move of ten metres or more, until the returned function is called. */
export function watchPosition(onMove: (position: Coordinates) => void) {
  const watch = Location.watchPositionAsync({ accuracy: Location.Accuracy.High, distanceInterval: 10 }, ({ coords }) =>
    onMove(toCoordinates(coords)),
  );
  watch.catch(() => undefined);
  return () => void watch.then((subscription) => subscription.remove()).catch(() => undefined);
}

const toCoordinates = ({ latitude, longitude }: Coordinates): Coordinates => ({ latitude, longitude });
