import { all, call, delay, fork } from 'typed-redux-saga';
import { accountWatcher } from '@/effects/accountWatcher';
import { addressWatcher } from '@/effects/addressWatcher';
import { adManagementWatcher } from '@/effects/adManagementWatcher';
import { watchDeferredLink, watchLinks } from '@/effects/app/links';
import { watchGeoLocation } from '@/effects/app/position';
import { watchReviewRequests } from '@/effects/app/reviewRequests';
import { appWatcher } from '@/effects/appWatcher';
import { contentCardWatcher } from '@/effects/contentCardWatcher';
import { favoriteMerchantWatcher } from '@/effects/favoriteMerchantWatcher';
import { homeWatcher } from '@/effects/homeWatcher';
import { merchantWatcher } from '@/effects/merchantWatcher';
import { captureException } from '@/platform/crashReports';

const watchers = [
  appWatcher,
  watchGeoLocation,
  watchLinks,
  watchReviewRequests,
  watchDeferredLink,
  accountWatcher,
  merchantWatcher,
  favoriteMerchantWatcher,
  homeWatcher,
  addressWatcher,
  contentCardWatcher,
  adManagementWatcher,
];

export function* rootSaga() {
  yield* all(watchers.map((watcher) => fork(guarded, watcher)));
}

/** What escapes one watcher is reported, and that watcher starts again while the others go on. */
function* guarded(watcher: () => Generator) {
  while (true) {
    try {
      yield* call(watcher);
      return;
    } catch (error) {
      captureException(error);
      yield* delay(1000);
    }
  }
}
