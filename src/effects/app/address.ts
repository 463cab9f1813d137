import { call, put } from 'typed-redux-saga';
import { keepChoice } from '@/effects/app/deliveryAddress';
import { checkUpdatedAddressIsNearby } from '@/effects/app/nearby';
import { translate } from '@/i18n/translate';
import { AddressEventType } from '@/model/address/address';
import { refusal } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { getAddress } from '@/platform/place/geocoder';
import { sendEvent } from '@/platform/vendors/analytics';
import {
  type AddressChange,
  getSearchSuggestionConfig,
  refreshDynamicConfigs,
  refreshInfosRelatedAddress,
  refreshServiceAvailability,
} from '@/store/app/actions';

/** Loads what depends on the place of the delivery address. For the last run's place the launch has done that already. */
export function* followAddress({ eventType, isAutomatic, isSamePlace }: AddressChange) {
  if (!isAutomatic && eventType !== AddressEventType.last) yield* keepChoice();
  if (!isSamePlace) yield* put(refreshInfosRelatedAddress());
  yield* checkUpdatedAddressIsNearby();
}

export function* refreshForAddress() {
  yield* put(refreshDynamicConfigs());
  yield* put(refreshServiceAvailability());
  yield* put(getSearchSuggestionConfig.request());
}

/** The customer asks for merchants in a place that has none, and is thanked even if the vote can't be sent. */
export function* voteForArea({ lat, lng }: { readonly lat: number; readonly lng: number }) {
  try {
    const [place] = yield* call(getAddress, { latitude: lat, longitude: lng });
    if (!place) throw refusal('No such place');
    sendEvent('Location Vote', place);
  } finally {
    void alert({ title: translate('alert.title.location_vote'), message: translate('alert.message.location_vote') });
  }
}
