import { accountWatcher } from '@/effects/accountWatcher';
import { adManagementWatcher } from '@/effects/adManagementWatcher';
import { watchDeferredLink, watchLinks } from '@/effects/app/links';
import { watchGeoLocation } from '@/effects/app/position';
import { watchReviewRequests } from '@/effects/app/reviewRequests';
import { appWatcher } from '@/effects/appWatcher';
import { contentCardWatcher } from '@/effects/contentCardWatcher';
import { homeWatcher } from '@/effects/homeWatcher';
import { runWatchers } from '@/effects/runWatchers';

/** The watchers that the first screen needs. All others stand in `laterSaga.ts`. */
const watchers = [
  appWatcher,
  watchGeoLocation,
  watchLinks,
  watchReviewRequests,
  watchDeferredLink,
  accountWatcher,
  homeWatcher,
  contentCardWatcher,
  adManagementWatcher,
];

export function* rootSaga() {
  yield* runWatchers(watchers);
}
