import { call, put, select } from 'typed-redux-saga';
import { checkUpdatedAddressIsNearby } from '@/effects/app/nearby';
import { translate } from '@/i18n/translate';
import { type Permission, PermissionStatus } from '@/model/app/permission';
import { getKeptScreens } from '@/navigation/keptScreens';
import { NavigationService } from '@/navigation/NavigationService';
import { askPermission, checkPermission, openSettings } from '@/platform/device/permissions';
import { alert } from '@/platform/messages/alert';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { getMyStatus } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsSetCoordinates } from '@/store/address/address';
import {
  checkIDFAPermission,
  setHiddenOnBoardingLocationPermission,
  setHiddenOnBoardingNotificationPermission,
  setIDFAPermission,
  setLocationPermission,
  setNotificationPermission,
  setNotificationPermissionHasAsked,
} from '@/store/app/actions';
import {
  selectIDFAPermission,
  selectIsHiddenOnboardingLocationPermission,
  selectIsHiddenOnboardingNotificationPermission,
  selectLocationPermission,
  selectNotificationPermission,
} from '@/store/app/appScreen';
import { isIOS } from '@/utils/system';

const { UNAVAILABLE, UNDETERMINED, AUTHORIZED, DENIED, LIMITED } = PermissionStatus;
const answers: readonly PermissionStatus[] = [AUTHORIZED, DENIED, LIMITED];

/** Reads the permissions without asking for them. One that can't be read stays as it was. */
export function* checkAllPermissions() {
  const location = yield* check('location');
  if (location) yield* put(setLocationPermission(location));
  yield* checkUpdatedAddressIsNearby();
  const tracking = isIOS && (yield* check('tracking'));
  if (tracking) yield* put(setIDFAPermission(tracking));
  const notifications = yield* check('notifications');
  if (notifications) yield* put(setNotificationPermission(notifications));
}

const check = (permission: Permission) => call(() => checkPermission(permission).catch(() => undefined));

/** Lets the phone ask for the position. The phone asks only once, so an unclear answer counts as "no": after that only the settings change it. */
export function* requestLocationPermission() {
  const previousStatus = yield* select(selectLocationPermission);
  const answer = yield* call(() => askPermission('location').catch(() => DENIED));
  const status = answer === UNDETERMINED ? DENIED : answer;
  const isReminded = yield* select(selectIsHiddenOnboardingLocationPermission);
  if (isReminded && status !== previousStatus && answers.includes(status)) {
    sendEvent('System Permission', { type: 'Location', previousStatus, allowed: status === AUTHORIZED });
  }
  yield* put(setLocationPermission(status));
  return status;
}

/** Does what is still needed to get the position: asks for it, or shows the way to the settings. */
export function* requireLocation() {
  const status = yield* select(selectLocationPermission);
  if (status === UNDETERMINED) yield* requestLocationPermission();
  // Already granted: stored again, so that the watchers that wait for the permission run.
  else if (status === AUTHORIZED) yield* put(setLocationPermission(status));
  else if (status === DENIED) yield* offerSettings();
  else if (status === UNAVAILABLE && !(yield* select(selectIsSetCoordinates))) yield* call(explainUnavailable);
}

function* offerSettings() {
  const wantsSettings = yield* call(ask, {
    title: translate('alert.title.location_permission'),
    message: translate('alert.message.location_permission'),
    cancel: translate('alert.button.cancel'),
    confirm: translate('alert.button.location_permission_allow'),
  });
  if (wantsSettings) yield* call(() => openSettings('location'));
}

const explainUnavailable = () =>
  alert({
    title: translate('alert.title.unavailable_location_permission'),
    message: translate('alert.message.location_permission_unavailable'),
    buttons: [{ text: translate('alert.button.skip'), style: 'cancel' }],
  });

/** A phone that can't ask counts as asked, or the customer would never get past the question. */
export function* requestNotifications() {
  try {
    yield* put(setNotificationPermission(yield* call(() => askPermission('notifications'))));
  } finally {
    yield* put(setNotificationPermissionHasAsked(true));
  }
}

/** Permission for advertisers' tracking: only iPhones ask, and only once. */
export function* requestTracking() {
  const previousStatus = yield* select(selectIDFAPermission);
  if (!isIOS || previousStatus !== UNDETERMINED) return;
  const status = yield* call(() => askPermission('tracking'));
  if (status !== previousStatus && answers.includes(status)) sendEvent('System Permission', { type: 'IDFA', allowed: status === AUTHORIZED });
  yield* put(setIDFAPermission(status));
}

/** After the onboarding: on to the reminders that are due, or home. */
export function* leaveOnboarding() {
  const location = yield* select(selectLocationPermission);
  const needsLocation =
    !(yield* select(selectIsHiddenOnboardingLocationPermission)) &&
    (location === UNDETERMINED || location === UNAVAILABLE) &&
    !(yield* select(selectIsSetCoordinates));
  const needsNotifications =
    !(yield* select(selectIsHiddenOnboardingNotificationPermission)) && isIOS && (yield* select(selectNotificationPermission)) === UNDETERMINED;

  if (needsLocation) NavigationService.reset('PermissionReminder');
  else if (needsNotifications) {
    NavigationService.reset([{ name: 'PermissionReminder', routes: [{ name: 'NotiPermissionChecking' }] }]);
  } else {
    const keptScreens = getKeptScreens();
    NavigationService.reset([{ name: 'Home' }, ...keptScreens]);
    // Otherwise home asks for the running orders, as soon as it is in front.
    if (keptScreens.length > 0) yield* put(getMyStatus());
    yield* put(checkIDFAPermission());
  }
  if (!needsLocation) yield* put(setHiddenOnBoardingLocationPermission(true));
  if (!needsNotifications) yield* put(setHiddenOnBoardingNotificationPermission(true));
}

const locationAnswers: Readonly<Record<PermissionStatus, string>> = {
  [AUTHORIZED]: 'Allow Access',
  [UNAVAILABLE]: 'Screen Time',
  [UNDETERMINED]: 'Maybe Later',
  [DENIED]: 'Denied',
  [LIMITED]: 'Denied',
};

export function* finishReminders() {
  NavigationService.navigate('Joining');
  const notifications = yield* select(selectNotificationPermission);
  sendEvent('PermissionChecking', {
    isLoggedIn: yield* select(selectIsLoggedIn),
    LocationPermissionChecking: locationAnswers[yield* select(selectLocationPermission)],
    NotificationPermissionChecking: notifications === UNAVAILABLE ? 'Denied' : locationAnswers[notifications],
  });
}
