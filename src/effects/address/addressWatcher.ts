/*
 * Carries out what the address screens ask for: it searches places, and creates, changes and
 * deletes the saved addresses of a customer. What a saga returns becomes the payload of the
 * request's success, and an error that it throws becomes the failure; the sagas that alter saved
 * addresses therefore return the whole new list. A second home or work leads to a question first,
 * and a yes turns the new address into a change of the old one. The delivery address is kept in
 * step both after a change made here and whenever the customer's record is fetched.
 */
import { call, put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { passChoiceOn } from '@/effects/app/deliveryAddress';
import { customerCall } from '@/effects/customerCall';
import { requireUserId } from '@/effects/requireUserId';
import { debounced, every, latest, latestPer } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import {
  followSaved,
  getAddressTitle,
  getCoordinates,
  isHomeAddress,
  isNamedAlike,
  isSamePlace,
  isWorkAddress,
  NearByStatus,
  type SectionAddress,
  sectionAddressToUsersAddress,
  type UsersAddress,
  withoutPlaceName,
} from '@/model/address/address';
import type { PlaceDetail } from '@/model/address/place';
import { CommonError } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { ask } from '@/platform/messages/ask';
import { getAddress } from '@/platform/place/geocoder';
import { setUserProperties } from '@/platform/vendors/analytics';
import { placesAutoComplete, placeWithId } from '@/platform/vendors/places';
import { addressService } from '@/services/AddressService';
import { getMe } from '@/store/account/actions';
import {
  addUserAddress,
  type ChosenPrediction,
  deleteUserAddress,
  getPlaceDetail,
  getPlaces,
  type PlaceSearch,
  setIsUpdatedUserAddressNearby,
  setUserAddressProperties,
  updateUserAddress,
  updateUserExistedAddress,
} from '@/store/address/actions';
import { selectAddress } from '@/store/address/address';
import { selectSavedAddresses, selectSavedId } from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { selectNearDistanceMeters } from '@/store/app/remoteConfigs';

/**
 * In milliseconds. The tests skip exactly this long after typing, so they have to change with it.
 */
const TYPING_PAUSE = 800;

export function* addressWatcher() {
  yield* debounced(TYPING_PAUSE, getPlaces, searchPlaces);
  yield* latest(getPlaceDetail, alertOnFailure(findPlace, explainLostPlace));
  yield* every(addUserAddress, alertOnFailure(createAddress));
  yield* every(updateUserExistedAddress, confirmChange);
  // The key is the address id, so a newer change takes over from an older one of the same address.
  // Addresses without an id share the empty key.
  yield* latestPer(({ id = '' }) => id, updateUserAddress, alertOnFailure(changeAddress));
  yield* every(deleteUserAddress, alertOnFailure(removeAddress));
  yield* latest(setUserAddressProperties, describeAddress);
  yield* latest(getMe.success, followSavedAddress);
}

function* searchPlaces({ location, keyword }: PlaceSearch) {
  // A cleared search field empties the list without a request.
  return keyword === '' ? [] : yield* apiCall(placesAutoComplete, location, keyword);
}

function* findPlace({ placeId, mainAddress, secondaryAddress }: ChosenPrediction) {
  const { formatted_address, geometry } = yield* apiCall(placeWithId, placeId);
  // An empty formatted_address falls back to the text of the prediction, hence || and not ??.
  const place: PlaceDetail = { mainAddress, secondaryAddress: withoutPlaceName(formatted_address || secondaryAddress, mainAddress), geometry };
  return place;
}

const explainLostPlace = () =>
  void alert({ message: translate('alert.message.failed_google_place_detail'), buttons: [{ text: translate('common.ok') }] });

/** An address with the name of a saved one replaces it, if the customer agrees. */
function* createAddress(address: SectionAddress) {
  const userId = yield* requireUserId();
  const twin = (yield* select(selectSavedAddresses)).find((saved) => isNamedAlike(saved, sectionAddressToUsersAddress(address)));
  if (twin) {
    // The new data goes out under the twin's id, so the service overwrites that record.
    // changeAddress returns the full list, just as the last line does for a new address.
    if (yield* askToReplace(twin)) return yield* changeAddress({ ...address, id: twin.id });
    // Throwing makes the request end in failure; a plain return would count as success and pass
    // undefined on as the list.
    throw CommonError.CANCELLED;
  }
  const created = yield* apiCall(addressService.addUserAddress, userId, sectionAddressToUsersAddress(address));
  // The customer's record can have brought it before this answer.
  return [...(yield* select(selectSavedAddresses)).filter(({ id }) => id !== created.id), created];
}

/** Only "home" and "work" can be saved once; other names may be used twice. */
function* confirmChange(address: SectionAddress) {
  const changed = sectionAddressToUsersAddress(address);
  const isOnlyOne = isHomeAddress(changed) || isWorkAddress(changed);
  // The address's own id is left out, so editing home itself asks nothing. A work address retitled
  // 'Nhà' does find the saved home and asks.
  const twin = (yield* select(selectSavedAddresses)).find((saved) => isOnlyOne && saved.id !== address.id && isNamedAlike(saved, changed));
  // Dispatched rather than called, so that the change passes through the watcher that keeps one
  // change per id. After a no, nothing is dispatched.
  if (!twin) yield* put(updateUserAddress.request(address));
  else if (yield* askToReplace(twin)) yield* put(updateUserAddress.request({ ...address, id: twin.id }));
}

function* changeAddress(address: SectionAddress) {
  const { id = '' } = address;
  const stored = yield* customerCall(addressService.updateUserAddress, id, sectionAddressToUsersAddress(address));
  // Read after the answer, because the customer may have chosen another delivery address
  // meanwhile, and that choice must stand.
  const current = yield* select(selectAddress);
  if (current.id === id) {
    yield* put(updateAddress({ address, eventType: 'currentLocation' }));
    yield* put(setUserAddressProperties(address));
  }
  // Replaces the record in its place and keeps the order. An address that has left the list
  // meanwhile isn't brought back.
  return (yield* select(selectSavedAddresses)).map((saved) => (saved.id === stored.id ? stored : saved));
}

function* removeAddress(id: string) {
  yield* customerCall(addressService.deleteUserAddress, id);
  return (yield* select(selectSavedAddresses)).filter((saved) => saved.id !== id);
}

function* describeAddress(address: SectionAddress) {
  const position = getCoordinates(address);
  // Without coordinates there is nothing to look up, and the properties set earlier remain.
  if (!position) return;
  const [place] = yield* call(getAddress, position);
  // The defaults cover a lookup that finds nothing: the fields are then undefined, and feature can
  // still come from the address itself.
  const { position: { lat, lng } = {}, country, locality, subLocality, subAdminArea, formattedAddress, feature } = place ?? {};
  yield* call(setUserProperties, {
    lat,
    lng,
    country,
    locality,
    subLocality,
    subAdminArea,
    address: formattedAddress,
    feature: address.feature ?? feature,
    addressDetail: address.addressDetail,
  });
}

/** Saved addresses can also change on another phone. The delivery address follows its own, which is no choice of the customer's. */
function* followSavedAddress() {
  const { nearByStatus, eventType, isAutomatic, ...held } = yield* select(selectAddress);
  // A reach is given only when the phone chose the address. In the tests such a delivery follows a
  // corrected house number but not a move to another district, while one that the customer chose
  // follows both.
  const reach = isAutomatic ? yield* select(selectNearDistanceMeters) : undefined;
  const { address } = followSaved({ address: held, reach }, yield* select(selectSavedAddresses), yield* select(selectSavedId));
  // Compares by identity: followSaved has to hand back the held object itself when nothing
  // changes. An equal copy would set off an update at each fetch of the customer.
  if (address === held) return;
  const hasMoved = !isSamePlace(address, held);
  // Until the phone knows whether the new place is near, ORDER asks whether it is right.
  if (hasMoved) yield* put(setIsUpdatedUserAddressNearby(NearByStatus.undefined));
  // isSamePlace tells the store whether only details such as the floor have changed; the tests
  // expect refreshInfosRelatedAddress after a real move alone.
  yield* put(updateAddress({ address, eventType: 'last', isAutomatic, isSamePlace: !hasMoved }));
  yield* passChoiceOn();
}

function askToReplace(twin: UsersAddress) {
  return call(ask, {
    title: translate('edit_address.duplicated_alert_title', { title: getAddressTitle(twin) }),
    message: translate('edit_address.duplicated_alert_message'),
    cancel: translate('edit_address.duplicated_alert_cancel'),
    confirm: translate('edit_address.duplicated_alert_ok'),
  });
}
