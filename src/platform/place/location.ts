import * as Location from 'expo-location';
import type { PhonePosition } from '@/model/coordinates';

const MINUTE = 60_000;

/** The phone's position, at most a minute old. */
export async function getCurrentPosition(): Promise<PhonePosition> {
  const { coords } =
    (await Location.getLastKnownPositionAsync({ maxAge: MINUTE })) ?? (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }));
  return toPosition(coords);
}

/** Calls back after every move of ten metres or more, until the returned function is called. */
export function watchPosition(onMove: (position: PhonePosition) => void) {
  const watch = Location.watchPositionAsync({ accuracy: Location.Accuracy.High, distanceInterval: 10 }, ({ coords }) => onMove(toPosition(coords)));
  watch.catch(() => undefined);
  return () => void watch.then((subscription) => subscription.remove()).catch(() => undefined);
}

/** An iPhone says -1 when it doesn't know how good its position is. */
const toPosition = ({ latitude, longitude, accuracy }: Location.LocationObjectCoords): PhonePosition => ({
  latitude,
  longitude,
  accuracy: accuracy === null || accuracy < 0 ? Number.POSITIVE_INFINITY : accuracy,
});
