import { all, call, delay, fork } from 'typed-redux-saga';
import { captureException } from '@/platform/vendors/crashReports';

export type Watcher = () => Generator;

/** Starts the watchers of an area. */
export function* rootSaga(watchers: readonly Watcher[]) {
  yield* all(watchers.map((watcher) => fork(guarded, watcher)));
}

/** An error that escapes a watcher is reported, and this watcher starts again. The others go on. */
function* guarded(watcher: Watcher) {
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
