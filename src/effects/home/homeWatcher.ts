import { call, put, race, select, take } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { setInitialDeliveryAddress } from '@/effects/app/deliveryAddress';
import { landWithPosition } from '@/effects/app/position';
import { latest, latestPer, paged } from '@/effects/watch';
import { PermissionStatus } from '@/model/app/permission';
import { refusal } from '@/model/errors';
import { convertApiV3, convertLoadMoreApiV3, transformHomeDynamicSection } from '@/model/home/convertView';
import { configPushNotification } from '@/navigation/NotificationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { homeService } from '@/services/HomeService';
import { selectPosition } from '@/store/address/address';
import {
  checkIDFAPermission,
  checkLocationPermission,
  getContentCards,
  requestNotificationPermission,
  sendEventTracking,
  setLocationPermission,
  setNotificationPermission,
} from '@/store/app/actions';
import {
  selectHasAskedLocationPermission,
  selectHasAskedNotificationPermission,
  selectLocationPermission,
  selectNotificationPermission,
} from '@/store/app/appScreen';
import { selectHomeName } from '@/store/app/remoteConfigs';
import {
  getFlashSaleSection,
  getHome,
  getMoreHome,
  type HomeQuestion,
  handleHomeLanding,
  refreshHome,
  type SectionLink,
  updateDynamicSections,
  updateSubHomeSections,
} from '@/store/home/actions';
import { selectHomeScreen } from '@/store/home/homeScreen';
import { isIOS } from '@/utils/system';

const { AUTHORIZED, UNDETERMINED } = PermissionStatus;

export function* homeWatcher() {
  // A refresh sends the same request, which cancels a load that is under way.
  yield* paged(getHome, getMoreHome, selectHomeScreen, loadHome);
  yield* latest(refreshHome, alertOnFailure(refresh));
  // Several flash sales can end at the same moment.
  yield* latestPer(({ url = '' }) => url, getFlashSaleSection, reloadFlashSale);
  yield* latest(getHome.success, loadCards);
  yield* latest(handleHomeLanding, letPushesIn);
  yield* latest(handleHomeLanding, land);
  // Before home is shown it can't load again.
  yield* take(handleHomeLanding);
  yield* latest(setLocationPermission, landWithPosition);
}

function* loadHome({ position, isFirst }: HomeQuestion, page: number) {
  if (!position) throw refusal('Failed to Load coordinates');
  const { link } = (yield* select(selectHomeScreen)).about;
  if (page > 1 && link) {
    return convertLoadMoreApiV3(yield* apiCall(homeService.getMoreHomeV3, link, position, yield* select(selectHomeName), page), captureException);
  }
  sendEvent('Home Permission Tracking', {
    notificationPermission: (yield* select(selectNotificationPermission)) === AUTHORIZED,
    locationPermission: (yield* select(selectLocationPermission)) === AUTHORIZED,
  });
  const home = convertApiV3(yield* apiCall(homeService.getHomeV3, position), captureException);
  if (isFirst && home.events?.load) yield* put(sendEventTracking(home.events.load));
  return home;
}

function* refresh() {
  const { asked } = yield* select(selectHomeScreen);
  if (asked?.question.position) yield* answerTo(getHome, { ...asked.question, isFirst: false });
}

function* loadCards() {
  yield* put(getContentCards.request());
}

/** When the request fails, the old section stays. */
function* reloadFlashSale({ url, method }: SectionLink) {
  const position = yield* select(selectPosition);
  if (!url || !method || !position) return;
  const { section } = yield* race({ section: apiCall(homeService.getFlashSale, { url, method }, position), isOver: take(getHome.type) });
  const sections = section ? transformHomeDynamicSection(section) : [];
  if (sections.length === 0) return;
  yield* put(updateDynamicSections(sections));
  yield* put(updateSubHomeSections(sections));
}

/** Asks for the permissions that are still open, and finds out where to deliver. */
function* land() {
  const notifications = yield* select(selectNotificationPermission);
  if (notifications !== AUTHORIZED && !(yield* select(selectHasAskedNotificationPermission))) yield* put(requestNotificationPermission());
  if (isIOS) yield* put(checkIDFAPermission());

  const location = yield* select(selectLocationPermission);
  if (location === UNDETERMINED && !(yield* select(selectHasAskedLocationPermission))) yield* put(checkLocationPermission());
  sendEvent('Permission Tracking', { notificationPermission: notifications === AUTHORIZED, locationPermission: location === AUTHORIZED });

  yield* setInitialDeliveryAddress();
}

/** Starts push notifications as soon as the customer has allowed them. */
function* letPushesIn() {
  while ((yield* select(selectNotificationPermission)) !== AUTHORIZED) yield* take(setNotificationPermission.type);
  yield* call(configPushNotification);
}
