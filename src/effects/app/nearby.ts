import { call, put, select } from 'typed-redux-saga';
import { NearByStatus } from '@/model/address/address';
import { PermissionStatus } from '@/model/app/permission';
import type { Coordinates, PhonePosition } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';
import { getCurrentPosition } from '@/platform/place/location';
import { setIsUpdatedUserAddressNearby } from '@/store/address/actions';
import { selectPosition } from '@/store/address/address';
import { selectLocationPermission } from '@/store/app/appScreen';
import { selectNearDistanceMeters } from '@/store/app/remoteConfigs';

export const getMetres = (from: Coordinates, to: Coordinates) => getDistanceFromLatLonInKm(from, to) * 1000;

/** Stores whether the customer is near the delivery address. */
export function* checkUpdatedAddressIsNearby() {
  yield* put(setIsUpdatedUserAddressNearby(yield* findNearByStatus()));
}

function* findNearByStatus() {
  if ((yield* select(selectLocationPermission)) !== PermissionStatus.AUTHORIZED) return NearByStatus.unknown;
  const phone = yield* findPosition();
  const address = yield* select(selectPosition);
  if (!phone || !address || (yield* isRough(phone))) return NearByStatus.unknown;
  return getMetres(address, phone) < (yield* select(selectNearDistanceMeters)) ? NearByStatus.near : NearByStatus.far;
}

/** Whether the phone, or a browser that knows only the town, may be too far off to tell what is near. */
export function* isRough({ accuracy }: PhonePosition) {
  return accuracy > (yield* select(selectNearDistanceMeters));
}

/** The phone's position, or nothing when it can't be found. */
export const findPosition = () => call(() => getCurrentPosition().catch(() => undefined));
