import { call, delay, fork, join, put, race, type SagaGenerator, select, spawn } from 'typed-redux-saga';
import { loadCredentials } from '@/effects/account/session';
import { checkServiceAvailability, getConfigs, loadRemoteConfigs } from '@/effects/app/configs';
import { checkAllPermissions } from '@/effects/app/permissions';
import { getCurrentLocale, setLanguage, translate } from '@/i18n/translate';
import { AppLaunchState } from '@/model/app/appState';
import { toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { build } from '@/platform/build';
import { checkForUpdate, openNewVersion, sync } from '@/platform/device/updates';
import { alert } from '@/platform/messages/alert';
import { hideSplash } from '@/platform/screen/splash';
import { sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { createSentryTransaction, initSentry } from '@/platform/vendors/sentry';
import { selectPosition } from '@/store/address/address';
import {
  appReadyToLaunchStateChanged,
  didFinishOnboarding,
  getSearchSuggestionConfig,
  requestGeneralPermission,
  retryAppReadyToLaunch,
  setHiddenOnBoarding,
} from '@/store/app/actions';
import { selectAppLaunchState, selectHiddenOnboarding, selectIsPastOnboarding } from '@/store/app/appScreen';
import { selectConfigs, selectRemoteAppConfigs } from '@/store/app/configs';
import { selectRemoteConfigs } from '@/store/app/remoteConfigs';
import { getHome } from '@/store/home/actions';
import { isIOS } from '@/utils/system';
import { isOlderVersion } from '@/utils/version';

type Work = () => SagaGenerator<void>;

/** The start of the app, up to the first screen that a customer can use. */
export function* launch() {
  yield* fork(checkAllPermissions);
  yield* call(prepareLaunch);
  yield* handleCodePush();
  sendEvent('App Launch', {}, { alsoBraze: true });
}

/** How long a first start waits for the remote values, in milliseconds. */
const LONGEST_WAIT = 3000;

/** What must succeed before the first screen. Settings of the last start will do: new ones come meanwhile. */
export function* prepareLaunch() {
  yield* put(appReadyToLaunchStateChanged({ state: AppLaunchState.LOADING, error: null }));
  const { startSpan, setSpanStatus, finish } = createSentryTransaction('Should Success Before Launch', 'From the start to the first screen');
  function* timed(name: string, work: Work) {
    startSpan(name);
    yield* work();
    setSpanStatus(name, 'ok');
  }

  try {
    initSentry();
    yield* timed('loadCredentials', loadCredentials);
    // The remote values come first: they say which experiments the other answers are for.
    const loadingRemoteConfigs = yield* fork(timed, 'fetchRemoteConfig', loadRemoteConfigs);
    if (Object.keys(yield* select(selectRemoteConfigs)).length === 0) yield* race([join(loadingRemoteConfigs), delay(LONGEST_WAIT)]);
    const loadingConfigs = yield* fork(timed, 'getConfigs', getConfigs);
    yield* put(getSearchSuggestionConfig.request());
    yield* askForHome();
    yield* timed('checkServiceAvailability', checkServiceAvailability);
    if (!(yield* select(selectConfigs)) || (yield* isOutdated())) yield* join(loadingConfigs);
    if (yield* compareVersion()) return;
    yield* timed('prepareStartScreen', prepareStartScreen);
    yield* put(appReadyToLaunchStateChanged({ state: AppLaunchState.SUCCESS, error: null }));
  } catch (error) {
    captureException(error);
    yield* put(appReadyToLaunchStateChanged({ state: AppLaunchState.FAILED, error: toFailure(error) }));
  } finally {
    finish();
    hideSplash();
  }
}

/** Home is asked for at once when the launch will lead there: home needn't stand first. */
function* askForHome() {
  const position = yield* select(selectPosition);
  if (position && (yield* select(selectIsPastOnboarding))) yield* put(getHome.request({ position, isFirst: true, language: getCurrentLocale() }));
}

/** Whether the service has stopped talking to this version. */
function* isOutdated() {
  return isOlderVersion(build.version, (yield* select(selectRemoteAppConfigs))?.minVersion);
}

/** When the version is outdated an alert leads to the new one, and no start leads past it. */
export function* compareVersion() {
  const mustUpdate = yield* isOutdated();
  if (mustUpdate && !isDemandingUpdate) yield* spawn(demandUpdate);
  return mustUpdate;
}

let isDemandingUpdate = false;

function* demandUpdate() {
  isDemandingUpdate = true;
  // The launch may be quicker than its texts.
  yield* call(setLanguage, getCurrentLocale());
  const answer = yield* call(alert, {
    title: translate('alert.title.update_app'),
    message: translate('alert.message.update_app'),
    buttons: [{ text: translate('alert.button.Update_app_ok') }],
  });
  isDemandingUpdate = false;
  const { appLink } = (yield* select(selectRemoteAppConfigs)) ?? {};
  if (answer === 0) yield* call(openNewVersion, (isIOS ? appLink?.iOS : appLink?.android) ?? '');
  if ((yield* select(selectAppLaunchState)) === AppLaunchState.LOADING) yield* put(retryAppReadyToLaunch());
}

function* prepareStartScreen() {
  if (yield* select(selectIsPastOnboarding)) yield* put(didFinishOnboarding());
  else NavigationService.reset('Onboarding');
}

export function* finishOnboarding() {
  if (!(yield* select(selectHiddenOnboarding))) yield* put(setHiddenOnBoarding(true));
  yield* put(requestGeneralPermission());
}

/** Looks for new program code over the air. */
export function* handleCodePush() {
  try {
    const update = yield* call(checkForUpdate);
    if (update) sync(update).catch(captureException);
  } catch (error) {
    captureException(error);
  }
}
