import { call, fork, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { checkServiceAvailability, getConfigs } from '@/effects/app/configs';
import { compareVersion, handleCodePush } from '@/effects/app/launch';
import { checkAllPermissions } from '@/effects/app/permissions';
import { AppStateTypes } from '@/model/app/appState';
import { NavigationService } from '@/navigation/NavigationService';
import { getDeviceUniqueId } from '@/platform/device/device';
import { checkClonerApp, getFraudsterLoggingParams, sendEvent } from '@/platform/vendors/analytics';
import { appService } from '@/services/AppService';
import { selectUserId } from '@/store/account/auth';
import { type AppStateChange, appStateChange } from '@/store/app/actions';
import { getGroupOrder } from '@/store/groupOrder/actions';

const { active, unknown } = AppStateTypes;

export function* followAppState({ currentAppState, nextAppState }: AppStateChange) {
  yield* put(appStateChange(nextAppState));
  if (nextAppState !== active || currentAppState === active) return;
  // At the start the launch reads everything else.
  if (currentAppState === unknown) yield* fork(checkAllPermissions);
  // Apple Pay covers the app for a moment: that doesn't count as a return.
  else if (NavigationService.getCurrentScreenName() !== 'ApplePayWebView') yield* refreshAfterReturn();
}

function* refreshAfterReturn() {
  yield* put(getGroupOrder.request(null));
  yield* getConfigs();
  yield* checkServiceAvailability();
  yield* compareVersion();
  yield* handleCodePush();
  yield* reportDevice();
  yield* fork(checkAllPermissions);
  sendEvent('App Became Active');
}

/** Sends the service the data about this phone by which it detects fraud. */
export function* reportDevice() {
  const userId = yield* select(selectUserId);
  if (!userId) return;
  try {
    const info = yield* call(getFraudsterLoggingParams, yield* call(getDeviceUniqueId));
    yield* apiCall(appService.postUserInfo, userId, info);
    yield* call(checkClonerApp);
  } catch {
    // The next return to the app tries again.
  }
}
