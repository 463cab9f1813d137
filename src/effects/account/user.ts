import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { getCurrentLocale } from '@/i18n/translate';
import type { UserSettings } from '@/model/account/user';
import { refusal } from '@/model/errors';
import { getDocs } from '@/model/page';
import { getAdvertisingId } from '@/platform/device/advertisingId';
import { getUID } from '@/platform/vendors/attribution';
import { accountService } from '@/services/AccountService';
import { appService } from '@/services/AppService';
import { setMe, setOngoingBookingCount, setOngoingOrderCount } from '@/store/account/actions';
import { selectIsLoggedIn, selectUser, selectUserId } from '@/store/account/auth';
import { handleUserStateMessage } from '@/store/app/actions';
import { isIOS } from '@/utils/system';

export function* loadMe() {
  while (true) {
    const before = yield* select(selectUser);
    if (!before?.id) throw refusal('Not Logined');
    const user = yield* apiCall(accountService.getUser, before.id);
    // What the customer has saved during the request may be missing in its answer.
    if ((yield* select(selectUser)) !== before) continue;
    yield* put(setMe(user));
    return user;
  }
}

/** Loads the customer's ongoing orders and parcels, and requests for a review. */
export function* loadMyStatus() {
  const userId = yield* select(selectUserId);
  if (!userId || !(yield* select(selectIsLoggedIn))) return;
  const { messages, orders, bookings } = yield* apiCall(accountService.getUserState, userId);
  yield* put(handleUserStateMessage(getDocs(messages)));
  yield* put(setOngoingOrderCount(orders.count));
  yield* put(setOngoingBookingCount(bookings?.count));
}

/** Sends the phone's language and advertising ids to the service when they have changed. */
export function* syncSettings() {
  if (!(yield* select(selectIsLoggedIn))) return;
  const advertisingId = yield* call(getAdvertisingId);
  const settings: UserSettings = {
    appsFlyerId: yield* call(getUID),
    language: getCurrentLocale(),
    ...(advertisingId && { [isIOS ? 'idfa' : 'advertisingId']: advertisingId }),
  };
  const held: UserSettings = (yield* select(selectUser))?.settings ?? {};
  const names = Object.keys(settings) as (keyof UserSettings)[];
  if (names.some((name) => settings[name] !== held[name])) yield* saveSettings(settings);
}

export function* saveSettings(changes: UserSettings): SagaGenerator<void> {
  const user = yield* select(selectUser);
  if (!user) return;
  const { infoSharing = {}, ...settings } = { ...user.settings, ...changes };
  const choices = Object.entries(infoSharing).map(([purpose, { value }]) => [purpose, value]);
  yield* apiCall(appService.postUserSettings, user.id, { ...settings, ...(choices.length > 0 && { infoSharing: Object.fromEntries(choices) }) });
  // The user may have changed during the request, so only the settings are replaced.
  const held = yield* select(selectUser);
  if (!held) return;
  yield* put(setMe({ ...held, settings: { ...held.settings, ...changes } }));
  // Every request brings all settings: this one can have undone what was saved meanwhile.
  if (held.settings !== user.settings) yield* saveSettings(changes);
}
