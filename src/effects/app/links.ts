import { all, delay, put, select, take } from 'typed-redux-saga';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { addCoordinatesToLink } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { selectPosition } from '@/store/address/address';
import { changeNavigationState, doneHandleOpenUrl, handleOpenUrl, resetDeferredDeepLink, setDeferredDeepLink } from '@/store/app/actions';
import { selectDeepLinks, selectDeferredDeepLink } from '@/store/app/appScreen';
import { getHome, handleHomeLanding } from '@/store/home/actions';

/** When a link starts the app, home gets a moment to settle first. */
const PAUSE = 1000;

/** Opens links one after another, as soon as home is shown. */
export function* watchLinks() {
  yield* take(handleHomeLanding);
  while (true) {
    const [link] = yield* select(selectDeepLinks);
    if (!link) {
      yield* take(handleOpenUrl);
      continue;
    }
    if (link.isInitialized) yield* delay(PAUSE);
    try {
      yield* openLink(link.url);
      sendEvent('Open URL', { url: link.url, isInitialOpen: link.isInitialized });
    } catch (error) {
      captureException(error);
    }
    yield* put(doneHandleOpenUrl());
  }
}

function* openLink(url: string) {
  DeepLinkService.openURL(addCoordinatesToLink(url, yield* select(selectPosition)));
}

/** A link that led through the app store is opened once, as soon as home has loaded and is in front. */
export function* watchDeferredLink() {
  yield* all([take(setDeferredDeepLink), take([getHome.success.type, getHome.failure.type])]);
  let route = NavigationService.getPreviousRouteName();
  while (route !== 'Home') route = (yield* take(changeNavigationState)).payload.currentRouteName;
  yield* openLink(yield* select(selectDeferredDeepLink));
  yield* put(resetDeferredDeepLink());
}
