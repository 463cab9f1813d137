import { call, delay, put, race, select } from 'typed-redux-saga';
import { tellBookingLimit } from '@/dialogs/tellBookingLimit';
import { answerTo } from '@/effects/answerTo';
import type { ParcelAddressRequest } from '@/model/address/address';
import { CommonError } from '@/model/errors';
import { chooseParcelAddress } from '@/navigation/chooseParcelAddress';
import { NavigationService } from '@/navigation/NavigationService';
import { selectOngoingBookingCount } from '@/store/account/auth';
import { selectExpressConfigs } from '@/store/app/configs';
import { getOngoingBookings, updateFromAddress, updateRecipientInformation, updateToAddress } from '@/store/express/actions';
import { selectExpressFromAddress, selectExpressToAddress } from '@/store/express/express';

/** How long a press waits for the number of ongoing parcels, in milliseconds. */
const PATIENCE = 3000;

/** Opens the choice of an address for a new parcel, unless the limit of ongoing ones is reached. */
export function* choosePlace(whose: ParcelAddressRequest['whose']) {
  if (yield* isLimitReached()) return;
  const fromAddress = (yield* select(selectExpressFromAddress)) !== null;
  const toAddress = (yield* select(selectExpressToAddress)) !== null;
  const chosen = yield* call(() => chooseParcelAddress({ fromScreen: 'ExpressScreen', whose, locations: { fromAddress, toAddress } }));
  if (!chosen) return;
  if (whose === 'sender') return yield* put(updateFromAddress(chosen.address));
  yield* put(updateToAddress(chosen.address));
  yield* put(updateRecipientInformation({ notes: chosen.remark }));
}

/** Parcels may have arrived since they were counted, so they are counted again before the customer is refused. */
function* isLimitReached() {
  const { onGoingLimit = Number.POSITIVE_INFINITY } = yield* select(selectExpressConfigs);
  if ((yield* select(selectOngoingBookingCount)) < onGoingLimit) return false;
  const isHere = NavigationService.markScreen();
  const { page } = yield* race({ page: answerTo(getOngoingBookings, undefined), isLate: delay(PATIENCE) });
  if (!isHere()) return true;
  if (!page) throw CommonError.REQUEST_TIMEOUT;
  if ((yield* select(selectOngoingBookingCount)) < onGoingLimit) return false;
  yield* call(tellBookingLimit, onGoingLimit);
  return true;
}
