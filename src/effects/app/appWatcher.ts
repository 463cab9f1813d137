import { call, select } from 'typed-redux-saga';
import { followAddress, refreshForAddress, voteForArea } from '@/effects/app/address';
import { followAppState, reportDevice } from '@/effects/app/appState';
import { checkPaymentMethod, checkServiceAvailability, getConfigs, loadSearchSuggestions } from '@/effects/app/configs';
import { passChoiceOn, restoreChoice } from '@/effects/app/deliveryAddress';
import { sendTrackingEvents } from '@/effects/app/events';
import { finishOnboarding, launch, prepareLaunch } from '@/effects/app/launch';
import { finishReminders, leaveOnboarding, requestNotifications, requestTracking, requireLocation } from '@/effects/app/permissions';
import { every, latest, leading } from '@/effects/watch';
import { findBestAvailableLanguage, setLanguage } from '@/i18n/translate';
import { getLanguages } from '@/platform/device/locale';
import { startChat } from '@/platform/vendors/supportChat';
import { sessionEnds, setCredentials } from '@/store/account/actions';
import { selectUser } from '@/store/account/auth';
import {
  checkDeviceId,
  checkIDFAPermission,
  checkLocationPermission,
  didFinishOnboarding,
  finishOnBoardingPermissionSuggestion,
  getSearchSuggestionConfig,
  handleAppStateChange,
  readyToLaunch,
  refreshDynamicConfigs,
  refreshInfosRelatedAddress,
  refreshServiceAvailability,
  requestGeneralPermission,
  requestNewArea,
  requestNotificationPermission,
  retryAppReadyToLaunch,
  sendEventTracking,
  setI18nConfig,
  setRemoteConfigs,
  startCsChatAction,
  updateAddress,
} from '@/store/app/actions';
import { selectHelpCenterPhoneNumber } from '@/store/app/configs';

export function* appWatcher() {
  yield* latest(checkDeviceId, reportDevice);
  yield* latest(setI18nConfig, applyI18nConfig);
  yield* latest(readyToLaunch, restoreChoice);
  yield* latest(readyToLaunch, launch);
  yield* latest(updateAddress, followAddress);
  yield* latest([setCredentials, ...sessionEnds], passChoiceOn);
  yield* latest(setRemoteConfigs, checkPaymentMethod);
  yield* latest(requestNewArea, voteForArea);
  yield* latest(didFinishOnboarding, finishOnboarding);
  yield* latest(checkIDFAPermission, requestTracking);
  yield* latest(handleAppStateChange, followAppState);
  yield* latest(refreshDynamicConfigs, getConfigs);
  yield* latest(retryAppReadyToLaunch, prepareLaunch);
  yield* latest(checkLocationPermission, requireLocation);
  yield* latest(refreshInfosRelatedAddress, refreshForAddress);
  yield* latest(refreshServiceAvailability, checkServiceAvailability);
  yield* latest(requestGeneralPermission, leaveOnboarding);
  yield* latest(requestNotificationPermission, requestNotifications);
  yield* latest(getSearchSuggestionConfig, loadSearchSuggestions);
  yield* latest(finishOnBoardingPermissionSuggestion, finishReminders);
  yield* leading(startCsChatAction, openSupportChat);
  yield* every(sendEventTracking, sendTrackingEvents);
}

/** Speaks the language of the phone. */
function* applyI18nConfig() {
  yield* call(setLanguage, findBestAvailableLanguage(getLanguages()));
}

function* openSupportChat() {
  const { name, phone, email } = (yield* select(selectUser)) ?? {};
  yield* call(startChat, { name, phone, email }, yield* select(selectHelpCenterPhoneNumber));
}
