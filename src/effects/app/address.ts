import { call, put } from 'typed-redux-saga';
import { keepChoice } from '@/effects/app/deliveryAddress';
import { checkUpdatedAddressIsNearby } from '@/effects/app/nearby';
import { translate } from '@/i18n/translate';
import { AddressEventType } from '@/model/address/address';
import { refusal } from '@/model/errors';
import { alert } from '@/platform/alert';
import { getAddress } from '@/platform/geocoder';
import { sendEvent } from '@/platform/vendors/analytics';
import {
  type AddressChange,
  getSearchSuggestionConfig,
  refreshDynamicConfigs,
  refreshInfosRelatedAddress,
  refreshServiceAvailability,
} from '@/store/app/actions';

/** Another address: what depends on the place is read anew. The launch has done so for the last one. */
export function* followAddress({ eventType, isAutomatic }: AddressChange) {
  if (!isAutomatic && eventType !== AddressEventType.last) keepChoice();
  if (eventType !== AddressEventType.last) yield* put(refreshInfosRelatedAddress());
  yield* checkUpdatedAddressIsNearby();
}

export function* refreshForAddress() {
  yield* put(refreshDynamicConfigs());
  yield* put(refreshServiceAvailability());
  yield* put(getSearchSuggestionConfig.request());
}

/** A customer wishes for merchants where there are none, and is thanked whatever comes of it. */
export function* voteForArea({ lat, lng }: { readonly lat: number; readonly lng: number }) {
  try {
    const [place] = yield* call(getAddress, { latitude: lat, longitude: lng });
    if (!place) throw refusal('No such place');
    sendEvent('Location Vote', place);
  } finally {
    void alert({ title: translate('alert.title.location_vote'), message: translate('alert.message.location_vote') });
  }
}
