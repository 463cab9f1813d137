import { call, cancel, delay, fork, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { latest, throttled } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { type Coordinates, isPlace } from '@/model/coordinates';
import { type Failure, isPassing, toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { unreadable } from '@/services/unreadable';
import { sessionEnds } from '@/store/account/actions';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import { locatingFailed, type RiderPolling } from '@/store/order/trackingActions';

export const LOCATE_INTERVAL = 15_000;
const REFRESH_INTERVAL = 10_000;

type Ways = {
  /** Loads the rider's position. */
  readonly locate: (id: string) => SagaGenerator<Coordinates>;
  /** Whether the order or parcel was delivered. */
  readonly checkArrival: (id: string) => SagaGenerator<boolean>;
  readonly refreshEvent: string;
  /** The route of the map. */
  readonly map: RouteName;
};

/**
 * Loads a rider's position again and again while the map is open, also after a lost connection or a fault of the service.
 * When the service says that the ride is over, the customer is told why, and the map closes.
 */
export function* pollRider(polling: RiderPolling, { locate, checkArrival, refreshEvent, map }: Ways) {
  const leaving = [polling.stop, polling.reset, ...sessionEnds].map(({ type }) => type);

  yield* latest(polling.start, function* (id) {
    const { lost } = yield* race({ left: take(leaving), lost: take(polling.lost), run: call(follow, id) });
    if (!lost) return;
    const ok = { text: translate('alert.button.ok'), style: 'cancel' } as const;
    const { isRead } = yield* race({
      left: take(leaving),
      isRead: call(alert, { message: lost.payload, buttons: [ok] }),
    });
    if (isRead !== undefined) NavigationService.dismiss(map);
  });

  /** A refresh belongs to this run and ends with it, even if it is still waiting. */
  function* follow(id: string) {
    let asking = yield* fork(askAgainAndAgain, id);
    yield* throttled(REFRESH_INTERVAL, polling.refresh, function* () {
      yield* cancel(asking);
      asking = yield* fork(askAgainAndAgain, id);
      sendEvent(refreshEvent);
    });
  }

  function* askAgainAndAgain(id: string) {
    while (true) {
      yield* fork(ask, id);
      yield* delay(LOCATE_INTERVAL);
    }
  }

  function* ask(id: string) {
    try {
      const place = yield* locate(id);
      if (!isPlace(place)) throw unreadable(place, 'a place');
      yield* put(polling.found(place));
    } catch (error) {
      const failure = toFailure(error);
      if (isPassing(failure)) yield* handleLocateError(failure);
      else yield* put(polling.lost(yield* call(explain, id)));
    }
  }

  function* explain(id: string) {
    try {
      const hasArrived = yield* checkArrival(id);
      return translate(hasArrived ? 'alert.message.delivery_finished' : 'alert.message.order_tracking_failed');
    } catch {
      return translate('alert.message.error');
    }
  }
}

/** The map shows an error only while it has no position. After "refresh" the customer gets an alert instead. */
export function* handleLocateError(failure: Failure) {
  const { isRefresh } = yield* select(selectOrderTrackingScreen);
  yield* put(locatingFailed(failure));
  if (isRefresh) alertFailure(failure);
}
