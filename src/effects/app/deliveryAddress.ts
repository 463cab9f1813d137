import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { findPosition, getMetres, isRough } from '@/effects/app/nearby';
import { requestLocationPermission } from '@/effects/app/permissions';
import { AddressEventType, followSaved, getCoordinates, isSamePlace, type SectionAddress } from '@/model/address/address';
import { PermissionStatus } from '@/model/app/permission';
import type { Coordinates, PhonePosition } from '@/model/coordinates';
import { toFailure } from '@/model/errors';
import { getAddress } from '@/platform/place/geocoder';
import { keepForRun, readForRun } from '@/platform/storage/runStorage';
import { startLocationTracking } from '@/platform/vendors/marketing';
import { selectUserId } from '@/store/account/auth';
import { selectAddress, selectIsSetCoordinates, toPersist } from '@/store/address/address';
import { selectAddressScreenLocalStorage, selectAddressScreenUsersAddresses, selectSavedAddresses } from '@/store/address/addressScreen';
import { type AddressChange, setCurrentLocation, updateAddress } from '@/store/app/actions';
import { selectCurrentLocation, selectHasAskedLocationPermission, selectLocationPermission } from '@/store/app/appScreen';
import { selectNearDistanceMeters } from '@/store/app/remoteConfigs';
import { getHome } from '@/store/home/actions';
import { pick } from '@/utils/pick';
import { isAndroid } from '@/utils/system';

const CHOICE = 'chosenAddress';
/** The address that the customer has picked. A guest's belongs to the next customer who signs in. */
type Choice = { readonly address: SectionAddress; readonly ownerId?: string };
/** For how long the phone may look for its position. */
const LONGEST_SEARCH = 5000;

/** Keeps the customer's choice as long as the app runs, because other tabs store their delivery address over this one's. */
export function* keepChoice() {
  const choice: Choice = { address: toPersist(yield* select(selectAddress)), ownerId: yield* select(selectUserId) };
  keepForRun(CHOICE, JSON.stringify(choice));
}

/** A sign-in makes the choice that customer's. When the session ends, only the place is left of it, as of the delivery address. */
export function* passChoiceOn() {
  if (readForRun(CHOICE) !== null) yield* keepChoice();
}

/** A page that is loaded anew keeps its choice. If another customer has signed in in another tab meanwhile, only the place. */
export function* restoreChoice() {
  const choice = JSON.parse(readForRun(CHOICE) ?? 'null') as Choice | null;
  if (!choice) return;
  const { address, ownerId } = choice;
  const isOwn = ownerId === undefined || ownerId === (yield* select(selectUserId));
  // A saved address may have been changed in another tab.
  const followed = followSaved({ address }, yield* select(selectSavedAddresses)).address;
  // The launch may be quicker than its texts, so the name stays as it was.
  const restored = isOwn ? { ...followed, title: address.title } : pick(address, ['lat', 'lng', 'feature', 'address']);
  yield* put(updateAddress({ address: restored, eventType: 'last', reloadHome: false, isSamePlace: true }));
  yield* keepChoice();
}

/**
 * Chooses where to deliver before the customer has: a known address near the phone, or the place where the phone is.
 * What the customer picks meanwhile counts. Home is told why there is no address.
 */
export function* setInitialDeliveryAddress() {
  try {
    const last = yield* select(selectAddress);
    if (getCoordinates(last) && readForRun(CHOICE) !== null) return;
    const phone = yield* setAddress(last, findPhone);
    if (!(yield* select(selectIsSetCoordinates))) yield* put(getHome.failure('Failed to Load location', { isFirst: true }));
    // Home doesn't wait until the phone knows precisely where it is, but that counts if it comes soon.
    else if (phone && (yield* isRough(phone))) yield* setAddress(last, findPhonePrecisely);
  } catch (error) {
    yield* put(getHome.failure(toFailure(error), { isFirst: true }));
  }
}

type Search = () => SagaGenerator<PhonePosition | undefined>;

/** Returns the position of the phone by which it has chosen, if there was one. */
function* setAddress(last: SectionAddress, search: Search) {
  const { found, picked } = yield* race({ found: call(chooseAddress, last, search), picked: call(waitForPick) });
  if (picked) return undefined;
  const { phone, choice } = found ?? {};
  const current = yield* select(selectAddress);
  if (choice) {
    yield* put(updateAddress({ ...choice, isAutomatic: true, reloadHome: false, isSamePlace: isSamePlace(choice.address, current) }));
  } else if (getCoordinates(current) && current.eventType === AddressEventType.unknown) {
    yield* put(updateAddress({ address: current, eventType: 'last', reloadHome: false, isSamePlace: true }));
  }
  return phone;
}

/** An address that follows its saved one is no pick. */
function* waitForPick() {
  while (true) {
    const { payload } = yield* take(updateAddress);
    if (payload.eventType !== AddressEventType.last) return true;
  }
}

function* findPhone() {
  return (yield* select(selectCurrentLocation)) ?? (yield* findPosition());
}

function* findPhonePrecisely() {
  let phone = yield* select(selectCurrentLocation);
  while (!phone || (yield* isRough(phone))) phone = (yield* take(setCurrentLocation)).payload;
  return phone;
}

function* chooseAddress(last: SectionAddress, search: Search) {
  const permission = yield* checkInitialLocationPermission();
  if (permission !== PermissionStatus.AUTHORIZED) return undefined;
  const { phone } = yield* race({ phone: call(search), end: delay(LONGEST_SEARCH) });
  return phone && { phone, choice: yield* findAddress(phone, last) };
}

function* findAddress(phone: PhonePosition, before: SectionAddress): SagaGenerator<AddressChange | undefined> {
  // During the search it can have followed its saved address.
  const last = getCoordinates(before) ? yield* select(selectAddress) : before;
  if (getCoordinates(last) && (yield* isRough(phone))) return undefined;
  const near = yield* select(selectNearDistanceMeters);
  const saved = findNearest(yield* select(selectAddressScreenUsersAddresses), phone, near);
  if (saved) return { address: saved, eventType: 'user' };
  if (findNearest([last], phone, near)) return { address: last, eventType: 'last' };
  const recent = findNearest(yield* select(selectAddressScreenLocalStorage), phone, near);
  try {
    const here = yield* getDeliveryAddressFromGPS();
    if (here) return { address: here, eventType: 'currentLocation' };
  } catch (error) {
    if (!recent && !getCoordinates(last)) throw error;
  }
  return recent && { address: recent, eventType: 'recent' };
}

/** Returns the permission as it was before the question: the customer's answer starts the search for the position by itself. */
function* checkInitialLocationPermission() {
  const status = yield* select(selectLocationPermission);
  const isSettled = (yield* select(selectHasAskedLocationPermission)) || (yield* select(selectIsSetCoordinates));
  if (!isSettled && status === PermissionStatus.UNDETERMINED) {
    const answer = yield* requestLocationPermission();
    if (answer === PermissionStatus.AUTHORIZED && isAndroid) startLocationTracking();
  }
  return status;
}

/** The nearest address within a distance in metres; of two at the same distance the first. */
function findNearest(addresses: readonly SectionAddress[], phone: Coordinates, within: number) {
  let nearest: SectionAddress | undefined;
  let bound = within;
  for (const address of addresses) {
    const position = getCoordinates(address);
    const distance = position ? Math.round(getMetres(position, phone)) : Number.POSITIVE_INFINITY;
    if (distance < bound) [nearest, bound] = [address, distance];
  }
  return nearest;
}

function* getDeliveryAddressFromGPS() {
  const position = yield* findPosition();
  if (!position) return undefined;
  const { latitude, longitude } = position;
  const [place] = yield* call(getAddress, { latitude, longitude });
  if (!place) return undefined;
  const { feature, formattedAddress } = place;
  return { lat: latitude, lng: longitude, feature, address: formattedAddress } satisfies SectionAddress;
}
