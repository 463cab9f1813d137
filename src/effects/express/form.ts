import { put, select } from 'typed-redux-saga';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectUser } from '@/store/account/auth';
import { selectAddress } from '@/store/address/address';
import { updateFromAddress, updateSenderInformation } from '@/store/express/actions';
import { selectExpressFromAddress } from '@/store/express/express';
import { reduceNationalCode } from '@/utils/phoneNumber';

/** Most parcels start at the delivery address. One that isn't saved may be far from the customer, who then chooses. */
export function* fillPickupAddress() {
  const { nearByStatus, eventType, isAutomatic, ...address } = yield* select(selectAddress);
  const saved = (yield* select(selectUser))?.savedAddresses ?? [];
  const isSaved = address.lat !== undefined && saved.some(({ coordinates }) => coordinates?.[0] === address.lng && coordinates?.[1] === address.lat);
  yield* put(updateFromAddress(isSaved ? address : null));
  if (isSaved) sendEvent('Confirm Pickup Address Express', address);
}

export function* fillSender() {
  const { name, phone } = (yield* select(selectUser)) ?? {};
  const { remark } = (yield* select(selectExpressFromAddress)) ?? {};
  yield* put(updateSenderInformation({ name, phone: reduceNationalCode(phone), notes: remark }));
}
