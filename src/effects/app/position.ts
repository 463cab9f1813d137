import { eventChannel } from 'redux-saga';
import { call, cancel, delay, fork, put, select, take, takeEvery } from 'typed-redux-saga';
import { setInitialDeliveryAddress } from '@/effects/app/deliveryAddress';
import { checkUpdatedAddressIsNearby, findPosition, isRough } from '@/effects/app/nearby';
import { NearByStatus } from '@/model/address/address';
import { AppStateTypes } from '@/model/app/appState';
import { PermissionStatus } from '@/model/app/permission';
import type { PhonePosition } from '@/model/coordinates';
import { watchPosition } from '@/platform/place/location';
import { selectIsSetCoordinates, selectNearByStatus } from '@/store/address/address';
import { handleAppStateChange, setCurrentLocation, setLocationPermission } from '@/store/app/actions';
import { selectCurrentLocation, selectHasAskedLocationPermission } from '@/store/app/appScreen';
import { handleHomeLanding } from '@/store/home/actions';

const { AUTHORIZED, LIMITED } = PermissionStatus;
const TRIES = 10;
const PAUSE = 5000;

/** Follows the phone as long as the customer allows it and has the app in front. */
export function* watchGeoLocation() {
  while (true) {
    yield* waitForGrant();
    const search = yield* fork(getGeoLocation);
    const positions = eventChannel<PhonePosition>((tell) => watchPosition(tell));
    const following = yield* takeEvery(positions, function* (position) {
      yield* cancel(search);
      yield* keepPosition(position);
    });
    yield* waitForStop();
    positions.close();
    yield* cancel([search, following]);
  }
}

function* waitForGrant() {
  while (true) {
    const { payload: status } = yield* take(setLocationPermission);
    if (status === AUTHORIZED) return;
  }
}

function* waitForStop() {
  while (true) {
    const action = yield* take([setLocationPermission.type, handleAppStateChange.type]);
    if (setLocationPermission.match(action) && action.payload !== AUTHORIZED) return;
    if (handleAppStateChange.match(action) && action.payload.nextAppState !== AppStateTypes.active) return;
  }
}

/** Asks for the position until the phone knows it. */
function* getGeoLocation() {
  for (let count = 0; count < TRIES; count += 1) {
    if (count > 0) yield* delay(PAUSE);
    const position = yield* findPosition();
    if (!position) continue;
    yield* put(setCurrentLocation(position));
    return;
  }
}

function* keepPosition(position: PhonePosition) {
  yield* put(setCurrentLocation(position));
  if (!(yield* select(selectIsSetCoordinates))) yield* call(setInitialDeliveryAddress);
  // Now the phone can tell whether the address is near.
  else if ((yield* select(selectNearByStatus)) === NearByStatus.unknown && !(yield* isRough(position))) yield* checkUpdatedAddressIsNearby();
}

/** The customer has allowed the position later on: home loads again for that place. */
export function* landWithPosition(status: PermissionStatus) {
  const hasAsked = yield* select(selectHasAskedLocationPermission);
  if (!hasAsked || (status !== AUTHORIZED && status !== LIMITED) || (yield* select(selectCurrentLocation))) return;
  yield* getGeoLocation();
  yield* put(handleHomeLanding());
}
