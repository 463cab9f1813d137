import { call, cancel, delay, fork, put, race, type SagaGenerator, take } from 'typed-redux-saga';
import { latest, throttled } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { type Coordinates, isPlace } from '@/model/coordinates';
import type { ApiErrorBody } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { sessionEnds } from '@/store/account/actions';
import type { RiderPolling } from '@/store/order/trackingActions';

const INTERVAL = 15_000;
const REFRESH_INTERVAL = 10_000;

type Locate = (id: string) => SagaGenerator<Coordinates>;
type Explain = (id: string) => SagaGenerator<ApiErrorBody>;

/** Asks where a rider is for as long as the map is open. A lost rider ends it, with a word and the way back. */
export function* pollRider(polling: RiderPolling, locate: Locate, explain: Explain) {
  const leaving = [polling.stop, polling.reset, ...sessionEnds].map(({ type }) => type);

  yield* latest(polling.start, function* (id) {
    const { lost } = yield* race({ left: take(leaving), lost: take(polling.lost), run: call(follow, id) });
    if (!lost) return;
    const ok = { text: translate('alert.button.ok'), style: 'cancel' } as const;
    const { isRead } = yield* race({
      left: take(leaving),
      isRead: call(alert, { message: lost.payload.message, buttons: [ok] }),
    });
    if (isRead !== undefined) NavigationService.back();
  });

  /** A refresh belongs to this run and ends with it, even if it is still waiting. */
  function* follow(id: string) {
    let asking = yield* fork(askAgainAndAgain, id);
    yield* throttled(REFRESH_INTERVAL, polling.refresh, function* () {
      yield* cancel(asking);
      asking = yield* fork(askAgainAndAgain, id);
      sendEvent('OrderTracking refresh');
    });
  }

  function* askAgainAndAgain(id: string) {
    while (true) {
      yield* fork(ask, id);
      yield* delay(INTERVAL);
    }
  }

  function* ask(id: string) {
    try {
      const place = yield* locate(id);
      if (isPlace(place)) yield* put(polling.found(place));
    } catch {
      yield* put(polling.lost(yield* call(tell, id)));
    }
  }

  function* tell(id: string): SagaGenerator<ApiErrorBody> {
    try {
      return yield* explain(id);
    } catch {
      return { code: 'UNKNOWN', message: translate('alert.message.error') };
    }
  }
}
