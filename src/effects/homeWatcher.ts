import { call, fork, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { setInitialDeliveryAddress } from '@/effects/app/deliveryAddress';
import { landWithPosition } from '@/effects/app/position';
import { latest } from '@/effects/watch';
import { PermissionStatus } from '@/model/app/permission';
import { configPushNotification } from '@/navigation/NotificationService';
import { sendEvent } from '@/platform/analytics';
import { merchantService } from '@/services/MerchantService';
import { selectIsSetCoordinates } from '@/store/address/address';
import {
  checkIDFAPermission,
  checkLocationPermission,
  requestNotificationPermission,
  setLocationPermission,
  setNotificationPermission,
} from '@/store/app/actions';
import {
  selectHasAskedLocationPermission,
  selectHasAskedNotificationPermission,
  selectLocationPermission,
  selectNotificationPermission,
} from '@/store/app/appScreen';
import { getHome, handleHomeLanding } from '@/store/home/actions';
import { getNearbyMerchants, type NearbySearch } from '@/store/merchant/actions';
import { isIOS } from '@/utils/system';

const { AUTHORIZED, UNDETERMINED } = PermissionStatus;

export function* homeWatcher() {
  yield* latest(getNearbyMerchants, loadNearbyMerchants);
  yield* latest(handleHomeLanding, land);
  // Before home stands it can't begin anew.
  yield* take(handleHomeLanding);
  yield* latest(setLocationPermission, landWithPosition);
}

function* loadNearbyMerchants({ position, page }: NearbySearch) {
  return yield* apiCall(merchantService.getNearbyMerchants, position, page);
}

/** Asks for what the customer hasn't been asked yet, and finds out where to deliver. */
function* land() {
  const notifications = yield* select(selectNotificationPermission);
  yield* fork(letPushesIn);
  if (notifications !== AUTHORIZED && !(yield* select(selectHasAskedNotificationPermission))) yield* put(requestNotificationPermission());
  if (isIOS) yield* put(checkIDFAPermission());

  const location = yield* select(selectLocationPermission);
  if (location === UNDETERMINED && !(yield* select(selectHasAskedLocationPermission))) yield* put(checkLocationPermission());
  sendEvent('Permission Tracking', { notificationPermission: notifications === AUTHORIZED, locationPermission: location === AUTHORIZED });

  yield* setInitialDeliveryAddress();
  if (!(yield* select(selectIsSetCoordinates))) yield* put(getHome.failure('Failed to Load location', { isFirst: true }));
}

/** At once, or as soon as the customer allows them. */
function* letPushesIn() {
  while ((yield* select(selectNotificationPermission)) !== AUTHORIZED) yield* take(setNotificationPermission.type);
  yield* call(configPushNotification);
}
