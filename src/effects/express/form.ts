import { put, select } from 'typed-redux-saga';
import { followSaved } from '@/model/address/address';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUser } from '@/store/account/auth';
import { selectAddress } from '@/store/address/address';
import { selectSavedAddresses, selectSavedId } from '@/store/address/addressScreen';
import { updateFromAddress, updateSenderInformation } from '@/store/express/actions';
import { selectExpressFromAddress } from '@/store/express/express';
import { reduceNationalCode } from '@/utils/phoneNumber';

/** Most parcels start at the delivery address. One that isn't saved may be far from the customer, who then chooses. */
export function* fillPickupAddress() {
  const { nearByStatus, eventType, isAutomatic, ...address } = yield* select(selectAddress);
  const { lat, lng } = address;
  const saved = yield* select(selectSavedAddresses);
  const isSaved = saved.some(({ coordinates }) => lat !== undefined && coordinates?.[0] === lng && coordinates?.[1] === lat);
  // Food may go to a saved place that was found on the map. The parcel follows what is saved.
  const place = isSaved ? followSaved({ address }, saved, yield* select(selectSavedId)).address : null;
  yield* put(updateFromAddress(place));
  if (place) sendEvent('Confirm Pickup Address Express', place);
}

export function* fillSender() {
  const { name, phone } = (yield* select(selectUser)) ?? {};
  const { remark } = (yield* select(selectExpressFromAddress)) ?? {};
  yield* put(updateSenderInformation({ name, phone: reduceNationalCode(phone), notes: remark }));
}
